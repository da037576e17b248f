import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { LoadingState } from '@/core/enums';
import { useNewest } from '@/ui/hooks';

const { LOADING, SUCCESS, ERROR } = LoadingState;

interface PageLoad {
  /** What the page is about: without one of them nothing is asked for, and the page has failed. */
  needs: unknown[];
  /** Fills the store; it never rejects. */
  load(): Promise<unknown>;
  /** How the store's operation goes. */
  state: LoadingState;
  /** Whether the page asks anew each time it comes to the front; what it has stays until then. */
  everyTime?: boolean;
}

const isMissing = (need: unknown) => need === undefined || need === null || need === '';

/**
 * Loads what a page shows, and tells how that goes. The stores outlive the pages: until this page has
 * asked for its own, theirs is what another one loaded.
 */
export function usePageLoad({ needs, load, state, everyTime = false }: PageLoad) {
  const wanted = needs.some(isMissing) ? undefined : needs.join(' ');
  const [asked, setAsked] = useState<string>();
  const [loaded, setLoaded] = useState<string>();
  if (asked === wanted && state === SUCCESS && loaded !== wanted) setLoaded(wanted);

  const retry = useNewest(() => {
    if (wanted === undefined) return;
    void load();
    setAsked(wanted);
  });
  const ask = useNewest(() => {
    if (everyTime || asked !== wanted) retry();
  });
  useFocusEffect(
    useCallback(() => {
      ask();
      // Another page of the kind may take this one's place.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [ask, wanted]),
  );

  if (wanted === undefined) return { state: ERROR };
  if (asked !== wanted) return { state: LOADING, retry };
  return { state: state === LOADING && loaded === wanted ? SUCCESS : state, retry };
}

import { useEffect, useEffectEvent, useState, type ComponentType } from 'react';

import { showError } from '@/core/banner';
import { loadWithRetry } from '@/core/lazyScreen';
import { translate } from '@/core/texts';

type Load<P> = () => Promise<{ default: ComponentType<P> }>;

/** Makes a hook for a heavy part of a screen, whose code loads when it is first shown. */
export function partLoader<P extends object>(load: Load<P>) {
  let Loaded: ComponentType<P> | undefined;

  const keep = async () => {
    Loaded = (await loadWithRetry(load)).default;
  };

  return function usePart(): { Part?: ComponentType<P>; hasFailed: boolean } {
    const [hasFailed, setHasFailed] = useState(false);
    const [, setIsLoaded] = useState(Loaded !== undefined);

    useEffect(() => {
      let isShown = true;
      // It may have come since the drawing.
      const loading = Loaded ? Promise.resolve() : keep();
      loading.then(
        () => isShown && setIsLoaded(true),
        () => isShown && setHasFailed(true),
      );
      return () => {
        isShown = false;
      };
    }, []);

    return { Part: Loaded, hasFailed };
  };
}

/**
 * A heavy part that comes when it is first shown. If that fails a banner says so, and `onMissing` is to
 * take the part away: the next time it is shown, it is tried anew.
 */
export function lazyPart<P extends object>(load: Load<P>) {
  const usePart = partLoader(load);

  return function LazyPart(props: P & { onMissing(): void }) {
    const { Part, hasFailed } = usePart();

    const giveUp = useEffectEvent(() => {
      showError(translate('SCREEN_NOT_LOADED'));
      props.onMissing();
    });

    useEffect(() => {
      if (hasFailed) giveUp();
    }, [hasFailed]);

    return Part ? <Part {...props} /> : null;
  };
}

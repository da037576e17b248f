import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { createStyles } from '@/core/theme';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';

import { ClosePage } from './ClosePage';

interface OpenedPageProps<T> {
  /** What the route asks for; links may ask for nothing. */
  id: Id | undefined;
  /** What the store holds, which may still be the record of the last visit. */
  record: T | undefined;
  idOf(record: T): Id;
  /** Loads the record into the store, and says whether all went well. */
  load(id: Id | undefined): Promise<boolean>;
  children(record: T): ReactNode;
}

/** A page that loads its record anew at every opening, and closes where there is none. */
export const OpenedPage = observer(function OpenedPage<T>({
  id,
  record,
  idOf,
  load,
  children,
}: OpenedPageProps<T>) {
  const styles = useStyles();
  const [outcome, setOutcome] = useState<{ id: Id | undefined; isLoaded: boolean }>();
  const hasEnded = outcome !== undefined && Object.is(outcome.id, id);
  const hasFailed = hasEnded && !outcome.isLoaded;
  const wanted =
    hasEnded && !hasFailed && record && String(idOf(record)) === String(id) ? record : undefined;

  const isSettled = useRef(false);
  isSettled.current = wanted !== undefined || hasFailed;
  const newestId = useRef(id);
  newestId.current = id;
  useFocusEffect(
    useCallback(() => {
      if (isSettled.current) return;
      void load(id).then(isLoaded => {
        if (Object.is(newestId.current, id)) setOutcome({ id, isLoaded });
      });
      // `load` may be written anew at every drawing.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [id]),
  );

  if (wanted) return children(wanted);
  return (
    <View style={styles.screen}>
      <Header />
      {hasFailed ? <ClosePage /> : <BackendResourceWrapper state={LoadingState.LOADING} />}
    </View>
  );
}) as <T>(props: OpenedPageProps<T>) => ReactNode;

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));

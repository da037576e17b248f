import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { createStyles } from '@/core/theme';

import { BackendResourceWrapper } from './BackendResourceWrapper';
import Header from './Header';
import { NotLoaded } from './NotLoaded';

interface RecordPageProps<T> {
  title?: string;
  /** What the route asks for. */
  id: Id;
  /** What the store holds: the wanted record, one that was open before, or nothing yet. */
  record: T | undefined;
  idOf(record: T): Id;
  /** Loads the record into the store; it never rejects. */
  load(id: Id): Promise<unknown>;
  /** Loads a record anew whenever the page comes to the front; what is held stays until then. */
  isKeptFresh?: boolean;
  /** In place of the plain header; it must hold a way back. */
  header?: ReactNode;
  /** For pages that bring a header of their own, once their record is there. */
  hasOwnHeader?: boolean;
  children(record: T): ReactNode;
}

/**
 * A page about one thing that it loads by the id in its route. It never draws another record than the
 * wanted one, and has a way back in every state.
 */
export const RecordPage = observer(function RecordPage<T>({
  title,
  id,
  record,
  idOf,
  load,
  isKeptFresh = false,
  header = <Header title={title} />,
  hasOwnHeader = false,
  children,
}: RecordPageProps<T>) {
  const styles = useStyles();
  const wanted = record !== undefined && String(idOf(record)) === String(id) ? record : undefined;
  const [failedId, setFailedId] = useState<Id>();

  const newest = useRef<Promise<unknown>>(undefined);

  const ask = useCallback(async () => {
    setFailedId(undefined);
    const request = load(id);
    newest.current = request;
    await request;
    if (newest.current === request) setFailedId(id);
    // `load` may be written anew at every drawing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [id]);

  const isThere = useRef(false);
  isThere.current = wanted !== undefined;
  useFocusEffect(
    useCallback(() => {
      if (isKeptFresh || !isThere.current) void ask();
      // The next page may have taken the store for itself; this one asks anew when it comes back.
      return () => {
        newest.current = undefined;
      };
    }, [ask, isKeptFresh]),
  );

  if (wanted && hasOwnHeader) return children(wanted);
  return (
    <View style={styles.screen}>
      {header}
      {wanted ? (
        children(wanted)
      ) : Object.is(failedId, id) ? (
        <NotLoaded load={ask} />
      ) : (
        <BackendResourceWrapper state={LoadingState.LOADING} />
      )}
    </View>
  );
}) as <T>(props: RecordPageProps<T>) => ReactNode;

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));

import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState, type ReactElement, type ReactNode } from 'react';
import { FlatList, View, type FlatListProps } from 'react-native';

import { LoadingState } from '@/core/enums';
import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';
import { RefreshControl } from '@/platform/RefreshControl';

import { useNewest } from '../hooks';
import Header from './Header';
import { NotLoaded } from './NotLoaded';

interface ListPageProps<T> extends Pick<
  FlatListProps<T>,
  'numColumns' | 'getItemLayout' | 'onEndReached'
> {
  title?: string;
  /** In place of the plain header. */
  header?: ReactNode;
  /** Stays above the rows while they scroll, such as filters. */
  above?: ReactNode;
  /** Scrolls with the rows, and is there before them. */
  introduction?: ReactElement;
  rows: readonly T[] | undefined;
  state: LoadingState;
  /** Loads the rows into the store; it never rejects. */
  load(): Promise<unknown>;
  keyOf(row: T): string | number;
  renderRow(row: T): ReactElement;
  /** Said where there are no rows; an element is drawn as it is. */
  emptyText: string | ReactElement;
}

/** A page of rows, which loads them whenever it comes to the front and when it is pulled down. */
export const ListPage = observer(function ListPage<T>({
  title,
  header = <Header title={title} />,
  above,
  ...list
}: ListPageProps<T>) {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      {header}
      {above}
      <LoadedList {...list} />
    </View>
  );
}) as <T>(props: ListPageProps<T>) => ReactNode;

/** The list of such a page by itself, for tabs and for screens with a frame of their own. */
export const LoadedList = observer(function LoadedList<T>({
  rows = [],
  state,
  load,
  keyOf,
  renderRow,
  emptyText,
  introduction,
  onEndReached,
  ...list
}: Omit<ListPageProps<T>, 'title' | 'header' | 'above'>) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [isPulled, setIsPulled] = useState(false);
  const [hasAsked, setHasAsked] = useState(false);
  const ask = useNewest(() => {
    setHasAsked(true);
    void load();
  });
  useFocusEffect(ask);

  const refresh = async () => {
    setIsPulled(true);
    await load();
    setIsPulled(false);
  };

  const placeholder = () => {
    // What the store says before the first request is about an earlier page's.
    if (hasAsked && state === LoadingState.ERROR) return <NotLoaded load={load} />;
    if (!hasAsked || state !== LoadingState.SUCCESS) {
      // Who has pulled sees a spinner already.
      return isPulled ? null : (
        <View style={styles.waiting}>
          <Spinner />
        </View>
      );
    }
    if (typeof emptyText !== 'string') return emptyText;
    return (
      <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.empty}>
        {emptyText}
      </Typography>
    );
  };

  return (
    <FlatList
      data={rows.slice()}
      keyExtractor={row => String(keyOf(row))}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={introduction}
      ListEmptyComponent={placeholder()}
      contentContainerStyle={styles.rows}
      // The first tap opens what a search has found.
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      // The end of nothing is reached at once.
      onEndReached={rows.length > 0 ? onEndReached : undefined}
      onEndReachedThreshold={0.5}
      refreshControl={
        <RefreshControl
          refreshing={isPulled}
          onRefresh={refresh}
          tintColor={palette.primary.value}
          colors={[palette.primary.value]}
        />
      }
      {...list}
    />
  );
}) as <T>(props: Omit<ListPageProps<T>, 'title' | 'header' | 'above'>) => ReactNode;

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  rows: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  waiting: { flexGrow: 1, justifyContent: 'center' },
  empty: { marginTop: spacing(8) },
}));

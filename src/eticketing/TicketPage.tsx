import type { ReactElement, ReactNode } from 'react';
import { FlatList, ScrollView, View } from 'react-native';

import type { Id } from '@/core/ids';
import { createStyles } from '@/core/theme';

import { ETicketingTabsHeader, type TabsHeaderProps } from './ETicketingTabsHeader';

/** The frame of the screens behind the e-ticketing home. */
export function TicketPage({ children, ...header }: TabsHeaderProps & { children: ReactNode }) {
  const styles = useStyles();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.page}
    >
      <ETicketingTabsHeader {...header} />
      <View style={styles.content}>{children}</View>
    </ScrollView>
  );
}

interface TicketListProps<T> extends TabsHeaderProps {
  rows: T[];
  renderRow(row: T): ReactElement;
  /** Stands where there are no rows. */
  placeholder: ReactElement;
}

/** The same for a list that grows for years: only what is in sight is drawn. */
export function TicketList<T extends { id: Id }>({
  rows,
  renderRow,
  placeholder,
  ...header
}: TicketListProps<T>) {
  const styles = useStyles();
  return (
    <FlatList
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <View style={styles.row}>{renderRow(item)}</View>}
      ListHeaderComponent={<ETicketingTabsHeader {...header} />}
      ListEmptyComponent={<View style={styles.content}>{placeholder}</View>}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.page}
    />
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  page: { flexGrow: 1, paddingBottom: spacing(2) },
  content: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  row: { paddingTop: spacing(2), paddingHorizontal: spacing(2) },
}));

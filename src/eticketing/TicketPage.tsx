import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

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

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  page: { flexGrow: 1 },
  content: { flexGrow: 1, gap: spacing(2), padding: spacing(2), paddingBottom: spacing(4) },
}));

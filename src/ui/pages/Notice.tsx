import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { createStyles } from '@/core/theme';

/** A page that has no more than a picture and some words in its middle. */
export function Notice({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <ScrollView tabIndex={0} style={styles.area} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  area: { flex: 1, backgroundColor: palette.others.background },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
  },
}));

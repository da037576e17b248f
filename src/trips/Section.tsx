import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

/** A part of a page under its title. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Typography accessibilityRole="header" color="primaryInk" style={styles.title}>
        {title}
      </Typography>
      <View style={styles.box}>{children}</View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  section: { gap: spacing(1) },
  title: { fontWeight: '700' },
  box: {
    gap: spacing(1),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
}));

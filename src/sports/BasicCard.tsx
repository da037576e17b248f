import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles } from '@/core/theme';

interface BasicCardProps {
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A box with a thin border. */
export function BasicCard({ selected = false, style, children }: BasicCardProps) {
  const styles = useStyles();
  return <View style={[styles.card, selected && styles.selected, style]}>{children}</View>;
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    padding: spacing(2),
    borderWidth: 1,
    borderRadius: spacing(0.5),
    borderColor: palette.others.lightBorder,
  },
  selected: { borderColor: palette.primary.value },
}));

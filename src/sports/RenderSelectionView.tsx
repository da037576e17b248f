import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

interface RenderSelectionViewProps {
  title: string;
  isListEmpty?: boolean;
  children: ReactNode;
}

/** A step of a booking under its title; without anything to choose it isn't there at all. */
export function RenderSelectionView({
  title,
  isListEmpty = false,
  children,
}: RenderSelectionViewProps) {
  const styles = useStyles();
  if (isListEmpty) return null;
  return (
    <View style={styles.step}>
      <Typography>{title}</Typography>
      {children}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  step: { gap: 9, marginVertical: spacing(1) },
}));

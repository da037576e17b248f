import type { ReactNode } from 'react';
import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles } from '@/core/theme';

interface PressableFieldProps {
  accessibilityLabel?: string;
  isWrong?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
  children: ReactNode;
}

/** The frame of a field that opens a picker. */
export function PressableField({ isWrong = false, style, ...field }: PressableFieldProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.field, isWrong && styles.wrong, style]}
      {...field}
    />
  );
}

const useStyles = createStyles(({ palette, shape, spacing }) => ({
  field: {
    height: spacing(5.5),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    borderWidth: shape.borderWidth,
    borderRadius: shape.borderRadius,
    borderColor: palette.others.surfaceContrast,
  },
  wrong: { borderColor: palette.error.value },
}));

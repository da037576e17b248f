import type { ReactNode } from 'react';
import { TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

export interface SettingsRow {
  title: string;
  /** A drawing, or the control itself. */
  icon: ReactNode;
  onPress?(): void;
  /** Takes no press; a control in the place of the icon still works. */
  disabled?: boolean;
}

interface ListItemProps {
  item: SettingsRow;
  customStyle?: StyleProp<ViewStyle>;
}

export function ListItem({ item, customStyle }: ListItemProps) {
  const { title, icon, onPress, disabled } = item;
  const styles = useStyles();
  const content = (
    <>
      <View style={styles.icon}>{icon}</View>
      <Typography variant="body2" style={styles.title}>
        {title}
      </Typography>
    </>
  );
  if (disabled) return <View style={[styles.row, customStyle]}>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      style={[styles.row, customStyle]}
      onPress={onPress}
    >
      {content}
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    minHeight: spacing(7),
    paddingHorizontal: spacing(2),
    backgroundColor: palette.others.surface,
  },
  icon: { minWidth: 40, alignItems: 'center' },
  title: { flex: 1 },
}));

import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { currentItem } from '@/platform/currentItem';

interface PickerItemProps {
  label: string;
  onPress(): void;
  iconPath?: { icon: ComponentProps<typeof ExtendedSVG>['svgFile'] };
  isSelected?: boolean;
}

/** One row of an inline list of choices. */
export default function PickerItem({ label, onPress, iconPath, isSelected }: PickerItemProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      {...currentItem(isSelected)}
      style={styles.row}
      onPress={onPress}
    >
      {iconPath && (
        <ExtendedSVG
          svgFile={iconPath.icon}
          color={palette.others.onSurface}
          width={18}
          height={18}
          style={styles.icon}
        />
      )}
      <Typography variant="body2" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing(1),
    marginHorizontal: spacing(1),
    marginTop: spacing(1),
  },
  icon: { marginEnd: 8 },
  label: { flex: 1 },
}));

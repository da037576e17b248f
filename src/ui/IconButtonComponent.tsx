import type { ComponentProps } from 'react';
import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles, ExtendedSVG, useTheme } from '@/core/theme';

interface IconButtonProps {
  headerIcon: ComponentProps<typeof ExtendedSVG>['svgFile'];
  label: string;
  onPress(): void;
  /** Whether a filter is set, which the colour shows. */
  isModalOpen?: boolean;
  customStyles?: StyleProp<ViewStyle>;
}

/** A button at the end of a header. */
export function IconButtonComponent({
  headerIcon,
  label,
  onPress,
  isModalOpen = false,
  customStyles,
}: IconButtonProps) {
  const styles = iconButtonStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.9}
      hitSlop={12}
      style={[styles.filterIconStyle, customStyles]}
      onPress={onPress}
    >
      <ExtendedSVG
        svgFile={headerIcon}
        color={isModalOpen ? palette.others.primaryInk : palette.others.onSurface}
      />
    </TouchableOpacity>
  );
}

const iconButtonStyles = createStyles(({ spacing }) => ({
  filterIconStyle: { width: 24, height: 24, marginEnd: spacing(2) },
}));

import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { useClosingBackButton } from '../hooks';

interface PickerFieldProps {
  /** What is chosen here; stands in the field until something is. */
  title?: string;
  choice?: string;
  /** In the field while there is neither a title nor a choice. */
  placeholder?: string;
  isOpen: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/** The closed field of a picker; what opens is the caller's. */
export function PickerField({
  title,
  choice,
  placeholder,
  isOpen,
  disabled = false,
  style,
  onPress,
}: PickerFieldProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  useClosingBackButton(isOpen, onPress);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[title, choice ?? placeholder].filter(Boolean).join(', ')}
      aria-disabled={disabled}
      aria-expanded={isOpen}
      disabled={disabled}
      style={[styles.field, style]}
      onPress={onPress}
    >
      <Typography
        variant="subtitle2"
        color={disabled ? 'onSurfaceMediumEmphasis' : 'onSurface'}
        numberOfLines={1}
        style={styles.text}
      >
        {choice ?? (title || placeholder)}
      </Typography>
      <ExtendedSVG
        svgFile={isOpen ? images.sports.pickerArrowUp : images.sports.pickerArrowDown}
        color={palette.others.onSurface}
        width={24}
        height={24}
      />
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  field: {
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
  text: { flexShrink: 1 },
}));

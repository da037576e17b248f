import { TouchableOpacity } from 'react-native';

import { createStyles, TextStyles, Typography } from '@/core/theme';
import { RadioMark } from '@/ui/fields/marks';

interface RadioRowProps {
  text: string;
  isSelected: boolean;
  /** Numbers and addresses read from left to right in every language. */
  isNumeric?: boolean;
  onPress(): void;
}

/** One of several ways, of which the member takes one. */
export function RadioRow({ text, isSelected, isNumeric = false, onPress }: RadioRowProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      style={[styles.row, isSelected && styles.selectedRow]}
      onPress={onPress}
    >
      <RadioMark isChosen={isSelected} />
      <Typography
        color={isSelected ? 'primaryInk' : 'onSurface'}
        style={[styles.text, isNumeric && styles.numeric]}
      >
        {text}
      </Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: spacing(7),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  selectedRow: { borderColor: palette.primary.value },
  text: { flexShrink: 1 },
  numeric: { ...TextStyles.numericSubStyle, writingDirection: 'ltr' },
}));

import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography, useTheme } from '@/core/theme';

interface PhoneChoiceProps {
  options: string[];
  selected: number;
  onSelect(index: number): void;
}

/** A few options in one box, of which one is chosen. */
export function PhoneChoice({ options, selected, onSelect }: PhoneChoiceProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.box} accessibilityRole="radiogroup">
      {options.map((option, index) => {
        const isSelected = index === selected;
        const color = isSelected ? palette.primary.value : palette.primary.disabledValue;
        return (
          <TouchableOpacity
            key={option}
            accessibilityRole="radio"
            aria-checked={isSelected}
            style={[styles.row, index > 0 && styles.line]}
            onPress={() => onSelect(index)}
          >
            <View style={[styles.mark, { borderColor: color }]}>
              {isSelected && <View style={styles.dot} />}
            </View>
            <Typography
              variant="button"
              color={isSelected ? 'primaryInk' : 'onSurfaceMediumEmphasis'}
              style={{ flex: 1 }}
            >
              {option}
            </Typography>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  box: { borderWidth: 1, borderRadius: 8, borderColor: palette.others.outline },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), padding: spacing(2) },
  line: { borderTopWidth: 1, borderColor: palette.others.outline },
  mark: {
    width: spacing(2.5),
    height: spacing(2.5),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: spacing(1.25),
  },
  dot: {
    width: spacing(1.25),
    height: spacing(1.25),
    borderRadius: spacing(0.625),
    backgroundColor: palette.primary.value,
  },
}));

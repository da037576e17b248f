import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';
import { RadioMark } from '@/ui/fields/marks';

interface PhoneChoiceProps {
  options: string[];
  selected: number;
  onSelect(index: number): void;
}

/** A few options in one box, of which one is chosen. */
export function PhoneChoice({ options, selected, onSelect }: PhoneChoiceProps) {
  const styles = useStyles();
  return (
    <View style={styles.box} accessibilityRole="radiogroup">
      {options.map((option, index) => {
        const isSelected = index === selected;
        return (
          <TouchableOpacity
            key={option}
            accessibilityRole="radio"
            aria-checked={isSelected}
            style={[styles.row, index > 0 && styles.line]}
            onPress={() => onSelect(index)}
          >
            <RadioMark isChosen={isSelected} />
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
}));

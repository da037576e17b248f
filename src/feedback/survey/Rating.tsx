import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

import { Faces } from '../Faces';
import { QuestionPreviewType } from '../questions';

const VALUES = [1, 2, 3, 4, 5];
const COLORS = ['#00B066', '#C5ED81', '#FCEB52', '#FAA71F', '#CB0126'];

interface RatingProps {
  previewType: QuestionPreviewType | undefined;
  value: number | undefined;
  onChange(value: number): void;
}

/** A rating by faces, of which the best counts 1, or by the numbers from 1 to 5. */
export function Rating({ previewType, value, onChange }: RatingProps) {
  const styles = useStyles();
  if (previewType === QuestionPreviewType.EMOJI) {
    return <Faces values={VALUES} colors={COLORS} chosen={value} onChoose={onChange} />;
  }
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {VALUES.map(number => {
        const isChosen = number === value;
        return (
          <TouchableOpacity
            key={number}
            accessibilityRole="radio"
            aria-checked={isChosen}
            accessibilityLabel={String(number)}
            style={[styles.number, isChosen && styles.chosen]}
            onPress={() => onChange(number)}
          >
            <Typography variant="textSemiBold" style={[isChosen && styles.chosenText]}>
              {number}
            </Typography>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(1) },
  number: {
    flex: 1,
    maxWidth: spacing(7),
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.primary.value,
    borderRadius: spacing(3.5),
  },
  chosen: { backgroundColor: palette.primary.value },
  chosenText: { color: palette.primary.contrast },
}));

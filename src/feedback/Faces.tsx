import type { ComponentType } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { feedbackImages } from '@/assets/feedback';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, type DrawingProps } from '@/core/theme';

const { emoji1Svg, emoji2Svg, emoji3Svg, emoji4Svg, emoji5Svg } = feedbackImages.survey;

/** From the best to the worst. */
const FACES: [picture: ComponentType<DrawingProps>, label: string][] = [
  [emoji1Svg, 'VERY_GOOD'],
  [emoji2Svg, 'GOOD'],
  [emoji3Svg, 'NORMAL'],
  [emoji4Svg, 'BAD'],
  [emoji5Svg, 'VERY_BAD'],
];

interface FacesProps {
  /** What each face stands for, from the best to the worst. */
  values: number[];
  /** The colours of the scale beneath them. */
  colors: string[];
  chosen: number | undefined;
  onChoose(value: number): void;
  /** Rings the chosen face in place of the disc behind it, and raises its part of the scale. */
  isRinged?: boolean;
}

/** Five faces over a scale from good to bad. */
export function Faces({ values, colors, chosen, onChoose, isRinged = false }: FacesProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {FACES.map(([picture, label], index) => {
        const isChosen = chosen === values[index];
        return (
          <TouchableOpacity
            key={label}
            accessibilityRole="radio"
            aria-checked={isChosen}
            accessibilityLabel={translate(label)}
            style={styles.choice}
            onPress={() => onChoose(values[index])}
          >
            <View style={[styles.face, isChosen && (isRinged ? styles.ring : styles.disc)]}>
              <ExtendedSVG svgFile={picture} width={40} height={40} />
            </View>
            <Typography variant="caption" textAlign="center">
              {translate(label)}
            </Typography>
            <View style={styles.scale}>
              <View
                style={[
                  styles.bar,
                  { backgroundColor: colors[index] },
                  index === 0 && styles.first,
                  index === FACES.length - 1 && styles.last,
                  isChosen && isRinged && styles.raised,
                ]}
              />
            </View>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', width: '100%' },
  choice: { flex: 1, alignItems: 'center', gap: spacing(1) },
  face: {
    padding: spacing(0.75),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: spacing(4),
  },
  disc: { backgroundColor: `${palette.primary.value}33` },
  ring: { borderColor: palette.primary.value },
  scale: { width: '100%', height: 14, justifyContent: 'flex-end' },
  bar: { height: 8 },
  first: { borderTopStartRadius: 4, borderBottomStartRadius: 4 },
  last: { borderTopEndRadius: 4, borderBottomEndRadius: 4 },
  raised: { height: 14 },
}));

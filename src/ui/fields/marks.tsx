import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

/** The box beside something that can be ticked. */
export function TickMark({ isTicked }: { isTicked: boolean }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={[styles.mark, styles.box, isTicked && styles.ticked]}>
      {isTicked && (
        <ExtendedSVG
          svgFile={images.checkedSvg}
          color={palette.primary.contrast}
          width={16}
          height={16}
        />
      )}
    </View>
  );
}

/** The ring beside one of several things that exclude each other. */
export function RadioMark({ isChosen }: { isChosen: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.mark, styles.ring, isChosen && styles.chosen]}>
      {isChosen && <View style={styles.dot} />}
    </View>
  );
}

interface RadioOptionProps {
  label: string;
  isChosen: boolean;
  onPress(): void;
}

/** A ring with a few words, for options that need no row of their own. */
export function RadioOption({ label, isChosen, onPress }: RadioOptionProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={styles.option}
      onPress={onPress}
    >
      <RadioMark isChosen={isChosen} />
      <Typography variant="body2">{label}</Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: palette.others.onSurfaceMediumEmphasis,
  },
  box: { borderRadius: 6 },
  ticked: { borderColor: palette.primary.value, backgroundColor: palette.primary.value },
  ring: { borderRadius: 12 },
  chosen: { borderColor: palette.primary.value },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: palette.primary.value },
  option: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), minHeight: spacing(6) },
}));

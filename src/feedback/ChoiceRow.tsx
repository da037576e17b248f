import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

interface ChoiceRowProps {
  text: string;
  isChosen: boolean;
  onPress(): void;
  /** One of several that exclude each other. */
  isRadio?: boolean;
  isDimmed?: boolean;
  /** Says by a star that an answer is needed. */
  isRequired?: boolean;
  /** Under the text. */
  details?: string;
  end?: ReactNode;
}

/** Something to tick. */
export function ChoiceRow({
  text,
  isChosen,
  onPress,
  isRadio = false,
  isDimmed = false,
  isRequired = false,
  details,
  end,
}: ChoiceRowProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { selectedRadio, unselectedRadio, checkBoxImage, unselectedCheckbox } = images.shared;
  const [chosen, free] = isRadio
    ? [selectedRadio, unselectedRadio]
    : [checkBoxImage, unselectedCheckbox];
  return (
    <TouchableOpacity
      accessibilityRole={isRadio ? 'radio' : 'checkbox'}
      aria-checked={isChosen}
      accessibilityLabel={text}
      style={[styles.row, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <ExtendedSVG
        svgFile={isChosen ? chosen : free}
        color={isChosen ? palette.primary.value : palette.others.surfaceDisabled}
        width={24}
        height={24}
      />
      <View style={styles.texts}>
        <Typography color={isDimmed ? 'surfaceDisabled' : 'onSurface'}>
          {text}
          {isRequired && <Typography color="error"> *</Typography>}
        </Typography>
        {!!details && (
          <Typography variant="body2" color="onSurfaceMediumEmphasis">
            {details}
          </Typography>
        )}
      </View>
      {end}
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
    paddingVertical: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  chosen: { borderColor: palette.primary.value, backgroundColor: palette.others.backgroundLight },
  texts: { flex: 1, gap: spacing(0.5) },
}));

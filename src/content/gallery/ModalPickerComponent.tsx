import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

interface ModalPickerProps<V> {
  title: string;
  value: V | undefined;
  options: { title: string; value: V }[];
  onChange(value: V): void;
  disabled?: boolean;
}

/** A field whose choices open as a screen of their own. */
export function ModalPickerComponent<V>({
  title,
  value,
  options,
  onChange,
  disabled = false,
}: ModalPickerProps<V>) {
  const styles = useStyles();
  const { palette } = useTheme();
  const chosen = options.find(option => option.value === value)?.title;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${chosen ?? translate('NONE')}`}
      disabled={disabled}
      style={[styles.box, disabled && styles.disabled]}
      onPress={() =>
        navigationStore.navigateTo('pickerScreen', {
          title,
          value,
          options,
          onChange: choice => onChange(choice as V),
        })
      }
    >
      <View style={styles.words}>
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {title}
        </Typography>
        <Typography color={chosen ? 'onSurface' : 'onSurfaceMediumEmphasis'} numberOfLines={1}>
          {chosen ?? translate('NONE')}
        </Typography>
      </View>
      <ExtendedSVG
        svgFile={images.shared.pickerArrow}
        color={palette.others.onSurfaceMediumEmphasis}
        style={{ transform: [{ rotate: isRTL ? '90deg' : '-90deg' }] }}
      />
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  box: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(1.5),
  },
  disabled: { opacity: 0.5 },
  words: { flex: 1, gap: spacing(0.5) },
}));

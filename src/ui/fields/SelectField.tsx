import { useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { useClosingBackButton } from '../hooks';
import type { PickerOption } from './CustomPickerComponent';
import { FieldError, useFieldBox } from './fieldBox';
import PickerItem from './PickerItem';

interface SelectFieldProps<V> {
  label: string;
  options: PickerOption<V>[];
  /** The choice, which the form keeps; the field is empty while no option has it. */
  value: NoInfer<V> | undefined;
  onChange(value: NoInfer<V>): void;
  placeholder?: string;
  /** What is wrong with the choice, shown under the field. */
  error?: string;
}

/** A choice among the text fields of a form; its list opens in place. */
export function SelectField<V extends string | number>({
  label,
  options,
  value,
  onChange,
  placeholder,
  error,
}: SelectFieldProps<V>) {
  const frame = useFieldBox();
  const styles = useStyles();
  const { palette } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  // Choices that have gone take their list with them.
  if (isOpen && options.length === 0) setIsOpen(false);
  useClosingBackButton(isOpen, () => setIsOpen(false));
  const chosen = options.find(option => option.value === value)?.label;

  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={[label, chosen ?? placeholder].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        // As long as a city isn't chosen, it has no districts.
        disabled={options.length === 0}
        activeOpacity={0.7}
        style={[frame.box, isOpen && frame.active, !!error && frame.refused]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <View style={frame.column}>
          <Typography variant="caption" color="onSurfaceMediumEmphasis" numberOfLines={1}>
            {label}
          </Typography>
          <Typography
            color={chosen === undefined ? 'placeholder' : 'onSurface'}
            numberOfLines={1}
            style={styles.value}
          >
            {chosen ?? placeholder}
          </Typography>
        </View>
        <ExtendedSVG
          svgFile={isOpen ? images.sports.pickerArrowUp : images.sports.pickerArrowDown}
          color={palette.others.onSurface}
          width={24}
          height={24}
        />
      </TouchableOpacity>
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="always"
          showsVerticalScrollIndicator={false}
          accessibilityRole="menu"
          style={styles.list}
        >
          {options.map(option => (
            <PickerItem
              key={option.value}
              label={option.label}
              iconPath={option.iconPath}
              isSelected={option.value === value}
              onPress={() => {
                setIsOpen(false);
                onChange(option.value);
              }}
            />
          ))}
        </ScrollView>
      )}
      <FieldError text={error} />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  value: { height: spacing(3.5), lineHeight: spacing(3.5) },
  list: {
    // Cuts the fourth row in half, to say that there are more.
    maxHeight: 204,
    flexGrow: 0,
    marginTop: spacing(0.5),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
}));

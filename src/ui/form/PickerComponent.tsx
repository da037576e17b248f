import type { StyleProp, ViewStyle } from 'react-native';

import { createStyles } from '@/core/theme';

import CustomPickerComponent, { type PickerOption } from '../fields/CustomPickerComponent';
import { FieldFrame, type FieldState } from './FieldFrame';
import type { FieldChange } from './FieldTypes';

interface PickerProps<V> extends FieldState {
  pickerItems: PickerOption<V>[];
  value?: V;
  placeholder?: string;
  handleChange(change: FieldChange<V>): void;
  onChange?(value: V): void;
  /** Something has been chosen: the form moves on. */
  onSubmitEditing?(): void;
  hasLabel?: boolean;
  label?: string;
  pickerWithLableStyle?: StyleProp<ViewStyle>;
  pickerContainerActiveStyle?: StyleProp<ViewStyle>;
}

/** A field that opens a list of choices in its place. */
export function PickerComponent<V>({
  pickerItems,
  value,
  placeholder,
  handleChange,
  onChange,
  onSubmitEditing,
  hasLabel = false,
  label,
  touched,
  error,
  pickerWithLableStyle,
  pickerContainerActiveStyle,
}: PickerProps<V>) {
  const styles = useStyles();
  return (
    <FieldFrame
      label={hasLabel ? label : undefined}
      touched={touched}
      error={error}
      style={hasLabel && pickerWithLableStyle}
    >
      <CustomPickerComponent
        data={pickerItems}
        placeholder={pickerItems.find(item => item.value === value)?.label ?? placeholder}
        pickerStyle={pickerContainerActiveStyle ?? styles.field}
        onValueChange={chosen => {
          handleChange({ target: { value: chosen } });
          onChange?.(chosen);
          onSubmitEditing?.();
        }}
      />
    </FieldFrame>
  );
}

const useStyles = createStyles(({ palette, shape, spacing }) => ({
  field: {
    height: spacing(5.625),
    marginBottom: 0,
    borderWidth: shape.borderWidth,
    borderRadius: shape.borderRadius,
    borderColor: palette.others.surfaceContrast,
    backgroundColor: 'transparent',
  },
}));

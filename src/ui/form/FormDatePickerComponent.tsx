import { useRef } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Typography } from '@/core/theme';

import type { DatePickerHandle, DatePickerProps } from './datePicker';
import { DatePickerComponent } from './DatePickerComponent';
import { FieldFrame, type FieldState } from './FieldFrame';
import type { FieldChange } from './FieldTypes';
import { PressableField } from './PressableField';

interface FormDatePickerProps
  extends FieldState, Omit<DatePickerProps, 'ref' | 'value' | 'onDateChange'> {
  /** The chosen date, or a text that stands in its place. */
  value: Date | string;
  handleChange(change: FieldChange<Date>): void;
  onChange?(date: Date): void;
  onPress?(): void;
  /** A date has been chosen: the form moves on. */
  onSubmitEditing?(): void;
  hasLabel?: boolean;
  label?: string;
  style?: StyleProp<ViewStyle>;
  activeTextStyle?: TextStyle;
}

/** A field that opens the date picker. */
export function FormDatePickerComponent({
  value,
  handleChange,
  onChange,
  onPress,
  onSubmitEditing,
  hasLabel = false,
  label,
  touched,
  error,
  style,
  activeTextStyle,
  ...picker
}: FormDatePickerProps) {
  const datePicker = useRef<DatePickerHandle>(null);
  const text = typeof value === 'string' ? value : value.toLocaleDateString();
  return (
    <FieldFrame label={hasLabel ? label : undefined} touched={touched} error={error}>
      <PressableField
        accessibilityLabel={[label, text].filter(Boolean).join(', ')}
        isWrong={!!error && touched}
        style={style}
        onPress={() => {
          datePicker.current?.open();
          onPress?.();
        }}
      >
        <Typography style={activeTextStyle}>{text}</Typography>
      </PressableField>
      <DatePickerComponent
        {...picker}
        ref={datePicker}
        value={typeof value === 'string' ? undefined : value}
        onDateChange={date => {
          handleChange({ target: { value: date } });
          onChange?.(date);
          onSubmitEditing?.();
        }}
      />
    </FieldFrame>
  );
}

import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Typography } from '@/core/theme';

import type { CountryListProps, PickedCountry } from '../fields/CountryList';
import { CountryPicker } from '../fields/CountryPicker';
import { Flag } from '../fields/Flag';
import { FieldFrame, type FieldState } from './FieldFrame';
import type { FieldChange } from './FieldTypes';
import { PressableField } from './PressableField';

interface FormCountryPickerProps
  extends
    FieldState,
    Pick<CountryListProps, 'countryCode' | 'countryCodes' | 'withCallingCode' | 'withFlag'> {
  value: Pick<PickedCountry, 'cca2' | 'callingCode'>;
  handleChange(change: FieldChange<PickedCountry>): void;
  onChange?(change: FieldChange<PickedCountry>): void;
  onPress?(): void;
  /** The list has closed, with or without a choice. */
  onClose?(): void;
  /** Leaves out the letters beside the list. */
  withAlphaFilter?: boolean;
  hasLabel?: boolean;
  label?: string;
  correctPickerStyle?: StyleProp<ViewStyle>;
  incorrectPickerStyle?: StyleProp<ViewStyle>;
}

/** A field that opens the list of countries. */
export function FormCountryPickerComponent({
  value,
  handleChange,
  onChange,
  onPress,
  onClose,
  countryCode = value.cca2,
  countryCodes,
  withCallingCode = false,
  withFlag,
  withAlphaFilter = false,
  hasLabel = false,
  label,
  touched,
  error,
  correctPickerStyle,
  incorrectPickerStyle,
}: FormCountryPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const isWrong = touched && typeof error === 'string' && !!error;
  return (
    <FieldFrame label={hasLabel ? label : undefined} touched={touched} error={error}>
      <PressableField
        accessibilityLabel={[label, value.cca2].filter(Boolean).join(', ')}
        isWrong={isWrong}
        style={isWrong ? incorrectPickerStyle : correctPickerStyle}
        onPress={() => {
          setIsOpen(true);
          onPress?.();
        }}
      >
        {withCallingCode && <Typography>{value.callingCode}</Typography>}
        <Flag country={value.cca2} height={24} />
      </PressableField>
      <CountryPicker
        visible={isOpen}
        countryCode={countryCode}
        countryCodes={countryCodes}
        withCallingCode={withCallingCode}
        withFlag={withFlag}
        withAlphaFilter={!withAlphaFilter}
        onSelect={country => {
          const change = { target: { value: country } };
          handleChange(change);
          onChange?.(change);
        }}
        onClose={() => {
          setIsOpen(false);
          onClose?.();
        }}
      />
    </FieldFrame>
  );
}

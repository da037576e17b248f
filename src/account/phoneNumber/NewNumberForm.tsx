import { useState } from 'react';
import { View } from 'react-native';

import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { TextField } from '@/ui/fields/TextField';
import { Logo } from '@/ui/pictures/Logo';

import { PhoneNumberField } from './PhoneNumberField';
import {
  callingCodeOf,
  NATIONAL_ID_LENGTH,
  nationalIdKeypad,
  trimMobileNumber,
  type PhoneRegion,
} from './phoneNumbers';

interface NewNumberFormProps {
  buttonText: string;
  country: PhoneRegion;
  /** Opens the choice of countries, where there is one. */
  onCountryPress?(): void;
  isLoading: boolean;
  /** False disables the button for reasons of the screen's own. */
  isAllowed?: boolean;
  /** `typed` is the number as it stands in the form, behind its calling code. */
  onSubmit(numbers: { newPhoneNumber: string; nationalId: string }, typed: string): void;
}

/** Takes a phone number that the club doesn't know yet, and the national id that proves whose it is. */
export function NewNumberForm({
  buttonText,
  country,
  onCountryPress,
  isLoading,
  isAllowed = true,
  onSubmit,
}: NewNumberFormProps) {
  const [phone, setPhone] = useState('');
  const [nationalId, setNationalId] = useState('');
  const callingCode = callingCodeOf(country);
  const isComplete = phone !== '' && nationalId.length >= NATIONAL_ID_LENGTH;

  const submit = () => {
    if (isLoading) return;
    const newPhoneNumber = callingCode + trimMobileNumber(phone);
    onSubmit({ newPhoneNumber, nationalId }, callingCode + phone);
  };

  return (
    <>
      <Logo />
      <View style={{ gap: 16 }}>
        <PhoneNumberField
          country={country}
          callingCode={callingCode}
          placeholder={translate('REGISTRATION_PHONE_PLACEHOLDER')}
          value={phone}
          onChangeText={setPhone}
          onCountryPress={onCountryPress}
          onSubmitEditing={submit}
        />
        <TextField
          label={translate('NATIONAL_ID')}
          placeholder={translate('NATIONAL_ID')}
          kind="number"
          keyboardType={nationalIdKeypad(useCountry().country)}
          autoCapitalize="characters"
          value={nationalId}
          onChangeText={setNationalId}
          onSubmitEditing={submit}
        />
      </View>
      <AuthFooterComponent
        btnText={buttonText}
        isLoading={isLoading}
        isDisabled={!isComplete || !isAllowed || isLoading}
        onPress={submit}
      >
        <CustomerServiceComponent />
      </AuthFooterComponent>
    </>
  );
}

import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import { BackBottomSheet } from '@/ui/BackBottomSheet';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { FormScreen } from '@/ui/FormScreen';
import { useScreenBackButton } from '@/ui/hooks';
import { Logo } from '@/ui/Logo';
import type { Sheet } from '@/ui/SlidingSheet';
import { TextField } from '@/ui/TextField';

import { CountrySheet } from '../components/CountrySheet';
import { PhoneNumberField } from '../components/PhoneNumberField';
import {
  callingCodeOf,
  NATIONAL_ID_LENGTH,
  trimMobileNumber,
  type PhoneRegion,
} from '../phoneNumbers';
import { authStore } from '../stores/AuthStore';

/** Where the server sends a member whose phone number it no longer takes. */
const UpdatePhoneNumberScreen = observer(function UpdatePhoneNumberScreen() {
  const { membershipId = '' } = useRouteParams('updatePhoneNumberScreen');
  const [phone, setPhone] = useState('');
  const [nationalId, setNationalId] = useState('');
  const [country, setCountry] = useState<PhoneRegion>('EG');
  const countries = useRef<Sheet>(null);
  const leaving = useRef<Sheet>(null);
  const callingCode = callingCodeOf(country);
  const isLoading = authStore.validatePhonenumberLoading;
  const isComplete = membershipId && phone && nationalId.length >= NATIONAL_ID_LENGTH;

  const backToLogin = useCallback(() => {
    Keyboard.dismiss();
    navigationStore.navigateTo('login');
    return true;
  }, []);
  useScreenBackButton(backToLogin);

  const submit = async () => {
    if (isLoading) return;
    const isStillHere = navigationStore.rememberPlace();
    const newPhoneNumber = callingCode + trimMobileNumber(phone);
    try {
      await authStore.validatePhoneNumber({ membershipId, newPhoneNumber, nationalId });
      if (isStillHere()) navigationStore.navigateTo('updatePhoneNumberScreenVerification');
    } catch {
      // The store has shown what the server said.
    }
  };

  return (
    <FormScreen
      title={translate('UPDATE_PHONE_NUMBER_TITLE')}
      onBack={() => {
        Keyboard.dismiss();
        leaving.current?.snapTo(0);
      }}
      overlay={
        <>
          <BackBottomSheet ref={leaving} navigation="login" />
          <CountrySheet ref={countries} onPick={setCountry} />
        </>
      }
    >
      <Logo />
      <View style={{ gap: 16 }}>
        <PhoneNumberField
          country={country}
          callingCode={callingCode}
          placeholder={translate('REGISTRATION_PHONE_PLACEHOLDER')}
          value={phone}
          onChangeText={setPhone}
          onCountryPress={() => countries.current?.snapTo(0)}
          onSubmitEditing={submit}
        />
        <TextField
          label={translate('NATIONAL_ID')}
          placeholder={translate('NATIONAL_ID')}
          kind="number"
          value={nationalId}
          onChangeText={setNationalId}
          onSubmitEditing={submit}
        />
      </View>
      <AuthFooterComponent
        btnText={translate('VERIFY')}
        isLoading={isLoading}
        isDisabled={!isComplete || isLoading}
        onPress={submit}
      >
        <CustomerServiceComponent />
      </AuthFooterComponent>
    </FormScreen>
  );
});

export default UpdatePhoneNumberScreen;

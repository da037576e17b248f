import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { Logo } from '@/ui/Logo';
import { RoadScreen } from '@/ui/RoadScreen';
import { TextField } from '@/ui/TextField';

import { PhoneNumberField } from '../components/PhoneNumberField';
import { callingCodeOf, NATIONAL_ID_LENGTH, trimMobileNumber } from '../phoneNumbers';
import { isValidPhoneNumber } from '../phoneValidity';
import { authStore } from '../stores/AuthStore';

const COUNTRY = 'EG';

/** Registers a member whose phone the club doesn't know: the new account has limited access. */
const LimitedChangeNumberScreen = observer(function LimitedChangeNumberScreen() {
  const [phone, setPhone] = useState('');
  const [nationalId, setNationalId] = useState('');
  const callingCode = callingCodeOf(COUNTRY);
  const isLoading = authStore.phoneNumberSelectionLoading;

  const validatePhoneNumberAndSendSMS = async () => {
    if (isLoading) return;
    if (!isValidPhoneNumber(callingCode + phone, COUNTRY)) {
      alert('Invalid Phone Number');
      return;
    }
    await authStore
      .selectPhoneNumber({
        membershipId: authStore.membershipId,
        sequenceNumber: authStore.sequenceNumber,
        phoneType: 'other',
        newPhoneNumber: callingCode + trimMobileNumber(phone),
        nationalId,
      })
      .catch(() => {});
  };

  return (
    <RoadScreen leaveTo="chooseRegistrationMethodScreen">
      <Logo />
      <View style={{ gap: 16 }}>
        <PhoneNumberField
          country={COUNTRY}
          callingCode={callingCode}
          placeholder={translate('REGISTRATION_PHONE_PLACEHOLDER')}
          value={phone}
          onChangeText={setPhone}
          onSubmitEditing={validatePhoneNumberAndSendSMS}
        />
        <TextField
          label={translate('NATIONAL_ID')}
          placeholder={translate('NATIONAL_ID')}
          kind="number"
          value={nationalId}
          onChangeText={setNationalId}
          onSubmitEditing={validatePhoneNumberAndSendSMS}
        />
      </View>
      <AuthFooterComponent
        btnText={translate('REGISTER')}
        isLoading={isLoading}
        isDisabled={isLoading || !phone || nationalId.length < NATIONAL_ID_LENGTH}
        onPress={validatePhoneNumberAndSendSMS}
      >
        <CustomerServiceComponent />
      </AuthFooterComponent>
    </RoadScreen>
  );
});

export default LimitedChangeNumberScreen;

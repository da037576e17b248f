import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { PhoneNumberField } from '@/account/phoneNumber/PhoneNumberField';
import { trimMobileNumber } from '@/account/phoneNumber/phoneNumbers';
import { isValidPhoneNumber } from '@/account/phoneNumber/phoneValidity';
import { authStore } from '@/account/signIn/AuthStore';
import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import { CountryPicker } from '@/ui/fields/CountryPicker';

import { DocumentRoadScreen } from './DocumentRoadScreen';

/** The new phone of a member who is known by an identity document. */
export default observer(function PhoneNumberScreen() {
  const [mobileNumber, setMobileNumber] = useState('');
  const [{ cca2, callingCode }, setCountry] = useState({ cca2: 'EG', callingCode: '+20' });
  const [isModalVisible, setIsModalVisible] = useState(false);
  const isLoading = authStore.registration.newPhoneNumberLoading;

  const validatePhoneNumberAndSendSMS = () => {
    if (isLoading) return;
    if (!isValidPhoneNumber(callingCode + mobileNumber, 'EG')) {
      alert(translate('PHONE_NUMBER_INVALID'));
      return;
    }
    const { membershipId, sequenceNumber, documentId } = authStore.registration;
    const phoneNumber = callingCode + trimMobileNumber(mobileNumber);
    authStore.registration
      .sendDocumentIdSMS({ membershipId, sequenceNumber, documentId, phoneNumber })
      .catch(() => {});
  };

  return (
    <DocumentRoadScreen
      isDisabled={isLoading}
      isLoading={isLoading}
      onSubmit={validatePhoneNumberAndSendSMS}
    >
      <PhoneNumberField
        country={cca2}
        callingCode={callingCode}
        placeholder={translate('NEW_PHONE')}
        value={mobileNumber}
        onCountryPress={() => setIsModalVisible(true)}
        onChangeText={setMobileNumber}
        onSubmitEditing={validatePhoneNumberAndSendSMS}
      />
      <CountryPicker
        visible={isModalVisible}
        countryCode={cca2}
        withCallingCode
        onSelect={chosen =>
          setCountry({ cca2: chosen.cca2, callingCode: `+${chosen.callingCode}` })
        }
        onClose={() => setIsModalVisible(false)}
      />
    </DocumentRoadScreen>
  );
});

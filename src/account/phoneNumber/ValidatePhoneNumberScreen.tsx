import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { NotificationBannerTypes, notificationBannerStore } from '@/core/banner';
import { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { usePress } from '@/core/press';
import { translate } from '@/core/texts';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import { RoadScreen } from '@/ui/pages/RoadScreen';

import { memberStore } from '../member/MemberStore';
import { PhoneNumberField } from './PhoneNumberField';
import { callingCodeOf, trimMobileNumber } from './phoneNumbers';
import { isValidPhoneNumber } from './phoneValidity';

/** Takes the member's new phone number and has a code sent to it. */
const ValidatePhoneNumberScreen = observer(function ValidatePhoneNumberScreen() {
  const { country } = useCountry();
  const [phone, setPhone] = useState('');
  const region = country === Countries.KENYA ? 'KE' : 'EG';
  const callingCode = callingCodeOf(region);
  const isLoading = memberStore.services.isLoadingVerifyPhoneNumber;

  // The keyboard sends it too.
  const { press: submit } = usePress(async () => {
    if (isLoading) return;
    if (!isValidPhoneNumber(callingCode + phone, region)) {
      notificationBannerStore.push({
        type: NotificationBannerTypes.ERROR,
        title: translate('ERROR'),
        text: translate('INVALID_PHONE_NUMBER'),
      });
      return;
    }
    const isStillHere = navigationStore.rememberPlace();
    const newPhoneNumber = callingCode + trimMobileNumber(phone);
    const answer = await memberStore.services
      .verifyPhoneNumber({ newPhoneNumber })
      .catch(() => undefined);
    if (!answer) return;
    notificationBannerStore.push({
      type: answer.error ? NotificationBannerTypes.ERROR : NotificationBannerTypes.SUCCESS,
      title: answer.error ? undefined : translate('SUCCESS'),
      text: answer.message,
    });
    if (isStillHere()) navigationStore.navigateTo('verifyNumber', { newPhoneNumber });
  });

  return (
    <RoadScreen title={translate('CHANGE_PHONE_NUMBER_HEDER_TEXT')}>
      <PhoneNumberField
        callingCode={callingCode}
        placeholder="012256545"
        value={phone}
        onChangeText={setPhone}
        onSubmitEditing={submit}
      />
      <AuthFooterComponent
        btnText={translate('CHANGE_PHONENUMBER')}
        isLoading={isLoading}
        isDisabled={isLoading}
        onPress={submit}
      />
    </RoadScreen>
  );
});

export default ValidatePhoneNumberScreen;

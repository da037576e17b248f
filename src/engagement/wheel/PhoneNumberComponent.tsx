import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { showSuccess } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { PhoneNumberChoice } from '@/facilities/wifi/PhoneNumberChoice';
import { isChosen, PhoneNumberType } from '@/facilities/wifi/phoneNumbers';

import { wheelStore } from './WheelStore';

/** Takes the phone number that gets the wifi package. */
export const PhoneNumberComponent = observer(function PhoneNumberComponent() {
  const [method, setMethod] = useState<PhoneNumberType>();
  const [number, setNumber] = useState('');

  const redeem = async () => {
    const isStillHere = navigationStore.rememberPlace();
    const phoneNumber =
      method === PhoneNumberType.OTHER_NUMBER ? number : memberStore.user?.phoneNumber;
    try {
      await wheelStore.redeemWifi(wheelStore.eventId ?? '', phoneNumber);
      if (isStillHere()) navigationStore.openRoute('wifiTutorialScreen');
      else showSuccess(translate('WIFI_PRIZE_ADDED'));
    } catch {
      if (isStillHere()) navigationStore.resetTo('main');
    }
  };

  return (
    <View style={{ alignSelf: 'stretch', gap: 16 }}>
      <PhoneNumberChoice
        method={method}
        setMethod={setMethod}
        number={number}
        setNumber={setNumber}
      />
      <Button
        size="block"
        disabled={!isChosen(method, number)}
        isLoading={wheelStore.isLoadingWifiRedeem}
        onPress={redeem}
      >
        {translate('WIFI_SUBSCRIBE_BUTTON')}
      </Button>
    </View>
  );
});

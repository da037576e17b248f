import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { useScreenBackButton } from '@/ui/hooks';
import { FormScreen } from '@/ui/pages/FormScreen';
import { BackBottomSheet } from '@/ui/sheets/BackBottomSheet';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { authStore } from '../signIn/AuthStore';
import { CountrySheet } from './CountrySheet';
import { NewNumberForm } from './NewNumberForm';
import type { PhoneRegion } from './phoneNumbers';

/** Where the server sends a member whose phone number it no longer takes. */
const UpdatePhoneNumberScreen = observer(function UpdatePhoneNumberScreen() {
  const { membershipId = '' } = useRouteParams('updatePhoneNumberScreen');
  const [country, setCountry] = useState<PhoneRegion>('EG');
  const countries = useRef<Sheet>(null);
  const leaving = useRef<Sheet>(null);

  const backToLogin = useCallback(() => {
    Keyboard.dismiss();
    navigationStore.navigateTo('login');
    return true;
  }, []);
  useScreenBackButton(backToLogin);

  const submit = async (numbers: { newPhoneNumber: string; nationalId: string }) => {
    const isStillHere = navigationStore.rememberPlace();
    try {
      await authStore.recovery.validatePhoneNumber({ membershipId, ...numbers });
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
      <NewNumberForm
        buttonText={translate('VERIFY')}
        country={country}
        onCountryPress={() => countries.current?.snapTo(0)}
        isLoading={authStore.recovery.validatePhonenumberLoading}
        isAllowed={membershipId !== ''}
        onSubmit={submit}
      />
    </FormScreen>
  );
});

export default UpdatePhoneNumberScreen;

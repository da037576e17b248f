import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';

import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import { RoadScreen } from '@/ui/pages/RoadScreen';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { authStore } from '../signIn/AuthStore';
import { CountrySheet } from './CountrySheet';
import { NewNumberForm } from './NewNumberForm';
import type { PhoneRegion } from './phoneNumbers';
import { isValidPhoneNumber } from './phoneValidity';

/** Registers a member whose phone the club doesn't know: the new account has limited access. */
const LimitedChangeNumberScreen = observer(function LimitedChangeNumberScreen() {
  const [country, setCountry] = useState<PhoneRegion>(useCountry().country ?? 'EG');
  const countries = useRef<Sheet>(null);
  const { membershipId, sequenceNumber, phoneNumberSelectionLoading } = authStore.registration;
  return (
    <RoadScreen
      leaveTo="chooseRegistrationMethodScreen"
      overlay={<CountrySheet ref={countries} onPick={setCountry} />}
    >
      <NewNumberForm
        buttonText={translate('REGISTER')}
        country={country}
        onCountryPress={() => countries.current?.snapTo(0)}
        isLoading={phoneNumberSelectionLoading}
        onSubmit={(numbers, typed) => {
          if (!isValidPhoneNumber(typed, country)) {
            alert(translate('PHONE_NUMBER_INVALID'));
            return;
          }
          authStore.registration
            .selectPhoneNumber({ membershipId, sequenceNumber, phoneType: 'other', ...numbers })
            .catch(() => {});
        }}
      />
    </RoadScreen>
  );
});

export default LimitedChangeNumberScreen;

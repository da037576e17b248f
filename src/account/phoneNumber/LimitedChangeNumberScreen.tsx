import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import { RoadScreen } from '@/ui/pages/RoadScreen';

import { authStore } from '../signIn/AuthStore';
import { NewNumberForm } from './NewNumberForm';
import { isValidPhoneNumber } from './phoneValidity';

const COUNTRY = 'EG';

/** Registers a member whose phone the club doesn't know: the new account has limited access. */
const LimitedChangeNumberScreen = observer(function LimitedChangeNumberScreen() {
  const { membershipId, sequenceNumber, phoneNumberSelectionLoading } = authStore.registration;
  return (
    <RoadScreen leaveTo="chooseRegistrationMethodScreen">
      <NewNumberForm
        buttonText={translate('REGISTER')}
        country={COUNTRY}
        isLoading={phoneNumberSelectionLoading}
        onSubmit={(numbers, typed) => {
          if (!isValidPhoneNumber(typed, COUNTRY)) {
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

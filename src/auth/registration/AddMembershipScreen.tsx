import { observer } from 'mobx-react-lite';
import { Keyboard } from 'react-native';

import { authStore } from '@/account/signIn/AuthStore';
import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { RoadScreen } from '@/ui/pages/RoadScreen';

import { MembershipFields, useMembershipNumbers } from '../MembershipFields';

/** Registration begins with the membership. */
export default observer(function AddMembershipScreen() {
  const { country } = useCountry();
  const numbers = useMembershipNumbers();
  const isLoading = authStore.registration.membershipVerificationLoading;
  const canSubmit = numbers.isComplete && !isLoading;

  const verifyMembershipId = () => {
    if (!canSubmit) return;
    Keyboard.dismiss();
    const { membershipId, sequenceNumber } = numbers;
    authStore.registration
      .verifyMembership({
        membershipId,
        sequenceNumber,
        availableCountries: country ? [country] : [],
      })
      .catch(() => {});
  };

  return (
    <RoadScreen>
      <MembershipFields
        numbers={numbers}
        membershipPlaceholder="REGISTRATION_MEMBERSHIP_PLACEHOLDER"
        sequencePlaceholder="REGISTRATION_SEQUENCE_PLACEHOLDER"
        onSubmit={verifyMembershipId}
      />
      <AuthFooterComponent
        btnText={translate('REGISTER')}
        isDisabled={!canSubmit}
        isLoading={isLoading}
        onPress={verifyMembershipId}
      />
      <CustomerServiceComponent />
    </RoadScreen>
  );
});

import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { Countries } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { useCountry, useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import { RenewalStatus } from '@/payments/vocabulary';
import Header from '@/ui/pages/Header';

import { RenewalLanding } from '../RenewalLanding';
import { useLandingBack } from '../useLandingBack';
import { OldRenewalMembership } from './OldRenewalMembership';

const loadPrime = () => void oldPaymentStore.prime.getPrimeDetails(memberStore.membership_id);

/** Where the renewal's previous road begins, as long as the server names it. */
export default observer(function OldRenewalScreen() {
  const { backPage } = useRouteParams('oldRenewalScreen');
  const { country } = useCountry();
  const back = useLandingBack(backPage);

  useFocusEffect(
    useCallback(() => {
      if (memberStore.membership_id) oldPaymentStore.getMemberRenewal().catch(showFailure);
      loadPrime();
    }, []),
  );

  const { errorFetchingRenewals, paymentRecords } = oldPaymentStore.bill;
  const { latestTransactionStatus } = oldPaymentStore;
  const status = errorFetchingRenewals ? RenewalStatus.ERROR : latestTransactionStatus;
  const isDue = country === Countries.EGYPT && paymentRecords.length > 0;
  return (
    <RenewalLanding
      header={<Header title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')} onPress={back} />}
      isLoading={oldPaymentStore.bill.isLoadingRenewals || oldPaymentStore.prime.isLoadingPrime}
      store={oldPaymentStore.prime}
      status={status}
      isDue={isDue}
    >
      <OldRenewalMembership renewalStatus={status} isHasRenewal={isDue} />
    </RenewalLanding>
  );
});

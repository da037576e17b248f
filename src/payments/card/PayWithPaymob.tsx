import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { useScreenBackButton } from '@/ui/hooks';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';

import { paymentsEndpoints } from '../endpoints';
import { oldPaymentStore } from '../OldPaymentStore';
import { PaymentFrame } from '../PaymentFrame';
import { PaymentPage } from '../PaymentPage';
import { readPaymentResult } from '../result/readPaymentResult';

/** Leaves the member time to read what the provider says. */
const PAUSE = 2000;

const goHome = () => navigationStore.resetTo('main');

const isPaidAt = (address: string): boolean =>
  address.includes(paymentsEndpoints.paymobPaymentStatus) &&
  readPaymentResult(address, 'card').outcome === 'paid';

function returnToRenewal(): void {
  navigationStore.openRoute('oldRenewalScreen', { backPage: 'main' });
  // It may lie in the history with the bill that has just been paid.
  oldPaymentStore.getMemberRenewal().catch(() => {});
}

/** Card payment of the previous renewal road. */
export default function PayWithPaymob() {
  const [address, setAddress] = useState<string>();
  const [isPaid, setIsPaid] = useState(false);
  const isFocused = useIsFocused();
  const title = translate('TOP_PANEL_RENEW_SUBSCRIPTION');

  useEffect(() => {
    const isStillHere = navigationStore.rememberPlace();
    oldPaymentStore.methods.payWithPaymob().then(setAddress, () => isStillHere() && goHome());
  }, []);

  useEffect(() => {
    if (!isPaid || !isFocused) return;
    const timer = setTimeout(returnToRenewal, PAUSE);
    return () => clearTimeout(timer);
  }, [isPaid, isFocused]);

  // Beneath lies the bill, which must not be paid again.
  useScreenBackButton(
    useCallback(() => {
      if (isPaid) goHome();
      return isPaid;
    }, [isPaid]),
    isPaid,
  );

  return (
    <PaymentFrame title={title} onBack={goHome}>
      {address ? (
        <PaymentPage
          address={address}
          title={title}
          onNavigate={visited => {
            if (isPaidAt(visited)) setIsPaid(true);
          }}
        />
      ) : (
        <BackendResourceWrapper state={LoadingState.LOADING} />
      )}
    </PaymentFrame>
  );
}

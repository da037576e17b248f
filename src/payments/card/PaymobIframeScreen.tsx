import { useEffect, useState } from 'react';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';

import { paymentStore } from '../NewPaymentStore';
import { PaymentFrame } from '../PaymentFrame';
import { PaymentPage } from '../PaymentPage';
import { readPaymentResult } from '../result/readPaymentResult';
import { useNewAddresses } from '../useNewAddresses';

/** A card payment page whose outcome the opener hears; without an address, that of the current transaction. */
export default function PaymobIframeScreen() {
  const {
    paymentURL,
    title = translate('TOP_PANEL_RENEW_SUBSCRIPTION'),
    successCB,
    errorCB,
  } = useRouteParams('PaymobIframeScreen');
  const [address, setAddress] = useState(paymentURL);

  useEffect(() => {
    if (paymentURL) return;
    const isStillHere = navigationStore.rememberPlace();
    paymentStore.methods
      .payWithPaymob()
      .then(setAddress, () => isStillHere() && navigationStore.resetTo('main'));
  }, [paymentURL]);

  const follow = useNewAddresses(visited => {
    const { outcome } = readPaymentResult(visited, 'card');
    if (outcome === 'paid') successCB?.();
    else if (outcome === 'refused') errorCB?.();
    return outcome === 'paid';
  });

  return (
    <PaymentFrame title={title}>
      {address ? (
        <PaymentPage address={address} title={title} onNavigate={follow} />
      ) : (
        <BackendResourceWrapper state={LoadingState.LOADING} />
      )}
    </PaymentFrame>
  );
}

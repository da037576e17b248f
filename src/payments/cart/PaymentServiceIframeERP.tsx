import { useEffect, useState } from 'react';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';

import { showPaymentError } from '../answers';
import { PaymentFrame } from '../PaymentFrame';
import { PaymentPage } from '../PaymentPage';
import { useLeavingDialog } from '../result/useLeavingDialog';
import { lookLater, usePaymentResult } from '../result/usePaymentResult';
import { PaymentMethodERP } from '../vocabulary';
import { paymentServiceERP } from './PaymentServiceStoreERP';

/** The payment provider's page, on which the member pays. */
export default function PaymentServiceIframeERP() {
  const { paymentMethod, fromRenewal = false } = useRouteParams('paymentServiceIframeERP');
  const [address] = useState(paymentServiceERP.paymentIframeURL);
  const { follow, hasEnded } = usePaymentResult(fromRenewal);

  const leaveMpesa = () => {
    navigationStore.resetTo('main');
    if (fromRenewal) lookLater();
  };
  const isMpesa = paymentMethod === PaymentMethodERP.MPESA;
  useLeavingDialog(!!address && !hasEnded, isMpesa ? leaveMpesa : undefined);

  useEffect(() => {
    if (address) return;
    showPaymentError();
    navigationStore.back();
  }, [address]);

  const title = translate('PAYMENT_PAGE');
  return (
    <PaymentFrame title={title}>
      {!!address && <PaymentPage address={address} title={title} onNavigate={follow} />}
    </PaymentFrame>
  );
}

import { useEffect, useState } from 'react';

import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { paymentStore } from '@/payments/NewPaymentStore';
import { placeOrder } from '@/payments/orders/placeOrder';
import { PaymentFrame } from '@/payments/PaymentFrame';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { canPayAmountWithPoints } from '../current/payRenewal';
import { PointsCodeScreen } from './PointsCodeScreen';
import { PointsSummary } from './PointsSummary';

/** Where renewals begin stand the other ways to pay, or why there is nothing to pay. */
async function readBill(): Promise<void> {
  const isStillHere = navigationStore.rememberPlace();
  await loyalty.current?.getVelkoraUserData();
  const isPaid = await paymentStore.isRenewalPaid();
  const isPayable = !isPaid && canPayAmountWithPoints(paymentStore.bill.totalAmount);
  if (!isPayable && isStillHere()) navigationStore.leaveTo('renewalScreen');
}

/** Only links open it, with no step before it that has read the bill and ordered the renewal. */
export default function RenewalPointsSmsVerification() {
  const [billState, setBillState] = useState(LoadingState.LOADING);
  const [isOrdered, setIsOrdered] = useState(false);

  const load = () =>
    readBill().then(
      () => setBillState(LoadingState.SUCCESS),
      () => setBillState(LoadingState.ERROR),
    );
  useEffect(() => void load(), []);
  const retry = () => {
    setBillState(LoadingState.LOADING);
    return load();
  };

  const order = async (points: number) => {
    await placeOrder({}, paymentStore.orders);
    paymentStore.methods.setTheNumberOfPointsForPayment(points);
    setIsOrdered(true);
  };

  if (isOrdered) return <PointsCodeScreen store={paymentStore.methods} />;
  if (billState === LoadingState.SUCCESS) {
    return <PointsSummary amount={paymentStore.bill.totalAmount} onConfirm={order} />;
  }
  return (
    <PaymentFrame title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')}>
      {billState === LoadingState.ERROR ? (
        <LoadFailed onRetry={retry} />
      ) : (
        <BackendResourceWrapper state={billState} />
      )}
    </PaymentFrame>
  );
}

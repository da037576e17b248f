import { useEffect, useState } from 'react';

import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { PaymentFrame } from '@/payments/components/PaymentFrame';
import { placeOrder } from '@/payments/placeOrder';
import { paymentStore } from '@/payments/stores/NewPaymentStore';
import { BackendResourceWrapper } from '@/ui/BackendResourceWrapper';
import { LoadFailed } from '@/ui/LoadFailed';

import { PointsCodeScreen } from '../components/PointsCodeScreen';
import { PointsSummary } from '../components/PointsSummary';
import { canPayAmountWithPoints } from '../payRenewal';

/** Where renewals begin stand the other ways to pay, or why there is nothing to pay. */
async function readBill(): Promise<void> {
  const isStillHere = navigationStore.rememberPlace();
  await loyalty.current?.getVelkoraUserData();
  const isPaid = await paymentStore.isRenewalPaid();
  const isPayable = !isPaid && canPayAmountWithPoints(paymentStore.totalAmount);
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
    await placeOrder({}, paymentStore);
    paymentStore.setTheNumberOfPointsForPayment(points);
    setIsOrdered(true);
  };

  if (isOrdered) return <PointsCodeScreen store={paymentStore} />;
  if (billState === LoadingState.SUCCESS) {
    return <PointsSummary amount={paymentStore.totalAmount} onConfirm={order} />;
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

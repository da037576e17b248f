import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { showInfo } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';
import { paymentStore } from '@/payments/NewPaymentStore';
import { placeOrder } from '@/payments/orders/placeOrder';
import { PaymentFrame } from '@/payments/PaymentFrame';
import { useNewest } from '@/ui/hooks';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { canPayAmountWithPoints } from '../current/payRenewal';
import { PointsCodeScreen } from './PointsCodeScreen';
import { PointsSummary } from './PointsSummary';

/** What is due. Where renewals begin stand the other ways to pay, or why there is nothing to pay. */
async function readBill(): Promise<number> {
  const isStillHere = navigationStore.rememberPlace();
  const [isPaid] = await Promise.all([
    paymentStore.isRenewalPaid(),
    loyalty.current?.getVelkoraUserData(),
  ]);
  const { totalAmount } = paymentStore.bill;
  if (!isStillHere()) throw new SessionEnded();
  if (!isPaid && canPayAmountWithPoints(totalAmount)) return totalAmount;
  navigationStore.leaveTo('renewalScreen');
  throw new SessionEnded();
}

/** Only links open it, with no step before it that has read the bill and ordered the renewal. */
export default function RenewalPointsSmsVerification() {
  const [billState, setBillState] = useState(LoadingState.LOADING);
  const [amount, setAmount] = useState(0);
  const [isOrdered, setIsOrdered] = useState(false);

  /** Tells whether the bill is the one that the member has seen. */
  const load = async (): Promise<boolean> => {
    try {
      const due = await readBill();
      setAmount(due);
      setBillState(LoadingState.SUCCESS);
      if (amount && due !== amount) showInfo(translate('PRICE_CHANGED'));
      return due === amount;
    } catch (failure) {
      // Otherwise the page has been left, or asks anew.
      if (!(failure instanceof SessionEnded)) setBillState(LoadingState.ERROR);
      return false;
    }
  };
  const come = useNewest(() => isOrdered || load());
  useFocusEffect(useCallback(() => void come(), [come]));
  const retry = () => {
    setBillState(LoadingState.LOADING);
    return load();
  };

  const order = async (points: number) => {
    if (!(await load())) return;
    await placeOrder({}, paymentStore.orders);
    paymentStore.methods.setTheNumberOfPointsForPayment(points);
    setIsOrdered(true);
  };

  if (isOrdered) return <PointsCodeScreen store={paymentStore.methods} />;
  if (billState === LoadingState.SUCCESS) {
    return <PointsSummary amount={amount} onConfirm={order} />;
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

import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { navigationStore, type RouteName } from '@/core/navigation';
import { translate } from '@/core/texts';
import { PaymentOption } from '@/payments/components/PaymentOption';
import { oldPaymentStore } from '@/payments/stores/OldPaymentStore';
import ComponentWithLoading from '@/ui/ComponentWithLoading';
import Header from '@/ui/Header';
import { LoadFailed } from '@/ui/LoadFailed';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

import { WithPointsTooltip } from '../components/WithPointsTooltip';
import { useReturn } from '../useReturn';

const STEPS: RouteName[] = [
  'oldRenewalScreen',
  'paymentCheckoutScreen',
  'renewalPaymentOptionsScreen',
];

/** The road begins anew with a bill that is paid, or that isn't the one that was ordered. */
async function checkBill(ordered: number): Promise<void> {
  const isStillHere = navigationStore.rememberPlace();
  const isPaid = await oldPaymentStore.isRenewalPaid().catch(() => undefined);
  if (isPaid === undefined || !isStillHere()) return;
  if (isPaid || oldPaymentStore.totalAmount !== ordered) {
    navigationStore.endRoad(STEPS, 'oldRenewalScreen');
  }
}

/** The ways to pay that the checkout of the renewal's previous road has prepared. */
export default observer(function OldRenewalPaymentOptions() {
  const { paymentMethods, errorFetchingRenewals } = oldPaymentStore;
  const isLoading =
    oldPaymentStore.isLoadingCreateTransaction ||
    oldPaymentStore.isLoadingGetFawryMessageSignature ||
    oldPaymentStore.isLoadingRenewals;
  const [ordered] = useState(oldPaymentStore.totalAmount);
  const check = () => checkBill(ordered);
  // Back from a payment page that told nothing, the bill may be paid all the same.
  useReturn(check);

  return (
    <ComponentWithLoading isLoading={isLoading}>
      <ScreenContainerWithHeader
        headerRender={<Header title={translate('PAYMENT_METHODS')} />}
        containerStyles={{ gap: 16, paddingVertical: 16 }}
      >
        {errorFetchingRenewals && <LoadFailed onRetry={check} />}
        {(errorFetchingRenewals ? [] : paymentMethods).map(method =>
          method.methodName === translate('PAYMENT_METHODS_PAY_WITH_POINTS') ? (
            <WithPointsTooltip key={method.methodName}>
              <PaymentOption {...method} />
            </WithPointsTooltip>
          ) : (
            <PaymentOption key={method.methodName} {...method} />
          ),
        )}
      </ScreenContainerWithHeader>
    </ComponentWithLoading>
  );
});

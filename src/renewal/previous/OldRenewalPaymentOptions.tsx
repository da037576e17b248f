import { observer } from 'mobx-react-lite';

import { usePress } from '@/core/press';
import { translate } from '@/core/texts';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import type { PaymentMethodOption } from '@/payments/orders/requests';
import { PaymentOption } from '@/payments/PaymentOption';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { useAgreedBill } from '../useAgreedBill';
import { WithPointsTooltip } from '../WithPointsTooltip';

/** The ways to pay that the checkout of the renewal's previous road has prepared. */
export default observer(function OldRenewalPaymentOptions() {
  const { paymentMethods } = oldPaymentStore.orders;
  const { errorFetchingRenewals } = oldPaymentStore.bill;
  const { press, isBusy } = usePress(
    async ({ handler }: PaymentMethodOption) => (await checkBill()) && handler(),
  );
  const isLoading =
    isBusy ||
    oldPaymentStore.orders.isLoadingCreateTransaction ||
    oldPaymentStore.orders.isLoadingGetFawryMessageSignature ||
    oldPaymentStore.bill.isLoadingRenewals;
  const checkBill = useAgreedBill(oldPaymentStore, [
    'oldRenewalScreen',
    'paymentCheckoutScreen',
    'renewalPaymentOptionsScreen',
  ]);

  return (
    <ComponentWithLoading isLoading={isLoading}>
      <ScreenContainerWithHeader
        headerRender={<Header title={translate('PAYMENT_METHODS')} />}
        containerStyles={{ gap: 16, paddingVertical: 16 }}
      >
        {errorFetchingRenewals && <LoadFailed onRetry={checkBill} />}
        {(errorFetchingRenewals ? [] : paymentMethods).map(method => {
          const { methodName } = method;
          const option = (
            <PaymentOption key={methodName} {...method} handler={() => press(method)} />
          );
          if (methodName !== translate('PAYMENT_METHODS_PAY_WITH_POINTS')) return option;
          return <WithPointsTooltip key={methodName}>{option}</WithPointsTooltip>;
        })}
      </ScreenContainerWithHeader>
    </ComponentWithLoading>
  );
});

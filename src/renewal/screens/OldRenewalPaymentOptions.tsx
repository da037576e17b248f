import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';
import { PaymentOption } from '@/payments/components/PaymentOption';
import { oldPaymentStore } from '@/payments/stores/OldPaymentStore';
import ComponentWithLoading from '@/ui/ComponentWithLoading';
import Header from '@/ui/Header';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

import { WithPointsTooltip } from '../components/WithPointsTooltip';

/** The ways to pay that the checkout of the renewal's previous road has prepared. */
export default observer(function OldRenewalPaymentOptions() {
  const { paymentMethods, isLoadingCreateTransaction, isLoadingGetFawryMessageSignature } =
    oldPaymentStore;
  return (
    <ComponentWithLoading
      isLoading={isLoadingCreateTransaction || isLoadingGetFawryMessageSignature}
    >
      <ScreenContainerWithHeader
        headerRender={<Header title={translate('PAYMENT_METHODS')} />}
        containerStyles={{ gap: 16, paddingVertical: 16 }}
      >
        {paymentMethods.map(method =>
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

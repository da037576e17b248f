import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { LoadingState } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { usePress } from '@/core/press';
import { SessionEnded } from '@/core/session';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { paymentStore } from '@/payments/NewPaymentStore';
import { allowedMethods, PaymentMethodERP } from '@/payments/pay';
import { PaymentOption } from '@/payments/PaymentOption';
import { FailureComponent } from '@/ui/pages/FailureComponent';
import { RenewalStatus } from '@/payments/vocabulary';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { useAgreedBill } from '../useAgreedBill';
import { WithPointsTooltip } from '../WithPointsTooltip';
import {
  canPayAmountWithPoints,
  getRenewalSystemSystingKey,
  selectPaymentMethod,
} from './payRenewal';

/** The ways in which a renewal can be paid. */
export default observer(function RenewalPaymentOptions() {
  const { country } = useCountry();
  const checkBill = useAgreedBill(paymentStore, [
    'renewalScreen',
    'newPaymentCheckoutScreen',
    'paymentServiceERP',
  ]);
  // One press for all options: while one payment begins, no other can.
  const { press, isBusy } = usePress(async (method: PaymentMethodERP) => {
    if (!(await checkBill())) return;
    await selectPaymentMethod(method, country).catch(failure => {
      if (!(failure instanceof SessionEnded)) return checkBill();
    });
  });
  const { tavrosaSettingsloadingState } = settingsStore;
  const methods = allowedMethods(getRenewalSystemSystingKey(country), press).filter(
    ({ methodId }) =>
      !isSameId(methodId, PaymentMethodERP.POINTS) ||
      canPayAmountWithPoints(paymentStore.bill.totalAmount),
  );
  const isWaiting =
    methods.length === 0 &&
    [LoadingState.IDLE, LoadingState.LOADING].includes(tavrosaSettingsloadingState);

  useEffect(() => {
    // The wheel of fortune follows the payment.
    void settingsStore.getTavrosaSettings().then(settingsStore.getLastEventID);
  }, []);

  const content = () => {
    // Not even a known bill is paid while nobody knows whether it already is.
    if (paymentStore.renewalStatus === RenewalStatus.ERROR)
      return <LoadFailed onRetry={checkBill} />;
    if (methods.length === 0) {
      return (
        <FailureComponent
          confirmationTitle={translate('RENEWALS_NO_METHODS_TITLE')}
          confirmationDescription={translate('RENEWALS_NO_METHODS_DESCRIPTION')}
          buttonText={translate('RENEWALS_NO_METHODS_BUTTON')}
          onPress={() => navigationStore.resetTo('main')}
        />
      );
    }
    return methods.map(({ methodId, methodName, handler }) => {
      const option = (
        <PaymentOption
          key={methodId}
          methodName={translate(methodName)}
          handler={() => handler(methodId)}
        />
      );
      if (!isSameId(methodId, PaymentMethodERP.POINTS)) return option;
      return <WithPointsTooltip key={methodId}>{option}</WithPointsTooltip>;
    });
  };
  return (
    <ComponentWithLoading isLoading={isBusy || isWaiting || paymentStore.bill.isLoadingRenewals}>
      <ScreenContainerWithHeader
        headerRender={<Header title={translate('PAYMENT_METHODS')} />}
        containerStyles={{ gap: 16, paddingVertical: 16 }}
      >
        {content()}
      </ScreenContainerWithHeader>
    </ComponentWithLoading>
  );
});

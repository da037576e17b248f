import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { showInfo } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { createStyles, Spinner } from '@/core/theme';
import { allowedMethods } from '@/payments/pay';
import { PaymentOption } from '@/payments/PaymentOption';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { eTicketingStore } from '../ETicketingStore';
import { SOURCE } from './Checkout';

const { catalogue, checkout } = eTicketingStore;

/** How a bundle is paid. */
export default observer(function ETicketingPaymentOptions() {
  const styles = useStyles();
  const { package: bundle } = useRouteParams('ETicketingPaymentOptions');
  useEffect(() => void settingsStore.getTavrosaSettings(), []);

  const pay = async (paymentMethod: number) => {
    const isStillHere = navigationStore.rememberPlace();
    await catalogue.refreshBundles();
    if (!isStillHere()) return;
    const onSale = catalogue.bundleList.find(({ bundleId }) => isSameId(bundleId, bundle.bundleId));
    if (onSale && onSale.bundlePrice !== bundle.bundlePrice) {
      showInfo(translate('PRICE_CHANGED'));
      // The list shows what it costs now.
      navigationStore.back();
      return;
    }
    const { membership_id: fileNumber, user } = memberStore;
    await checkout.bundlePurchaseStart({
      bundleId: bundle.bundleId,
      paymentMethod,
      fileNumber,
      email: user?.email,
      mobile: user?.phoneNumber,
      source: SOURCE,
    });
    if (checkout.PaymentData && isStillHere()) {
      navigationStore.openAnother('ETicketingPayWithFawry', { package: bundle });
    }
  };

  // The price is read again first; nobody chooses another way meanwhile.
  const isPaying = [catalogue.bundleListState, checkout.isPurchasing].includes(
    LoadingState.LOADING,
  );
  return (
    <ScreenContainerWithHeader
      headerRender={<Header title={translate('PAYMENT_METHODS')} />}
      containerStyles={styles.methods}
    >
      {isPaying ? (
        <Spinner size="large" />
      ) : (
        allowedMethods('ETicketing', pay).map(({ methodId, methodName, handler }) => (
          <PaymentOption
            key={methodId}
            methodName={translate(methodName)}
            handler={() => handler(methodId)}
          />
        ))
      )}
    </ScreenContainerWithHeader>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  methods: { gap: spacing(1.5), paddingVertical: spacing(2) },
}));

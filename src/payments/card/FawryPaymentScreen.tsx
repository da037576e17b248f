import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { writeAmount } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import type { WebPageHandle } from '@/platform/WebPage';
import { useScreenBackButton } from '@/ui/hooks';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { oldPaymentStore } from '../OldPaymentStore';
import { PaymentFrame } from '../PaymentFrame';
import { PaymentPage } from '../PaymentPage';
import { isLastPage } from '../result/readPaymentResult';
import { createChargeRequest } from './chargeRequest';
import { fawryPage } from './fawryPage';
import { scriptText } from './pageScript';

const goHome = () => navigationStore.resetTo('main');

/** Card payment of the previous renewal road, through the provider's own plug-in. */
export default observer(function FawryPaymentScreen() {
  const { backTo = false } = useRouteParams('fawryPaymentScreen');
  const [isPaid, setIsPaid] = useState(false);
  const { user } = memberStore;
  const { signature, transactionId } = oldPaymentStore.orders;
  const hasTransaction = !!user && Number(transactionId) > 0;

  // The bill lies beneath, and once it is paid nobody goes back there to pay it again.
  const goesBack = backTo && !isPaid;
  useScreenBackButton(
    useCallback(() => {
      goHome();
      return true;
    }, []),
    !goesBack,
  );

  const sign = () => oldPaymentStore.orders.getFawryMessageSignature('2', '1').catch(() => {});
  useEffect(() => {
    if (hasTransaction && !signature) void sign();
  }, [hasTransaction, signature]);

  const content = () => {
    if (!hasTransaction) return null;
    if (signature) return <Plugin onPaid={() => setIsPaid(true)} />;
    return oldPaymentStore.orders.loadingGetFawryMessageSignature === LoadingState.ERROR ? (
      <LoadFailed onRetry={sign} />
    ) : (
      <BackendResourceWrapper state={LoadingState.LOADING} />
    );
  };
  return (
    <PaymentFrame
      title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')}
      onBack={goesBack ? navigationStore.back : goHome}
    >
      {content()}
    </PaymentFrame>
  );
});

const Plugin = observer(function Plugin({ onPaid }: { onPaid(): void }) {
  const page = useRef<WebPageHandle>(null);

  const fill = () => {
    const request = createChargeRequest(memberStore.user ?? {}, oldPaymentStore.orders);
    const [{ price }] = request.chargeItems;
    const call = (name: string, ...texts: string[]) => `${name}(${texts.map(scriptText).join()});`;
    // The provider's own pages, which come later, have none of these functions.
    page.current?.run(`if (window.updateView) {
      ${call(
        'updateTranslations',
        translate('PAYMENT_FAWRY_CHECKOUT_DESCRIPTION'),
        translate('PAYMENT_FAWRY_CHECKOUT_BUTTON'),
      )}
      ${call('updateChargeRequest', JSON.stringify(request))}
      ${call('updateView', translate('RENEWAL_TITLE'), `${writeAmount(price)} ${translate('EGP')}`)}
    }`);
  };

  return (
    <PaymentPage
      ref={page}
      address={config.FAWRY_SERVER_URL}
      html={fawryPage}
      title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')}
      isEnd={isLastPage}
      onLoad={fill}
      onNavigate={address => {
        if (address.includes('?message=success')) onPaid();
      }}
    />
  );
});

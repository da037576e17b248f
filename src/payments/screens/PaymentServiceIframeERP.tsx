import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { createStyles } from '@/core/theme';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import ComponentWithLoading from '@/ui/ComponentWithLoading';
import Header from '@/ui/Header';
import { LoadFailed } from '@/ui/LoadFailed';

import { showPaymentError } from '../answers';
import { paymentServiceERP } from '../stores/PaymentServiceStoreERP';
import { useLeavingDialog } from '../useLeavingDialog';
import { usePaymentResult } from '../usePaymentResult';
import { PaymentMethodERP } from '../vocabulary';

const TITLE = 'Payment';

/** The payment provider's page, on which the member pays. */
export default function PaymentServiceIframeERP() {
  const styles = useStyles();
  const { paymentMethod, fromRenewal = false } = useRouteParams('paymentServiceIframeERP');
  const [address] = useState(paymentServiceERP.paymentIframeURL);
  const [firstLoad, setFirstLoad] = useState<'running' | 'failed' | 'done'>('running');
  const page = useRef<WebPageHandle>(null);
  const { follow, hasEnded } = usePaymentResult(fromRenewal);

  const isMpesa = paymentMethod === PaymentMethodERP.MPESA;
  useLeavingDialog(
    !!address && !hasEnded,
    isMpesa ? () => navigationStore.resetTo('main') : undefined,
  );

  useEffect(() => {
    if (address) return;
    showPaymentError();
    navigationStore.back();
  }, [address]);

  const retry = () => {
    setFirstLoad('running');
    page.current?.reload();
  };

  return (
    <View style={styles.screen}>
      <Header title={TITLE} />
      <View style={styles.fill}>
        {!!address && (
          <WebPage
            ref={page}
            address={address}
            title={TITLE}
            style={styles.fill}
            onLoad={() => setFirstLoad(state => (state === 'running' ? 'done' : state))}
            onFail={() => setFirstLoad(state => (state === 'running' ? 'failed' : state))}
            onNavigate={follow}
          />
        )}
        {firstLoad !== 'done' && (
          <View style={styles.cover}>
            {firstLoad === 'failed' ? (
              <LoadFailed onRetry={retry} />
            ) : (
              <ComponentWithLoading isLoading />
            )}
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  fill: { flex: 1 },
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    justifyContent: 'center',
    backgroundColor: palette.others.background,
  },
}));

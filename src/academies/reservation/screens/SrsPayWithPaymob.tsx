import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/stores/MemberStore';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { queryOf } from '@/payments/paymentResult';
import { paymentStore } from '@/payments/stores/NewPaymentStore';
import { OrderPaymentMethods } from '@/payments/vocabulary';
import { WebPage } from '@/platform/WebPage';
import Header from '@/ui/Header';

import { LoadedPart } from '../../LoadedPart';
import { orderInstalment } from '../instalmentOrder';
import { usePageLoad } from '../usePageLoad';

/** How long the member sees that the card was accepted. */
const SHOWN_FOR = 2000;

const toClubs = () => navigationStore.resetToTab(TABS.CLUBS);

/** The card page on which an instalment is paid. */
export default observer(function SrsPayWithPaymob() {
  const styles = useStyles();
  const instalment = useRouteParams('SrsPayWithPaymob');
  const [isPaid, setIsPaid] = useState(false);
  const [page, setPage] = useState<string>();

  const start = async () => {
    const isStillHere = navigationStore.rememberPlace();
    try {
      await orderInstalment(instalment, OrderPaymentMethods.PAYMOB);
      await paymentStore.payWithPaymob();
      setPage(paymentStore.payMobIframe);
    } catch {
      // The payment store has said why.
      if (isStillHere()) toClubs();
    }
  };
  const { state } = usePageLoad({
    needs: [instalment.reservationId, instalment.instalmentId, memberStore.user?.userId],
    load: start,
    state: page ? LoadingState.SUCCESS : LoadingState.LOADING,
  });

  useEffect(() => {
    if (!isPaid) return;
    const timer = setTimeout(toClubs, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isPaid]);

  return (
    <View style={styles.screen}>
      <Header title={translate('PAY_WITH_PAYMOB')} />
      <LoadedPart state={state}>
        <WebPage
          address={page ?? ''}
          title={translate('PAY_WITH_PAYMOB')}
          style={styles.screen}
          onNavigate={address => {
            const isAccepted = queryOf(address).get('success') === 'true';
            if (isAccepted && address.includes('/paymob/pay')) setIsPaid(true);
          }}
        />
      </LoadedPart>
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));

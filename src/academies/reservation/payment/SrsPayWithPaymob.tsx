import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { paymentStore } from '@/payments/NewPaymentStore';
import { PaymentFrame } from '@/payments/PaymentFrame';
import { PaymentPage } from '@/payments/PaymentPage';
import { readPaymentResult } from '@/payments/result/readPaymentResult';
import { useLeavingWord } from '@/payments/result/useLeavingDialog';
import { OrderPaymentMethods } from '@/payments/vocabulary';
import { useScreenReturn } from '@/ui/hooks';

import { LoadedPart } from '../../LoadedPart';
import { usePageLoad } from '../usePageLoad';
import { orderInstalment } from './instalmentOrder';

/** How long the member sees that the card was accepted. */
const SHOWN_FOR = 2000;

const toClubs = () => navigationStore.resetToTab(TABS.CLUBS);

/** The card page on which an instalment is paid. */
export default observer(function SrsPayWithPaymob() {
  const instalment = useRouteParams('SrsPayWithPaymob');
  const [isPaid, setIsPaid] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const [page, setPage] = useState<string>();
  const [hasStopped, setHasStopped] = useState(false);
  const isFocused = useIsFocused();
  const title = translate('PAY_WITH_PAYMOB');

  const start = async () => {
    const isStillHere = navigationStore.rememberPlace();
    setHasStopped(false);
    try {
      const transactionId = await orderInstalment(instalment, OrderPaymentMethods.PAYMOB);
      setPage(await paymentStore.methods.payWithPaymob(transactionId));
    } catch {
      // The payment store has said why.
      if (isStillHere()) toClubs();
      else setHasStopped(true);
    }
  };
  const { state, retry } = usePageLoad({
    needs: [instalment.reservationId, instalment.instalmentId, memberStore.user?.userId],
    load: start,
    state: page ? LoadingState.SUCCESS : LoadingState.LOADING,
  });
  // Nothing is ordered while another page is in front.
  useScreenReturn(() => hasStopped && retry?.());

  useEffect(() => {
    if (!isPaid || !isFocused) return;
    const timer = setTimeout(toClubs, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isPaid, isFocused]);

  useLeavingWord(!!page && !isPaid && !isRefused);
  // Whoever goes back now would be offered to pay the same again.
  const navigation = useNavigation();
  usePreventRemove(isPaid, ({ data: { action } }) => {
    if (['GO_BACK', 'POP'].includes(action.type)) toClubs();
    else navigation.dispatch(action);
  });

  return (
    <PaymentFrame title={title}>
      <LoadedPart state={state}>
        <PaymentPage
          address={page ?? ''}
          title={title}
          onNavigate={address => {
            const { outcome } = readPaymentResult(address, 'card');
            setIsRefused(outcome === 'refused');
            if (outcome === 'paid' && address.includes('/paymob/pay')) setIsPaid(true);
          }}
        />
      </LoadedPart>
    </PaymentFrame>
  );
});

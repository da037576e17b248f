import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { showInfo, showSuccess } from '@/core/banner';
import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { renewalPaid, tripPayment } from '@/core/services';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';

import { paymentStore } from '../NewPaymentStore';
import { readPaymentResult, type PaymentResult } from './readPaymentResult';
import { showEnd, showOutlet } from './showEnd';

const WHEEL = 'wofNewScreen';
/** How long the member has to read that the request is on the phone. */
const WAIT = 10_000;

const goHome = () => navigationStore.resetTo('main');

/** Members may still type their PIN: the home asks the club again then. */
const LATER = [20_000, 60_000];
export const lookLater = (): void =>
  LATER.forEach(wait => setTimeout(() => void renewalPaid.emit(), wait));

/** Of a renewal the club knows whether the member has confirmed. Any other must not be paid once more. */
async function goHomeWaiting(fromRenewal: boolean): Promise<void> {
  goHome();
  const isPaid = fromRenewal && (await paymentStore.isRenewalPaid().catch(() => false));
  if (isPaid) showSuccess(translate('PAYMENT_SUCCESS_DESC'));
  else {
    showInfo(translate('LOOK_BEFORE_PAYING'));
    if (fromRenewal) lookLater();
  }
}

async function leadOn(leadsToWheel: boolean): Promise<void> {
  if (tripPayment.current?.moveToMyTrips) {
    navigationStore.resetHistory([{ routeName: 'travelMain' }], 0);
  } else if (tripPayment.current?.moveToMyCapms) {
    navigationStore.resetHistory([{ routeName: 'campusMain' }], 0);
  } else if (leadsToWheel) {
    const isStillHere = navigationStore.rememberPlace();
    await settingsStore.getLastEventID();
    if (!isStillHere()) return;
    const id = settingsStore.activeWheelEventID;
    navigationStore.openRoute(WHEEL, { id, fromRenewal: true });
  } else {
    goHome();
  }
}

const showPaid = (leadsToWheel: boolean) =>
  showEnd({
    confirmationTitle: translate('PAYMENT_SUCCESS'),
    confirmationDescription: translate('PAYMENT_SUCCESS_DESC'),
    buttonText: translate(leadsToWheel ? 'WHEEL_ROTATE' : 'CONTINUE'),
    onPress: () => leadOn(leadsToWheel),
  });

const showRefusal = (message: string) =>
  navigationStore.replace('failureScreen', {
    confirmationTitle: translate('PAYMENT_FAILED'),
    confirmationDescription: `${translate('PAYMENT_FAILED_DESC')} ${message}`,
    buttonText: translate('CONTINUE'),
    onPress: goHome,
  });

/**
 * Watches the addresses of a payment page, and shows how the payment went once the page is in front.
 * The first word of the provider counts.
 */
export function usePaymentResult(fromRenewal: boolean) {
  const [result, setResult] = useState<PaymentResult>();
  const isFocused = useIsFocused();
  const leadsToWheel = useHasScreen()(WHEEL) && fromRenewal;

  const follow = useCallback((address: string) => {
    const told = readPaymentResult(address, 'erp');
    if (!told.outcome && !told.isForOutlet) return;
    setResult(known => (known && known.outcome !== 'waiting' ? known : told));
  }, []);

  const outcome = result?.outcome ?? (result && 'later');
  useEffect(() => {
    if (!isFocused || !result) return;
    if (outcome === 'paid') showPaid(leadsToWheel);
    else if (outcome === 'refused') showRefusal(result.reason);
    else if (outcome === 'later') showOutlet(result.outletNumber);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isFocused, outcome]);

  useEffect(() => {
    if (!isFocused || outcome !== 'waiting') return;
    const timer = setTimeout(() => void goHomeWaiting(fromRenewal), WAIT);
    return () => clearTimeout(timer);
  }, [isFocused, outcome, fromRenewal]);

  return { follow, hasEnded: !!outcome && outcome !== 'waiting' };
}

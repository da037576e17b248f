import { useState } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { showInfo } from '@/core/banner';
import { PaymentMethod } from '@/core/enums';
import { useHasScreen } from '@/core/hooks';
import { numberOf } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { RenewalStatus } from '@/payments/vocabulary';

import type { PrimeStore } from './prime';

/** The page on which prime is paid. */
const PAGE = 'FawryPayment';

const UNSETTLED = [
  RenewalStatus.ERROR,
  RenewalStatus.UNAVAILABLE,
  RenewalStatus.PROCESSING,
  RenewalStatus.PENDING,
];

interface Renewal {
  status: RenewalStatus | undefined;
  isDue: boolean;
}

/** Buying the prime membership, for which no renewal may be open. */
export function usePrimePurchase(store: PrimeStore, { status, isDue }: Renewal) {
  const [isRefused, setIsRefused] = useState(false);
  // Kenya has no page to pay it on.
  const isSold = useHasScreen()(PAGE);

  const buy = async () => {
    if (isDue || (status && UNSETTLED.includes(status))) {
      setIsRefused(true);
      return;
    }
    const isStillHere = navigationStore.rememberPlace();
    const price = store.primeDetails?.totalAmount;
    // Somebody of the family may have bought it meanwhile, which the card says then.
    await store.getPrimeDetails(memberStore.membership_id);
    const { primeDetails: details } = store;
    if (!details || details.hasPrime || !isStillHere()) return;
    if (numberOf(details.totalAmount) !== numberOf(price)) {
      showInfo(translate('PRICE_CHANGED'));
      return;
    }
    await store.startPrimePayment({
      email: memberStore.user?.email,
      fileNumber: memberStore.membership_id,
      mobile: memberStore.user?.phoneNumber,
      paymentMethod: PaymentMethod.Fawry,
      paymentId: details.paymentId,
      totalAmount: details.totalAmount,
    });
    // The store has told why there is no page.
    if (!store.primePaymentLink || !isStillHere()) return;
    navigationStore.openAnother(PAGE, {
      paymentURL: store.primePaymentLink,
      successMsg: translate('PRIME_FAWRY_PAYMENT_SUCCESS_MSG'),
      successButtonText: translate('PRIME_FAWRY_PAYMENT_SUCCESS_BUTTON_TEXT'),
      errorButtonText: translate('PRIME_FAWRY_PAYMENT_ERROR_BUTTON_TEXT'),
      headerTitle: translate('PRIME_FAWRY_PAYMENT_HEADER_TITLE'),
      navigationHandlerCB: () => navigationStore.back(),
    });
  };

  return {
    isSold,
    buy,
    isRefused,
    forgetRefusal: () => setIsRefused(false),
  };
}

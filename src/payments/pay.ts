import { navigationStore } from '@/core/navigation';
import { tripPayment } from '@/core/services';

import { showPaymentError } from './answers';
import { paymentServiceERP } from './cart/PaymentServiceStoreERP';
import type { PaymentMethodERP } from './vocabulary';

export { allowedMethods, type PayingFeature } from './methods';
export { PaymentMethodERP } from './vocabulary';

interface PaymentPageOptions {
  paymentMethod?: PaymentMethodERP;
  fromRenewal?: boolean;
}

/**
 * Opens the page of the payment provider, which shows the member how the payment went and leads on.
 * Without an address it says that the payment failed, and returns false.
 */
export function openPaymentPage(
  url: string | undefined,
  options: PaymentPageOptions = {},
): boolean {
  if (!url) {
    showPaymentError();
    return false;
  }
  // Trips and camps say where theirs leads once the page is open.
  tripPayment.current?.forgetPayment();
  paymentServiceERP.setPaymentURL(url);
  navigationStore.openAnother('paymentServiceIframeERP', options);
  return true;
}

import { memberStore } from '@/account/member/MemberStore';
import { addUp } from '@/core/money';
import { wifiSubscription } from '@/core/services';

import { showPaymentError, showPaymentFailure } from '../answers';
import { oldPaymentStore } from '../OldPaymentStore';
import { rememberPage } from '../rememberPage';
import { OrderType } from '../vocabulary';

interface Purchase {
  orderType?: OrderType;
  wifiPackages?: unknown[];
  isCardSent?: boolean;
}

/** Orders what is on the bill, and creates the transaction to pay it with. */
export async function placeOrder(
  { orderType = OrderType.RENEWAL, wifiPackages, isCardSent }: Purchase = {},
  orders = oldPaymentStore.orders,
): Promise<void> {
  // The bill may have been lost since it was shown, or be read anew while the order is on its way.
  const { totalAmount } = orders.bill;
  if (!totalAmount) {
    showPaymentError();
    throw new Error('Nobody knows what is due');
  }
  const whileHere = rememberPage();
  const orderId = await whileHere(
    orders.createOrder({
      orderType,
      userId: memberStore.user?.userId,
      wifiPackages: wifiPackages ?? null,
      phoneNumber: wifiSubscription.current?.subscriptionMobileNumber || null,
    }),
  );
  await whileHere(orders.createTransaction(orderId, isCardSent, totalAmount));
}

/**
 * For payment pages that links open too, with no checkout before them that has ordered the renewal. An order that is
 * there already serves as long as the bill is the same. Tells whether anything is due.
 */
export async function orderRenewalOnce(): Promise<boolean> {
  const { bill, orders } = oldPaymentStore;
  const isPaid = oldPaymentStore.isRenewalPaid().catch(failure => {
    showPaymentFailure(failure);
    throw failure;
  });
  if (await rememberPage()(isPaid)) return false;
  const due = addUp([bill.totalAmount, bill.deliveryFees]);
  const isOrdered = orders.transactionId && orders.transactionAmount === due;
  if (!isOrdered) await placeOrder({ isCardSent: bill.deliveryFees > 0 });
  return true;
}

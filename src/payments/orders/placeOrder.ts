import { memberStore } from '@/account/member/MemberStore';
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
  // The bill may have been lost since it was shown.
  if (!orders.bill.totalAmount) {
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
  await whileHere(orders.createTransaction(orderId, isCardSent));
}

/** Links open payment pages too, with no checkout before them that has ordered the renewal. */
export async function orderRenewalOnce(): Promise<void> {
  if (oldPaymentStore.orders.transactionId) return;
  const bill = oldPaymentStore.getMemberRenewal().catch(failure => {
    showPaymentFailure(failure);
    throw failure;
  });
  await rememberPage()(bill);
  await placeOrder();
}

import { memberStore } from '@/account/member/MemberStore';
import { wifiSubscription } from '@/core/services';

import { refusal, showPaymentFailure } from '../answers';
import { oldPaymentStore, type OldPaymentStore } from '../OldPaymentStore';
import { OrderType } from '../vocabulary';

interface Purchase {
  orderType?: OrderType;
  wifiPackages?: unknown[];
  isCardSent?: boolean;
}

/** Orders what the payment store holds the bill of, and creates the transaction to pay it with. */
export async function placeOrder(
  { orderType = OrderType.RENEWAL, wifiPackages, isCardSent }: Purchase = {},
  store: Pick<OldPaymentStore, 'createOrder' | 'createTransaction' | 'orderId'> = oldPaymentStore,
): Promise<void> {
  await store.createOrder({
    orderType,
    userId: memberStore.user?.userId,
    wifiPackages: wifiPackages ?? null,
    phoneNumber: wifiSubscription.current?.subscriptionMobileNumber || null,
  });
  await store.createTransaction(store.orderId, isCardSent);
}

/** Links open payment pages too, with no checkout before them that has ordered the renewal. */
export async function orderRenewalOnce(): Promise<void> {
  if (oldPaymentStore.transactionId) return;
  try {
    await oldPaymentStore.getMemberRenewal();
    if (!oldPaymentStore.totalAmount) throw refusal(undefined);
  } catch (failure) {
    showPaymentFailure(failure);
    throw failure;
  }
  await placeOrder();
}

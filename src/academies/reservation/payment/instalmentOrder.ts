import { memberStore } from '@/account/member/MemberStore';
import { readAmount } from '@/core/money';
import { paymentStore } from '@/payments/NewPaymentStore';
import { OrderType, type OrderPaymentMethods } from '@/payments/vocabulary';

import type { InstalmentToPay } from '../types';

/** Orders the payment of one instalment; the payment store holds the transaction that is to be paid. */
export async function orderInstalment(
  { reservationId, instalmentId, remainingAmount }: InstalmentToPay,
  paymentMethod: OrderPaymentMethods,
): Promise<void> {
  await paymentStore.orders.createOrder({
    orderType: OrderType.SPORT_RESERVATION,
    userId: memberStore.user?.userId,
    paymentMethod,
    sportsRervation: { reservationId, instalmentId },
  });
  await paymentStore.orders.createStoreTransaction(
    paymentStore.orders.orderId,
    readAmount(remainingAmount),
  );
}

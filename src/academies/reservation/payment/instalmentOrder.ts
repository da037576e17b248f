import { memberStore } from '@/account/member/MemberStore';
import type { Id } from '@/core/ids';
import { readAmount } from '@/core/money';
import { paymentStore } from '@/payments/NewPaymentStore';
import { rememberPage } from '@/payments/rememberPage';
import { OrderType, type OrderPaymentMethods } from '@/payments/vocabulary';

import type { InstalmentToPay } from '../types';

/** Orders the payment of one instalment, and resolves with the transaction that is to be paid. */
export async function orderInstalment(
  { reservationId, instalmentId, remainingAmount }: InstalmentToPay,
  paymentMethod: OrderPaymentMethods,
): Promise<Id | undefined> {
  const whileHere = rememberPage();
  const orderId = await whileHere(
    paymentStore.orders.createOrder({
      orderType: OrderType.SPORT_RESERVATION,
      userId: memberStore.user?.userId,
      paymentMethod,
      sportsRervation: { reservationId, instalmentId },
    }),
  );
  const amount = readAmount(remainingAmount);
  return whileHere(paymentStore.orders.createStoreTransaction(orderId, amount));
}

import { memberStore } from '@/account/member/MemberStore';
import { PaymentMethodCodes } from '@/core/enums';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import { orderRenewalOnce } from '@/payments/orders/placeOrder';

import { createWallets } from '../../areas/loyalty/wallets';
import { CODE } from '../../people';
import type { Backend } from '../../server';
import type { Change } from './change';

const DUE = '1004_1';

/** The renewal's bill, ordered and ready to be paid. */
async function orderRenewal(): Promise<void> {
  oldPaymentStore.orders.transactionId = undefined;
  await memberStore.getCurrentUser();
  await orderRenewalOnce();
}

export const paymentsChanges: Change[] = [
  {
    route: 'main POST /transactions/points-transactions',
    member: DUE,
    prepare: async ({ club }: Backend) => {
      club.part(createWallets).get('1004')!.points = 500_000;
      await orderRenewal();
      await oldPaymentStore.methods.sendPointsVerificationCode();
    },
    press: () => oldPaymentStore.methods.payWithPoints(130_000, CODE),
  },
  {
    route: 'main POST /m-pesa/pay',
    member: DUE,
    prepare: orderRenewal,
    press: () => oldPaymentStore.methods.payWithMPesa('', false),
  },
  {
    route: 'main POST /transactions/:id/cash-on-delivery',
    member: DUE,
    prepare: orderRenewal,
    press: oldPaymentStore.methods.PayOnDelivery,
    isUnknown: true,
    isCopyRefused: true,
  },
  {
    route: 'main POST /cards-delivery/create-transaction',
    member: DUE,
    prepare: orderRenewal,
    press: () => oldPaymentStore.createBranchCardPickupTransaction(PaymentMethodCodes.Fawry),
    isUnknown: true,
  },
];

export const paymentsWithoutTrace = [
  // What is ordered and not paid costs nobody anything; the next try orders anew.
  'main POST /orders',
  'main POST /transactions',
  'apic POST /Payment/Transaction/StartMultiPayment',
  // The courier sets out for the cart that is paid, and for no other.
  'shipping POST /api/Shipping/ShippingRequest',
  // These open a page, on which nothing is paid yet.
  'main POST /transactions/paymobTransaction',
  'main POST /paymob/iframe',
  'apic POST /Payment/Pay',
  'tv POST /AccessControl/PrimeMember/PaymentStart',
  'tv POST /Payment/checkout',
  // Another code can be asked for, and a signature only vouches for the bill.
  'main POST /transactions/points-transactions/payment-codes',
  'main POST /transactions/:id/fawry-transaction',
  // Only a question, though it is posted.
  'shipping POST /api/Shipping/GetExpectedCharges',
];

import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { Countries } from '@/core/enums';
import { paymentStore } from '@/payments/NewPaymentStore';
import { PaymentMethodERP } from '@/payments/pay';
import { createShipments } from '~backend/areas/renewal/delivery';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { standInNavigator } from '~backend/testing/navigator';

import { cardsDelivery } from '../cardDelivery/CardsDelivery';
import { DeliveryStatus } from '../cardDelivery/delivery';
import { amountDue, selectPaymentMethod } from './payRenewal';

const backend = testBackend();
account.start?.();

const { EGYPT, KENYA } = Countries;
const address = {
  city: 'CAI',
  zone: 'CAI-MAA',
  street: 'Road 9',
  buildingNo: '14',
  apartmentNo: '3',
  floorNo: '0',
};
const move = jest.fn();
standInNavigator({ dispatch: move });
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
/** The steps of the payment, as the services saw them. */
const steps = () =>
  backend()
    .desk.requests.map(({ path }) => path.split('/').find(part => part in NAMES))
    .flatMap(part => (part ? [NAMES[part as keyof typeof NAMES]] : []));
const NAMES = {
  ClearCart: 'clear',
  StartMultiPayment: 'start',
  ShippingRequest: 'ship',
  Pay: 'pay',
};
const sent = (path: string) =>
  backend()
    .desk.requests.filter(request => request.path.endsWith(path))
    .at(-1)?.body as Record<string, any>;

async function signIn(membershipId: string) {
  await authStore.login({ membershipId, password: PASSWORD });
  await paymentStore.getMemberRenewal();
  notificationBannerStore.notificationBannerQueue = [];
  move.mockClear();
}

const pay = (country = EGYPT) =>
  selectPaymentMethod(PaymentMethodERP.PAYMOB, country).catch(() => 'stopped');

beforeEach(async () => {
  await authStore.logout();
});

test('a card that is collected: clears the cart, starts and opens the payment page', async () => {
  await signIn('1004_1');
  await pay();
  expect(steps()).toEqual(['clear', 'start', 'pay']);
  expect(sent('/StartMultiPayment')).toMatchObject({
    transactionSystem: 7,
    transactionOwnerID: '1004_1',
    cartItems: [
      {
        amount: '6500.00',
        compnyCodeId: 11,
        systemItemId: `RN${new Date().getFullYear()}1004_01`,
      },
    ],
  });
  expect(move.mock.lastCall[0].payload).toMatchObject({
    name: 'paymentServiceIframeERP',
    params: { paymentMethod: PaymentMethodERP.PAYMOB, fromRenewal: true },
  });
  expect(createdFor('1004_1')).toEqual([]);
});

const createdFor = (membershipId: string) =>
  backend()
    .club.part(createShipments)
    .filter(shipment => shipment.Customer_ReferenceNumber === membershipId);

test('a card that is sent: the fee is a line of the cart, and the courier comes first', async () => {
  await signIn('1004_1');
  await cardsDelivery.getCardsDeliveryFees();
  expect(amountDue()).toBe(6500);
  await cardsDelivery.addCardAddress(address);
  expect(amountDue()).toBe(6575);
  await pay();
  expect(steps()).toEqual(['start', 'ship', 'pay']);
  const { cartItems } = sent('/StartMultiPayment');
  expect(cartItems).toHaveLength(2);
  expect(cartItems[1]).toMatchObject({ amount: 75, systemItemId: 'SHIPING_1004_1' });
  expect(sent('/Payment/Pay').amount).toEqual({ currency: 'EGP', paymentMethod: 3, total: 6500 });

  const [order] = createdFor('1004_1');
  expect(order).toMatchObject({ City: 'CAI', District: 'CAI', WarehouseName: 'CAI-MAA' });
  expect(order.Package_Serial).toBe(sent('/Payment/Pay').transaction.installmentNo);
  const days = new Date(order.ServiceDate).getDate() - new Date().getDate();
  expect(days === 3 || days < 0).toBe(true);
});

test('whoever has agreed to collect the card gets no courier, though an address comes late', async () => {
  await signIn('1004_1');
  await cardsDelivery.getCardsDeliveryFees();
  cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.BranchPickup);
  cardsDelivery.cardDeliveryAddress = address;
  await pay();
  expect(steps()).toEqual(['clear', 'start', 'pay']);
  expect(sent('/StartMultiPayment').cartItems).toHaveLength(1);
});

test('in Kenya the phone that was typed pays, and the wire’s currency stays', async () => {
  await signIn('KEN2001_1');
  paymentStore.kenyaPaymentInfo = { phone: '254700000001' };
  await pay(KENYA);
  expect(sent('/Payment/Pay')).toMatchObject({
    company: 16,
    amount: { currency: 'EGP', total: 48_000 },
    customer: { mobile: '254700000001' },
  });
});

test.each([
  ['without a bill', () => (paymentStore.bill.totalAmount = 0), [], 'PAYMENT_ERROR'],
  [
    'without the courier’s fee',
    () => (cardsDelivery.cardDeliveryAddress = address),
    [],
    'FAILED_TO_GET_DELIVERY_FEES',
  ],
  [
    'without a request number',
    () => fail('/StartMultiPayment', { status: 200, body: {} }),
    ['clear', 'start'],
    'PAYMENT_ERROR',
  ],
  [
    'when the courier refuses',
    () => {
      Object.assign(cardsDelivery, { cardDeliveryAddress: address, cardsDeliveryFees: '75' });
      fail('/ShippingRequest', { status: 500 });
    },
    ['start', 'ship'],
    'PAYMENT_ERROR',
  ],
  [
    'without a payment page',
    () => fail('/Payment/Pay', { status: 200, body: {} }),
    ['clear', 'start', 'pay'],
    'PAYMENT_ERROR',
  ],
])('%s the payment ends with a word', async (_what, spoil, expected, text) => {
  await signIn('1004_1');
  backend().desk.requests = [];
  spoil();
  await pay();
  expect(steps()).toEqual(expected);
  expect(banners()).toEqual([text]);
  expect(move).not.toHaveBeenCalled();
});

const fail = (path: string, fault: object) => backend().desk.faults.push({ path, ...fault });

test('the next member on the phone finds neither bill nor address, but their own', async () => {
  await signIn('1004_1');
  await cardsDelivery.addCardAddress(address);
  await authStore.logout();
  expect(cardsDelivery.cardDeliveryAddress).toBeUndefined();
  expect(paymentStore.bill.paymentRecords).toEqual([]);

  await signIn('1001_1');
  await cardsDelivery.getCardAddress();
  expect(cardsDelivery.cardDeliveryAddress).toBeUndefined();

  await signIn('1004_1');
  const late = cardsDelivery.getCardAddress();
  await authStore.logout();
  await late;
  expect(cardsDelivery.cardDeliveryAddress).toBeUndefined();
  await signIn('1004_1');
  await cardsDelivery.getCardAddress();
  expect(cardsDelivery.cardDeliveryAddress).toEqual(address);
  expect(memberStore.membership_id).toBe('1004_1');
});

test.each([
  ['/ClearCart', ['clear']],
  ['/StartMultiPayment', ['clear', 'start']],
  ['/Payment/Pay', ['clear', 'start', 'pay']],
])('a sign-out while %s is under way ends the payment in silence', async (path, expected) => {
  await signIn('1004_1');
  fail(path, { delay: 60 });
  const payment = pay();
  await waitFor(() => expect(steps()).toEqual(expected));
  await authStore.logout();
  move.mockClear();
  await payment;
  expect(steps()).toEqual(expected);
  expect(banners()).toEqual([]);
  expect(move).not.toHaveBeenCalled();
});

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { Countries } from '@/core/enums';
import { loyalty, type Loyalty } from '@/core/services';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { standInNavigator } from '~backend/testing/navigator';

import { cardsDelivery } from '../cardDelivery/CardsDelivery';
import { DeliveryStatus } from '../cardDelivery/delivery';
import { oldCardsDelivery } from '../cardDelivery/OldCardsDelivery';
import { addressInitialValues } from '../cardDelivery/oldDeliveryAddress';
import { onPressPayNow, payAnotherWay } from './oldRenewal';

const backend = testBackend();
account.start?.();
let balance = 0;
const RATE = 20;
loyalty.fill({ canPayAmountWithPoints: amount => amount * RATE <= balance } as Loyalty);

const move = jest.fn();
standInNavigator({ dispatch: move });
const lastScreen = () => move.mock.lastCall?.[0].payload.name;
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const sent = (path: string) =>
  backend()
    .desk.requests.filter(request => request.path === path)
    .at(-1)?.body;
const fail = (path: string, fault: object) => backend().desk.faults.push({ path, ...fault });
const methods = () => oldPaymentStore.orders.paymentMethods.map(({ methodName }) => methodName);
const choose = (name: string) =>
  oldPaymentStore.orders.paymentMethods.find(({ methodName }) => methodName === name)?.handler();

const CARD = 'PAYMENT_USING_CREDIT_CARD';
const POINTS = 'PAYMENT_METHODS_PAY_WITH_POINTS';
const ON_DELIVERY = 'PAYMENT_CASH_ON_DELIVERY';

/** The address is given and its fee is known. */
async function wantDelivery() {
  oldCardsDelivery.updateCardDeliveryAddress({
    ...addressInitialValues,
    addressCategoryId: 1,
    addressDetails: 'Road 9',
    governorateId: 1,
  });
  await oldCardsDelivery.getCardsDeliveryFees(1);
  cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.PENDING);
}

async function signIn(points = 0) {
  balance = points;
  await authStore.login({ membershipId: '1004_1', password: PASSWORD });
  await oldPaymentStore.getMemberRenewal();
  notificationBannerStore.notificationBannerQueue = [];
  move.mockClear();
}

beforeEach(() => authStore.logout());

test('what the member has seen as the courier’s fee is paid, in points too', async () => {
  await signIn(131_200);
  await wantDelivery();
  await onPressPayNow({}, Countries.EGYPT, true);
  expect(sent('/transactions')).toMatchObject({ amount: 6560 });
  expect(methods()).toEqual([CARD, 'PAY_WITH_PAYMOB', POINTS]);
  expect(lastScreen()).toBe('renewalPaymentOptionsScreen');

  await choose(POINTS);
  expect(sent('/cards-delivery/create-transaction')).toMatchObject({
    requestType: 'delivery',
    cost: 60,
    paymentMethod: 'LP',
  });
  expect(lastScreen()).toBe('pointsPayment');

  await authStore.logout();
  await signIn(131_199);
  await wantDelivery();
  await onPressPayNow({}, Countries.EGYPT, true);
  expect(methods()).not.toContain(POINTS);
});

test('a fee that nobody knows keeps nobody from paying the bill', async () => {
  await signIn();
  fail('/cost', { status: 200, body: { data: { cost: null } } });
  await wantDelivery();
  await onPressPayNow({}, Countries.EGYPT, true);
  expect(sent('/transactions')).toMatchObject({ amount: 6500 });
});

test.each([
  ['comes with the second answer', { times: 1 }, 6560],
  ['never comes', {}, undefined],
])('a card is never sent for nothing: its fee %s', async (_what, fault, amount) => {
  await signIn();
  fail('/cost', { status: 400, ...fault });
  await wantDelivery();
  await onPressPayNow({}, Countries.EGYPT, true).catch(() => {});
  const { requests } = backend().desk;
  const transactions = requests.filter(({ path }) => path === '/transactions');
  expect(transactions.map(({ body }) => body)).toMatchObject(amount ? [{ amount }] : []);
  // Nobody reads of a failure that is over.
  expect(banners()).toEqual(amount ? [] : ['CALCULATING_CARDS_DELIVERY_FEES_ERROR']);
});

test('nothing is ordered while the bill isn’t known', async () => {
  await signIn();
  fail('/membershipRenewal', { status: 400 });
  await oldPaymentStore.getMemberRenewal().catch(() => {});
  await expect(onPressPayNow({}, Countries.EGYPT, false)).rejects.toThrow();
  expect(sent('/orders')).toBeUndefined();
});

test('what was seen is ordered, though the bill is being read anew', async () => {
  await signIn();
  fail('/membershipRenewal', { delay: 300 });
  const ordering = payAnotherWay();
  // Such as by whoever leaves the page and comes back.
  const reading = oldPaymentStore.getMemberRenewal();
  await ordering;
  expect(sent('/transactions')).toMatchObject({ amount: 6500 });
  await reading;
});

test('a courier who was given up is sent home, however the member pays', async () => {
  await signIn(150_000);
  await wantDelivery();
  await onPressPayNow({}, Countries.EGYPT, true);
  await choose(CARD);
  cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.BranchPickup);
  await onPressPayNow({}, Countries.EGYPT, false);
  await choose(POINTS);
  await choose(POINTS);
  const { requests } = backend().desk;
  const cards = requests.filter(({ path }) => path === '/cards-delivery/create-transaction');
  expect(cards.map(({ body }) => body)).toMatchObject([
    { requestType: 'delivery' },
    { requestType: 'pickup' },
  ]);
});

test('a refused transaction ends the road with the server’s words', async () => {
  await signIn();
  fail('/transactions', { status: 422, body: { message: 'Closed' } });
  await expect(onPressPayNow({}, Countries.EGYPT, false)).rejects.toBeDefined();
  expect(banners()).toEqual(['Closed']);
  expect(move).not.toHaveBeenCalled();
});

test('a refused bill is shown anew, and paid as it is then', async () => {
  await signIn();
  fail('/transactions', { disconnect: true, times: 1 });
  await expect(onPressPayNow({}, Countries.EGYPT, false)).rejects.toBeDefined();
  expect(oldPaymentStore.bill.totalAmount).toBe(6500);

  fail('/transactions', { status: 409, times: 1 });
  const renewals = { records: [], members: [], totalAmount: 7000 };
  fail('/membershipRenewal', { status: 200, body: { data: { renewals } } });
  await expect(onPressPayNow({}, Countries.EGYPT, false)).rejects.toBeDefined();
  expect(oldPaymentStore.bill.totalAmount).toBe(7000);
  await onPressPayNow({}, Countries.EGYPT, false);
  expect(sent('/transactions')).toMatchObject({ amount: 7000 });
});

test('by card: the bill is signed and the branch knows of the card before the page opens', async () => {
  await signIn();
  cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.BranchPickup);
  await onPressPayNow({}, Countries.EGYPT, false);
  await choose(CARD);
  expect(oldPaymentStore.orders.signature).not.toBe('');
  expect(sent('/cards-delivery/create-transaction')).toMatchObject({ requestType: 'pickup' });
  expect(lastScreen()).toBe('fawryPaymentScreen');
});

test('cash on delivery is confirmed by the server before the member hears of it', async () => {
  await signIn();
  await onPressPayNow({ enableCashOnDelivery: true }, Countries.EGYPT, false);
  fail('/cash-on-delivery', { status: 422, times: 1 });
  await expect(choose(ON_DELIVERY)).rejects.toBeDefined();
  expect(lastScreen()).toBe('renewalPaymentOptionsScreen');
  await choose(ON_DELIVERY);
  expect(lastScreen()).toBe('requestSubmitted');
});

test('in Kenya the order is paid by phone', async () => {
  await signIn();
  await onPressPayNow({}, Countries.KENYA, false);
  expect(oldPaymentStore.orders.transactionId).toBeDefined();
  expect(lastScreen()).toBe('mPesaPaymentScreen');
});

test('another way to pay than the outlet opens with a signature', async () => {
  await signIn();
  await payAnotherWay();
  expect(oldPaymentStore.orders.signature).not.toBe('');
  expect(lastScreen()).toBe('fawryPaymentScreen');
});

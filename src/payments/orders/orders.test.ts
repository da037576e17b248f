import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState, PaymentMethodCodes } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { cardBranch, cardDelivery, loyalty, type Loyalty } from '@/core/services';
import { recordedCalls } from '@/platform/twin';
import { loadPhoneLibrary } from '@/ui/fields/phoneLibrary';
import { createWallets } from '~backend/areas/loyalty/wallets';
import { createPayments } from '~backend/areas/payments/history';
import { payRenewal } from '~backend/areas/payments/renewals';
import { CODE, PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { createChargeRequest } from '../card/chargeRequest';
import { paymentStore } from '../NewPaymentStore';
import { oldPaymentStore } from '../OldPaymentStore';
import { OrderType } from '../vocabulary';
import { orderRenewalOnce } from './placeOrder';

const backend = testBackend();
account.start?.();

const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const asked = (path: string) =>
  backend()
    .desk.requests.filter(seen => seen.path.endsWith(path))
    .map(({ body }) => body as Record<string, unknown>);
const fail = (path: string, fault: object = { status: 500, body: { message: 'Not now' } }) =>
  backend().desk.faults.push({ path, ...fault });
const events = (ending: string) =>
  recordedCalls('analytics').filter(({ args }) => String(args[0]).endsWith(ending));
const booked = () =>
  backend()
    .club.part(createPayments)
    .filter(({ owner }) => owner === '1004_1');

beforeEach(async () => {
  await authStore.logout();
  await authStore.login({ membershipId: '1004_1', password: PASSWORD });
  notificationBannerStore.notificationBannerQueue = [];
});

const order = () =>
  oldPaymentStore.orders.createOrder({
    orderType: OrderType.RENEWAL,
    userId: memberStore.user?.userId,
    wifiPackages: null,
    phoneNumber: null,
  });

/** As the previous checkout does it. */
async function startPayment(fees = 0): Promise<void> {
  await oldPaymentStore.getMemberRenewal();
  await order();
  oldPaymentStore.bill.setFees(fees);
  await oldPaymentStore.orders.createTransaction(oldPaymentStore.orders.orderId, fees > 0);
}

test('the previous bill comes with the status of its latest payment', async () => {
  await oldPaymentStore.getMemberRenewal();
  expect(oldPaymentStore.latestTransactionStatus).toBeUndefined();
  expect(oldPaymentStore.bill).toMatchObject({
    totalAmount: 6500,
    paymentRecords: [{ amount: 6500, title: expect.stringContaining('Nadia') }],
    paymentDetails: [{ text: 'main' }],
  });

  const paid = events('renewal_paid').length;
  const renewals = { records: [{ renewalTitle: 'Card' }], members: [], totalAmount: 12 };
  for (const latestTransactionStatus of ['succeeded', 'pending', 'failed', null]) {
    fail('/membershipRenewal', {
      status: 200,
      body: { data: { renewals, latestTransactionStatus } },
      times: 1,
    });
    await oldPaymentStore.getMemberRenewal();
  }
  expect(events('renewal_paid').length - paid).toBe(2);
  expect(oldPaymentStore.bill).toMatchObject({ totalAmount: 12, paymentRecords: [{ amount: 0 }] });

  fail('/membershipRenewal', { status: 400 });
  await expect(oldPaymentStore.getMemberRenewal()).rejects.toThrow();
  expect(oldPaymentStore.bill).toMatchObject({ errorFetchingRenewals: true, totalAmount: 0 });
});

test('nothing is ordered where nothing is due', async () => {
  const renewals = { records: [], members: [], totalAmount: 0 };
  fail('/membershipRenewal', { status: 200, body: { data: { renewals } } });
  expect(await orderRenewalOnce()).toBe(false);
  expect(asked('/orders')).toEqual([]);
});

test('an order serves for the next try until the bill has changed', async () => {
  await orderRenewalOnce();
  await orderRenewalOnce();
  expect(asked('/transactions')).toMatchObject([{ amount: 6500 }]);
  const renewals = { records: [], members: [], totalAmount: 9000 };
  fail('/membershipRenewal', { status: 200, body: { data: { renewals } } });
  await orderRenewalOnce();
  await oldPaymentStore.methods.payWithMPesa('', false);
  expect(asked('/m-pesa/pay')).toMatchObject([{ amount: 9000 }]);
});

test.each(['/orders', '/transactions'])('%s without a number takes no payment', async path => {
  fail(path, { status: 200, body: { data: null } });
  await expect(orderRenewalOnce()).rejects.toThrow();
  expect(banners()).toEqual(['PAYMENT_ERROR']);
});

test('the fee of the delivery is paid only when the card is sent', async () => {
  await startPayment(50.5);
  await startPayment();
  expect(asked('/transactions').map(({ amount }) => amount)).toEqual([6550.5, 6500]);
  expect(oldPaymentStore.bill.deliveryFees).toBe(0);
});

test('a transaction is signed anew', async () => {
  await startPayment();
  await oldPaymentStore.orders.getFawryMessageSignature('2', '1');
  const { signature } = oldPaymentStore.orders;
  expect(signature).toMatch(/^\w{64}$/);
  expect(asked('/fawry-transaction')).toEqual([{ itemCode: '2', quantity: '1' }]);
  await startPayment(20);
  expect(oldPaymentStore.orders.signature).toBe('');
  fail('/fawry-transaction');
  await expect(oldPaymentStore.orders.getFawryMessageSignature('2', '1')).rejects.toThrow();
  expect(oldPaymentStore.orders.loadingGetFawryMessageSignature).toBe(LoadingState.ERROR);
  expect(banners()).toEqual(['Not now']);
});

test('the provider charges what was ordered, though the bill is being read anew', async () => {
  await Promise.all([startPayment(50.5), loadPhoneLibrary()]);
  const reading = oldPaymentStore.getMemberRenewal();
  const { chargeItems } = createChargeRequest({}, oldPaymentStore.orders);
  expect(chargeItems).toMatchObject([{ price: 6550.5 }]);
  await reading;
});

type Step = [name: string, path: string, start: () => Promise<unknown>, banner: string];

test.each<Step>([
  ['an order', '/orders', order, 'Not now'],
  ['a transaction', '/transactions', () => oldPaymentStore.orders.createTransaction(1), 'Not now'],
  ['a delivery', '/cash-on-delivery', oldPaymentStore.methods.PayOnDelivery, 'Not now'],
  [
    'a payment by phone',
    '/m-pesa/pay',
    () => oldPaymentStore.methods.payWithMPesa('', false),
    'Not now',
  ],
  [
    'a page',
    '/paymob/iframe',
    oldPaymentStore.methods.payWithPaymob,
    'FAILED_LOADING_PAY_MOB_IFRAME',
  ],
  [
    'points',
    '/points-transactions',
    () => oldPaymentStore.methods.payWithPoints(1, CODE),
    'RENEWAL_CODE_VERIFICATION_ERROR',
  ],
])('%s that a broken server may have taken goes out once', async (_name, path, start, banner) => {
  await startPayment();
  backend().desk.requests = [];
  fail(path);
  await expect(start()).rejects.toThrow();
  expect(asked(path)).toHaveLength(1);
  expect(banners()).toEqual([banner]);
});

test.each([
  ['is cut off', { disconnect: true }],
  ['names no page', { status: 200, body: { data: '' } }],
])('a start that %s leaves no page of an earlier payment', async (_what, fault) => {
  await startPayment();
  await oldPaymentStore.methods.payWithPaymob();
  await oldPaymentStore.methods.createPayMobTransaction(6500);
  expect(oldPaymentStore.methods.payMobIframe).toContain('/pages/payment/');
  expect(oldPaymentStore.methods.payMobIFrameURL).toContain('/pages/payment/');

  fail('/paymob', fault);
  await expect(oldPaymentStore.methods.payWithPaymob()).rejects.toThrow();
  await oldPaymentStore.methods.createPayMobTransaction(6500);
  expect(oldPaymentStore.methods).toMatchObject({
    payMobIframe: undefined,
    payMobIFrameURL: undefined,
  });
  expect(banners()).toEqual(['PAYMENT_ERROR', 'FAILED_LOADING_PAY_MOB_IFRAME']);
});

test.each([
  ['another status', { status: 202, body: { Message: 'Nothing is due' } }, 'Nothing is due'],
  ['a refusal', { status: 422, body: { Message: 'Paid already' } }, 'Paid already'],
  ['a lost connection', { disconnect: true }, 'PAYMENT_ERROR'],
])('an instalment that starts with %s has no page', async (_what, fault, banner) => {
  const start = () => paymentStore.methods.startSRSFawryPayment('1004_1', 5, 'a@b.c', '+20100');
  const body = { Data: { PaymentLink: 'https://pay.example' } };
  fail('/StartV2', { status: 200, body, times: 2 });
  await start();
  await start(); // The first one may only have found the service's token spent.
  expect(paymentStore.methods.fawryPaymentLink).toBe('https://pay.example');
  fail('/StartV2', fault);
  await start();
  expect(paymentStore.methods.fawryPaymentLink).toBe('');
  expect(banners()).toEqual([banner]);
});

describe('points', () => {
  const pay = async (code: string) => {
    await startPayment();
    await oldPaymentStore.methods.sendPointsVerificationCode();
    return oldPaymentStore.methods.payWithPoints(130_000, code);
  };

  test('pay a renewal, once the code is right', async () => {
    const wallet = backend().club.part(createWallets).get('1004')!;
    wallet.points = 150_000;
    const verified = events('_code_verified').length;
    await expect(pay('999999')).rejects.toThrow();
    await pay(CODE);
    expect(wallet.points).toBe(20_000);
    expect(booked()).toMatchObject([{ amount: 6500, system: 'Renewal' }]);
    expect(events('_code_verified').length - verified).toBe(2);
    await expect(order()).rejects.toThrow();
    expect(banners()).toEqual([
      'This bill is already paid.',
      'RENEWAL_SEND_VERIFICATION_SUCCESS',
      'RENEWAL_SEND_VERIFICATION_SUCCESS',
      'RENEWAL_CODE_VERIFICATION_SUCCESS',
    ]);
  });

  test.each([
    ['by card', 0, 'PAYMENT_SUCCESS_DESC'],
    ['with them', 130_000, 'RENEWAL_CODE_VERIFICATION_SUCCESS'],
  ])('unheard of pay a bill that turns out to be paid %s', async (_how, spent, banner) => {
    const wallet = { pointsBalance: 150_000 };
    const getVelkoraUserData = async () => void (wallet.pointsBalance -= spent);
    loyalty.fill({ velkoraUserData: wallet, getVelkoraUserData } as unknown as Loyalty);
    await startPayment();
    fail('/points-transactions', { disconnect: true, times: 1 });
    const pay = () => oldPaymentStore.methods.payWithPoints(130_000, CODE);
    await pay().catch(() => {});
    payRenewal(backend().club, backend().club.person('1004_1')!);
    await pay();
    expect(banners().at(-1)).toBe(banner);
  });

  test('of a bill that the family has paid meanwhile blame no code', async () => {
    await startPayment();
    payRenewal(backend().club, backend().club.person('1004_1')!);
    await expect(oldPaymentStore.methods.payWithPoints(130_000, CODE)).rejects.toThrow();
    expect(banners()).toEqual(['This bill is already paid.']);
  });
});

test('a payment by phone asks the member’s own, unless another is to be used', async () => {
  await startPayment();
  await oldPaymentStore.methods.payWithMPesa('254700000000', false);
  fail('/m-pesa/pay', { status: 200 });
  fail('/membershipRenewal', { status: 400 });
  await oldPaymentStore.methods.payWithMPesa('254700000000', true);
  expect(asked('/m-pesa/pay')).toMatchObject([
    { phoneNumber: '+201001234565', amount: 6500 },
    { phoneNumber: '254700000000', amount: 6500 },
  ]);
});

test('whoever has left orders nothing more, and hears where they are of what was sent', async () => {
  let key = 'mPesaPaymentScreen';
  const dispatch = jest.fn();
  navigationStore.setRef({
    isReady: () => true,
    getCurrentRoute: () => ({ key }),
    dispatch,
  } as never);
  const order = orderRenewalOnce();
  key = 'main';
  await expect(order).rejects.toThrow();
  expect(asked('/orders')).toEqual([]);

  await orderRenewalOnce();
  const payment = oldPaymentStore.methods.payWithMPesa('', false);
  key = 'trips';
  await payment;
  expect(dispatch).not.toHaveBeenCalled();
  expect(banners()).toEqual(['PAYMENT_SUCCESS_DESC']);
  navigationStore.setRef(null);
});

describe('the card', () => {
  const address = { addressCategoryId: 1, addressDetails: '5 Nile Street', main: true };
  const branch = (name: string) => cardBranch.fill({ cardBranch: name } as never);

  beforeEach(() => fail('/cards-delivery', { status: 200, body: { data: { id: 1 } } }));

  test('is sent where the member lives', async () => {
    cardDelivery.fill({ cardDeliveryAddress: undefined });
    await oldPaymentStore.createCardDeliveryTransaction(PaymentMethodCodes.Fawry);
    expect(asked('/create-transaction')).toEqual([]);

    cardDelivery.fill({ cardDeliveryAddress: address });
    branch('');
    await startPayment(50);
    await oldPaymentStore.createCardDeliveryTransaction(PaymentMethodCodes.Fawry);
    expect(asked('/create-transaction')).toEqual([
      {
        requestType: 'delivery',
        membershipId: '1004_1',
        cost: 50,
        paymentMethod: 'F',
        transactionId: oldPaymentStore.orders.transactionId,
        phone: '+201001234565',
        addressType: 1,
        address: '5 Nile Street',
        addressNotes: 'not set',
        latitude: 'not set',
        longitude: 'not set',
        deliveryDay: 'not set',
        deliveryTimeRange: 'not set',
        main: true,
        pickupBranch: 'Tavrosa Zamalek',
      },
    ]);
  });

  test.each([
    ['تافروسا الإسكندرية', 'تافروسا الإسكندرية'],
    ['tavrosa alexandria', 'Tavrosa Zamalek'],
  ])('waits at the branch %s', async (known, sent) => {
    branch(known);
    await oldPaymentStore.createBranchCardPickupTransaction(PaymentMethodCodes.Paymob);
    expect(asked('/create-transaction')).toMatchObject([
      {
        requestType: 'pickup',
        cost: 0,
        addressType: 0,
        main: false,
        address: sent,
        addressNotes: `pickup - ${sent}`,
        pickupBranch: sent,
      },
    ]);
  });
});

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { paymentStore } from '@/payments/NewPaymentStore';
import { PaymentMethodERP } from '@/payments/pay';
import { alert } from '@/platform/alert';
import { createPaidSeparations } from '~backend/areas/renewal/separation';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { standInNavigator } from '~backend/testing/navigator';

import { accessControlStore, SeparationStatus, statusOf } from '../separation/AccessControlStore';
import { cardsDelivery } from './CardsDelivery';
import { ShippingAddressDtoToVoew } from './delivery';
import { oldCardsDelivery } from './OldCardsDelivery';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const backend = testBackend();
account.start?.();

const move = jest.fn();
standInNavigator({ dispatch: move });
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const fail = (path: string, fault: object = { status: 500 }) =>
  backend().desk.faults.push({ path, ...fault });

beforeEach(async () => {
  await authStore.logout();
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  notificationBannerStore.notificationBannerQueue = [];
  move.mockClear();
  jest.mocked(alert).mockClear();
});

test('of two cities with one code both are listed, with the zones of the later one', () => {
  const place = (code: string) => ({ code, enName: `${code} en`, arName: `${code} ar` });
  const cities = [
    { ...place('A'), zones: [place('1')] },
    { ...place('A'), zones: [] },
  ];
  expect(ShippingAddressDtoToVoew(cities)).toEqual({
    addresses: [
      { id: 'A', name: 'A en' },
      { id: 'A', name: 'A en' },
    ],
    zones: { A: [] },
  });
  expect(ShippingAddressDtoToVoew(undefined)).toEqual({ addresses: [], zones: {} });
});

test('a failure of the shipping service shows in the states, without a banner', async () => {
  fail('/api/Shipping/CityZoneList');
  fail('/api/Shipping/GetExpectedCharges');
  await Promise.all([cardsDelivery.getShipingAddresses(), cardsDelivery.getCardsDeliveryFees()]);
  expect(cardsDelivery).toMatchObject({
    getAddressesState: LoadingState.ERROR,
    shippingFeesState: LoadingState.ERROR,
  });
  await expect(cardsDelivery.createCardsDeliveryRequest('1')).rejects.toThrow();
  expect(banners()).toEqual([]);
});

test.each([{ data: null }, {}, { data: {} }])(
  'a card of which the main API says no more than %j is not on its way',
  async body => {
    fail('/status', { status: 200, body });
    await oldCardsDelivery.getUserCardsDeliveryStatus();
    expect(oldCardsDelivery.cardsDeliveryStatus?.status).not.toBe('pending');
    expect(oldCardsDelivery.cardsDeliveryStatus).toBeTruthy();
  },
);

test('the delivery fee is never that of another address', async () => {
  await oldCardsDelivery.getCardsDeliveryFees(3);
  expect(oldCardsDelivery.cardsDeliveryFees).toBe(95);
  fail('/addressess/2/cost', { delay: 100 });
  const late = oldCardsDelivery.getCardsDeliveryFees(2);
  expect(oldCardsDelivery.cardsDeliveryFees).toBeUndefined();
  await oldCardsDelivery.getCardsDeliveryFees(4);
  await late;
  expect(oldCardsDelivery.cardsDeliveryFees).toBe(110);

  fail('/addressess/1/cost', { status: 400 });
  await oldCardsDelivery.getCardsDeliveryFees(1);
  expect(oldCardsDelivery.cardsDeliveryFees).toBeUndefined();
  expect(banners()).toEqual(['CALCULATING_CARDS_DELIVERY_FEES_ERROR']);
});

describe('a separation', () => {
  const { getMembersToSperate, pay } = accessControlStore;
  const statuses = () => accessControlStore.members.map(statusOf);
  const { OFFICE, AMOUNT, PAID } = SeparationStatus;

  test('is paid for through the ERP, in the order of ticking', async () => {
    backend().club.person('1001_3')!.birthDate = '2004-02-20';
    await getMembersToSperate();
    expect(statuses()).toEqual([AMOUNT, AMOUNT, OFFICE]);
    const [salma, youssef] = accessControlStore.members;
    await pay([youssef, salma], PaymentMethodERP.FAWRY);

    const { requests } = backend().desk;
    const cart = requests.find(({ path }) => path.endsWith('/StartMultiPayment'))?.body;
    expect(cart).toMatchObject({
      transactionSystem: 12,
      cartItems: [
        { fileNumber: '1001_3', compnyCodeId: 15, transactionSystemId: 12 },
        { fileNumber: '1001_2', description: 'Seaparation - Mobile - 1001_2 Salma Mansour' },
      ],
    });
    expect(move.mock.lastCall[0].payload).toMatchObject({ name: 'paymentServiceIframeERP' });

    backend().club.part(createPaidSeparations).add('1001_2');
    await getMembersToSperate();
    expect(statuses()).toEqual([PAID, AMOUNT, OFFICE]);
  });

  test('is found among the payments of its kind', async () => {
    const { history } = paymentStore;
    await history.getMemberPayments('1001_1', 12);
    expect(history.memberPaymentsState).toBe(LoadingState.SUCCESS);
  });

  test('that was paid on another phone a moment ago shows so, and is paid once', async () => {
    await getMembersToSperate();
    backend().club.part(createPaidSeparations).add('1001_2');
    await pay(accessControlStore.members.slice(0, 1), PaymentMethodERP.FAWRY);
    expect(statuses()[0]).toBe(PAID);
    const { requests } = backend().desk;
    expect(requests.some(({ path }) => path.endsWith('/StartMultiPayment'))).toBe(false);
  });

  test('whose fee has changed shows the new one before it is paid', async () => {
    await getMembersToSperate();
    const [salma] = accessControlStore.members;
    await pay([{ ...salma, separationFee: 2000 }], PaymentMethodERP.FAWRY);
    expect(banners()).toEqual([expect.stringContaining('price has changed')]);
    await pay([{ ...salma, separationFee: '2,500.00' }], PaymentMethodERP.FAWRY);
    const { requests } = backend().desk;
    expect(requests.filter(({ path }) => path.endsWith('/StartMultiPayment'))).toHaveLength(1);
  });

  test('is offered to who has never paid for anything', async () => {
    fail('/Payment/GetMemberPayments', { status: 404 });
    await getMembersToSperate();
    expect(statuses()).toEqual([AMOUNT, OFFICE, OFFICE]);
  });

  test('is offered to nobody while it isn’t known who has been paid for', async () => {
    fail('/Payment/GetMemberPayments', { status: 400, times: 1 });
    await getMembersToSperate();
    expect(accessControlStore.membersState).toBe(LoadingState.ERROR);
    expect(accessControlStore.members).toEqual([]);
  });

  test.each([
    ['fails', { status: 500 }],
    ['has no page', { status: 200, body: { transaction: {} } }],
  ])('says so when its checkout %s', async (_what, fault) => {
    await getMembersToSperate();
    fail('/Payment/checkout', fault);
    await pay(accessControlStore.members.slice(0, 1), PaymentMethodERP.FAWRY);
    expect(alert).toHaveBeenCalledWith('Something went wrong, Please try again');
    expect(accessControlStore.paymentSate).toBe(LoadingState.IDLE);
    expect(move).not.toHaveBeenCalled();
  });
});

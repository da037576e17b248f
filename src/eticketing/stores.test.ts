import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { dayKey } from '@/core/dates';
import { LoadingState } from '@/core/enums';
import type { Amount } from '@/core/money';
import { installTexts } from '@/core/texts';
import { addUnits } from '~backend/areas/eticketing/units';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { standInNavigator } from '~backend/testing/navigator';
import { textsIn } from '~backend/texts';

import { eTicketingStore } from './ETicketingStore';
import { DailyPurchase, Step } from './purchase/DailyPurchase';

const backend = testBackend();
account.start?.();
installTexts(textsIn('en'));

const { catalogue, checkout, opened, requests, wallet } = eTicketingStore;
const ERROR = 'Something went wrong. Please try again.';
const CARD = 3;
const { SUCCESS } = LoadingState;

const fail = (path: string, fault: object) => backend().desk.faults.push({ path, ...fault });
const asked = (path: string) =>
  backend().desk.requests.filter(request => request.path.includes(path));
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const visitor = (visitorName: string) => ({ visitorName, visitorMobileNumber: '01001112223' });

interface Move {
  name?: string;
  params?: Record<string, unknown>;
  routes?: { name: string; params?: Record<string, unknown> }[];
}
let moves: Move[] = [];
/** The names of the screens that were opened, the last with its parameters. */
const lastMove = () => moves.at(-1)?.routes?.[0] ?? moves.at(-1);

beforeEach(async () => {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  notificationBannerStore.notificationBannerQueue = [];
  moves = [];
  standInNavigator({
    dispatch: ({ payload }: { payload: Move }) => moves.push(payload),
  });
  await Promise.all([catalogue.getCalendarDays(), wallet.getMembersWalletPoints()]);
});
afterEach(() => authStore.logout());

const units = () => wallet.walletDetails?.availableBalace;

/** A purchase that has come to its last step. */
function purchaseFor(...names: string[]): DailyPurchase {
  const purchase = new DailyPurchase({});
  names.slice(1).forEach(() => purchase.updateCounter('plus'));
  checkout.setVisitorsList(names.map(visitor));
  purchase.goTo(Step.SUMMARY);
  return purchase;
}

test('tickets are paid with units, which every screen then shows', async () => {
  const purchase = purchaseFor('Dina', 'Amr', 'Hala');
  const before = units()!;
  await purchase.confirm();
  const cost = purchase.totalUnits!;
  await Promise.all([purchase.payWithUnits(), purchase.payWithUnits()]);
  // A purchase waits for no list first.
  expect(asked('/requests/')).toEqual([]);
  await requests.getUserReservations();
  await wallet.getMembersWalletPoints();

  expect(asked('CreateReservation')).toHaveLength(1);
  expect(purchase).toMatchObject({ currentPosition: Step.DAY, isConfirming: false });
  expect(units()).toBe(before - cost);
  expect(requests.userReservations[0]).toMatchObject({
    statusId: 2,
    numberOfTickets: 3,
    isPaidByPoints: true,
    ticketDate: `${dayKey(new Date())}T00:00:00`,
  });
  expect(lastMove()?.name).toBe('ETicketingSuccessScreen');
});

test('units that the family has bought on another phone can be spent at once', async () => {
  const purchase = purchaseFor(...Array.from({ length: 12 }, (_, index) => `Guest ${index}`));
  expect(purchase.totalUnits).toBeGreaterThan(units()!);
  addUnits(backend().club, '1001', 20);
  await purchase.confirm();
  expect(purchase.totalUnits).toBeLessThanOrEqual(units()!);
});

test('a request whose units could not be taken stands, and is shown', async () => {
  const purchase = purchaseFor('Dina');
  fail('CheckoutTicket', { status: 200, body: { code: 500, data: null, reason: 'Not now' } });
  await purchase.confirm();
  await purchase.payWithUnits();
  expect(banners()).toEqual(['Not now', 'Your request has been created.']);
  expect(purchase).toMatchObject({ currentPosition: Step.DAY, isConfirming: false });
  expect(lastMove()?.name).toBe('ETicketingReservationsScreen');
});

test('an online payment that fails to begin is tried again for the same request', async () => {
  const purchase = purchaseFor('Dina');
  purchase.choosePaymentMethod(CARD);
  purchase.chooseBranch(1);
  fail('CheckoutTicket', { disconnect: true, times: 1 });
  await purchase.payOnline();
  expect(banners()).toContain(ERROR);
  expect(checkout.isPurchasing).toBe(LoadingState.ERROR);
  expect(purchase.currentPosition).toBe(Step.SUMMARY);
  // The request has its branch, which no other takes the place of.
  expect(purchase).toMatchObject({ needsBranch: false, clubBranchId: 1 });

  await purchase.payOnline();
  expect(asked('CreateReservation')).toHaveLength(1);
  expect(lastMove()).toMatchObject({
    name: 'ETicketingPayWithFawry',
    params: { numberOfTicket: 1 },
  });
  expect(checkout.PaymentData).toContain('/pages/payment/');
});

test.each(['payOnline', 'payWithUnits'] as const)(
  'what an abandoned %s leads to leaves the next purchase alone',
  async pay => {
    const purchase = purchaseFor('Dina');
    purchase.choosePaymentMethod(CARD);
    fail('CheckoutTicket', { delay: 100, times: 1 });
    const late = purchase[pay]();
    await waitFor(() => expect(asked('CheckoutTicket')).toHaveLength(1));
    purchase.startAnew();
    purchase.updateCounter('plus');
    purchase.goTo(Step.VISITORS);
    await late;
    expect(moves).toEqual([]);
    expect(purchase.currentPosition).toBe(Step.VISITORS);

    checkout.setVisitorsList([visitor('Amr'), visitor('Hala')]);
    purchase.goTo(Step.SUMMARY);
    await purchase[pay]();
    expect(asked('CreateReservation')).toHaveLength(2);
    expect(moves).toHaveLength(1);
  },
);

test('a price that has changed is shown before anything is paid', async () => {
  const purchase = purchaseFor('Dina');
  const data = catalogue.calendarDetails?.map(rule => ({ ...rule, unitsNumber: 5 }));
  await purchase.confirm();
  fail('/ticket/price', { status: 200, body: { code: 200, data } });
  await purchase.payWithUnits();
  expect(purchase).toMatchObject({ isConfirming: true, totalUnits: 5 });
  expect(banners()).toEqual(['The price has changed. Please look at it before you pay.']);
  expect(asked('CreateReservation')).toEqual([]);
  await purchase.payWithUnits();
  expect(asked('CreateReservation')).toHaveLength(1);
});

test.each<[string, (purchase: DailyPurchase) => void]>([
  ['says no', purchase => purchase.closeConfirmation()],
  ['chooses another way to pay', purchase => purchase.choosePaymentMethod(CARD)],
  [
    'says no and is asked again',
    purchase => {
      purchase.closeConfirmation();
      void purchase.confirm();
    },
  ],
  [
    'goes a step back and on again',
    purchase => {
      purchase.goBack();
      purchase.goTo(Step.SUMMARY);
    },
  ],
])('whoever %s while the price is read again pays nothing', async (_what, change) => {
  const purchase = purchaseFor('Dina');
  await purchase.confirm();
  const paying = purchase.payWithUnits();
  change(purchase);
  await paying;
  expect(asked('CreateReservation')).toEqual([]);
  expect(banners()).toEqual([]);
});

test.each([{ status: 503 }, { status: 200, body: { code: 500, data: null } }])(
  'prices that can’t be read again stop nobody: %j',
  async answer => {
    const purchase = purchaseFor('Dina');
    fail('/ticket/price', answer);
    await purchase.payWithUnits();
    expect(asked('CreateReservation')).toHaveLength(1);
    expect(lastMove()?.name).toBe('ETicketingSuccessScreen');
  },
);

test.each<[string, (units: Amount | undefined) => Amount, number]>([
  ['isn’t paid if it costs more', () => 1, 1],
  ['is paid at the same price, however that is written', units => `${units}.00`, 2],
])('in place of a refused request an older one %s', async (_what, write, payments) => {
  const refusal = { status: 200, body: { code: 422, reason: 'Not now' } };
  fail('CheckoutTicket', { ...refusal, times: 1 });
  await purchaseFor('Dina').payWithUnits();
  const data = catalogue.calendarDetails?.map(rule => ({
    ...rule,
    unitsNumber: write(rule.unitsNumber),
  }));
  fail('/ticket/price', { status: 200, body: { code: 200, data } });
  await catalogue.getCalendarDays();
  fail('CreateReservation', refusal);
  await purchaseFor('Dina').payWithUnits();
  expect(asked('CheckoutTicket')).toHaveLength(payments);
});

test('a list of requests that stays silent holds up no payment', async () => {
  const purchase = purchaseFor('Dina');
  purchase.choosePaymentMethod(CARD);
  purchase.chooseBranch(1);
  fail('/requests/', { noAnswer: true });
  await purchase.payOnline();
  expect(lastMove()?.name).toBe('ETicketingPayWithFawry');
});

test('an open request is paid as it is, without a second one', async () => {
  await requests.getUserReservations();
  const open = requests.userReservations.find(({ statusId }) => statusId === 1)!;
  const purchase = new DailyPurchase({ partialReservation: open });
  expect(purchase).toMatchObject({ currentPosition: Step.METHOD, totalUnits: 4 });
  expect(dayKey(purchase.selectedStartDate)).toBe(open.ticketDate.slice(0, 10));

  purchase.goTo(Step.SUMMARY);
  purchase.openTerms();
  purchase.leave();
  purchase.arrive({ fromTermsAndConditions: true });
  expect(purchase.currentPosition).toBe(Step.SUMMARY);
  purchase.leave();
  purchase.arrive({ partialReservation: open });
  expect(purchase.currentPosition).toBe(Step.METHOD);

  await purchase.payWithUnits();
  expect(asked('CreateReservation')).toEqual([]);
  expect(asked('CheckoutTicket')).toHaveLength(1);
  purchase.goBack();
  expect(lastMove()?.name).toBe('ETicketingReservationsScreen');
  await requests.getUserReservations();
  expect(requests.userReservations.find(({ id }) => id === open.id)).toMatchObject({ statusId: 2 });
});

test('a request is changed and cancelled', async () => {
  await requests.getUserReservations();
  const { id } = requests.userReservations.find(({ statusId }) => statusId === 1)!;
  await requests.editTicketsPurchase(id, [visitor('Only one')]);
  expect(asked('/Tickets')).toEqual([]);
  expect(requests.userReservations.find(each => each.id === id)?.numberOfTickets).toBe(1);

  await requests.cancelReservationRequest(id);
  expect(banners()).toEqual(['Your request is changed.']);
  expect(moves).toHaveLength(2);
});

test('a number that the club refuses to change doesn’t count as changed', async () => {
  await requests.getUserReservations();
  const { id, requestTickets = [] } = requests.userReservations.find(each => each.statusId === 1)!;
  const names = requestTickets.map(({ visitorName }) => visitor(visitorName!));
  fail('EditReservation', { status: 200, body: { code: 422, reason: 'Too late' } });
  await requests.editTicketsPurchase(id, names);
  expect(banners()).toEqual(['Too late']);
});

test.each([/\d$/, /^01/])(
  'a number that was corrected at %s and never reached the club isn’t taken for saved',
  async part => {
    await requests.getUserReservations();
    const { id, requestTickets = [] } = requests.userReservations.find(
      each => each.statusId === 1,
    )!;
    const visitors = requestTickets.map(({ visitorName = '', visitorMobileNumber = '' }) => ({
      ...visitor(visitorName),
      visitorMobileNumber: visitorMobileNumber.replace(part, '02'),
    }));
    fail('EditReservation', { disconnect: true });
    await requests.editTicketsPurchase(id, visitors);
    expect(banners()).toEqual(['Something went wrong. Please try again.']);
    expect(moves).toEqual([]);
  },
);

test('a ticket’s visitor isn’t taken for saved with another number', async () => {
  await opened.getReservationDetails(4103);
  const { ticketId } = opened.reservationDetails.find(({ visitorName }) => !visitorName)!;
  const done = jest.fn();
  fail('AssignVisitor', { answerLost: true, times: 1 });
  fail('4103/Tickets', { disconnect: true });
  await opened.assignVistorToTicket(ticketId, visitor('Dina'), done);
  backend().desk.faults = [];
  fail('AssignVisitor', { disconnect: true });
  const corrected = { ...visitor('Dina'), visitorMobileNumber: '01001112224' };
  await opened.assignVistorToTicket(ticketId, corrected, done);
  await opened.assignVistorToTicket(ticketId, corrected, done);
  expect(done).not.toHaveBeenCalled();
});

test('a request that the family has paid meanwhile isn’t told as cancelled', async () => {
  await checkout.payRequestWithUnits(4104);
  await requests.cancelReservationRequest(4104);
  expect(banners()).toEqual(['This request is settled already.']);
});

test.each([
  ['refused with a reason', { code: 400, reason: 'Settled already' }, ['Settled already']],
  ['refused by its code alone', { code: 500, data: null }, [ERROR]],
  ['answered without one', { data: true }, []],
])('a cancellation that is %s', async (_how, body, told) => {
  fail('CancelReservation', { status: 200, body });
  await requests.cancelReservationRequest(4104);
  expect(banners()).toEqual(told);
});

test('a request isn’t cancelled because a page says that the service can’t be found', async () => {
  fail('', { status: 404, text: '<html>Not found</html>' });
  await requests.cancelReservationRequest(4104);
  expect(banners()).toEqual([ERROR]);
});

test('units stay on sale while their prices can’t be read again', async () => {
  await catalogue.getBundleList();
  const onSale = catalogue.bundleList.length;
  fail('/bundle/all', { status: 200, body: { code: 500, data: null } });
  await catalogue.refreshBundles();
  expect(catalogue.bundleList).toHaveLength(onSale);
});

test('a bundle’s page opens without a complaint about its success text', async () => {
  const body = { code: 200, data: 'https://pay.example', message: 'Done' };
  fail('CheckoutBundle', { status: 200, body });
  const order = { bundleId: 1, paymentMethod: CARD, fileNumber: '1001_1', source: 2 };
  await checkout.bundlePurchaseStart(order);
  expect(checkout.PaymentData).toBe('https://pay.example');
  expect(banners()).toEqual([]);
});

test.each([
  { status: 404, body: {} },
  { status: 200, body: { code: 200, data: null } },
])('whoever has never bought anything has nothing, which is no failure: %j', async answer => {
  for (const path of ['/balance/', '/requests/', '/bundle/all']) fail(path, answer);
  await Promise.all([
    wallet.getMembersWalletPoints(),
    wallet.getUserBundles(),
    requests.getUserReservations(),
    catalogue.getBundleList(),
  ]);
  expect(banners()).toEqual([]);
  expect(units()).toBe(0);
  expect(requests).toMatchObject({ userReservations: [], reservationsState: SUCCESS });
});

test('a code that is refused says why, though the answer isn’t empty', async () => {
  const body = { code: 500, data: {}, message: 'This ticket was given up.' };
  fail('/qr', { status: 200, body });
  await opened.getTicketQR(41030, () => {});
  expect(banners()).toEqual(['This ticket was given up.']);
});

test('a closed ticket or request gets no late answer', async () => {
  fail('/4101/Tickets', { delay: 80 });
  const late = opened.getReservationDetails(4101);
  expect(await opened.getReservationDetails(4103)).toBe(true);
  expect(await late).toBe(false);
  expect(opened.reservationDetails.map(({ ticketId }) => ticketId)).toEqual([41030, 41031]);
  fail('/4102/Tickets', { disconnect: true, times: 1 });
  await opened.getReservationDetails(4102);
  expect(opened.reservationDetails).toEqual([]);

  fail('/qr', { delay: 80, times: 1 });
  const done = jest.fn();
  const code = opened.getTicketQR(41030, done);
  opened.resetQR();
  await code;
  expect(opened.ticketQrCode).toBe('');
  expect(done).not.toHaveBeenCalled();

  fail('/qr', { disconnect: true, times: 1 });
  await opened.getTicketQR(41030, done);
  expect(done).toHaveBeenLastCalledWith(false);
  await opened.getTicketQR(41030, done);
  expect(done).toHaveBeenLastCalledWith(true);
});

test('nothing of a member is left after the sign-out', async () => {
  fail('/balance/total', { delay: 80 });
  const late = wallet.getMembersWalletPoints();
  await requests.getUserReservations();
  checkout.setVisitorsList([visitor('Dina')]);
  await authStore.logout();
  await late;
  expect(wallet.walletDetails).toBeUndefined();
  expect(requests.userReservations).toEqual([]);
  expect(checkout.visitorsList).toEqual([]);
});

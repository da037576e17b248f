import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { loyalty } from '@/core/services';
import { paymentStore } from '@/payments/NewPaymentStore';
import { reservations } from '~backend/areas/academyReservation/reservations';
import { CODE } from '~backend/people';
import { testBackend } from '~backend/testing';

import { academyReservationStore } from '../AcademyReservationStore';
import { drawScreen, place } from '../testing';
import type { InstalmentToPay } from '../types';
import ReservationPointsSmsVerification from './ReservationPointsSmsVerification';
import SportReservationPayCashScreen from './SportReservationPayCashScreen';
import SportReservationPayWithFawry from './SportReservationPayWithFawry';
import SportsReservationPointsPayment from './SportsReservationpayWithPoints';
import SrsPayWithPaymob from './SrsPayWithPaymob';

const backend = testBackend();
account.start?.();

const INSTALMENT = { reservationId: 9003, instalmentId: 90_031, remainingAmount: '570.00' };
const asked = (path: string) =>
  backend().desk.requests.filter(request => request.path.endsWith(path));
const fail = (path: string) => backend().desk.faults.push({ path, status: 400 });
const page = () => document.querySelector('iframe');

beforeEach(async () => {
  place.reset();
  const { club } = backend();
  await memberStore.setTokens(club.signIn(club.person('1001_1')!));
  await memberStore.getCurrentUser();
  loyalty.fill({
    velkoraUserData: { pointsBalance: 12_000 },
    getVelkoraUserData: async () => {},
    pointsFor: (amount: number) => amount * 20,
  } as never);
});
afterEach(() => authStore.logout());

test('no bill of an earlier instalment opens when the next one’s doesn’t come', async () => {
  const draw = (instalmentId: number) =>
    drawScreen('sportReservationPayWithFawry', SportReservationPayWithFawry, {
      ...INSTALMENT,
      instalmentId,
    });
  const first = draw(90_031);
  await waitFor(() => expect(page()?.src).toContain('/pages/payment/'));
  first.unmount();
  fail('/SRS/Payment/StartV2');
  draw(90_032);
  expect(await screen.findByText('ERROR')).toBeTruthy();
  expect(page()).toBeNull();
});

test('what was paid of an instalment since the page loaded isn’t paid again', async () => {
  const params = { ...INSTALMENT, memberId: 70_503 };
  // Such as after a look at a place in another academy.
  academyReservationStore.cleanUp();
  drawScreen('sportReservationPayCashScreen', SportReservationPayCashScreen, params);
  const pay = () => screen.findByRole('button', { name: 'PAY_WITH_PAYMOB' });
  fireEvent.click(await pay());
  await waitFor(() => expect(place.opened).toHaveLength(1));

  const kept = reservations(backend().club).find(({ reservationId }) => reservationId === 9003)!;
  kept.instalments[0].paidAmount = kept.instalments[0].amount - 100;
  fireEvent.click(await pay());
  await waitFor(() => expect(place.opened).toHaveLength(2));
  expect(Number((place.opened[1][1] as InstalmentToPay).remainingAmount)).toBe(100);

  kept.instalments[0].paidAmount = kept.instalments[0].amount;
  fireEvent.click(await pay());
  expect(await screen.findByText('SRS_RESERVATION_SUCCESS_TITLE')).toBeTruthy();
  expect(place.opened).toHaveLength(2);
});

describe('by Paymob', () => {
  const draw = () => drawScreen('SrsPayWithPaymob', SrsPayWithPaymob, INSTALMENT);

  test('the transaction is worth the instalment, whatever bill was seen before', async () => {
    paymentStore.bill.totalAmount = 11_101;
    draw();
    await waitFor(() => expect(page()).toBeTruthy());
    expect(asked('/transactions')[0].body).toMatchObject({ amount: 570 });
    expect(paymentStore.bill.totalAmount).toBe(11_101);
  });

  test.each(['/transactions', '/paymob/iframe'])('a failure of %s leads back once', async path => {
    fail(path);
    draw();
    await waitFor(() => expect(place.opened).toHaveLength(1));
    expect(place.opened[0][0]).toBe('main');
    expect(page()).toBeNull();
  });
});

describe('with points', () => {
  const draw = (remainingAmount: string) =>
    drawScreen('sportsReservationpayWithPoints', SportsReservationPointsPayment, {
      ...INSTALMENT,
      remainingAmount,
      reservation: { SKUID: 'ACADEMY-1' },
    });

  test.each([
    ['570.00', '600', true],
    ['600.50', '-10', false],
    ['1,200.00', '-12000', false],
  ])('%s leave %s of them', async (amount, left, canPay) => {
    draw(amount);
    expect(await screen.findByText(`${left} POINT`)).toBeTruthy();
    fireEvent.click(screen.getByRole('button', { name: 'PAY_WITH_POINTS_CONFIRM_BUTTON' }));
    expect(place.opened).toHaveLength(canPay ? 1 : 0);
  });

  test('an order that fails can be tried again', async () => {
    fail('/transactions');
    draw('570.00');
    const retry = await screen.findByRole('button', { name: 'Try again' });
    backend().desk.clear();
    fireEvent.click(retry);
    expect(await screen.findByText('600 POINT')).toBeTruthy();
  });

  test('nothing is ordered while nobody knows what a point is worth', async () => {
    jest.spyOn(loyalty.current!, 'pointsFor').mockReturnValue(NaN);
    draw('570.00');
    expect(await screen.findByRole('button', { name: 'Try again' })).toBeTruthy();
    expect(asked('/orders')).toEqual([]);
  });

  test('whoever leaves while the wallet loads has ordered nothing', async () => {
    let bringWallet = () => {};
    const wallet = new Promise<void>(resolve => (bringWallet = resolve));
    jest.spyOn(loyalty.current!, 'getVelkoraUserData').mockReturnValueOnce(wallet);
    const left = draw('570.00');
    left.unmount();
    place.front = 'the next page';
    bringWallet();
    await new Promise(resolve => setTimeout(resolve, 50));
    expect(asked('/orders')).toEqual([]);
  });

  test('a code is sent once, and pays once', async () => {
    draw('570.00');
    const goOn = await screen.findByRole('button', { name: 'PAY_WITH_POINTS_CONFIRM_BUTTON' });
    paymentStore.orders.transactionId = 'the renewal';
    fireEvent.click(goOn);
    const [name, params] = place.opened[0];
    drawScreen(name, ReservationPointsSmsVerification, params as object);
    await waitFor(() => expect(asked('/payment-codes')).toHaveLength(1));
    const { transactionId } = paymentStore.orders;
    expect(transactionId).not.toBe('the renewal');
    // Such as after a look at the renewal.
    paymentStore.orders.transactionId = 'another';
    paymentStore.methods.numberOfPointsForPayment = 5;
    const [digit] = await screen.findAllByLabelText(/^Digit/);
    fireEvent.change(digit, { target: { value: CODE } });
    const confirm = screen.getByRole('button', { name: 'TO_CONFIRM' });
    act(() => {
      confirm.click();
      confirm.click();
    });
    await waitFor(() => expect(place.opened.at(-1)?.[0]).toBe('main'));
    expect(asked('/points-transactions')).toHaveLength(1);
    expect(asked('/points-transactions')[0].body).toMatchObject({ transactionId, points: 11_400 });
  });

  test('a code leads on where somebody else has paid meanwhile', async () => {
    draw('570.00');
    fireEvent.click(await screen.findByRole('button', { name: 'PAY_WITH_POINTS_CONFIRM_BUTTON' }));
    const [name, params] = place.opened[0];
    drawScreen(name, ReservationPointsSmsVerification, params as object);
    const kept = reservations(backend().club).find(({ reservationId }) => reservationId === 9003)!;
    kept.instalments[0].paidAmount = kept.instalments[0].amount;
    const [digit] = await screen.findAllByLabelText(/^Digit/);
    fireEvent.change(digit, { target: { value: CODE } });
    fireEvent.click(screen.getByRole('button', { name: 'TO_CONFIRM' }));
    await waitFor(() => expect(place.opened.at(-1)?.[0]).toBe('main'));
  });
});

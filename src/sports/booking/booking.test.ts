import { waitFor } from '@testing-library/dom';
import { subDays } from 'date-fns/subDays';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { bookingsOf, dayIn, Payment } from '~backend/areas/sports/bookings';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { bookElsewhere } from '~backend/testing/bookings';

import { dateEntries } from '../courts/dates';
import { SportRervationStore } from '../SportRervationStore';
import { CancelType, ReservationStatusValue, SRS_TYPE } from '../vocabulary';

const backend = testBackend();
account.start?.();

const { calendar, cart, catalogue, counter, courts, lockers, players } = SportRervationStore;
const [PADEL, TENNIS] = [0, 1];

const signIn = (membershipId: string) => authStore.login({ membershipId, password: PASSWORD });
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const asked = (path: string) => backend().desk.requests.filter(seen => seen.path === path);
const fail = (path: string, fault: object = { status: 500 }) =>
  backend().desk.faults.push({ path, ...fault });

/** A day on which nothing is past yet. */
const tomorrow = () => dateEntries()[1].value;

async function openTab(type: SRS_TYPE) {
  catalogue.setActiveTab(type);
  await catalogue.getAcademiesOfTab('1001_1');
}

async function chooseCourt(sport = PADEL, branchId = '1') {
  await openTab(SRS_TYPE.COURT);
  catalogue.selectedAcademy = catalogue.academies[sport];
  expect(await courts.handleRegistration(branchId)).toBe(true);
  const { detailsList, courts: list } = courts.courtViewData;
  await courts.handleCourtAvilableTimes({
    packageOptionId: detailsList[0].id,
    courtId: list[0].courtId,
    selectedDate: tomorrow(),
  });
}

const chooseFirstTime = () => {
  courts.chooseTimes(courts.courtAvilableTime.slice(0, 1));
  courts.courtReservationDto.termsAgreed = true;
};

beforeEach(async () => {
  await authStore.logout();
  await signIn('1001_1');
  courts.resetScreen(1);
  notificationBannerStore.notificationBannerQueue = [];
});

describe('a court', () => {
  test('is booked, and its hour is nobody else’s until it leaves the cart', async () => {
    await chooseCourt();
    const [first] = courts.courtAvilableTime;
    chooseFirstTime();
    expect(courts.TOTAL_AMOUNT).toBe(300);
    expect(await courts.addToCart()).toBe(true);
    expect(asked('/Reservation/Add')[0].body).toMatchObject({
      selectedTimes: [expect.not.objectContaining({ id: expect.anything() })],
      fromDate: tomorrow().slice(0, 10) && expect.stringContaining(tomorrow().slice(0, 10)),
    });
    expect(courts.courtReservationDto).toMatchObject({ selectedDate: '', selectionTime: [] });
    // While the club answers a question first, somebody else may book the hour.
    expect(asked('/Player')).toEqual([]);
    await waitFor(() => expect(counter.cartCounter).toBe(1));

    await cart.getCartItems();
    expect(cart.totalFinalAmount).toBe(300);
    const hours = ({ fromHour, fromMinute }: typeof first) => [fromHour, fromMinute];
    // The same branch is Nadia's, but for her due renewal.
    await authStore.logout();
    backend().club.person('1004_1')!.dueForRenewal = false;
    await signIn('1004_1');
    await chooseCourt();
    expect(courts.courtAvilableTime.map(hours)).not.toContainEqual(hours(first));

    await authStore.logout();
    await signIn('1001_1');
    await cart.getCartItems();
    expect(await cart.cancelReservation(cart.cartItems[0].cartItem, CancelType.DELETE)).toBe(true);
    await chooseCourt();
    expect(courts.courtAvilableTime.map(hours)).toContainEqual(hours(first));
  });

  test('that somebody was faster to book is refused, and its hours load anew', async () => {
    await chooseCourt();
    chooseFirstTime();
    const { reservations } = bookingsOf(backend().club);
    const [time] = courts.courtAvilableTime;
    reservations.push({
      ...reservations[0],
      from: tomorrow().slice(0, 10),
      slots: [{ ...reservations[0].slots[0], ...(time as object) }],
    });
    expect(await courts.addToCart()).toBe(false);
    expect(banners()).toEqual(['Something went wrong']);
    expect(courts.courtReservationState).toBe(LoadingState.ERROR);
    expect(courts.courtReservationDto).toMatchObject({ selectionTime: [], termsAgreed: false });
    await waitFor(() => expect(courts.courtTimeState).toBe(LoadingState.SUCCESS));
    const { fromHour, fromMinute } = time;
    expect(courts.courtAvilableTime).not.toContainEqual(
      expect.objectContaining({ fromHour, fromMinute }),
    );
  });

  test('can be booked again as chosen after a failure', async () => {
    await chooseCourt();
    chooseFirstTime();
    fail('/Reservation/Add', { status: 500, times: 1 });
    expect(await courts.addToCart()).toBe(false);
    expect(await courts.addToCart()).toBe(true);
    expect(asked('/Court')).toHaveLength(1);
  });

  const validationErrors = [{ message: 'Your last game is not paid.' }];
  const refusal = { status: 200, body: { reservationInfo: { validationErrors } } };

  test('that the server refuses in an answer that looks like a success isn’t booked', async () => {
    await chooseCourt();
    chooseFirstTime();
    fail('/Reservation/Add', refusal);
    expect(await courts.addToCart()).toBe(false);
    expect(banners()).toEqual(['Your last game is not paid.']);
    expect(courts.courtViewData.courts).toHaveLength(3);
  });

  test('that waits to be paid is booked, whatever else the server says', async () => {
    await chooseCourt();
    chooseFirstTime();
    const reservationStatus = { id: ReservationStatusValue.Submitted };
    const reservationInfo = { reservationStatus, validationErrors };
    fail('/Reservation/Add', { status: 200, body: { reservationInfo } });
    expect(await courts.addToCart()).toBe(true);
    expect(banners()).toEqual(['ADDED_TO_CART']);
  });

  test.each([
    ['answer', refusal, 'Your last game is not paid.'],
    ['failure', { status: 409 }, 'Something went wrong'],
  ])('that a late %s refuses leaves the next one as it is chosen', async (_kind, fault, text) => {
    await chooseCourt();
    chooseFirstTime();
    fail('/Reservation/Add', { ...fault, delay: 600 });
    const booking = courts.addToCart();
    courts.resetScreen(1);
    await chooseCourt(TENNIS);
    chooseFirstTime();
    await booking;
    expect(banners()).toEqual([text]);
    expect(courts.courtReservationDto.selectionTime).toHaveLength(1);
  });

  test('stays half chosen while something else leaves the cart', async () => {
    await chooseCourt();
    chooseFirstTime();
    await courts.addToCart();
    await cart.getCartItems();
    await chooseCourt(TENNIS);
    chooseFirstTime();
    await cart.cancelReservation(cart.cartItems[0].cartItem, CancelType.DELETE);
    expect(courts.TOTAL_AMOUNT).toBeGreaterThan(0);
    // The tab begins anew with its list.
    expect(catalogue.academiesState).toBe(LoadingState.SUCCESS);
  });

  test('is told when it is booked after the member has left the tab', async () => {
    await chooseCourt();
    chooseFirstTime();
    fail('/Reservation/Add', { delay: 100 });
    const booking = courts.addToCart();
    courts.resetScreen(1);
    await booking;
    expect(banners()).toEqual(['ADDED_TO_CART']);
  });

  test('isn’t taken for another one of which nobody knew', async () => {
    await chooseCourt();
    chooseFirstTime();
    fail('/Reservation/Add', { answerLost: true });
    fail('/Player', { disconnect: true });
    expect(await courts.addToCart()).toBe(false);
    expect(banners()).toEqual([translate('ANSWER_LOST')]);
    backend().desk.faults = [];

    courts.chooseTimes(courts.courtAvilableTime.slice(1, 2));
    expect(await courts.addToCart()).toBe(false);
    // The first one shows, to be paid.
    await waitFor(() =>
      expect(players.platyerDetails?.reservationInfo?.reservationStatus?.id).toBe(
        ReservationStatusValue.Submitted,
      ),
    );
    expect(banners()).not.toContain('ADDED_TO_CART');
  });

  test('can be booked though the player’s id comes as a bare text', async () => {
    const text = 'b6f1c2d4-0a1b-4c3d-8e5f-102030405060';
    fail('/Player/GetPlayerId', { text });
    await openTab(SRS_TYPE.COURT);
    catalogue.selectedAcademy = catalogue.academies[PADEL];
    await courts.handleRegistration('1');
    expect(players.currentPlayerId).toBe(text);
  });

  test('can be registered for again after a failure', async () => {
    await openTab(SRS_TYPE.COURT);
    catalogue.selectedAcademy = catalogue.academies[PADEL];
    fail('/Registration/Add', { status: 500, times: 1 });
    expect(await courts.handleRegistration('1')).toBe(false);
    expect(courts.courtRegestrationState).toBe(LoadingState.ERROR);
    expect(await courts.handleRegistration('1')).toBe(true);
    expect(courts.courtRegestrationState).toBe(LoadingState.SUCCESS);
  });

  test('shows the branch that was chosen last, however late the first one answers', async () => {
    await openTab(SRS_TYPE.COURT);
    catalogue.selectedAcademy = catalogue.academies[TENNIS];
    fail('/Registration/Add', { delay: 150, times: 1 });
    const early = courts.handleRegistration('1');
    await waitFor(() => expect(asked('/Registration/Add')).toHaveLength(1));
    courts.resetScreen(3);
    await courts.handleRegistration('2');
    expect(await early).toBe(false);
    expect(players.platyerDetails?.registrationInfo?.branch?.id).toBe(2);
  });

  test('keeps no hours of another day, not even while the new ones load or after they failed', async () => {
    await chooseCourt();
    chooseFirstTime();
    fail('/Court', { status: 500 });
    const change = courts.handleCourtAvilableTimes({ selectedDate: dateEntries()[3].value });
    expect(courts.courtReservationDto).toMatchObject({ selectionTime: [], termsAgreed: false });
    await change;
    expect(asked('/Court').at(-1)?.body).toMatchObject({ termsAgreed: true });
    expect(courts.courtTimeState).toBe(LoadingState.ERROR);
    expect(courts.TOTAL_AMOUNT).toBe(0);
  });

  test('asks for the day again once it is taken back', async () => {
    await chooseCourt();
    courts.clearStep('courtId');
    await courts.handleCourtAvilableTimes({ courtId: courts.courtViewData.courts[1].courtId });
    expect(asked('/Court')).toHaveLength(1);
  });
});

test('a member who has booked on another phone pays for that first', async () => {
  await chooseCourt();
  chooseFirstTime();
  bookElsewhere(backend().club, players.platyerDetails!.registrationInfo!.registrationId!);
  expect(await courts.addToCart()).toBe(false);
  await waitFor(() =>
    expect(players.platyerDetails?.reservationInfo?.reservationStatus?.id).toBe(
      ReservationStatusValue.Submitted,
    ),
  );
});

test.each([
  [0, 'T00:00:00', false],
  [1, 'T00:00:00', true],
  // Midnight at the club.
  [0, 'T22:00:00Z', true],
  [2, 'T00:00:00', false],
])('a refused game of tomorrow may be the one in %i days, %s: %s', async (days, time, isBooked) => {
  await chooseCourt();
  chooseFirstTime();
  fail('/Reservation/Add', { status: 409 });
  const reservationStatus = { id: ReservationStatusValue.Submitted };
  const booked = { reservationId: 'new', reservationStatus, fromDate: dayIn(days) + time };
  fail('/Player', { status: 200, body: { reservationInfo: booked } });
  expect(await courts.addToCart()).toBe(isBooked);
  expect(banners()).toEqual([isBooked ? 'ADDED_TO_CART' : 'Something went wrong']);
});

test('the cart shows what is left of it once another phone has emptied it', async () => {
  await chooseCourt();
  chooseFirstTime();
  await courts.addToCart();
  await cart.getCartItems();
  const { reservations } = bookingsOf(backend().club);
  reservations.at(-1)!.isCanceled = true;
  expect(await cart.checkout(9)).toBe(false);
  await waitFor(() => expect(cart.cartItems).toEqual([]));
});

test('what another phone has paid meanwhile isn’t taken for removed', async () => {
  await chooseCourt();
  chooseFirstTime();
  await courts.addToCart();
  await cart.getCartItems();
  notificationBannerStore.notificationBannerQueue = [];
  const [instalment] = bookingsOf(backend().club).reservations.at(-1)!.instalments;
  Object.assign(instalment, { status: Payment.PAID, isInCart: false });
  expect(await cart.cancelReservation(cart.cartItems[0].cartItem, CancelType.DELETE)).toBe(false);
  expect(banners()).toEqual(['Something went wrong']);
});

test('a phone west of the club is offered no games of a day that is over there', async () => {
  await chooseCourt();
  const [{ value: selectedDate }] = dateEntries(subDays(new Date(), 1));
  await courts.handleCourtAvilableTimes({ selectedDate });
  expect(courts.courtTimeState).toBe(LoadingState.SUCCESS);
  expect(courts.courtAvilableTime).toEqual([]);
});

test.each([
  ['2027-03-10T09:30:00', '2027-03-10'],
  ['2027-03-10T00:05:00', '2027-03-10'],
  ['2027-03-10T23:55:00', '2027-03-10'],
])('the days that are offered at %s begin with %s, for the server too', (now, day) => {
  const entries = dateEntries(new Date(now));
  expect(entries).toHaveLength(15);
  expect(entries[0]).toMatchObject({ day: '10', value: expect.stringContaining(`${day}T`) });
  expect(entries[14].value).toMatch(/^2027-03-24T.*Z$/);
});

test('a locker is rented for a period and shows in the calendar', async () => {
  await openTab(SRS_TYPE.LOCKERS);
  [catalogue.selectedAcademy] = catalogue.academies;
  await lockers.handleRegistration('2');
  const [option] = lockers.lockerViewData.lockersOptions;
  await lockers.handleLockerAvilableTimes({ lockerOptionId: option.id });
  expect(asked('/Locker')).toHaveLength(0);
  const [, halfYear] = lockers.lockerViewData.lockerOptionDetails;
  await lockers.handleLockerAvilableTimes({ lockerOptionDetailId: halfYear.id });
  lockers.chooseSerials(lockers.lockerSerialNumbers.slice(0, 1));
  expect(lockers.TOTAL_AMOUNT).toBe(450);
  expect(await lockers.addToCart()).toBe(true);
  await calendar.getCalendarList();
  const booked = calendar.calendarList.flatMap(({ reservations = [] }) => reservations);
  expect(booked.map(({ academy }) => academy?.name)).toContain('Lockers');

  // Who comes back finds the unpaid one.
  [catalogue.selectedAcademy] = catalogue.academies;
  await lockers.handleRegistration('2');
  const { reservationInfo } = players.platyerDetails!;
  expect(reservationInfo?.reservationStatus?.id).toBe(ReservationStatusValue.Submitted);
});

import { waitFor } from '@testing-library/dom';
import { toJS } from 'mobx';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { recordedCalls } from '@/platform/twin';
import { bookingsOf, Payment } from '~backend/areas/sports/bookings';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { bookElsewhere } from '~backend/testing/bookings';

import type { SrsPlayerDetails } from '../records';
import { SportRervationStore } from '../SportRervationStore';
import { NULL_ID, ReservationStatusValue, SRS_STATUS, SRS_TYPE } from '../vocabulary';
import { FormType } from './FormStore';

const backend = testBackend();
account.start?.();

const { cart, catalogue, counter, form, instalments, players } = SportRervationStore;

const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const asked = (path: string) => backend().desk.requests.filter(seen => seen.path === path);

beforeEach(async () => {
  await authStore.logout();
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  catalogue.setActiveTab(SRS_TYPE.ACADEMIES);
  await catalogue.getAcademiesOfTab('1001_1');
  players.clearPlayer();
  form.close();
  notificationBannerStore.notificationBannerQueue = [];
});

const isIdle = () => players.playerDetailsState !== LoadingState.LOADING;

async function choose(academy: string, player: string) {
  catalogue.selectedAcademy = catalogue.academies.find(
    ({ name, sportTypeId }) => name === academy && sportTypeId === SRS_TYPE.ACADEMIES,
  );
  await players.getPlayers();
  players.choosePlayer(players.players.find(({ name }) => name?.startsWith(player))!);
  await waitFor(() => expect(isIdle()).toBe(true));
}

test.each([
  ['Swimming', 'Karim', SRS_STATUS.REGISTRATION_INFO],
  ['Swimming', 'Salma', SRS_STATUS.REGISTRATION],
  ['Swimming', 'Youssef', SRS_STATUS.REGISTRATION_INFO],
  ['Swimming', 'Laila', SRS_STATUS.RESERVATION],
  ['Football', 'Youssef', SRS_STATUS.RESERVATION_INFO],
  ['Football', 'Karim', SRS_STATUS.ERROR_REGISTRATION],
])('in %s, %s is shown what comes next', async (academy, player, panel) => {
  await choose(academy, player);
  expect(players.SRS_COMPONENT_RENDERING).toBe(panel);
});

const registration = (statusId?: number) => ({
  registrationInfo: { registrationId: 'r', registrationStatus: { statusId } },
});
const reservation = (id: ReservationStatusValue) => ({
  reservationInfo: { reservationId: 'b', reservationStatus: { id } },
});
const error = (message: string) => ({ validationErrors: [{ message }] });

test.each<[string, SrsPlayerDetails | undefined, SRS_STATUS]>([
  ['nothing', undefined, SRS_STATUS.REGISTRATION],
  [
    'ids that stand for none',
    { registrationInfo: { registrationId: NULL_ID }, reservationInfo: { reservationId: NULL_ID } },
    SRS_STATUS.REGISTRATION,
  ],
  [
    'a reservation without a registration',
    { ...registration(6), ...reservation(1) },
    SRS_STATUS.REGISTRATION,
  ],
  [
    'a cancelled reservation',
    { ...registration(2), ...reservation(ReservationStatusValue.Canceled) },
    SRS_STATUS.RESERVATION,
  ],
  [
    'a refunded one',
    { ...registration(2), ...reservation(ReservationStatusValue.Refunded) },
    SRS_STATUS.RESERVATION_INFO,
  ],
  ['a place in the queue', registration(3) as SrsPlayerDetails, SRS_STATUS.REGISTRATION_INFO],
  [
    'a place in the queue and a reservation',
    { ...registration(3), ...reservation(1) },
    SRS_STATUS.RESERVATION_INFO,
  ],
  [
    'errors of both',
    { registrationInfo: error('one'), reservationInfo: error('two') },
    SRS_STATUS.ERROR_REGISTRATION,
  ],
  ['an error of the reservation', { reservationInfo: error('two') }, SRS_STATUS.ERROR_RESERVATION],
])('%s leads to its panel', (_what, details, panel) => {
  players.platyerDetails = details;
  expect(players.SRS_COMPONENT_RENDERING).toBe(panel);
});

test('errors are listed with those of the reservation first', () => {
  players.platyerDetails = { registrationInfo: error('one'), reservationInfo: error('two') };
  expect(players.errors.map(({ message }) => message)).toEqual(['two', 'one']);
});

test('who plays for the first time is registered under the id that came with the details', async () => {
  await choose('Swimming', 'Salma');
  expect(players.selectedPlayer?.playerId).not.toBe(NULL_ID);
  await players.createRegistration({
    branchId: 1,
    isBeginner: true,
    playerId: players.selectedPlayer?.playerId,
    academyId: catalogue.selectedAcademy?.academyId,
  });
  expect(players.SRS_COMPONENT_RENDERING).toBe(SRS_STATUS.RESERVATION);
});

test('shows the player who was chosen last, and asks again after a failure', async () => {
  await choose('Swimming', 'Laila');
  const [karim, , youssef] = players.players;
  backend().desk.faults.push({ path: '/Player', delay: 150, times: 1 });
  players.choosePlayer(karim);
  players.choosePlayer(youssef);
  await waitFor(() => expect(isIdle()).toBe(true));
  await new Promise(resolve => setTimeout(resolve, 250));
  expect(players.platyerDetails?.playerInfo?.name).toMatch('Youssef');

  backend().desk.faults = [{ path: '/Player', status: 500, times: 1 }];
  players.choosePlayer(karim);
  await waitFor(() => expect(players.playerDetailsState).toBe(LoadingState.ERROR));
  expect(players.platyerDetails).toBeUndefined();
  players.choosePlayer(karim);
  await waitFor(() => expect(players.platyerDetails?.playerInfo?.name).toMatch('Karim'));
});

describe('the form', () => {
  const choosePackage = (option: number, ...details: number[]) => {
    form.setReservationFormOptionIndex(option);
    form.setReservationFormOptionsDetailsIndexes(details);
    form.reservationForm.acceptTerms = true;
  };

  test('books a group, whose first instalment goes into the cart', async () => {
    await choose('Swimming', 'Laila');
    choosePackage(1, 0);
    expect(form.isValidReservationForm).toBe(false);
    form.setReservationFormGroupIndexes([0]);
    expect(form.isValidReservationForm).toBe(true);
    expect(form.totalReservationAmount).toBe(4750);
    await form.addToCart();
    expect(players.SRS_COMPONENT_RENDERING).toBe(SRS_STATUS.RESERVATION_INFO);
    await waitFor(() => expect(counter.cartCounter).toBe(1));

    await instalments.checkInstalments();
    expect(instalments.remainingInstalments.map(each => each.instalmentNo)).toEqual([2, 3]);
    // The first one is in the cart, so the second one may follow.
    await instalments.installmentPressed(instalments.remainingInstalments[0]);
    expect(instalments.remainingInstalments.map(each => each.instalmentNo)).toEqual([3]);
  });

  test('an older answer takes no instalment back out of the cart', async () => {
    await choose('Football', 'Youssef');
    await instalments.checkInstalments();
    const body = toJS(players.platyerDetails);
    backend().desk.faults.push({ path: '/Player', delay: 500, status: 200, body, times: 1 });
    const looking = players.refreshDetails();
    await instalments.installmentPressed(instalments.remainingInstalments[0]);
    await looking;
    expect(instalments.remainingInstalments.map(each => each.instalmentNo)).toEqual([3]);
  });

  test('adds no instalment that another phone has paid, and says so', async () => {
    await choose('Football', 'Youssef');
    await instalments.checkInstalments();
    const [second] = instalments.remainingInstalments;
    const paid = bookingsOf(backend().club)
      .reservations.flatMap(reservation => reservation.instalments)
      .find(({ id }) => id === second.reservationInstalmentId)!;
    paid.status = Payment.PAID;
    await instalments.installmentPressed(second);
    expect(instalments.remainingInstalments.map(({ isPaid }) => isPaid)).toEqual([true, false]);
  });

  test('tells a failure to whoever has gone on to the next child', async () => {
    await choose('Swimming', 'Laila');
    choosePackage(1, 0);
    form.setReservationFormGroupIndexes([0]);
    backend().desk.faults.push({ path: '/Reservation/Add', delay: 100, status: 500 });
    const sending = form.addToCart();
    players.choosePlayer(players.players[0]);
    await sending;
    expect(banners()).toEqual(['Something went wrong']);
    await waitFor(() => expect(players.platyerDetails?.playerInfo?.name).toMatch('Karim'));
  });

  test('keeps what is chosen for the next child when the last one is refused', async () => {
    await choose('Swimming', 'Laila');
    choosePackage(1, 0);
    form.setReservationFormGroupIndexes([0]);
    backend().desk.faults.push({ path: '/Reservation/Add', delay: 600, status: 409 });
    const sending = form.addToCart();
    players.choosePlayer(players.players[0]);
    await waitFor(() => expect(isIdle()).toBe(true));
    await sending;
    // Its form closes while the details load.
    expect(isIdle()).toBe(true);
  });

  test.each([
    ['a place', 0, form.addToCart, 'ADDED_TO_CART'],
    ['a place in the queue', 1, form.addToWaitingList, 'NEW_SRS_ADDED_WAITING'],
  ])('tells whoever has gone on of %s', async (_what, group, send, text) => {
    await choose('Swimming', 'Laila');
    choosePackage(1, 0);
    form.setReservationFormGroupIndexes([group]);
    const sending = send();
    players.clearPlayer();
    await sending;
    expect(banners()).toEqual([text]);
  });

  test('shows a child’s place that another phone of the family has just booked', async () => {
    await choose('Swimming', 'Laila');
    const { registrationId } = players.platyerDetails!.registrationInfo!;
    choosePackage(1, 0);
    form.setReservationFormGroupIndexes([0]);
    bookElsewhere(backend().club, registrationId!);
    await form.addToCart();
    await waitFor(() => expect(players.SRS_COMPONENT_RENDERING).toBe(SRS_STATUS.RESERVATION_INFO));
  });

  test('joins a full group’s waiting list, and offers it once', async () => {
    await choose('Swimming', 'Laila');
    choosePackage(0, 0);
    form.setReservationFormGroupIndexes([1]);
    expect(form.getFormType).toBe(FormType.WAITING);
    await form.addToWaitingList();
    expect(form.getFormType).toBe(FormType.ADDED_TO_WAITING);
    expect(asked('/Reservation/WaitingList')[0].body).toMatchObject({ groupId: 'swimming-late' });
    expect(banners()).toEqual(['NEW_SRS_ADDED_WAITING']);
  });

  test('tells a refusal of the waiting list in the server’s words', async () => {
    await choose('Swimming', 'Laila');
    form.setReservationFormGroupIndexes([0]);
    await form.addToWaitingList();
    expect(banners()).toEqual(['There are free places in this group.']);
  });

  test('books the hours of coaches, as many as the package holds', async () => {
    await choose('Tennis', 'Salma');
    choosePackage(1, 0);
    form.chooseCourt(0);
    form.chooseCoach(0);
    await waitFor(() => expect(form.scheduleViewState).toBe(LoadingState.SUCCESS));
    const [first, second, third] = Object.values(form.scheduleView!).flat();
    form.toggleHour(first);
    await form.addToCart();
    expect(banners()).toEqual(['SCHEDULE_SELECTION_ERROR 2']);
    form.toggleHour(second);
    form.toggleHour(third);
    expect(form.chosenHours).toHaveLength(2);
    expect(banners()).toContain('NEW_SRS_MAX_SELECTION_IS 2');

    // A smaller package keeps the hours, which are too many then.
    form.setReservationFormOptionIndex(0);
    await form.addToCart();
    expect(banners()[0]).toBe('SCHEDULE_SELECTION_ERROR 1');
    form.setReservationFormOptionIndex(1);

    // The server's hours are sent back without our ids, also the second time.
    backend().desk.faults.push({ path: '/Reservation/Add', status: 500, times: 1 });
    await form.addToCart();
    await form.addToCart();
    const [, retried] = asked('/Reservation/Add').map(({ body }) => body as object);
    expect(retried).toMatchObject({ selectedTimes: [{ coachId: 'coach-farah', dayId: 1 }, {}] });
    expect(JSON.stringify(retried)).not.toContain('"id"');
    expect(retried).not.toHaveProperty('levelGroupId');
    expect(players.SRS_COMPONENT_RENDERING).toBe(SRS_STATUS.RESERVATION_INFO);
  });

  test('loads the hours of the coach at the same place of another court', async () => {
    await choose('Tennis', 'Salma');
    form.chooseCourt(0);
    form.chooseCoach(0);
    await waitFor(() => expect(form.scheduleView).toBeDefined());
    // A second press takes the court's mark away, and a third one brings it back.
    form.chooseCourt(undefined);
    form.chooseCourt(0);
    expect(form.scheduleView).toBeDefined();
    form.chooseCourt(1);
    expect(form.scheduleView).toBeUndefined();
    form.chooseCoach(0);
    await waitFor(() => expect(Object.keys(form.scheduleView ?? {})).toEqual(['4']));
    form.close();
    expect([form.selectedCourtIndex, form.selectedCoachIndex]).toEqual([-1, -1]);
  });

  test('asks again for the hours of a coach that failed to load', async () => {
    await choose('Tennis', 'Salma');
    form.chooseCourt(0);
    form.chooseCoach(0);
    await waitFor(() => expect(form.scheduleViewState).toBe(LoadingState.SUCCESS));
    backend().desk.faults.push({ path: '/Coach', status: 500, times: 1 });
    form.chooseCoach(1);
    await waitFor(() => expect(form.scheduleViewState).toBe(LoadingState.ERROR));
    form.chooseCoach(1);
    await waitFor(() => expect(form.scheduleViewState).toBe(LoadingState.SUCCESS));
  });

  const bounds = { minSelectionCount: 2, maxSelectionCount: 3 };
  test.each([
    [[0], [0], 'GROUPS_SELECTION_ERROR_MIN 2'],
    [[0, 1, 2, 3], [0], 'GROUPS_SELECTION_ERROR_MAX 3'],
    [[0, 1], [0], 'OPTION_DETAILS_SELECTION_ERROR_MIN 2'],
    [[0, 1], [0, 1, 2, 3], 'OPTION_DETAILS_SELECTION_ERROR_MAX 3'],
  ])('of the groups %j and periods %j names the broken bound', async (groups, details, banner) => {
    const four = [1, 2, 3, 4];
    players.platyerDetails = {
      reservationInfo: {
        availableGroups: four.map(levelGroupId => ({ levelGroupId, ...bounds })),
        reservationOptions: [
          { id: 1, ...bounds, reservationOptionDetails: four.map(id => ({ id })) },
        ],
      },
    };
    choosePackage(0, ...details);
    form.setReservationFormGroupIndexes(groups);
    await form.addToCart();
    expect(banners()).toEqual([banner]);
  });
});

describe('the cart', () => {
  const entry = (amount: number, itemDiscount?: object) => ({
    cartItem: { cartId: amount, systemItemId: amount, amount },
    itemDiscount,
  });

  test.each([
    ['a discount', [entry(100, { discountAmount: 20, finalAmount: 80 }), entry(50)], 130],
    ['a full discount', [entry(100, { discountAmount: 100, finalAmount: 0 }), entry(50)], 50],
    ['no discount at all', [entry(100, { discountAmount: 0, finalAmount: 0 })], 100],
    ['nothing', [], 0],
  ])('adds up entries with %s', (_what, entries, total) => {
    cart.cartItems = entries;
    expect(cart.totalFinalAmount).toBe(total);
  });

  test('asks for each thing under the right name', async () => {
    await choose('Swimming', 'Laila');
    backend().desk.requests = [];
    await cart.getCartItems();
    await cart.checkout(3);
    await waitFor(() =>
      expect(asked('/Cart/GetCartItemCount')[0]?.query).toEqual({ fileNumber: '1001_1' }),
    );
    expect(asked('/Cart/GetCart')[0].query).toEqual({ fileNumber: '1001' });
    expect(asked('/Payment/checkout')[0].body).toEqual({ fileNumber: '1001_1', payMethod: 3 });
  });

  test('reports a failed checkout under its name, without a token, and tells it once', async () => {
    expect(await cart.checkout(3)).toBe(false);
    expect(banners()).toEqual(['Something went wrong']);
    const reports = JSON.stringify(recordedCalls('telemetry').slice(-2));
    expect(reports).toContain('"function":"checkout"');
    expect(reports).not.toMatch(/access-|Bearer/);
  });
});

test('an instalment of which nobody knows whether it is paid can’t be paid again', async () => {
  await choose('Football', 'Youssef');
  backend().desk.faults.push({ path: '/IsItemPaid', status: 500, times: 1 });
  await instalments.checkInstalments();
  const seen = instalments.remainingInstalments.map(({ isPaid, isChecked }) => [isPaid, isChecked]);
  expect(seen).toContainEqual([true, false]);
  expect(seen).toContainEqual([false, true]);
});

test.each(['', '{}', '"false"'])(
  'an instalment isn’t paid because of the answer %j',
  async text => {
    await choose('Football', 'Youssef');
    backend().desk.faults.push({ path: '/IsItemPaid', text });
    await instalments.checkInstalments();
    const seen = instalments.remainingInstalments.map(({ isPaid, isChecked }) => [
      isPaid,
      isChecked,
    ]);
    expect(seen).toEqual([
      [false, true],
      [false, true],
    ]);
  },
);

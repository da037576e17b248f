import { waitFor } from '@testing-library/dom';
import { autorun } from 'mobx';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { Connections } from '@/core/api/connections';
import { notificationBannerStore } from '@/core/banner';
import { watchAnswers } from '@/core/keptAnswers';
import { navigationStore } from '@/core/navigation';
import { trips as port } from '@/core/services';
import { installTexts, translate } from '@/core/texts';
import { openPaymentPage } from '@/payments/pay';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { bookACamp, bookADay, desertCamp } from '~backend/testing/bookings';
import { standInNavigator } from '~backend/testing/navigator';
import { textsIn } from '~backend/texts';

import { trips } from '.';
import { outcomes } from './outcomes';
import { tripReserve } from './TripReserve';
import { TravellerKind } from './trips/reservation/Traveller';
import { ReservationStatus } from './types';

const backend = testBackend();
for (const area of [account, trips]) area.start?.();
installTexts(textsIn('en'));

const { catalogue, opened, mine, checkout, form, openedCamp, myCamps, camps, campForm } =
  tripReserve;
const { tavrosaAPIC } = Connections;

const signIn = () => authStore.login({ membershipId: '1001_1', password: PASSWORD });
const fail = (path: string, fault: object) => backend().desk.faults.push({ path, ...fault });
const asked = (path: string) =>
  backend().desk.requests.filter(request => request.path.includes(path));
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);

let moves: { name: string; params?: { confirmationDescription?: unknown } }[] = [];
const CARD = 3;

beforeEach(async () => {
  await signIn();
  notificationBannerStore.notificationBannerQueue = [];
  moves = [];
  standInNavigator({
    dispatch: ({ payload }: { payload: (typeof moves)[number] }) => moves.push(payload),
  });
});

/** What the travel client answers with, where it answers at all. */
const settled = (path: string) =>
  tavrosaAPIC.post(path).then(
    answer => answer,
    () => 'a failure',
  );

test('the travel client settles what others rely on, and keeps why reservations failed', async () => {
  const body = { code: 500, message: 'No' };
  fail('Points/api/Wallet', { status: 500, body });
  expect(await settled('Points/api/Wallet/Summary/1001')).toBe(false);
  fail('/Points/Get', { status: 400, body: { code: 400 } });
  expect(await settled('/Points/Get/RedemptionRequests')).toBe('a failure');
  expect(outcomes.failedTeamsObject).toMatchObject({ status: 400 });
  fail('CampReservation/StartReservation', { status: 422, body: { message: 'Full' } });
  expect(await settled('/Travel/api/CampReservation/StartReservation')).toBe(false);
  expect(outcomes.failedCampReservationObject).toMatchObject({ data: { message: 'Full' } });
  expect(moves).toEqual([]);
});

test('a failure that the client settles is told, and takes nothing away', async () => {
  await catalogue.getTripsList();
  fail('GetALlActiveTrip', { status: 500, body: { code: 500, message: 'Not now' } });
  await catalogue.getTripsList();
  expect(catalogue.allTrips).not.toHaveLength(0);
  fail('CancelReservation', { times: 1, status: 500, body: { code: 500, message: 'Too late' } });
  await mine.cancelReservation('1001_1');
  fail('CampReservation/CancelReservation', { status: 500, body: { code: 500, message: 'Gone' } });
  await myCamps.cancelCampReservation('1001_1');
  expect(banners()).toEqual(['Gone', 'Too late', 'Not now']);
});

test('a cancelled trip has gone, though the list then fails to load', async () => {
  await mine.getMemberReservations();
  const unpaid = { reservationId: 1, reservationStatusId: ReservationStatus.UNPAID };
  mine.memberReservations = [unpaid, ...mine.memberReservations];
  fail('CancelReservation', { status: 200, body: {} });
  fail('GetMemeberReseavation', { status: 503 });
  expect(await mine.cancelPending()).toBe(true);
  expect(mine.pending).toBeUndefined();
  expect(mine.memberReservations).toHaveLength(2);
});

test.each([
  {
    what: 'trip',
    book: bookADay,
    cancel: async () => {
      await mine.getMemberReservations();
      await mine.cancelReservation('1001_1');
    },
  },
  {
    what: 'camp',
    book: bookACamp,
    cancel: async () => {
      await myCamps.getMemberCampusReservations();
      await myCamps.cancelCampReservation('1001_1');
    },
  },
])('a $what that was paid before its cancelling arrived stands', async ({ book, cancel }) => {
  const booked = book(backend().club);
  fail('CancelReservation', { disconnect: true, delay: 20 });
  const cancelling = cancel();
  await waitFor(() => expect(asked('CancelReservation')).toHaveLength(1));
  booked.reservationStatusId = ReservationStatus.PAID;
  await cancelling;
  expect(banners()).toEqual([expect.stringMatching(/wrong|could/i)]);
});

describe.each([
  {
    what: 'trip',
    book: bookADay,
    store: mine,
    load: mine.getMemberReservations,
    path: 'GetMemeberReseavation',
  },
  {
    what: 'camp',
    book: bookACamp,
    store: myCamps,
    load: myCamps.getMemberCampusReservations,
    path: 'GetMemeberReservation',
  },
])('a $what that is about to be paid or cancelled', ({ book, store, load, path }) => {
  let booked: ReturnType<typeof book>;
  beforeEach(async () => {
    booked = book(backend().club);
    await load();
  });

  test('is the one that was shown', async () => {
    expect(await store.isAsShown(store.pending!)).toBe(true);
    fail(path, { disconnect: true });
    expect(await store.isAsShown(store.pending!)).toBe(true);
    expect(banners()).toEqual([]);
  });

  test.each([
    ['booked anew', () => (booked.reservationId += 1)],
    ['paid', () => (booked.reservationStatusId = ReservationStatus.PAID)],
  ])('or has been %s on another phone, and is shown first', async (_what, change) => {
    const shown = store.pending!;
    change();
    expect(await store.isAsShown(shown)).toBe(false);
    expect(banners()).toEqual([translate('BOOKING_CHANGED')]);
    expect(store.pending?.reservationId).not.toBe(shown.reservationId);
    if (store.pending) expect(await store.isAsShown(store.pending)).toBe(true);
  });

  test('is nobody’s after a sign-out', async () => {
    fail(path, { delay: 100 });
    const asking = store.isAsShown(store.pending!);
    await authStore.logout();
    expect(await asking).toBe(false);
    expect(banners()).toEqual([]);
  });
});

test('a rating that exists isn’t added once more, though it failed to load', async () => {
  fail('GetMembersRate', { disconnect: true, times: 1 });
  await mine.getTripRateByMemberId('1001_1', 6);
  fail('UpdateRate', { status: 200, body: {} });
  const comment = 'Cold';
  await mine.addRate({ tripId: 6, totalRate: 4, comment, fileNumber: '1001_1' });
  expect(asked('/Rate/AddRate')).toEqual([]);
  expect(asked('/Rate/UpdateRate')[0].body).toMatchObject({ rateId: 31, comment });
});

test('a rating that never arrived isn’t changed, whichever star it was', async () => {
  await mine.getTripRateByMemberId('1001_1', 6);
  fail('UpdateRate', { disconnect: true });
  const fileNumber = '1001_1';
  await mine.editTripRate({ ...mine.memberTripRate, teamRate: 1, tripId: 6, fileNumber });
  expect(banners()).toEqual(['Something went wrong while adding rate.']);
});

test('a rating that is saved late isn’t shown for another trip', async () => {
  fail('UpdateRate', { status: 200, body: {}, delay: 100 });
  const saving = mine.editTripRate({ tripId: 6, rateId: 31, totalRate: 4, fileNumber: '1001_1' });
  await mine.getTripRateByMemberId('1001_1', 5);
  await saving;
  expect(mine.memberTripRate).toBeNull();
  expect(mine.rates.get('6')?.rateId).toBe(31);
});

test('a trip is booked with what its kind needs, and without the rest', async () => {
  await catalogue.getTripsList();
  const [day, stay] = catalogue.allTrips;
  fail('GetTripAvailableRoom', { status: 503 });
  await opened.getBookingLists(1);
  expect([opened.isBookable(day), opened.isBookable(stay)]).toEqual([true, false]);
});

test('nothing of one trip is shown for another', async () => {
  await Promise.all([opened.getTripsByID(1), opened.getFeaturesByTripId(1)]);
  fail('/Trips/1', { delay: 80 });
  const late = opened.getTripsByID(1);
  opened.resetTripItem();
  expect(opened.groupedFeatures).toEqual([]);
  fail('/Trips/2', { status: 404 });
  await Promise.all([late, opened.getTripsByID(2)]);
  expect(opened.tripItem).toBeNull();
  expect(opened.hasFailed).toBe(true);
});

test('an empty answer is no trip, but no teams', async () => {
  for (const path of ['/Trips/1', 'GetMemberAvailableTeams']) fail(path, { text: '' });
  await Promise.all([opened.getTripsByID(1), openedCamp.getMemberTeams('1001_3', 1)]);
  expect(opened.hasFailed).toBe(true);
  expect(openedCamp.memberTeamsMap.get('1001_3')).toEqual([]);
});

test('nor are a camp’s prices and teams', async () => {
  for (const path of ['GetPriceList', 'GetMemberAvailableTeams']) {
    fail(path, { status: 200, body: [{ featureTypeName: 'Camp 1' }], delay: 40 });
  }
  const late = [openedCamp.getGroupedPriceList(1, 1), openedCamp.getMemberTeams('1001_3', 1)];
  expect(openedCamp.getTeamsLoading).toBe(true);
  openedCamp.resetCampusItem();
  await Promise.all(late);
  expect([openedCamp.groupPriceListMap.size, openedCamp.memberTeamsMap.size]).toEqual([0, 0]);

  // Campers don't push one another's teams out.
  await Promise.all(['1001_3', '1001_4'].map(camper => openedCamp.getMemberTeams(camper, 1)));
  expect([...openedCamp.memberTeamsMap.keys()].sort()).toEqual(['1001_3', '1001_4']);
  expect(asked('GetMemberAvailableTeams/1/1001_4')).toHaveLength(1);
});

test('the member’s trips are gone with the member, and guests ask for none', async () => {
  await Promise.all([mine.getMemberReservations(), catalogue.getTripsList()]);
  expect(mine.memberReservations).toHaveLength(2);
  form.open(catalogue.allTrips[0]);
  outcomes.moveToMyTrips = true;
  fail('GetMemeberReseavation', { delay: 50 });
  const late = mine.getMemberReservations();
  await authStore.logout();
  await late;
  expect(mine.memberReservations).toEqual([]);
  expect(form.trip).toBeNull();
  expect(outcomes.moveToMyTrips).toBe(false);
  expect(catalogue.allTrips).not.toHaveLength(0);

  backend().desk.clear();
  await port.current?.getMemberReservations();
  await port.current?.getMemberCampusReservations();
  expect(backend().desk.requests).toEqual([]);
  expect(banners()).toEqual([]);
});

describe('the checkout', () => {
  const CHECKOUT = '/Payment/checkout';

  test('opens the payment page once, and leads back to the trips', async () => {
    outcomes.moveToMyCapms = true;
    fail(CHECKOUT, { status: 200, body: { returnUrl: 'https://pay.example' } });
    await Promise.all([checkout.payReservation(CARD), checkout.payReservation(CARD)]);
    expect(asked(CHECKOUT).map(({ body }) => body)).toEqual([
      { fileNumber: '1001_1', payMethod: CARD, source: 2 },
    ]);
    expect(moves).toMatchObject([{ name: 'paymentServiceIframeERP' }]);
    expect(outcomes).toMatchObject({ moveToMyTrips: true, moveToMyCapms: false });
  });

  test.each([
    // The client's own page for refusals is the only one.
    [{ status: 422, body: { message: 'Paid already' } }, 'Paid already', true],
    [{ status: 500, body: { code: 500, message: 'Closed' } }, 'Closed', false],
    [{ disconnect: true }, 'Something went wrong while payment.', false],
  ])('shows one page when it ends with %j', async (fault, confirmationDescription, isKept) => {
    fail(CHECKOUT, fault);
    await checkout.payReservation(CARD);
    expect(moves).toMatchObject([{ name: 'failureScreen', params: { confirmationDescription } }]);
    expect(outcomes.moveToMyTrips).toBe(isKept);
    expect(checkout.tripPaymentLoading).toBe(false);
  });

  test.each([
    [{ message: 'Come to the desk' }, 'Come to the desk'],
    [{}, 'We could not start the payment'],
  ])('says so when there is no page to pay on: %j', async (body, text) => {
    fail(CHECKOUT, { status: 200, body });
    await checkout.payReservation(CARD);
    expect(banners()).toEqual([text]);
  });

  test('tells whoever has gone on, and moves nobody', async () => {
    let place = 'here';
    const getCurrentRoute = () => ({ key: place, name: place });
    Object.assign(navigationStore.navigator!, { getCurrentRoute });
    fail(CHECKOUT, { status: 422, body: { message: 'Paid already' } });
    const paying = checkout.payReservation(CARD);
    place = 'elsewhere';
    await paying;
    expect(moves).toEqual([]);
    expect(banners()).toEqual(['Paid already']);
  });

  test('leaves no trace on what is paid next', () => {
    Object.assign(outcomes, { moveToMyTrips: true, moveToMyCapms: true });
    openPaymentPage('https://pay.example');
    expect(outcomes).toMatchObject({ moveToMyTrips: false, moveToMyCapms: false });
  });

  test('survives an expired token', async () => {
    fail(CHECKOUT, { expired: true, times: 1 });
    await checkout.payReservation(CARD);
    expect(asked(CHECKOUT)).toHaveLength(2);
  });
});

test('a refused reservation says why, not why the last one failed', async () => {
  await catalogue.getTripsList();
  form.open(catalogue.allTrips[0]);
  await form.createReservation();
  expect(outcomes.failedReservationObject).toMatchObject({ status: 422 });
  fail('StartReservation', { status: 200, body: {} });
  await form.createReservation();
  expect(outcomes.failedReservationObject).toBeNull();
});

test('a refused booking isn’t done because another phone has booked for somebody else', async () => {
  const lists = [catalogue.getTripsList(), opened.getBookingLists(1), mine.getMemberReservations()];
  await Promise.all([...lists, myCamps.getMemberCampusReservations()]);
  bookADay(backend().club);
  form.open(catalogue.allTrips.find(({ tripId }) => tripId === 1)!);
  form.branchId = 1;
  form.count(1, 1);
  const [traveller] = form.travellers;
  traveller.tick(TravellerKind.SAME_MEMBERSHIP);
  traveller.typeSequence('2');
  await form.createReservation();
  expect(form.successfullyReservationObject).toBeNull();
  expect(outcomes.failedReservationObject).toMatchObject({ status: 422 });

  bookACamp(backend().club);
  const [youssef] = desertCamp.camperListModel;
  const camperListModel = [{ ...youssef, camperFileNumber: '1001_4' }];
  await campForm.createCampReservation({ ...desertCamp, camperListModel });
  expect(campForm.successfullyCampReservationObject).toBeNull();
  expect(outcomes.failedCampReservationObject).toMatchObject({ status: 422 });
});

test.each([{ status: 400 }, { status: 200, body: [] }])(
  'rooms that can’t be laid out lead back to their count: %j',
  async fault => {
    await Promise.all([catalogue.getTripsList(), opened.getTripAvailableRoom(2)]);
    form.open(catalogue.allTrips[1]);
    form.count(202, 1);
    fail('GetRoomTraveller', fault);
    form.toTravellers();
    await waitFor(() => expect(form.step).toBe(0));
    expect(form.counts[202]).toBe(1);
    expect(banners()).toHaveLength(1);
  },
);

test('rooms that come late stay away', async () => {
  await Promise.all([catalogue.getTripsList(), opened.getTripAvailableRoom(2)]);
  form.open(catalogue.allTrips[1]);
  form.count(202, 1);
  fail('GetRoomTraveller', { delay: 50, times: 1 });
  form.toTravellers();
  form.toCounts();
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(form.RoomTraveller).toEqual([]);
});

test('camps are searched in both languages, also those that come later', async () => {
  camps.campsSearch('DESERT');
  await camps.getCampusList();
  expect(camps.filteredCampus).toHaveLength(1);
  camps.campsSearch('الصحراء');
  expect(camps.filteredCampus).toHaveLength(1);
  camps.campsSearch('lake');
  expect(camps.filteredCampus).toHaveLength(0);
  await myCamps.getMemberCampusReservations();
  expect(myCamps.filteredMemberCampusReservations).toHaveLength(1);
  myCamps.reservationSearch('desert');
  expect(myCamps.filteredMemberCampusReservations).toEqual([]);
});

test('camps that come anew and can’t be drawn give way to those before', async () => {
  await myCamps.getMemberCampusReservations();
  const before = myCamps.memberCampusReservations;
  const drawn = watchAnswers();
  const stop = autorun(() => myCamps.memberCampusReservations.length);
  fail('GetMemeberReservation', { status: 200, body: [{ camp: { campPhoto: 5 } }] });
  await myCamps.refreshMemberCampusReservations();
  expect(myCamps.memberCampusReservations).not.toBe(before);
  const putBack = drawn();
  stop();
  putBack();
  expect(myCamps.memberCampusReservations).toBe(before);
});

import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { Connections } from '@/core/api/connections';
import { notificationBannerStore } from '@/core/banner';
import { addUp } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { alert } from '@/platform/alert';
import { trips as offered } from '~backend/areas/trips/catalogue';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { trips } from '../..';
import { tripsEndpoints } from '../../endpoints';
import { tripReserve } from '../../TripReserve';
import { pressed } from './features';
import { featuresOf } from './prices';
import { sendReservation } from './send';
import { Traveller, TravellerKind } from './Traveller';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const backend = testBackend();
for (const area of [account, trips]) area.start?.();

const { catalogue, opened, form, mine } = tripReserve;

/** The trips of the sample content. */
const SEA = 1;
const OASIS = 2;
const [ADULTS, CHILDREN] = [1, 3];
const [DOUBLE, FAMILY] = [202, 203];

async function openForm(tripId: number): Promise<void> {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  opened.resetTripItem();
  await Promise.all([
    catalogue.loadTravelSettings(),
    catalogue.getTravellerType(),
    catalogue.getSourceList(),
    catalogue.getTripsList(),
    opened.getFeaturesByTripId(tripId),
    opened.getAgeBracketsByTripId(tripId),
    opened.getTripAvailableRoom(tripId),
  ]);
  form.open(catalogue.allTrips.find(trip => trip.tripId === tripId)!);
  form.branchId = 1;
}

const featureNamed = (name: string) =>
  featuresOf(opened.groupedFeatures).find(({ nameEnglish }) => nameEnglish === name)!;

/** Presses features one after another, as the member does. */
function press(thing: Pick<Traveller, 'features'>, ...names: string[]): void {
  for (const name of names) {
    const feature = featureNamed(name);
    thing.features = pressed(thing.features, feature, feature.maxSelectCount);
  }
}

function fill(traveller: Traveller, sequence: string): void {
  traveller.tick(TravellerKind.SAME_MEMBERSHIP);
  traveller.sequence = sequence;
}

function fillAsVisitor(traveller: Traveller, visitorName: string): void {
  traveller.tick(TravellerKind.VISITOR);
  Object.assign(traveller, { visitorName, mobileNumber: '01007654321' });
}

function countTravellers(adults: number, children: number): Traveller[] {
  for (let i = 0; i < adults; i += 1) form.count(ADULTS, 1);
  for (let i = 0; i < children; i += 1) form.count(CHILDREN, 1);
  form.toTravellers();
  return form.travellers;
}

async function countRooms(...kinds: number[]) {
  for (const kind of kinds) form.count(kind, 1);
  form.toTravellers();
  await waitFor(() => expect(form.RoomTraveller).toHaveLength(kinds.length));
  return form.RoomTraveller;
}

const BEACH = 'Beach and lunch';

/** What the member does, and what it costs: every amount has piastres. */
const reservations: [what: string, tripId: number, fillIn: () => unknown, total: number][] = [
  [
    'a family of four by the sea',
    SEA,
    () => {
      const travellers = countTravellers(2, 2);
      travellers.forEach((traveller, index) => {
        fill(traveller, String(index + 1));
        press(traveller, BEACH);
      });
      press(travellers[0], 'Snorkelling', 'Kayak');
      form.Features = featureNamed('Bus from Zamalek');
    },
    2 * 650.1 + 2 * 325.2 + 220.1 + 150.05 + 2 * 120.15 + 2 * 60.05,
  ],
  [
    'features that were taken back and replaced',
    SEA,
    () => {
      const [traveller] = countTravellers(1, 0);
      fill(traveller, '1');
      press(traveller, BEACH, 'Beach, lunch and cabin', 'Kayak', 'Snorkelling', 'Kayak', BEACH);
      form.Features = featureNamed('Bus from Zamalek');
      form.Features = null;
    },
    650.1 + 220.1,
  ],
  [
    'a friend who first was to be a member',
    SEA,
    () => {
      const [traveller, friend] = countTravellers(2, 0);
      fill(traveller, '1');
      fill(friend, '2');
      press(traveller, BEACH);
      press(friend, BEACH, 'Glass-bottom boat');
      fillAsVisitor(friend, 'Dina');
    },
    650.1 + 895.5 + 120.4,
  ],
  [
    'a step back, which leaves the travellers and takes the bus',
    SEA,
    () => {
      const [traveller] = countTravellers(1, 0);
      fill(traveller, '1');
      press(traveller, BEACH);
      form.Features = featureNamed('Bus from Zamalek');
      form.toCounts();
      form.toTravellers();
    },
    650.1,
  ],
  [
    'two rooms with views of their own',
    OASIS,
    async () => {
      const [double, family] = await countRooms(DOUBLE, FAMILY);
      press(double, 'Salt lake', 'Palm grove');
      press(family, 'Salt lake');
      const places = [...double.places.slice(0, 2), ...family.places.slice(0, 2)];
      places.forEach(({ traveller }, index) => {
        if (index < 3) fill(traveller, String(index + 1));
        else fillAsVisitor(traveller, 'Amr');
        press(traveller, 'Travel insurance');
      });
      press(places[0].traveller, 'Jeep over the dunes', 'Salt cave and spa');
      press(places[0].traveller, 'Salt cave and spa');
    },
    2 * 6450.1 + 6120.2 + 6980.2 + 2 * 310.3 + 4 * 85.35 + 520.25,
  ],
  [
    'a family room with a guest, where every place is taken',
    OASIS,
    async () => {
      const [room] = await countRooms(FAMILY);
      press(room, 'Palm grove');
      const [karim, salma, guest, laila] = room.places.map(({ traveller }) => traveller);
      fill(karim, '1');
      fill(salma, '2');
      fill(laila, '4');
      expect(room.hasPlaceFor(guest)).toBe(true);
      fillAsVisitor(guest, 'Dina');
      for (const each of [karim, salma, guest, laila]) press(each, 'Travel insurance');
    },
    2 * 6120.2 + 5590 + 2980.35 + 3 * 85.35 + 42.7,
  ],
];

/** The amount on the payment provider's page. */
async function billed(): Promise<number> {
  const order = { fileNumber: '1001_1', payMethod: 3, source: 2 };
  const { data } = await Connections.tavrosaAPIC.post<{ returnUrl: string }>(
    tripsEndpoints.payReservation,
    order,
  );
  const page = await Connections.genericAxios.httpGet<string>(data.returnUrl, {
    asReceived: true,
  });
  const [, amount = ''] = /EGP ([\d,.]+)/.exec(page) ?? [];
  return Number(amount.replace(',', ''));
}

test.each(reservations)(
  '%s: the same amount on screen, in the request and on the bill',
  async (_what, tripId, fillIn, total) => {
    await openForm(tripId);
    await fillIn();
    expect(form.complaint).toBeUndefined();
    expect(form.total).toBe(addUp([total]));

    await form.createReservation();
    expect(form.successfullyReservationObject?.reservationId).toBeTruthy();
    const { body } = backend().desk.requests.at(-1)!;
    const { reservationListModel: sent } = body as { reservationListModel: { amount: string }[] };
    expect(addUp(sent.map(({ amount }) => amount))).toBe(form.total);

    await mine.getMemberReservations();
    expect(mine.pending?.paidAmount).toBe(form.total);
    expect(addUp(mine.pending!.reservationDetail!.map(({ amount }) => amount ?? 0))).toBe(
      form.total,
    );
    expect(await billed()).toBe(form.total);
  },
);

/** What keeps a reservation from being sent, and the words in which the member hears of it. */
const complaints: [what: string, tripId: number, fillIn: () => unknown, words: string][] = [
  [
    'a member without a sequence',
    SEA,
    () => countTravellers(1, 0)[0].tick(TravellerKind.SAME_MEMBERSHIP),
    'INCOMPLETE_OR_INVALID_TRAVELLER_FILE_NUMBER',
  ],
  [
    'another membership’s number that was changed',
    SEA,
    () => {
      const [traveller] = countTravellers(1, 0);
      traveller.tick(TravellerKind.DIFFERENT_MEMBERSHIP);
      traveller.typeMembership('1002');
      traveller.typeSequence('1');
      traveller.typeMembership('1004');
      expect(traveller.fileNumber).toBe('1004');
    },
    'INCOMPLETE_OR_INVALID_TRAVELLER_FILE_NUMBER',
  ],
  [
    'somebody twice',
    SEA,
    () => countTravellers(2, 0).forEach(traveller => fill(traveller, '12')),
    'PLEASE_CHANGE_THE_FILENUMBER_OR_SEQUENCE_FOR_EACH_TRAVELLER',
  ],
  [
    'a child without a day pass',
    SEA,
    () => {
      const [adult, child] = countTravellers(1, 1);
      fill(adult, '1');
      press(adult, BEACH);
      fillAsVisitor(child, 'Amr');
      child.mobileNumber = '';
    },
    'MANDATORY_SELECTION_CHILD_FEATURES_MESSAGE_DAYUSE_VISITOR.*Beach and lunch',
  ],
  [
    'an empty place in a room',
    OASIS,
    async () => fill((await countRooms(DOUBLE))[0].places[0].traveller, '1'),
    'MISSING_TRAVELLERS_INFO:.*Double room Adults$',
  ],
  [
    'a guest without the insurance',
    OASIS,
    async () => {
      const [{ places }] = await countRooms(DOUBLE);
      fill(places[0].traveller, '1');
      fill(places[1].traveller, '2');
    },
    'PLEASE_SELECT_MANDOTRY_FEATURES\\s+Travel insurance$',
  ],
  [
    'a room without a view',
    OASIS,
    () => fillRooms('01007654321'),
    'PLEASE_SELECT_MANDOTRY_FEATURES\\s+Palm grove,\\s+Salt lake$',
  ],
  [
    'a visitor who can’t be reached',
    OASIS,
    async () => (await fillRooms('0100')).forEach(room => press(room, 'Palm grove')),
    'INCOMPLETE_VISITOR_DATA',
  ],
];

async function fillRooms(mobileNumber: string) {
  const rooms = await countRooms(DOUBLE, DOUBLE);
  rooms
    .flatMap(({ places }) => places.slice(0, 2))
    .forEach(({ traveller }, index) => {
      if (index < 3) fill(traveller, String(index + 1));
      else fillAsVisitor(traveller, 'Amr');
      if (traveller.isVisitor) traveller.mobileNumber = mobileNumber;
      press(traveller, 'Travel insurance');
    });
  return rooms;
}

test.each(complaints)('%s is in the way of a reservation', async (_what, tripId, fillIn, words) => {
  await openForm(tripId);
  await fillIn();
  const { title = '', message = '' } = form.complaint ?? {};
  expect(title + message).toMatch(new RegExp(words, 's'));
});

test('a type without a limit lets everybody choose', () => {
  const [sea, lake] = [1, 2].map(featureId => ({ featureId, featureTypeId: 7 }));
  for (const limit of [0, undefined]) expect(pressed([sea], lake, limit)).toEqual([sea, lake]);
});

test('a reservation sends nothing more once the member has signed out', async () => {
  await openForm(SEA);
  fill(countTravellers(1, 0)[0], '1');
  form.acceptTermsAndCondition = true;
  press(form.travellers[0], BEACH);
  backend().desk.clear();
  backend().desk.faults.push({ path: 'StartReservation', delay: 100 });
  const sending = sendReservation();
  await authStore.logout();
  await sending;
  const asked = backend().desk.requests.map(({ path }) => path);
  expect(asked.filter(path => path.includes('/Travel/')).slice(1)).toEqual([]);
  expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
});

test('a reservation that takes long moves nobody who has left its form', async () => {
  await openForm(SEA);
  const [traveller] = countTravellers(1, 0);
  fill(traveller, '1');
  press(traveller, BEACH);
  form.acceptTermsAndCondition = true;
  const dispatch = jest.fn();
  const place = { key: 'here', name: 'travelMain' };
  navigationStore.setRef({ isReady: () => true, getCurrentRoute: () => place, dispatch } as never);
  const sending = sendReservation();
  form.leave();
  await sending;
  expect(dispatch).not.toHaveBeenCalled();
  expect(notificationBannerStore.notificationBannerQueue).toMatchObject([
    { text: 'SUCCESS_MESSAGE' },
  ]);
  navigationStore.setRef(null);
});

test('a refusal that comes late leaves the form of another trip alone', async () => {
  await openForm(SEA);
  const [traveller] = countTravellers(1, 0);
  fill(traveller, '1');
  press(traveller, BEACH);
  form.acceptTermsAndCondition = true;
  backend().desk.faults.push({ path: 'StartReservation', status: 422, delay: 300 });
  const sending = sendReservation();
  form.leave();
  await openForm(OASIS);
  const [room] = await countRooms(DOUBLE);
  backend().desk.clear();
  await sending;
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(form).toMatchObject({ step: 1, RoomTraveller: [room] });
  expect(featureNamed(BEACH)).toBeUndefined();
});

test('only the same travellers are taken for those whose booking got no answer', async () => {
  await openForm(SEA);
  await mine.getMemberReservations();
  const [traveller] = countTravellers(1, 0);
  fill(traveller, '1');
  press(traveller, BEACH);
  backend().desk.faults.push(
    { path: 'StartReservation', answerLost: true, times: 1 },
    { path: 'GetMemeberReseavation', disconnect: true, times: 1 },
  );
  const bookFor = async (sequence: string) => {
    traveller.sequence = sequence;
    await form.createReservation();
    return !!form.successfullyReservationObject?.reservationId;
  };
  expect([await bookFor('1'), await bookFor('2'), await bookFor('1')]).toEqual([
    false,
    false,
    true,
  ]);
});

test('a booked trip waits for no list', async () => {
  await openForm(SEA);
  const [traveller] = countTravellers(1, 0);
  fill(traveller, '1');
  press(traveller, BEACH);
  form.acceptTermsAndCondition = true;
  backend().desk.faults.push({ path: 'GetMemeberReseavation', delay: 2000 });
  const start = Date.now();
  await sendReservation();
  expect(Date.now() - start).toBeLessThan(1500);
  expect(mine.pending).toBeUndefined();
});

test('the next try after a refusal is made with the newest prices', async () => {
  await openForm(SEA);
  const [traveller] = countTravellers(1, 0);
  fill(traveller, '1');
  press(traveller, BEACH);
  form.acceptTermsAndCondition = true;
  const { prices } = offered[0].groups[0].features[0];
  const before = prices[ADULTS];
  prices[ADULTS] = [700, 900];
  await sendReservation();
  expect(form).toMatchObject({ step: 0, successfullyReservationObject: null });
  await waitFor(() => expect(opened.isBookable(offered[0] as never)).toBe(true));
  prices[ADULTS] = before;
  form.toTravellers();
  expect(form.total).toBe(700);
});

test('a room counts its other places when one is filled', async () => {
  await openForm(OASIS);
  const [room] = await countRooms(DOUBLE);
  const [first, second, third] = room.places.map(({ traveller }) => traveller);
  [first, second, third].forEach((traveller, index) => fill(traveller, String(index + 1)));
  expect([first, second, third].map(traveller => room.hasPlaceFor(traveller))).toEqual([
    true,
    true,
    true,
  ]);
  expect(room.hasPlaceFor(new Traveller(CHILDREN))).toBe(false);
  fillAsVisitor(third, 'Dina');
  third.mobileNumber = '';
  expect(room.taken).toHaveLength(3);
});

test.each([
  ['1001_1', '1002', '1002_1'],
  ['TVQ3001_1', '3002', 'TVQ3002_1'],
  ['TVQ3001_1', 'TVQ3002', 'TVQ3002_1'],
  ['TVQ3001_1', 'tvq3002', 'TVQ3002_1'],
  ['1001_1', '١٠٠٢ ', '1002_1'],
])('for %s the membership %s is known as %s', async (membershipId, typed, fileNumber) => {
  await authStore.login({ membershipId, password: PASSWORD });
  const traveller = new Traveller(ADULTS);
  traveller.tick(TravellerKind.DIFFERENT_MEMBERSHIP);
  traveller.typeMembership(typed);
  expect(traveller.isIdentified).toBe(false);
  traveller.typeSequence('1');
  expect(traveller.fileNumber).toBe(fileNumber);
});

describe('whoever is typed', () => {
  const alerts = () => jest.mocked(alert).mock.calls;
  beforeEach(() => jest.mocked(alert).mockClear());

  test('is looked up by the newest text alone', async () => {
    await openForm(SEA);
    const [traveller] = countTravellers(1, 0);
    traveller.tick(TravellerKind.SAME_MEMBERSHIP);
    backend().desk.faults.push({ path: 'IsMemberValid', delay: 300, times: 1 });
    traveller.typeSequence('9', SEA);
    await waitFor(() => expect(traveller.isChecking).toBe(true));
    traveller.typeSequence('2', SEA);
    await waitFor(() => expect(traveller.visitorName).toBe('Salma Mansour'));
    await new Promise(resolve => setTimeout(resolve, 350));
    expect(traveller.sequence).toBe('2');
    expect(alerts()).toEqual([]);
  });

  test.each([
    [{}, '1001_9 is no valid membership.'],
    [{ status: 503 }, 'SOME_WENT_WRONG'],
  ])('has to be typed anew after a refusal: %j', async (fault, words) => {
    await openForm(SEA);
    const [traveller] = countTravellers(1, 0);
    traveller.tick(TravellerKind.SAME_MEMBERSHIP);
    backend().desk.faults.push({ path: 'IsMemberValid', ...fault });
    traveller.typeSequence('9', SEA);
    await waitFor(() => expect(alerts()).toHaveLength(1));
    const [, message, buttons] = alerts()[0];
    expect(message).toBe(words);
    buttons?.[0].onPress?.();
    expect(traveller.fileNumber).toBe('1001');
  });
});

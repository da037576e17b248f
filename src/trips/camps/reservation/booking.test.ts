import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { installTexts } from '@/core/texts';
import { alert } from '@/platform/alert';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { standInNavigator } from '~backend/testing/navigator';
import { textsIn } from '~backend/texts';

import { trips } from '../..';
import { totalOf } from '../../ReservationLines';
import { tripReserve } from '../../TripReserve';
import { pressed } from '../../trips/reservation/features';
import { byCamper } from '../CamperGroups';
import type { CampFeature, CampPriceGroup } from '../campTypes';
import { Booking } from './Booking';
import { Camper } from './Camper';
import { missingFrom, withMandatory } from './features';
import { sendBooking } from './send';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const backend = testBackend();
for (const area of [account, trips]) area.start?.();
installTexts(textsIn('en'));

const { camps, openedCamp, campForm, myCamps } = tripReserve;
const DESERT = 1;
const [ADULTS, CHILDREN] = [1, 2];
const [FALCONS, GAZELLES, CREW] = [11, 13, 14];

const fail = (path: string, fault: object) => backend().desk.faults.push({ path, ...fault });
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const lastAlert = () => jest.mocked(alert).mock.lastCall ?? [];

let moves: { name: string; params?: { confirmationDescription?: unknown } }[] = [];

beforeEach(async () => {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  notificationBannerStore.notificationBannerQueue = [];
  jest.mocked(alert).mockClear();
  moves = [];
  standInNavigator({
    dispatch: ({ payload }: { payload: (typeof moves)[number] }) => moves.push(payload),
  });
});

async function openForm(campId = DESERT): Promise<Booking> {
  openedCamp.resetCampusItem();
  void camps.getMissingChoices();
  await Promise.all([openedCamp.getCampusById(campId), openedCamp.getAgeBracketsByCampId(campId)]);
  campForm.setEmeregencyPhone('01001234567');
  campForm.setEmeregencyEmail('karim@example.com');
  return new Booking(openedCamp.campusItem!);
}

/** Counts the campers and goes on to their forms. */
async function meet(booking: Booking, children: number, adults = 0): Promise<Camper[]> {
  for (let i = 0; i < children; i += 1) booking.count(CHILDREN, 1);
  for (let i = 0; i < adults; i += 1) booking.count(ADULTS, 1);
  while (!booking.isAtCampers) booking.goOn();
  await waitFor(() => expect(booking.campers.every(({ groups }) => groups.length)).toBe(true));
  return booking.campers;
}

async function identify(camper: Camper, sequence: string): Promise<void> {
  camper.typeSequence(sequence);
  await waitFor(() => expect(camper.isAsking).toBe(false));
}

function press(camper: Camper, ...names: string[]): void {
  for (const name of names) {
    const group = camper.groups.find(({ features }) =>
      features.some(({ featureName }) => featureName === name),
    )!;
    const feature = group.features.find(({ featureName }) => featureName === name)!;
    camper.camperSelectedPrices = pressed(
      camper.camperSelectedPrices,
      feature,
      group.maxSelectCount,
    );
  }
}

function join(camper: Camper, id: number): void {
  camper.team = camper.teams?.find(({ teamId }) => teamId === id);
}

async function fill(camper: Camper, sequence: string, team: number, ...features: string[]) {
  await identify(camper, sequence);
  join(camper, team);
  Object.assign(camper, { gradeId: 3, medicalIssueId: 1 });
  press(camper, ...features);
}

async function fillFamily(): Promise<Booking> {
  const booking = await openForm();
  const [parent, youssef, laila] = await meet(booking, 2, 1);
  await fill(parent, '2', CREW, 'Tent for four');
  await fill(youssef, '3', FALCONS, 'Tent for four', 'From Zamalek', 'Climbing', 'Archery');
  await fill(laila, '4', GAZELLES, 'Tent for four', 'Tent for two', 'Stargazing', 'Stargazing');
  campForm.acceptCampTermsAndConditions(true);
  return booking;
}

test('a family costs the same in its form, in the list and in its details', async () => {
  const booking = await fillFamily();
  const total = 3 * 85.35 + 1980.2 + 3450.1 + 240.15 + 320.3 + 180.1 + 3990.25;
  expect(booking.total).toBeCloseTo(total, 5);
  // Whatever stops it, nothing is charged twice.
  expect(booking.complaint).toBeUndefined();
  await sendBooking(booking);
  expect(banners()).toEqual([]);
  expect(moves).toMatchObject([{ name: 'paymentCampsMessageScreen' }]);
  expect(campForm.acceptCampTermsAndCondition).toBe(false);

  await myCamps.getMemberCampusReservations();
  const [newest] = myCamps.memberCampusReservations;
  expect(newest).toMatchObject({ reservationStatusId: 1, paidAmount: booking.total });
  await myCamps.getMemberCampusReservationsById(newest.reservationId!);
  const details = myCamps.memberCampusReservationDetails!;
  expect(totalOf(details.reservationDetail)).toBe(booking.total);
  expect(byCamper(details).map(({ camper, lines }) => [camper.teamName, lines.length])).toEqual([
    ['Camp crew', 2],
    ['Falcons', 5],
    ['Gazelles', 2],
  ]);
});

describe('a camper is whoever the newest text means', () => {
  let camper: Camper;
  beforeEach(async () => {
    [camper] = await meet(await openForm(), 1);
    await identify(camper, '3');
    join(camper, FALCONS);
  });
  const nobody = { camperFileNumber: null, camperNameEn: '', team: undefined };

  test('nobody once the text has changed, and nobody else when an answer comes late', async () => {
    expect(camper).toMatchObject({ camperFileNumber: '1001_3', camperNameEn: 'Youssef Mansour' });
    fail('1001_3', { delay: 60 });
    camper.typeSequence('3');
    expect(camper).toMatchObject(nobody);
    await identify(camper, '4');
    await new Promise(resolve => setTimeout(resolve, 100));
    expect(camper).toMatchObject({ camperFileNumber: '1001_4', camperNameEn: 'Laila Mansour' });
    camper.typeSequence('');
    expect(camper).toMatchObject(nobody);
  });

  test('somebody whom the form of another camper has asked for at the same time', async () => {
    const other = new Camper(DESERT, CHILDREN, 'Child 2');
    fail('1001_4', { delay: 50, times: 2 });
    await Promise.all([identify(camper, '4'), identify(other, '4')]);
    for (const each of [camper, other]) expect(each.camperNameEn).toBe('Laila Mansour');
    fail('1001_4', { disconnect: true });
    await identify(other, '4');
    expect(camper.camperNameEn).toBe('Laila Mansour');
  });

  test('a refusal is said and empties the field', async () => {
    await identify(camper, '9');
    expect(lastAlert()[1]).toBe('There is no 1001_9 in your membership.');
    lastAlert()[2]?.[0].onPress?.();
    expect(camper).toMatchObject({ ...nobody, sequence: '', refusal: lastAlert()[1] });
    // The next answer is good, and says nothing of the last one.
    jest.mocked(alert).mockClear();
    await identify(camper, '4');
    expect(camper.refusal).toBe('');
    expect(alert).not.toHaveBeenCalled();
  });

  test('a failure without a word is said too', async () => {
    fail('GetMemberAvailableTeams', { disconnect: true });
    await identify(camper, '4');
    expect(camper).toMatchObject(nobody);
    expect(banners()).toEqual(['Something went wrong']);
  });

  test('only digits count, behind the whole number of the membership', async () => {
    memberStore.membership_id = '1001_12';
    await identify(camper, '4/..');
    expect(camper).toMatchObject({ sequence: '4', camperFileNumber: '1001_4' });
  });
});

test('what is missing is asked for one thing after another', async () => {
  const booking = await openForm();
  const [one, two] = await meet(booking, 2);
  const complaint = () => booking.complaint?.message ?? booking.complaint?.title;
  expect(complaint()).toBe(
    '- Child 1 \n Sequence within your membership\n Team\n- Child 2 \n Sequence within your membership\n Team',
  );
  for (const each of [one, two]) {
    await identify(each, '3');
    join(each, FALCONS);
  }
  expect(complaint()).toMatch(/^Duplicate sequence number "\u20661001_3\u2069" found\./);
  await identify(two, '4');
  join(two, GAZELLES);
  one.gradeId = 3;
  expect(complaint()).toBe('- Child 2 \n School grade');
  two.gradeId = 2;
  one.medicalIssueId = 1;
  expect(complaint()).toBe('- Child 2 \n Health');
  two.medicalIssueId = 2;
  expect(complaint()).toBe('- Child 2 \n Medical notes');
  two.medicalNotes = 'Nuts';
  expect(complaint()).toBe(
    'Camper Child 1 still needs: Tent for four\nCamper Child 1 still needs: Tent for two\n' +
      'Camper Child 2 still needs: Tent for four\nCamper Child 2 still needs: Tent for two',
  );
  for (const each of [one, two]) press(each, 'Tent for two');
  expect(complaint()).toBe('Please accept the terms and conditions');
});

test('what is chosen costs what the newest price list says', async () => {
  const [camper] = await meet(await openForm(), 1);
  press(camper, 'Climbing');
  const { amount, groups, prices } = camper;
  const dearer = groups.map(group => ({
    ...group,
    features: group.features.map(each => ({ ...each, amount: Number(each.amount) + 10 })),
  }));
  openedCamp.groupPriceListMap.set(String(CHILDREN), dearer);
  expect(camper.amount).toBe(amount + 10 * prices.length);
});

describe('mandatory features', () => {
  const feature = (priceId: number, given: Partial<CampFeature> = {}): CampFeature => ({
    featureId: priceId,
    featureTypeId: 1,
    priceId,
    featureName: `Feature ${priceId}`,
    amount: 150,
    isOptional: false,
    avaliableCapacity: 5,
    ...given,
  });
  const group = (maxSelectCount: number, ...features: CampFeature[]): CampPriceGroup => ({
    featureTypeName: 'Group',
    maxSelectCount,
    features,
  });

  test('one without a choice is there once, however often the price list comes', () => {
    const groups = [group(3, feature(7))];
    expect(withMandatory([], groups)).toHaveLength(1);
    expect(withMandatory([feature(7)], groups)).toHaveLength(1);
  });

  test.each([
    ['as many as the group allows are enough', group(1, feature(1), feature(2)), [2], []],
    ['all where the group allows them', group(2, feature(1), feature(2)), [2], [1]],
    [
      'none that is full',
      group(2, feature(1, { avaliableCapacity: 0 }), feature(2), feature(3, { isOptional: true })),
      [3],
      [2],
    ],
  ])('%s', (_, { features, ...rest }, chosen, missing) => {
    const taken = features.filter(({ priceId }) => (chosen as number[]).includes(priceId));
    const lacking = missingFrom({ features, ...rest }, taken);
    expect(lacking.map(({ priceId }) => priceId)).toEqual(missing);
  });
});

describe('a reservation that isn’t made', () => {
  const START = 'StartReservation';
  const body = {
    message: 'Closed',
    errors: { ReservationListModel: ['Too young', 'Too old'] },
  };

  test.each([
    [{ status: 422, body }, 'Too young'],
    [{ status: 500, body: { code: 500, message: 'Closed' } }, 'Closed'],
    [{ status: 200, body: { returnMessageEn: 'Come to the desk' } }, 'Come to the desk'],
    [{ status: 200, body: {} }, 'Something went wrong while creating reservation'],
    [{ disconnect: true }, 'Something went wrong while creating reservation'],
  ])('says why: %j', async (fault, confirmationDescription) => {
    const booking = await fillFamily();
    fail(START, fault);
    await sendBooking(booking);
    expect(moves).toMatchObject([{ name: 'failureScreen', params: { confirmationDescription } }]);
    expect(campForm.acceptCampTermsAndCondition).toBe(false);
  });

  test('moves nobody who has left the form', async () => {
    const booking = await fillFamily();
    fail(START, { status: 422, body: { message: 'Closed' }, delay: 300 });
    const sending = sendBooking(booking);
    await waitFor(() => expect(campForm.createReservationLoading).toBe(true));
    booking.isLeft = true;
    await sending;
    expect(moves).toEqual([]);
    expect(banners()).toEqual(['Closed']);
  });

  test('or is made after the form was left takes no other reservation away', async () => {
    const booking = await fillFamily();
    fail(START, { status: 200, body: { reservationId: 1 }, delay: 300 });
    const sending = sendBooking(booking);
    await waitFor(() => expect(campForm.createReservationLoading).toBe(true));
    booking.isLeft = true;
    await myCamps.getMemberCampusReservations();
    const [{ reservationId = 0 }] = myCamps.memberCampusReservations;
    await myCamps.getMemberCampusReservationsById(reservationId);
    await sending;
    expect(myCamps.memberCampusReservationDetails).toMatchObject({ reservationId });
    expect(banners()).toEqual(['Your places are booked.']);
  });

  test('isn’t sent for whoever has left before the prices came', async () => {
    const booking = await fillFamily();
    openedCamp.groupPriceListMap.clear();
    const sending = sendBooking(booking);
    booking.isLeft = true;
    await sending;
    expect(jest.mocked(alert)).not.toHaveBeenCalled();
    expect(backend().desk.requests.filter(({ path }) => path.includes(START))).toEqual([]);
  });

  test('isn’t sent without prices', async () => {
    const booking = await fillFamily();
    openedCamp.groupPriceListMap.clear();
    fail('GetPriceList', { status: 503 });
    await sendBooking(booking);
    expect(banners()).toEqual(['Something went wrong. Please try again.']);
    expect(backend().desk.requests.filter(({ path }) => path.includes(START))).toEqual([]);
  });
});

test('the campers start anew, and with them the consent, whenever their step is entered', async () => {
  const booking = await fillFamily();
  expect(booking.stepCount).toBe(3);
  booking.goBack();
  booking.goOn();
  expect(booking.campers.map(({ title }) => title)).toEqual(['Adult 1', 'Child 2', 'Child 3']);
  expect(booking.campers.every(({ camperFileNumber }) => !camperFileNumber)).toBe(true);
  expect(campForm.acceptCampTermsAndCondition).toBe(false);
});

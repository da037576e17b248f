import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { authStore } from '@/account/stores/AuthStore';
import { addUp } from '@/core/money';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { trips } from '..';
import { tripReserve } from '../stores/TripReserve';
import { featuresOf } from './request';
import { pressed } from './features';
import { TravellerKind, type Traveller } from './Traveller';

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
  for (const name of names) thing.features = pressed(thing.features, featureNamed(name));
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
];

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
  },
);

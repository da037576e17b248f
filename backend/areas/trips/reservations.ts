import type { Club } from '../../club';
import type { Person } from '../../people';
import { roomKinds, trips, type Trip, type TripFeature } from './catalogue';
import { giveBack, take } from './features';
import { findPrice, sum } from './prices';
import { refuse } from './refuse';

const UNPAID = 1;
export const PAID = 3;

/** What one traveller has booked. */
interface Line {
  traveler: { fileNumber: string | null; visitorName: string; mobileNumber?: string };
  feature: Pick<TripFeature, 'name'>;
  amount: number;
}

export interface Rate {
  rateId: number;
  totalRate: number;
  programRate: number;
  teamRate: number;
  priceRate: number;
  comment: string;
  isPublished: boolean;
}

export interface Reservation {
  reservationId: number;
  membershipId: string;
  trip: Trip;
  reservationStatusId: number;
  lines: Line[];
  /** Each place, seat and room that it takes. */
  taken: TripFeature[];
  rate?: Rate;
}

export function tripOf(tripId: number): Trip {
  const trip = trips.find(each => each.tripId === tripId);
  if (!trip) throw refuse('There is no such trip.', 'لا توجد رحلة بهذا الرقم.', 404);
  return trip;
}

const line = (fileNumber: string, amount: number, name: TripFeature['name']): Line => ({
  traveler: { fileNumber, visitorName: '' },
  feature: { name },
  amount,
});

const createReservations = (): Reservation[] => [
  {
    reservationId: 7001,
    membershipId: '1001_1',
    trip: tripOf(5),
    reservationStatusId: PAID,
    lines: [
      line('1001_1', 7840.5, ['Double room', 'غرفة مزدوجة']),
      line('1001_2', 7840.5, ['Double room', 'غرفة مزدوجة']),
    ],
    taken: [],
  },
  {
    reservationId: 7002,
    membershipId: '1001_1',
    trip: tripOf(6),
    reservationStatusId: PAID,
    lines: [line('1001_1', 1450, ['Guided climb', 'صعود مع مرشد'])],
    taken: [],
    rate: {
      rateId: 31,
      totalRate: 5,
      programRate: 5,
      teamRate: 5,
      priceRate: 4,
      comment: 'Cold, steep and unforgettable.',
      isPublished: true,
    },
  },
];

export const reservationsOf = (club: Club, { membershipId }: Person): Reservation[] =>
  club.part(createReservations).filter(kept => kept.membershipId === membershipId);

export const isUnpaid = ({ reservationStatusId }: Reservation): boolean =>
  reservationStatusId === UNPAID;

export function unpaidOf(club: Club, person: Person): Reservation {
  const reservation = reservationsOf(club, person).find(isUnpaid);
  if (!reservation) throw refuse('No trip awaits its payment.', 'لا توجد رحلة بانتظار الدفع.', 404);
  return reservation;
}

export const totalOf = ({ lines }: Reservation): number => sum(lines.map(({ amount }) => amount));

/** Whether somebody may come along, and why not. */
export function checkMember(club: Club, tripId: number, fileNumber: string) {
  const person = club.person(fileNumber);
  if (!person || person.isSuspended) {
    return {
      isValid: false,
      message: `${fileNumber} is no valid membership.`,
      messageArabic: `\u2066${fileNumber}\u2069 ليست عضوية سارية.`,
    };
  }
  const isTravelling = club
    .part(createReservations)
    .some(
      ({ trip, lines }) =>
        trip.tripId === tripId && lines.some(({ traveler }) => traveler.fileNumber === fileNumber),
    );
  if (isTravelling) {
    return {
      isValid: false,
      message: `${person.firstName} has a place on this trip already.`,
      messageArabic: `يوجد مكان محجوز باسم ${person.firstNameAr} في هذه الرحلة.`,
    };
  }
  return {
    isValid: true,
    member: {
      personNameEnglish: `${person.firstName} ${person.lastName}`,
      personNameArabic: `${person.firstNameAr} ${person.lastNameAr}`,
    },
  };
}

interface AskedTraveller {
  ageBracketId: number;
  travellerFileNumber?: string;
  travellerMobileNumber?: string;
  visitorName?: string;
  /** The kind of room and which one of the reservation's; day trips have none. */
  featureId?: number;
  roomNumber?: number;
  amount: string;
  selectedPriceList: { id: number }[];
}

export interface AskedReservation {
  mainFileNumber: string;
  tripId: number;
  clubBranchId?: number;
  creationSourceId?: number;
  reservationListModel?: AskedTraveller[];
}

/** Books what was asked for, if everybody may travel and there is enough of everything. */
export function book(club: Club, person: Person, asked: AskedReservation): Reservation {
  const trip = tripOf(Number(asked.tripId));
  const travellers = asked.reservationListModel ?? [];
  if (reservationsOf(club, person).some(isUnpaid)) {
    throw refuse('Pay or cancel your other trip first.', 'يرجى دفع حجزك السابق أو إلغاؤه أولًا.');
  }
  if (!asked.clubBranchId || !asked.creationSourceId || travellers.length === 0) {
    throw refuse('The booking is incomplete.', 'بيانات الحجز غير مكتملة.');
  }

  const booked = travellers.map(traveller => bookTraveller(club, trip, traveller));
  // Whoever shares a room takes it once.
  const rooms = new Map(travellers.map(each => [each.roomNumber, Number(each.featureId)]));
  const features = trip.groups.flatMap(group => group.features);
  const taken = [
    ...booked.flatMap(each => each.features.filter(({ featureId }) => !(featureId in roomKinds))),
    ...features.flatMap(feature =>
      [...rooms.values()].filter(kind => kind === feature.featureId).map(() => feature),
    ),
  ];
  take(club, taken);

  const kept = club.part(createReservations);
  const reservation = {
    reservationId: Math.max(...kept.map(({ reservationId }) => reservationId)) + 1,
    membershipId: person.membershipId,
    trip,
    reservationStatusId: UNPAID,
    lines: booked.flatMap(({ lines }) => lines),
    taken,
  };
  kept.push(reservation);
  return reservation;
}

function bookTraveller(club: Club, trip: Trip, asked: AskedTraveller) {
  const fileNumber = asked.travellerFileNumber || null;
  const {
    isValid,
    message = '',
    messageArabic = '',
  } = fileNumber
    ? checkMember(club, trip.tripId, fileNumber)
    : {
        isValid: !!asked.visitorName,
        message: 'A traveller has no name.',
        messageArabic: 'أحد المسافرين بلا اسم.',
      };
  if (!isValid) throw refuse(message, messageArabic);

  const prices = asked.selectedPriceList.map(({ id }) => {
    const price = findPrice(trip, id);
    if (price?.ageBracketId === Number(asked.ageBracketId)) return price;
    throw refuse('A price doesn’t fit its traveller.', 'أحد الأسعار لا يناسب المسافر.');
  });
  if (sum(prices.map(({ amount }) => amount)) !== Number(asked.amount)) {
    throw refuse(
      'The prices have changed. Please try again.',
      'تغيرت الأسعار. يرجى المحاولة مجددًا.',
    );
  }
  const { visitorName = '', travellerMobileNumber: mobileNumber } = asked;
  const traveler = { fileNumber, visitorName, mobileNumber };
  return {
    features: prices.map(({ feature }) => feature),
    lines: prices.map(({ feature, amount }): Line => ({ traveler, feature, amount })),
  };
}

/** Gives everything back that the unpaid reservation takes. */
export function cancel(club: Club, person: Person): void {
  const reservation = unpaidOf(club, person);
  giveBack(club, reservation.taken);
  const kept = club.part(createReservations);
  kept.splice(kept.indexOf(reservation), 1);
}

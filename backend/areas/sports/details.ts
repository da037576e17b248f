import { branches } from '../../branches';
import type { Club } from '../../club';
import type { Text } from '../../http';
import type { Person } from '../../people';
import { isRenewalDue } from '../payments/renewals';
import {
  amountOf,
  bookingsOf,
  dayIn,
  isTraining,
  later,
  NO_ID,
  Payment,
  playerIdOf,
  RegistrationStatus,
  registrationOf,
  reservationOf,
  statusOf,
  type Registration,
  type Reservation,
} from './bookings';
import { isOfAge, type Detail, type Group, type Hours, type Offer } from './catalogue';
import { courtAt } from './availability';

export const named = ([name, nameArabic]: Text) => ({ name, nameArabic });

export const nameOf = (person: Person): Text => [
  `${person.firstName} ${person.lastName}`,
  `${person.firstNameAr} ${person.lastNameAr}`,
];

export const branchesFor = (country: Person['country']) =>
  branches
    .filter(branch => branch.country === country)
    .map(({ branchId, title, titleAr }) => ({ id: branchId, name: title, nameArabic: titleAr }));

const WEEK: Text[] = [
  ['Sunday', 'الأحد'],
  ['Monday', 'الاثنين'],
  ['Tuesday', 'الثلاثاء'],
  ['Wednesday', 'الأربعاء'],
  ['Thursday', 'الخميس'],
  ['Friday', 'الجمعة'],
  ['Saturday', 'السبت'],
];

const PAYMENTS: Record<Payment, Text> = {
  [Payment.SUBMITTED]: ['Waiting for payment', 'في انتظار الدفع'],
  [Payment.CANCELED]: ['Cancelled', 'ملغى'],
  [Payment.PAID]: ['Paid', 'مدفوع'],
  [Payment.PARTIAL]: ['Partly paid', 'مدفوع جزئيًا'],
};

/** How a player stands in an academy, as the lists show it. */
export function playerStatus(club: Club, person: Person, offer: Offer): string {
  const registration = registrationOf(club, person, offer);
  const reservation = reservationOf(club, registration);
  if (!registration || registration.status === RegistrationStatus.CANCELED) return 'None';
  if (!reservation) return 'Registered';
  const status = statusOf(reservation);
  if (status === Payment.PAID) return 'ReservedAndPaid';
  if (status === Payment.PARTIAL) return 'ReservedAndPartialPaid';
  return reservation.instalments.some(({ isInCart }) => isInCart)
    ? 'ReservedAndExistInCart'
    : 'Reserved';
}

interface Notice {
  message: string;
  messageArabic: string;
  action: string;
}

function reservationErrors(club: Club, person: Person): Notice[] {
  if (isRenewalDue(club, person)) {
    return [
      {
        message: 'Your membership is due for renewal. You can book again once it is paid.',
        messageArabic: 'حان موعد تجديد عضويتك، ويمكنك الحجز من جديد بعد سدادها.',
        action: 'renewalScreen',
      },
    ];
  }
  if (person.accessLevel === 'limited') {
    return [
      {
        message: 'Bookings open as soon as your membership is confirmed.',
        messageArabic: 'يُتاح الحجز فور تأكيد عضويتك.',
        action: '',
      },
    ];
  }
  return [];
}

function registrationErrors(person: Person, offer: Offer): Notice[] {
  if (isOfAge(offer, person)) return [];
  const [from, to] = offer.ages!;
  return [
    {
      message: `${offer.name[0]} takes players from ${from} to ${to} years of age.`,
      messageArabic: `تستقبل أكاديمية ${offer.name[1]} اللاعبين من ${from} إلى ${to} سنة.`,
      action: '',
    },
  ];
}

const writeDetail = ({ id, name, amount, trainingSessionsCount }: Detail) => ({
  id,
  ...named(name),
  amount,
  trainingSessionsCount,
});

const writeGroup = (club: Club, { id, days, court, coach, isFull = false }: Group) => ({
  levelGroupId: id,
  minSelectionCount: 1,
  maxSelectionCount: 1,
  isWaitingList: isFull,
  waitingListIds: bookingsOf(club).waiting.get(id) ?? [],
  days: days.map(hours => writeDay(hours, coach)),
  courtName: court[0],
  courtNameArabic: court[1],
  coachName: coach[0],
  coachNameArabic: coach[1],
});

function writeDay({ dayId, ...hours }: Hours, [coachName, coachNameArabic]: Partial<Text> = []) {
  const [dayName, dayNameArabic] = WEEK[dayId - 1];
  return { ...hours, dayName, dayNameArabic, coachName, coachNameArabic };
}

/** The group of a reservation, or the hours that were picked at a court. */
function currentGroup(club: Club, offer: Offer, { groupId, slots }: Reservation) {
  const group = offer.groups?.find(({ id }) => id === groupId);
  if (group) return writeGroup(club, group);
  if (slots.length === 0) return undefined;
  const [courtName, courtNameArabic] = slots[0].courtName;
  return {
    courtName,
    courtNameArabic,
    days: slots.map(({ dayId, fromHour, fromMinute, toHour, toMinute, coachName }) =>
      writeDay({ dayId, fromHour, fromMinute, toHour, toMinute }, coachName),
    ),
  };
}

const midnight = (day: string) => `${day}T00:00:00`;

/** In months. */
const SEASON = 6;

function whatCanBeBooked(club: Club, offer: Offer, { branchId }: Pick<Registration, 'branchId'>) {
  const isLocker = !offer.courts && !offer.groups;
  const first = dayIn(isTraining(offer) ? 3 : 0);
  return {
    reservationId: NO_ID,
    fromDate: midnight(first),
    toDate: midnight(isTraining(offer) ? later(first, SEASON) : dayIn(30)),
    amount: 0,
    reservationOptions: offer.options.map(({ id, name, most, details }) => ({
      id: isLocker ? courtAt(id, branchId) : id,
      ...named(name),
      minSelectionCount: 1,
      maxSelectionCount: most,
      reservationOptionDetails: details.map(writeDetail),
    })),
    availableGroups: (offer.groups ?? []).map(group => writeGroup(club, group)),
    availableCourts: (offer.courts ?? []).map(({ id, name, coaches }) => ({
      courtId: isTraining(offer) ? id : courtAt(id, branchId),
      ...named(name),
      coaches: coaches.map(coach => ({ coachId: coach.id, ...named(coach.name) })),
    })),
  };
}

function whatIsBooked(club: Club, offer: Offer, reservation: Reservation) {
  const status = statusOf(reservation);
  return {
    reservationId: reservation.id,
    reservationStatus: { id: status, ...named(PAYMENTS[status]) },
    fromDate: midnight(reservation.from),
    toDate: midnight(reservation.to),
    amount: amountOf(reservation),
    currentGroup: currentGroup(club, offer, reservation),
    reservationInstalments: reservation.instalments.map(
      ({ id, number, due, amount, isInCart, status }) => ({
        reservationInstalmentId: id,
        instalmentNo: number,
        // In UTC, though nothing says so.
        dueDate: due.toISOString().slice(0, 19),
        amount,
        isExistsInCart: isInCart,
        status: { id: status },
      }),
    ),
  };
}

/** All that the server knows of a player and an academy, or a sport with courts, or the lockers. */
export function writeDetails(club: Club, person: Person, offer: Offer) {
  const registration = registrationOf(club, person, offer);
  const reservation = reservationOf(club, registration);
  // Games and lockers can be booked again as soon as the last ones are paid.
  const isStanding =
    reservation && (isTraining(offer) || statusOf(reservation) === Payment.SUBMITTED);
  const branch = branchesFor(person.country).find(({ id }) => id === registration?.branchId);
  return {
    playerInfo: {
      playerId: playerIdOf(person),
      fileNumber: person.membershipId,
      ...named(nameOf(person)),
    },
    registrationInfo: {
      registrationId: registration?.id ?? NO_ID,
      registrationStatus: { statusId: registration?.status ?? 6 },
      branch,
      academyLevel: registration && {
        id: registration.isBeginner ? 1 : 2,
        ...named(registration.isBeginner ? ['Beginners', 'مبتدئ'] : ['Advanced', 'متقدم']),
      },
      availableAcademyBranches: branchesFor(person.country),
      validationErrors: registration ? [] : registrationErrors(person, offer),
    },
    reservationInfo: {
      ...(isStanding
        ? whatIsBooked(club, offer, reservation)
        : whatCanBeBooked(club, offer, registration ?? { branchId: 0 })),
      validationErrors: isStanding ? [] : reservationErrors(club, person),
    },
  };
}

import { randomUUID } from 'node:crypto';

import type { Request } from 'express';

import type { Club } from '../../club';
import type { Text } from '../../http';
import { giveAcademies } from './academyPlaces';
import {
  bookingsOf,
  dayIn,
  instalmentsOf,
  isTraining,
  later,
  reservationOf,
  statusOf,
  Payment,
  RegistrationStatus,
  type Registration,
  type Reservation,
  type Slot,
} from './bookings';
import type { Detail, Hours, Offer } from './catalogue';
import { refuse } from './requests';
import { findCourt, freeGames, freeLessons, freeLockers } from './availability';

interface Wish {
  reservationOptions: string[];
  reservationOptionDetails: string[];
  selectedTimes?: (Hours & { courtId?: string; coachId?: string })[];
  levelGroupId?: string;
  assetId?: string;
  fromDate: string;
  toDate: string;
}

const TAKEN: Text = [
  'Somebody was faster. Please choose again.',
  'سبقك شخص آخر. يرجى الاختيار من جديد.',
];
const UNCLEAR: Text = [
  'This booking is not complete. Please choose again.',
  'هذا الحجز غير مكتمل. يرجى الاختيار من جديد.',
];

const isSame = (one: Hours, other: Hours) =>
  one.fromHour === other.fromHour &&
  one.fromMinute === other.fromMinute &&
  one.toHour === other.toHour &&
  one.toMinute === other.toMinute;

/** Keeps what a member asks for, unless somebody else has it by now; its first bill is in the cart. */
export function reserve(
  club: Club,
  request: Request,
  offer: Offer,
  registration: Registration | undefined,
): void {
  const wish = request.body as Wish;
  if (registration?.status !== RegistrationStatus.APPROVED) throw refuse(request, 409, UNCLEAR);
  const standing = reservationOf(club, registration);
  if (standing && (isTraining(offer) || statusOf(standing) === Payment.SUBMITTED)) {
    throw refuse(request, 409, ['There is a booking already.', 'يوجد حجز بالفعل.']);
  }
  const option = offer.options.find(({ id }) => id === wish.reservationOptions[0]?.split('@')[0]);
  const details = wish.reservationOptionDetails.flatMap(
    id => option?.details.find(detail => detail.id === id) ?? [],
  );
  if (!option || details.length === 0 || details.length > option.most) {
    throw refuse(request, 422, UNCLEAR);
  }

  const book = isTraining(offer) ? bookTraining : offer.courts ? bookGames : bookLocker;
  const { amount, ...booked } = book(club, request, offer, details, wish);
  const reservation: Reservation = {
    id: randomUUID(),
    registrationId: registration.id,
    slots: [],
    isCanceled: false,
    instalments: instalmentsOf(amount),
    ...booked,
  };
  bookingsOf(club).reservations.push(reservation);
  if (isTraining(offer)) giveAcademies(club, reservation);
}

type Booked = Pick<Reservation, 'from' | 'to' | 'title'> &
  Partial<Reservation> & { amount: number };
type Book = (club: Club, request: Request, offer: Offer, details: Detail[], wish: Wish) => Booked;

const sum = (details: Detail[]) => details.reduce((total, { amount }) => total + amount, 0);

const bookTraining: Book = (club, request, offer, details, wish) => {
  const group = offer.groups?.find(({ id }) => id === wish.levelGroupId);
  if (group?.isFull) throw refuse(request, 409, TAKEN);
  const hours = wish.selectedTimes ?? [];
  const wanted = details[0].trainingSessionsCount ?? 0;
  if (offer.groups ? !group : hours.length !== wanted) throw refuse(request, 422, UNCLEAR);
  const slots = hours.map((chosen): Slot => {
    const court = findCourt(chosen.courtId);
    const coach = court?.coaches.find(({ id }) => id === chosen.coachId);
    const free = freeLessons(club, chosen.courtId, chosen.coachId).find(
      each => each.dayId === chosen.dayId && isSame(each, chosen),
    );
    if (!court || !coach || !free) throw refuse(request, 409, TAKEN);
    return {
      ...free,
      courtId: court.id,
      courtName: court.name,
      coachId: coach.id,
      coachName: coach.name,
    };
  });
  const from = wish.fromDate.slice(0, 10);
  const months = details.reduce((total, detail) => total + (detail.months ?? 0), 0);
  return {
    from,
    to: later(from, months),
    groupId: group?.id,
    slots,
    title: [0, 1].map(
      language =>
        `${offer.name[language]}${['', '،'][language] || ','} ${details.map(({ name }) => name[language]).join(' + ')}`,
    ) as Text,
    amount: sum(details),
  };
};

const dayName = (day: string, language: string) =>
  new Intl.DateTimeFormat(language, { weekday: 'short', day: 'numeric', month: 'long' }).format(
    new Date(`${day}T12:00:00`),
  );

const bookGames: Book = (club, request, offer, [detail], { selectedTimes = [], ...wish }) => {
  const day = wish.fromDate.slice(0, 10);
  const courtId = String(selectedTimes[0]?.courtId);
  const court = findCourt(courtId);
  if (!court || day > dayIn(15) || selectedTimes.length > 2) throw refuse(request, 422, UNCLEAR);
  const free = freeGames(club, courtId, day, detail.minutes!);
  const slots = selectedTimes.map((chosen): Slot => {
    const game = free.find(each => isSame(each, chosen));
    if (!game) throw refuse(request, 409, TAKEN);
    return { ...game, courtId, courtName: court.name };
  });
  return {
    from: day,
    to: day,
    slots,
    title: [
      `${court.name[0]}, ${dayName(day, 'en-GB')}`,
      `${court.name[1]}، ${dayName(day, 'ar-EG-u-nu-latn')}`,
    ],
    amount: Math.round(detail.amount * slots.length),
  };
};

const bookLocker: Book = (club, request, _offer, [detail], { assetId, reservationOptions }) => {
  const locker = freeLockers(club, reservationOptions[0]).find(({ id }) => id === assetId);
  if (!locker) throw refuse(request, 409, TAKEN);
  const from = dayIn(0);
  return {
    from,
    to: later(from, detail.months!),
    assetId: locker.id,
    title: [
      `Locker ${locker.serialNumber}, ${detail.name[0]}`,
      `خزانة ${locker.serialNumber}، ${detail.name[1]}`,
    ],
    amount: detail.amount,
  };
};

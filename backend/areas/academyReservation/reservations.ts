import { addMonths } from 'date-fns/addMonths';

import type { Club } from '../../club';
import { createGroups, type Group, type Training } from './groups';
import { pricesOf, type Price } from './prices';

export interface Instalment {
  instalmentId: number;
  dueDate: Date;
  amount: number;
  paidAmount: number;
}

export interface Reservation {
  reservationId: number;
  /** The player's id on the sports registration server. */
  memberId: number;
  academyId: number;
  groupId: number;
  /** For those that no group of this server has. */
  trainings?: Training[];
  price: Price;
  startDate: Date;
  instalments: Instalment[];
  isCancelled?: boolean;
}

const DAY = 24 * 60 * 60 * 1000;
/** A reservation has to be paid, or begun to be paid, within this time. */
const TIME_TO_PAY = 7 * DAY;

export const dueDate = (): Date => new Date(Date.now() + TIME_TO_PAY);

const inCents = (amount: number) => Math.round(amount * 100) / 100;
const sum = (amounts: number[]) => inCents(amounts.reduce((total, amount) => total + amount, 0));

export const remainingOf = ({ amount, paidAmount }: Instalment): number =>
  inCents(amount - paidAmount);

/** A month at once, a longer time in three parts, the first of them soon. */
function instalmentsOf(reservationId: number, { amount, discount, months }: Price): Instalment[] {
  const count = months > 1 ? 3 : 1;
  const total = inCents(amount - discount);
  const part = Math.floor(total / count);
  return Array.from({ length: count }, (_, index) => ({
    instalmentId: reservationId * 10 + index + 1,
    dueDate: addMonths(dueDate(), index),
    amount: index < count - 1 ? part : inCents(total - part * (count - 1)),
    paidAmount: 0,
  }));
}

type Seed = [memberId: number, academyId: number, instalmentsPaid: number];

/** Where the sample families stand when the club opens. */
const SEEDS: Seed[] = [
  [70_501, 3, 3],
  [70_502, 2, 0],
  [70_503, 1, 0],
  [70_503, 5, 1],
  [70_504, 4, 3],
  [70_507, 3, 1],
];

const FIRST_ID = 9001;

const createReservations = (): Reservation[] =>
  SEEDS.map(([memberId, academyId, instalmentsPaid], index) => {
    const reservationId = FIRST_ID + index;
    const price = pricesOf(academyId).find(({ months }) => months === 3)!;
    const instalments = instalmentsOf(reservationId, price);
    for (const instalment of instalments.slice(0, instalmentsPaid)) {
      instalment.paidAmount = instalment.amount;
    }
    return {
      reservationId,
      memberId,
      academyId,
      groupId: academyId * 100 + 1,
      price,
      startDate: new Date(),
      instalments,
    };
  });

/** All that hold a place. */
export const reservations = (club: Club): Reservation[] =>
  club.part(createReservations).filter(({ isCancelled }) => !isCancelled);

export const reservationOf = (club: Club, memberId: number, academyId: number) =>
  reservations(club).find(kept => kept.memberId === memberId && kept.academyId === academyId);

export function isFull(club: Club, { groupId, others, places }: Group): boolean {
  const booked = reservations(club).filter(kept => kept.groupId === groupId);
  return others + booked.length >= places;
}

/** Takes the place; the player no longer waits for one. */
export function reserve(
  club: Club,
  place: Omit<Reservation, 'reservationId' | 'instalments'>,
): Reservation {
  const kept = club.part(createReservations);
  const reservationId = FIRST_ID + kept.length;
  const made = { ...place, reservationId, instalments: instalmentsOf(reservationId, place.price) };
  kept.push(made);
  for (const group of club.part(createGroups)) {
    if (group.academyId !== place.academyId) continue;
    group.waiting = group.waiting.filter(memberId => memberId !== place.memberId);
  }
  return made;
}

/** How far a reservation has come, as the sports registration server writes it. */
export function statusOf(reservation: Reservation | undefined): string {
  if (!reservation) return '';
  const { remainingAmount, paidAmount } = totalsOf(reservation);
  if (remainingAmount === 0) return 'RESERVATION_FEES_PAID';
  return paidAmount > 0 ? 'RESERVATION_PARTIALLY_PAID' : 'RESERVATION_SUBMITTED';
}

export function totalsOf({ price, instalments }: Reservation) {
  return {
    amount: price.amount,
    discount: inCents(price.discount),
    paidAmount: sum(instalments.map(({ paidAmount }) => paidAmount)),
    finalAmount: sum(instalments.map(({ amount }) => amount)),
    remainingAmount: sum(instalments.map(remainingOf)),
  };
}

/** Gives the place back; false when it is fully paid, or not the player's. */
export function cancel(club: Club, memberId: number, reservationId: number): boolean {
  const reservation = reservations(club).find(
    kept => kept.memberId === memberId && kept.reservationId === reservationId,
  );
  if (!reservation || statusOf(reservation) === 'RESERVATION_FEES_PAID') return false;
  reservation.isCancelled = true;
  return true;
}

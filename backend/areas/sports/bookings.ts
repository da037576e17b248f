import { randomUUID } from 'node:crypto';

import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

import type { Club } from '../../club';
import type { Text } from '../../http';
import type { Person } from '../../people';
import { Kind, offerOf, type Hours, type Offer } from './catalogue';

export enum RegistrationStatus {
  SUBMITTED = 1,
  APPROVED = 2,
  WAITING = 3,
  CANCELED = 4,
}

export enum Payment {
  SUBMITTED = 1,
  CANCELED = 2,
  PAID = 3,
  PARTIAL = 5,
}

export interface Registration {
  id: string;
  membershipId: string;
  academyId: number;
  branchId: number;
  isBeginner: boolean;
  status: RegistrationStatus;
}

export interface Instalment {
  id: string;
  number: number;
  due: Date;
  amount: number;
  status: Payment;
  isInCart: boolean;
  /** Paid at an outlet that has not told the club yet. */
  isOnItsWay?: boolean;
}

/** Hours at a court, once or every week. */
export interface Slot extends Hours {
  coachId?: string;
  courtId: string;
  coachName?: Text;
  courtName: Text;
}

export interface Reservation {
  id: string;
  registrationId: string;
  from: string;
  to: string;
  groupId?: string;
  slots: Slot[];
  /** The locker. */
  assetId?: string;
  /** What the cart says of it. */
  title: Text;
  isCanceled: boolean;
  instalments: Instalment[];
}

interface Bookings {
  /** Who has an id as a player; the others get theirs when somebody asks about them. */
  players: Set<string>;
  registrations: Registration[];
  reservations: Reservation[];
  /** The ids of registrations by the full group that they wait for. */
  waiting: Map<string, string[]>;
}

export const NO_ID = '00000000-0000-0000-0000-000000000000';

/** The day in so many days, as the server writes dates. */
export const dayIn = (days: number): string => format(addDays(new Date(), days), 'yyyy-MM-dd');

/** The same day of a later month, or the last one of a shorter month. */
export const later = (day: string, months: number): string =>
  format(addMonths(parseISO(day), months), 'yyyy-MM-dd');

const inDays = (days: number): Date => new Date(Date.now() + days * 86_400_000);

/** Bills of more than this are paid in three parts. */
const LARGE = 3000;

/** The bill in the parts in which it falls due, a month apart; the first one is in the cart. */
export function instalmentsOf(amount: number): Instalment[] {
  const part = Math.round(amount / 3);
  const amounts = amount > LARGE ? [amount - 2 * part, part, part] : [amount];
  return amounts.map((due, index) => ({
    id: randomUUID(),
    number: index + 1,
    due: inDays(2 + index * 30),
    amount: due,
    status: Payment.SUBMITTED,
    isInCart: index === 0,
  }));
}

/** The players of 1001 stand in Swimming, Tennis and Gymnastics as differently as players can. */
export function createBookings(): Bookings {
  const registrations = (
    [
      ['1001_1', 2, RegistrationStatus.CANCELED],
      ['1001_3', 2, RegistrationStatus.SUBMITTED],
      ['1001_4', 2, RegistrationStatus.APPROVED],
      ['1001_1', 3, RegistrationStatus.APPROVED],
      ['1001_2', 3, RegistrationStatus.APPROVED],
      ['1001_4', 4, RegistrationStatus.WAITING],
      ['1001_3', 1, RegistrationStatus.APPROVED],
    ] as const
  ).map(([membershipId, academyId, status]) => ({
    id: randomUUID(),
    membershipId,
    academyId,
    branchId: 1,
    isBeginner: status === RegistrationStatus.APPROVED,
    status,
  }));
  const idOf = (membershipId: string, academyId: number) =>
    registrations.find(each => each.membershipId === membershipId && each.academyId === academyId)!
      .id;

  const [clay] = offerOf(3)!.courts!;
  const [farah] = clay.coaches;
  const paidInParts = instalmentsOf(4000).map((instalment, index) => ({
    ...instalment,
    due: inDays(index * 30 - 27),
    status: index === 0 ? Payment.PAID : Payment.SUBMITTED,
    isInCart: false,
  }));
  const reservations: Reservation[] = [
    {
      id: randomUUID(),
      registrationId: idOf('1001_1', 3),
      from: dayIn(-10),
      to: dayIn(20),
      slots: [
        {
          ...farah.hours[3],
          coachId: farah.id,
          courtId: clay.id,
          coachName: farah.name,
          courtName: clay.name,
        },
      ],
      title: ['Tennis, one hour a week', 'التنس، ساعة أسبوعيًا'],
      isCanceled: false,
      instalments: instalmentsOf(880).map(each => ({
        ...each,
        status: Payment.PAID,
        isInCart: false,
      })),
    },
    {
      id: randomUUID(),
      registrationId: idOf('1001_3', 1),
      from: dayIn(-27),
      to: dayIn(150),
      groupId: 'football-juniors',
      slots: [],
      title: ['Football, whole season', 'كرة القدم، الموسم كاملًا'],
      isCanceled: false,
      instalments: paidInParts,
    },
  ];
  return {
    players: new Set(registrations.map(({ membershipId }) => membershipId)),
    registrations,
    reservations,
    waiting: new Map(),
  };
}

export const bookingsOf = (club: Club): Bookings => club.part(createBookings);

/** A player's id, the same one as on the club's other sports servers. */
export const playerIdOf = ({ userId }: Person): string => String(70_000 + userId);

export const registrationOf = (club: Club, person: Person, { academyId }: Offer) =>
  bookingsOf(club).registrations.find(
    each => each.membershipId === person.membershipId && each.academyId === academyId,
  );

/** The newest reservation that still stands. */
export const reservationOf = (club: Club, registration: Registration | undefined) =>
  bookingsOf(club)
    .reservations.filter(each => each.registrationId === registration?.id && !each.isCanceled)
    .at(-1);

export const amountOf = ({ instalments }: Reservation): number =>
  instalments.reduce((sum, { amount }) => sum + amount, 0);

export function statusOf({ isCanceled, instalments }: Reservation): Payment {
  if (isCanceled) return Payment.CANCELED;
  const paid = instalments.filter(({ status }) => status === Payment.PAID).length;
  if (paid === 0) return Payment.SUBMITTED;
  return paid === instalments.length ? Payment.PAID : Payment.PARTIAL;
}

/** Where a reservation comes from. */
export function originOf(club: Club, { registrationId }: Reservation) {
  const registration = bookingsOf(club).registrations.find(({ id }) => id === registrationId)!;
  return {
    registration,
    offer: offerOf(registration.academyId)!,
    person: club.person(registration.membershipId)!,
  };
}

export const isTraining = ({ kind }: Offer) => kind === Kind.ACADEMY;

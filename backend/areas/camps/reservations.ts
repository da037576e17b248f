import type { Club } from '../../club';
import type { Person } from '../../people';
import { giveBack, take, type Feature } from '../trips/features';
import { sum } from '../trips/prices';
import { refuse } from '../trips/refuse';
import { findCamper, membersOf } from './campers';
import { camps, grades, medicalIssues, type Camp, type Team } from './catalogue';

const UNPAID = 1;
export const PAID = 3;

interface Camper {
  fileNumber: string;
  team?: Team;
  grade: [string, string];
  medicalNotes: string;
  lines: { feature: Pick<Feature<number>, 'name'>; amount: number }[];
}

export interface Reservation {
  reservationId: number;
  membershipId: string;
  camp: Camp;
  reservationStatusId: number;
  campers: Camper[];
  /** Everything that it takes of what there is only so much. */
  taken: Feature<number>[];
}

export function campOf(campId: number): Camp {
  const camp = camps.find(each => each.campId === campId);
  if (!camp) throw refuse('There is no such camp.', 'لا يوجد معسكر بهذا الرقم.', 404);
  return camp;
}

/** Youssef was at the sea last time. */
const createReservations = (): Reservation[] => [
  {
    reservationId: 8001,
    membershipId: '1001_1',
    camp: campOf(5),
    reservationStatusId: PAID,
    campers: [
      {
        fileNumber: '1001_3',
        grade: grades[2],
        medicalNotes: '',
        lines: [
          { feature: { name: ['Six days by the sea', 'ستة أيام على البحر'] }, amount: 5240.5 },
        ],
      },
    ],
    taken: [],
  },
];

const all = (club: Club): Reservation[] => club.part(createReservations);

export const reservationsAt = (club: Club, camp: Camp): Reservation[] =>
  all(club).filter(reservation => reservation.camp === camp);

/** The newest one first. */
export const reservationsOf = (club: Club, { membershipId }: Person): Reservation[] =>
  all(club).filter(kept => kept.membershipId === membershipId);

export const isUnpaid = ({ reservationStatusId }: Reservation): boolean =>
  reservationStatusId === UNPAID;

export function unpaidOf(club: Club, person: Person): Reservation {
  const reservation = reservationsOf(club, person).find(isUnpaid);
  if (reservation) return reservation;
  throw refuse('No camp awaits its payment.', 'لا يوجد معسكر بانتظار الدفع.', 404);
}

export const totalOf = ({ campers }: Reservation): number =>
  sum(campers.flatMap(({ lines }) => lines.map(({ amount }) => amount)));

export const priceIdOf = ({ featureId }: Feature<number>, ageBracketId: number) =>
  featureId * 10 + ageBracketId;

interface AskedCamper {
  ageBracketId: number;
  camperTypeId?: number;
  medicalIssueId: number;
  gradeId: number;
  teamsAgeBracketId: number;
  amount: number;
  medicalNotes: string;
  camperFileNumber: string;
  camperSelectedPrices: { id: number }[];
}

export interface AskedReservation {
  campId: number;
  creationSourceId?: number;
  email: string | null;
  phoneNumber: string | null;
  camperListModel?: AskedCamper[];
}

/** Books what was asked for, if everybody can come and there is enough of everything. */
export function book(club: Club, parent: Person, asked: AskedReservation): Reservation {
  const camp = campOf(asked.campId);
  const campers = asked.camperListModel ?? [];
  if (reservationsOf(club, parent).some(isUnpaid)) {
    throw refuse('Pay or cancel your other camp first.', 'يرجى دفع حجزك السابق أو إلغاؤه أولًا.');
  }
  const hasContact = !camp.needsContact || (asked.email && asked.phoneNumber);
  if (!asked.creationSourceId || campers.length === 0 || !hasContact) {
    throw refuse('The booking is incomplete.', 'بيانات الحجز غير مكتملة.');
  }

  const booked = campers.map(camper => bookCamper(club, camp, parent, camper));
  const taken = booked.flatMap(({ features }) => features);
  for (const team of new Set(booked.map(each => each.camper.team))) {
    const joining = booked.filter(({ camper }) => camper.team === team).length;
    if (membersOf(club, camp, team).length + joining > team.capacity) {
      throw refuse(`${team.name} is full.`, `اكتمل فريق ${team.name}.`);
    }
  }
  take(club, taken);

  const reservation = {
    reservationId: Math.max(...all(club).map(({ reservationId }) => reservationId)) + 1,
    membershipId: parent.membershipId,
    camp,
    reservationStatusId: UNPAID,
    campers: booked.map(({ camper }) => camper),
    taken,
  };
  all(club).unshift(reservation);
  return reservation;
}

function bookCamper(club: Club, camp: Camp, parent: Person, asked: AskedCamper) {
  const { person, bracket } = findCamper(club, camp, parent, asked.camperFileNumber);
  const { ageBracketId } = asked;
  if (bracket.ageBracketId !== ageBracketId) {
    throw refuse(
      `${person.firstName} belongs to: ${bracket.name[0]}.`,
      `${person.firstNameAr} ضمن فئة: ${bracket.name[1]}.`,
    );
  }
  const team = camp.teams.find(({ teamId }) => teamId === asked.teamsAgeBracketId);
  const grade = grades[asked.gradeId - 1];
  const issue = medicalIssues[asked.medicalIssueId - 1];
  if (team?.ageBracketId !== ageBracketId || !grade || !issue || !asked.camperTypeId) {
    throw refuse('A camper’s data are incomplete.', 'بيانات أحد المشاركين غير مكتملة.');
  }

  const offered = camp.groups.flatMap(({ features }) => features);
  const lines = asked.camperSelectedPrices.map(({ id }) => {
    const feature = offered.find(each => priceIdOf(each, ageBracketId) === id);
    const amount = feature?.prices[ageBracketId];
    if (feature && amount !== undefined) return { feature, amount };
    throw refuse('A price doesn’t fit its camper.', 'أحد الأسعار لا يناسب المشارك.');
  });
  if (sum(lines.map(({ amount }) => amount)) !== Number(asked.amount)) {
    throw refuse(
      'The prices have changed. Please try again.',
      'تغيرت الأسعار. يرجى المحاولة مجددًا.',
    );
  }
  return {
    camper: {
      fileNumber: person.membershipId,
      team,
      grade,
      medicalNotes: asked.medicalNotes,
      lines,
    },
    features: lines.map(({ feature }) => feature),
  };
}

/** Gives everything back that the unpaid reservation takes. */
export function cancel(club: Club, person: Person): void {
  const reservation = unpaidOf(club, person);
  giveBack(club, reservation.taken);
  all(club).splice(all(club).indexOf(reservation), 1);
}

import { randomUUID } from 'node:crypto';

import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

import type { Club } from '../../club';
import { findPlayer } from '../academies/players';
import { register, type Registration as Enrolment } from '../academies/registrations';
import { groupsOf, type Training } from '../academyReservation/groups';
import {
  reservationOf,
  reserve,
  type Instalment as Part,
  type Reservation as Place,
} from '../academyReservation/reservations';
import {
  amountOf,
  bookingsOf,
  later,
  originOf,
  Payment,
  playerIdOf,
  RegistrationStatus,
  type Instalment,
  type Registration,
  type Reservation,
  type Slot,
} from './bookings';
import { offerOf, type Hours } from './catalogue';

// The academies keep books of their own beside those of the sports tab. Whoever registers, books or pays
// in one of them has done it in the other too.

const clock = (hour: number, minute: number) => format(new Date(2027, 0, 1, hour, minute), 'HH:mm');

const asTraining = (
  { dayId, fromHour, fromMinute, toHour, toMinute }: Hours,
  court: Training['court'],
  coach: Training['coach'],
): Training => ({
  weekDay: dayId - 1,
  from: clock(fromHour, fromMinute),
  to: clock(toHour, toMinute),
  court,
  coach,
});

function asSlot({ weekDay, from, to, court, coach }: Training): Slot {
  const [[fromHour, fromMinute], [toHour, toMinute]] = [from, to].map(time =>
    time.split(':').map(Number),
  );
  const hours = { dayId: weekDay + 1, fromHour, fromMinute, toHour, toMinute };
  return { ...hours, courtId: '', courtName: court, coachName: coach };
}

const asPart = (instalment: Instalment, instalmentId: number): Part => ({
  instalmentId,
  dueDate: instalment.due,
  amount: instalment.amount,
  get paidAmount() {
    return instalment.status === Payment.PAID ? instalment.amount : 0;
  },
  set paidAmount(paid) {
    const isPaid = paid >= instalment.amount;
    Object.assign(instalment, isPaid && { status: Payment.PAID, isInCart: false });
  },
});

/** From now on the place is paid and given back as the booking is. */
function follow(place: Place, booking: Reservation): void {
  place.instalments = booking.instalments.map((instalment, index) =>
    asPart(instalment, place.reservationId * 10 + index + 1),
  );
  Object.defineProperty(place, 'isCancelled', {
    get: () => booking.isCanceled,
    set: isCanceled => (booking.isCanceled = isCanceled),
  });
}

/** Takes a registration of the sports tab over into the academies' books. */
export function tellAcademies(club: Club, registration: Registration): void {
  const { membershipId, academyId, branchId, isBeginner } = registration;
  register(club, {
    memberId: Number(playerIdOf(club.person(membershipId)!)),
    academyId,
    branchId,
    levelId: isBeginner ? 1 : 2,
    obstacle: isBeginner ? undefined : 'REGISTRATION_NOT_APPROVED',
  });
}

/** The same for a place that was booked there. */
export function giveAcademies(club: Club, booking: Reservation): void {
  const { registration, person, offer } = originOf(club, booking);
  tellAcademies(club, registration);
  const group = offer.groups?.find(({ id }) => id === booking.groupId);
  const memberId = Number(playerIdOf(person));
  const former = reservationOf(club, memberId, offer.academyId);
  if (former) former.isCancelled = true;
  const place = reserve(club, {
    memberId,
    academyId: offer.academyId,
    groupId: 0,
    trainings: group
      ? group.days.map(day => asTraining(day, group.court, group.coach))
      : booking.slots.map(slot => asTraining(slot, slot.courtName, slot.coachName ?? ['', ''])),
    price: {
      priceId: 0,
      name: booking.title,
      trainings: 0,
      months: 1,
      amount: amountOf(booking),
      discount: 0,
    },
    startDate: parseISO(booking.from),
  });
  follow(place, booking);
}

/** Takes a registration of the academies over into the sports tab, if that sells the academy. */
export function tellSports(
  club: Club,
  { memberId, academyId, branchId }: Pick<Enrolment, 'memberId' | 'academyId' | 'branchId'>,
): Registration | undefined {
  const { membershipId = '' } = findPlayer(club, memberId) ?? {};
  if (!offerOf(academyId) || !club.person(membershipId)) return undefined;
  const { players, registrations } = bookingsOf(club);
  const known = registrations.find(
    each => each.membershipId === membershipId && each.academyId === academyId,
  );
  const status = RegistrationStatus.APPROVED;
  if (known) return Object.assign(known, { status });
  const made = { id: randomUUID(), membershipId, academyId, branchId, isBeginner: true, status };
  players.add(membershipId);
  registrations.push(made);
  return made;
}

export function giveSports(club: Club, place: Place, branchId: number): void {
  const registration = tellSports(club, { ...place, branchId });
  if (!registration) return;
  const group = groupsOf(club, place.academyId).find(({ groupId }) => groupId === place.groupId);
  const from = format(place.startDate, 'yyyy-MM-dd');
  const booking: Reservation = {
    id: randomUUID(),
    registrationId: registration.id,
    from,
    to: later(from, place.price.months),
    slots: group?.trainings.map(asSlot) ?? [],
    title: offerOf(place.academyId)!.name,
    isCanceled: false,
    instalments: place.instalments.map(({ dueDate: due, amount }, index) => ({
      id: randomUUID(),
      number: index + 1,
      due,
      amount,
      status: Payment.SUBMITTED,
      isInCart: false,
    })),
  };
  bookingsOf(club).reservations.push(booking);
  follow(place, booking);
}

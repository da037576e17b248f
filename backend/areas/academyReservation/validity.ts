import type { Request } from 'express';

import type { Club } from '../../club';
import { pictureAddress, say, type AreaRoutes } from '../../http';
import { asValue, writeDay, writeTime, writeWeekDay } from './dates';
import { groupsOf } from './groups';
import { registered } from './registered';
import { reservationOf, statusOf, type Reservation } from './reservations';

const WEEKS_SHOWN = 2;

/** The player's next trainings, in their order; the first ones of a course that hasn't begun. */
function sessionsOf(club: Club, request: Request, reservation: Reservation) {
  const { academyId, groupId, startDate } = reservation;
  const group = groupsOf(club, academyId).find(each => each.groupId === groupId);
  const trainings = reservation.trainings ?? group?.trainings ?? [];
  const [day, weekDay, time] = [writeDay(request), writeWeekDay(request), writeTime(request)];
  const first = startDate.getTime() > Date.now() ? startDate : new Date();
  return Array.from({ length: WEEKS_SHOWN * 7 }, (_, index) => {
    const date = new Date(first.getFullYear(), first.getMonth(), first.getDate() + index);
    return trainings
      .filter(training => training.weekDay === date.getDay())
      .map(({ from, to, coach }) => ({
        weekDay: weekDay(date.getDay()),
        trainingDate: day(date),
        trainingTime: { from: time(from), to: time(to) },
        coachName: say(request, ...coach),
      }));
  }).flat();
}

/** Whether a player may book a place in an academy now. */
export const validity: AreaRoutes = ({ main }, club) => {
  main.get('/sportReservation/members/:memberId/academies/:academyId', (request, response) => {
    const { player, academy, registration, level, branch, picture } = registered(club(), request);
    const reservation = reservationOf(club(), player.memberId, academy.academyId);
    const hasSchedule = statusOf(reservation) === 'RESERVATION_FEES_PAID';
    const reason = reservation
      ? hasSchedule
        ? 'ALREADY_RESERVED'
        : 'OWE_LAST_RESERVATION_FEES'
      : (registration.obstacle ?? (academy.closed ? 'INVALID_RESERVATION_PERIOD' : 'ACCEPTED'));
    response.json({
      data: {
        isValid: reason === 'ACCEPTED',
        reason,
        message: '',
        details: {
          hasSchedule,
          trainingSchedule: {
            sessions: reservation && hasSchedule ? sessionsOf(club(), request, reservation) : [],
          },
          academy: {
            academyId: academy.academyId,
            name: say(request, ...academy.name),
            imageFile: pictureAddress(request, picture),
          },
          memberRegistration: {
            memberName: say(request, ...player.name),
            fileNumber: player.membershipId.split('_')[1],
            currentLevel: say(request, ...level.name),
            branch: say(request, branch.title, branch.titleAr),
            memberId: player.memberId,
            branchId: registration.branchId,
            registrationId: registration.registrationId,
          },
          reservation: {
            fromDate: asValue(new Date()),
            currentLevelId: registration.levelId,
            academyReservationDateId: 1,
            leadTypeId: 1,
          },
        },
      },
    });
  });
};

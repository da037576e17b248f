import type { Request } from 'express';

import type { Club } from '../../club';
import { pictureAddress, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { bookingsOf, dayIn, originOf, type Reservation } from './bookings';
import type { Hours } from './catalogue';
import { branchesFor, named, nameOf } from './details';
import { familyOf } from './requests';

/** How far ahead the app's calendar reaches. */
const AHEAD = 90;

const ALL_DAY: Hours = { dayId: 0, fromHour: 8, fromMinute: 0, toHour: 23, toMinute: 0 };

/** When something takes place on a day; lockers show on the day from which they are let. */
export function hoursOn(club: Club, reservation: Reservation, day: string): Hours[] {
  const { from, to, groupId, assetId, slots } = reservation;
  if (day < from || day > to) return [];
  if (assetId) return day === from ? [ALL_DAY] : [];
  const group = originOf(club, reservation).offer.groups?.find(({ id }) => id === groupId);
  const dayId = new Date(`${day}T12:00:00`).getDay() + 1;
  return (group?.days ?? slots).filter(hours => hours.dayId === dayId);
}

function daysOf(club: Club, request: Request, family: Person[]) {
  const reservations = bookingsOf(club).reservations.filter(
    each => !each.isCanceled && family.includes(originOf(club, each).person),
  );
  return Array.from({ length: AHEAD + 1 }, (_, index) => dayIn(index)).flatMap(day =>
    // One entry for each of them, so that a busy day comes several times.
    reservations.flatMap(reservation => {
      const { offer, person, registration } = originOf(club, reservation);
      const hours = hoursOn(club, reservation, day);
      if (hours.length === 0) return [];
      const branch = branchesFor(person.country).find(({ id }) => id === registration.branchId);
      return {
        date: `${day}T00:00:00`,
        reservations: hours.map(({ fromHour, fromMinute, toHour, toMinute }) => ({
          day: { fromHour, fromMinute, toHour, toMinute },
          academy: { icon: iconAddress(request, offer.icon), ...named(offer.name) },
          branch,
          player: named(nameOf(person)),
        })),
      };
    }),
  );
}

export const iconAddress = (request: Request, icon: string) =>
  pictureAddress(request, `icons/${icon}-dark`);

export const calendar: AreaRoutes = ({ srs }, club) => {
  srs.get('/Reservation/Calendar', (request, response) => {
    const { fileNumber } = request.query;
    const family = fileNumber ? familyOf(club(), request, fileNumber) : [];
    response.json(daysOf(club(), request, family));
  });
};

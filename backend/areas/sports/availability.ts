import type { Club } from '../../club';
import { bookingsOf, dayIn } from './bookings';
import { offerOf, offers, type Court, type Hours } from './catalogue';

const OPENS = 8;
const CLOSES = 23;

const courts = new Map(offers.flatMap(({ courts = [] }) => courts.map(court => [court.id, court])));

/** Each branch has courts of its own; their ids say whose they are. */
export const courtAt = (id: string, branchId: number): string => `${id}@${branchId}`;
export const findCourt = (id: unknown): Court | undefined => courts.get(String(id).split('@')[0]);

const startOf = ({ fromHour, fromMinute }: Hours) => fromHour * 60 + fromMinute;
const endOf = ({ toHour, toMinute }: Hours) => toHour * 60 + toMinute;

const overlap = (one: Hours, other: Hours): boolean =>
  startOf(one) < endOf(other) && startOf(other) < endOf(one);

/** Other members play too: every hour has its chance of being taken, the same one all day long. */
function isTakenByOthers(courtId: string, day: string, hour: number): boolean {
  const seed = [...`${courtId} ${day} ${hour}`].reduce(
    (sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 997,
    7,
  );
  return seed % 10 < (hour >= 17 && hour < 21 ? 6 : 3);
}

/** The games that can still be booked at a court on a day, of so many minutes each. */
export function freeGames(club: Club, courtId: string, day: string, minutes: number): Hours[] {
  const booked = bookingsOf(club)
    .reservations.filter(({ from, isCanceled }) => from === day && !isCanceled)
    .flatMap(({ slots }) => slots.filter(slot => slot.courtId === courtId));
  const isPast = (start: number) => {
    const now = new Date();
    const today = dayIn(0);
    return day < today || (day === today && start <= now.getHours() * 60 + now.getMinutes());
  };
  const games: Hours[] = [];
  for (let start = OPENS * 60; start + minutes <= CLOSES * 60; start += minutes) {
    const end = start + minutes;
    const game = {
      dayId: new Date(`${day}T12:00:00`).getDay() + 1,
      fromHour: Math.floor(start / 60),
      fromMinute: start % 60,
      toHour: Math.floor(end / 60),
      toMinute: end % 60,
    };
    const isTaken =
      isPast(start) ||
      isTakenByOthers(courtId, day, game.fromHour) ||
      booked.some(other => overlap(game, other));
    if (!isTaken) games.push(game);
  }
  return games;
}

/** A coach's weekly hours at a court that nobody has booked. */
export function freeLessons(club: Club, courtId: unknown, coachId: unknown): Hours[] {
  const coach = findCourt(courtId)?.coaches.find(({ id }) => id === coachId);
  const booked = bookingsOf(club)
    .reservations.filter(({ isCanceled }) => !isCanceled)
    .flatMap(({ slots }) => slots.filter(slot => slot.coachId === coachId));
  return (coach?.hours ?? []).filter(
    hours => !booked.some(slot => slot.dayId === hours.dayId && overlap(hours, slot)),
  );
}

const LOCKERS = 24;
/** Every third locker has been let for the season. */
const isLet = (number: number) => number % 3 === 0;

/** The lockers of a size at a branch that are free; the option's id names both. */
export function freeLockers(club: Club, optionId: string): { id: string; serialNumber: string }[] {
  const [option, branchId] = optionId.split('@');
  const isKnown = offerOf(91)?.options.some(({ id }) => id === option);
  const taken = bookingsOf(club)
    .reservations.filter(({ isCanceled }) => !isCanceled)
    .map(({ assetId }) => assetId);
  return Array.from({ length: isKnown ? LOCKERS : 0 }, (_, index) => index + 1)
    .filter(number => !isLet(number))
    .map(number => ({
      id: `${optionId}#${number}`,
      serialNumber: `${option.endsWith('large') ? 'L' : 'S'}${branchId}${String(number).padStart(2, '0')}`,
    }))
    .filter(({ id }) => !taken.includes(id));
}

import type { Person } from '../../people';

const DAY = 24 * 60 * 60 * 1000;

/** Where and when the club goes, on a trip or to a camp. */
export interface Outing {
  /** From where, if not from Egypt. */
  country?: 'MU';
  /** In days from now; those that are over left before. */
  leavesIn: number;
  days: number;
}

export const outingsFor = <T extends Outing>(
  { country }: Person,
  outings: T[],
  { areOver }: { areOver: boolean },
): T[] =>
  outings.filter(
    ({ country: from = 'EG', leavesIn }) => from === country && leavesIn <= 0 === areOver,
  );

const timeOf = (days: number) => new Date(Date.now() + days * DAY).toISOString();

export const datesOf = ({ leavesIn, days }: Outing) => ({
  departureDate: timeOf(leavesIn),
  returnDate: timeOf(leavesIn + days - 1),
});

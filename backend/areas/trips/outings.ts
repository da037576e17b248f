import { timeIn } from '../../dates';
import type { Person } from '../../people';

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

export const datesOf = ({ leavesIn, days }: Outing) => ({
  departureDate: timeIn(leavesIn),
  returnDate: timeIn(leavesIn + days - 1),
});

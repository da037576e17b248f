import { dayKey } from '@/core/dates';
import { writeAmount, type Amount } from '@/core/money';
import { inLanguage, translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';

import type { Named, Trip } from './types';

export const nameOf = ({ nameEnglish, nameArabic }: Named = {}): string =>
  inLanguage(nameEnglish, nameArabic);

export const titleOf = ({ tripTitleEnglish, tripTitleArabic }: Partial<Trip> = {}): string =>
  inLanguage(tripTitleEnglish, tripTitleArabic);

/** Whether a search finds a title: the English one in any case, the Arabic one as it was typed. */
export const isFound = (query: string, english = '', arabic = ''): boolean =>
  !query ||
  english.toLowerCase().includes(query.toLowerCase()) ||
  arabic.toLowerCase().includes(query);

/** Trips with a stay are booked by rooms. The service writes their name with one m, and nothing else tells them. */
export const isStay = ({ tripType }: Partial<Trip>): boolean =>
  tripType?.nameEnglish === 'Accomodation';

export const kindOf = (trip: Trip): string =>
  !isRTL && isStay(trip) ? 'Accommodation' : nameOf(trip.tripType);

export const picturesOf = ({ tripPhoto = [] }: Partial<Trip>): string[] =>
  tripPhoto.map(({ tripPhoto1 }) => tripPhoto1);

/** "750 EGP", which no line breaks apart. */
export const price = (amount: Amount): string => `${writeAmount(amount)}\u00a0${translate('EGP')}`;

/** The day of a time as the service writes it. */
export const dayOf = (time = ''): string => time.slice(0, 10);

/** What is to come leads, the soonest first; then what is over, the latest first. */
export function comingFirst<T>(
  rows: readonly T[],
  datesOf: (row: T) => Pick<Trip, 'departureDate' | 'returnDate'> | undefined,
): T[] {
  const today = dayKey(new Date());
  const start = (row: T) => dayOf(datesOf(row)?.departureDate);
  const isOver = (row: T) => dayOf(datesOf(row)?.returnDate || start(row)) < today;
  const [coming, over] = [rows.filter(row => !isOver(row)), rows.filter(isOver)];
  return [
    ...coming.sort((one, other) => start(one).localeCompare(start(other))),
    ...over.sort((one, other) => start(other).localeCompare(start(one))),
  ];
}

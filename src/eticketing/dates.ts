import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

import { inOrder } from '@/core/texts';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The local calendar day as the service writes it, whatever the app's language: "2027-01-08". */
export const dayKey = (day: Date): string =>
  `${day.getFullYear()}-${twoDigits(day.getMonth() + 1)}-${twoDigits(day.getDate())}`;

/** A date of the service; one without a time is a local day too. */
export const readDate = (text: string): Date => parseISO(text);

/** "08-01-2027"; nothing for what is no date. */
export function shortDate(text: string | undefined): string {
  const date = readDate(text ?? '');
  return Number.isNaN(date.getTime()) ? '' : inOrder(format(date, 'dd-MM-yyyy'));
}

/** "Friday 08 January 2027". */
export const longDate = (day: Date): string => format(day, 'EEEE dd MMMM yyyy');

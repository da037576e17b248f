import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';

import { inOrder } from '@/core/texts';

/** "1/8/2027 12:00:00 AM", the month first. */
const AMERICAN = /^(\d{1,2})\/(\d{1,2})\/(\d{4})\b/;

/** A date of the service; one without a time is a local day too. */
export function readDate(text = ''): Date {
  const [, month, day, year] = AMERICAN.exec(text) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : parseISO(text);
}

export const isDayOver = (day: Date): boolean => day < startOfDay(new Date());

/** "08-01-2027"; nothing for what is no date. */
export function shortDate(text: string | undefined): string {
  const date = readDate(text);
  return !isValid(date) ? '' : inOrder(format(date, 'dd-MM-yyyy'));
}

/** "Friday 08 January 2027". */
export const longDate = (day: Date): string =>
  isValid(day) ? format(day, 'EEEE dd MMMM yyyy') : '';

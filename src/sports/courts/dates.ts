import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

import { dayKey } from '@/core/dates';

/** Games can be booked for today and the two weeks after it. */
const DAYS = 15;

export interface DateEntry {
  weekday: string;
  day: string;
  /** What the server is told: a moment in UTC whose date is the day's. */
  value: string;
}

export const dateEntries = (now = new Date()): DateEntry[] =>
  Array.from({ length: DAYS }, (_, offset) => {
    const date = addDays(now, offset);
    const day = dayKey(date);
    const moment = date.toISOString();
    return {
      weekday: format(date, 'EEE'),
      day: format(date, 'd'),
      // Around midnight it is another day in UTC than here.
      value: moment.startsWith(day) ? moment : `${day}T00:00:00.000Z`,
    };
  });

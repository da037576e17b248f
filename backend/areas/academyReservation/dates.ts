import { format } from 'date-fns/format';
import type { Request } from 'express';

import { say } from '../../http';

const write = (request: Request, options: Intl.DateTimeFormatOptions) => {
  const format = new Intl.DateTimeFormat(say(request, 'en-GB', 'ar-EG-u-nu-latn'), options);
  return (date: Date) => format.format(date);
};

export const writeDay = (request: Request) =>
  write(request, { day: 'numeric', month: 'long', year: 'numeric' });

export const writeMonth = (request: Request) => write(request, { month: 'long', year: 'numeric' });

/** By its number; Sunday is 0. */
export const writeWeekDay = (request: Request) => {
  const format = write(request, { weekday: 'long' });
  // The 4th of January 2026 was a Sunday.
  return (weekDay: number) => format(new Date(2026, 0, 4 + weekDay));
};

/** "17:30" as people say it. */
export const writeTime = (request: Request) => {
  const format = write(request, { hour: 'numeric', minute: '2-digit', hour12: true });
  return (time: string) => {
    const [hours, minutes] = time.split(':').map(Number);
    return format(new Date(2026, 0, 1, hours, minutes));
  };
};

/** A day as the app sends it back: "2026-09-01". */
export const asValue = (date: Date): string => format(date, 'yyyy-MM-dd');

/** The first days of the three months after a date, which is when groups start. */
export const startsAfter = (from: Date): Date[] =>
  [1, 2, 3].map(months => new Date(from.getFullYear(), from.getMonth() + months, 1));

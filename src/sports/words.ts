import { inLanguage, translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';

import type { SrsValidationError } from './records';

interface Named {
  name?: string;
  nameArabic?: string;
}

export const nameOf = ({ name, nameArabic }: Named = {}): string => inLanguage(name, nameArabic);

export interface ErrorSummary {
  text: string;
  /** The route that resolves it. */
  action?: string;
}

/** What to say of the server's objections: the first one that can be resolved, else all of them. */
export function summaryOf(errors: SrsValidationError[] = []): ErrorSummary | undefined {
  const textOf = ({ message, messageArabic }: SrsValidationError) =>
    inLanguage(message, messageArabic);
  const resolvable = errors.find(({ action }) => action);
  if (resolvable) return { text: textOf(resolvable), action: resolvable.action };
  const text = errors.map(textOf).filter(Boolean).join('\r\n');
  return text ? { text } : undefined;
}

/** A text as the beginning of a line; some stand within sentences elsewhere. */
export const beginLine = (key: string): string => {
  const text = translate(key);
  return text.charAt(0).toUpperCase() + text.slice(1);
};

const [AM, PM] = isRTL ? ['صباحًا', 'مساءً'] : ['AM', 'PM'];

const isWithin = (value: unknown, end: number): value is number =>
  typeof value === 'number' && value >= 0 && value < end;

/** "9:05 AM" */
export function convertTo12HourFormat(hours: number, minutes: number): string {
  if (!isWithin(hours, 24) || !isWithin(minutes, 60)) return 'Invalid input';
  return `${hours % 12 || 12}:${String(minutes).padStart(2, '0')} ${hours < 12 ? AM : PM}`;
}

interface Hours {
  fromHour: number;
  fromMinute: number;
  toHour: number;
  toMinute: number;
}

/** When something begins and ends. */
export const writeHours = ({ fromHour, fromMinute, toHour, toMinute }: Hours): [string, string] => [
  convertTo12HourFormat(fromHour, fromMinute),
  convertTo12HourFormat(toHour, toMinute),
];

// With the digits of the rest of the screen.
const LOCALE = isRTL ? 'ar-EG-u-nu-latn' : 'en-US';

/** "Friday, January 8, 2027" */
export const DateViewer = (date: Date): string =>
  date.toLocaleDateString(LOCALE, {
    weekday: 'long',
    year: 'numeric',
    month: 'long',
    day: 'numeric',
  });

/** "08/01/2027", in the order in which the club's countries write it. */
export const shortDate = (date: Date): string => date.toLocaleDateString(isRTL ? LOCALE : 'en-GB');

/** Some of the server's times are in UTC without saying so. */
export const convertUTCDateToLocalDate = (text: string): Date =>
  new Date(/T[\d:.]+$/.test(text) ? `${text}Z` : text);

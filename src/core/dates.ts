import { setDefaultOptions } from 'date-fns/setDefaultOptions';

import { Languages } from './enums';

/** From now on `format` of date-fns writes the names of days and months in the language. */
export async function setDateLanguage(language: Languages): Promise<void> {
  // English is what the library speaks by itself.
  const locale = language === Languages.AR ? (await import('date-fns/locale/ar')).ar : undefined;
  setDefaultOptions({ locale });
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The local day of a time, in Western digits whatever the app speaks: "2027-01-08". */
export function dayKey(time: Date | number): string {
  const day = new Date(time);
  return `${day.getFullYear()}-${twoDigits(day.getMonth() + 1)}-${twoDigits(day.getDate())}`;
}

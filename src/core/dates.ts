import { setDefaultOptions } from 'date-fns/setDefaultOptions';

import { Languages } from './enums';

/** From now on `format` of date-fns writes the names of days and months in the language. */
export async function setDateLanguage(language: Languages): Promise<void> {
  // English is what the library speaks by itself.
  const locale = language === Languages.AR ? (await import('date-fns/locale/ar')).ar : undefined;
  setDefaultOptions({ locale });
}

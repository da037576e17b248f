import { createContext } from 'react';

import { Countries, Languages } from './enums';

export interface LanguageContext {
  language: Languages;
  /** Keeps the language and starts the app again in it. */
  setLanguage(language: Languages): Promise<void>;
}

export interface CountryContext {
  country: Countries | undefined;
  /** Keeps the country and starts the app again there, in English. */
  setCountry(country: Countries): Promise<void>;
}

const DEFAULT_LANGUAGE_CODE = Languages.EN;
const DEFAULT_COUNTRY = Countries.EGYPT;

export const Settings = {
  DEFAULT_LANGUAGE_CODE,
  DEFAULT_COUNTRY,
  APP_LANGUAGE_CONTEXT: createContext<LanguageContext>({
    language: DEFAULT_LANGUAGE_CODE,
    setLanguage: async () => {},
  }),
  APP_COUNTRY_CONTEXT: createContext<CountryContext>({
    country: DEFAULT_COUNTRY,
    setCountry: async () => {},
  }),
  ASYNC_STORAGE_KEYS: {
    translations: 'translations',
    language: 'languageCode',
    country: 'country',
  },
  /** Prefix of the key that remembers, for each app version, that a guest has seen its notes. */
  SEEN_RELEASE_NOTES: 'SEEN_RELEASE_NOTES',
} as const;

import { getLocales } from 'expo-localization';

/** The two-letter code of the language that the phone's owner prefers. */
export const deviceLanguage = (): string | null => getLocales()[0]?.languageCode ?? null;

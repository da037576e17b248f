import { parseArabic } from './parseArabic';

/** Without accents, letter cases and Arabic digits, so that a search finds whatever way a text is written. */
export const plain = (text: string): string =>
  parseArabic(text).normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

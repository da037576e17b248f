import { deviceLanguage } from './locale';

/**
 * The browser kit always reports left to right, so the direction is taken from the stored language
 * before anything is laid out, and told to the document, which flips the layout.
 */
function storedLanguage(): string | null {
  try {
    return globalThis.localStorage.getItem('languageCode');
  } catch {
    // A browser may keep pages from storing anything.
    return null;
  }
}

export const isRTL = (storedLanguage() ?? deviceLanguage()) === 'ar';

export const TEXT_START = isRTL ? 'right' : 'left';
export const TEXT_END = isRTL ? 'left' : 'right';
export const INPUT_START = TEXT_START;

globalThis.document?.documentElement.setAttribute('dir', isRTL ? 'rtl' : 'ltr');
globalThis.document?.documentElement.setAttribute('lang', isRTL ? 'ar' : 'en');

/** The stored language decides at the next start. */
export function setLayoutDirection(_rtl: boolean): void {}

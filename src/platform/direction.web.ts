/**
 * The browser kit always reports left to right, so the direction is taken from the stored language
 * before anything is laid out, and told to the document, which flips the layout.
 */
const stored = globalThis.localStorage?.getItem('languageCode');
const language = stored ?? (globalThis.navigator?.language ?? 'en').slice(0, 2);

export const isRTL = language === 'ar';

export const TEXT_START = isRTL ? 'right' : 'left';
export const TEXT_END = isRTL ? 'left' : 'right';

globalThis.document?.documentElement.setAttribute('dir', isRTL ? 'rtl' : 'ltr');
globalThis.document?.documentElement.setAttribute('lang', isRTL ? 'ar' : 'en');

/** The stored language decides at the next start. */
export function setLayoutDirection(_rtl: boolean): void {}

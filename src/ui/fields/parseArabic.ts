/** Marks of the reading direction, which phones put around numbers that are copied. */
const UNSEEN = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/** Turns the digits of Arabic and Persian keypads into ASCII digits and leaves the rest that is seen as it is. */
export const parseArabic = (text: string): string =>
  text
    .replace(UNSEEN, '')
    .replace(/[\u0660-\u0669\u06F0-\u06F9]/g, digit => String(digit.charCodeAt(0) & 0xf));

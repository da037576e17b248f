const UNSEEN = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/** Phones put marks of the reading direction around numbers that are copied; nobody sees them in a field. */
export const withoutMarks = (text: string): string => text.replace(UNSEEN, '');

/** Turns the digits of Arabic and Persian keypads into ASCII digits and leaves the rest that is seen as it is. */
export const parseArabic = (text: string): string =>
  withoutMarks(text).replace(/[\u0660-\u0669\u06F0-\u06F9]/g, digit =>
    String(digit.charCodeAt(0) & 0xf),
  );

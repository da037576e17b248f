/** Turns the digits of Arabic and Persian keypads into ASCII digits and leaves the rest as it is. */
export const parseArabic = (text: string): string =>
  text.replace(/[\u0660-\u0669\u06F0-\u06F9]/g, digit => String(digit.charCodeAt(0) & 0xf));

import type { Countries } from '@/core/enums';

export type PhoneRegion = `${Countries}`;

const CALLING_CODES: Record<PhoneRegion, string> = { EG: '+20', KE: '+254', MU: '+230' };

export const callingCodeOf = (region: PhoneRegion): string => CALLING_CODES[region];

/** The typed number as it follows the calling code: without blanks and one leading 0. */
export const trimMobileNumber = (typed: string): string =>
  typed.replace(/[\s()-]/g, '').replace(/^0/, '');

/** An Egyptian number as people type it. */
export const PHONENUMBER_REGEX = /^0\d{10}$/;
/** Address books keep most Egyptian numbers with their country's code, which people leave out. */
export const withoutEgyptsCode = (digits: string): string =>
  digits.replace(/^(00)?2(?=01\d{9}$)/, '');
/** A Kenyan number with its country's code. */
export const KENYA_PHONENUMBER_REGEX = /^254[0-9]{9}$/;

/** A national id has no fewer characters. */
export const NATIONAL_ID_LENGTH = 14;

/** Those of Mauritius begin with a letter, which a number pad doesn't have. */
export const nationalIdKeypad = (country: Countries | undefined) =>
  country === 'MU' ? 'default' : 'numeric';

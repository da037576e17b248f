// The smaller tables of the package take numbers of carriers that don't exist.
import { getCountryCallingCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

import type { Countries } from '@/core/enums';

export type PhoneRegion = `${Countries}`;

/** With its plus sign. */
export const callingCodeOf = (region: PhoneRegion): string => `+${getCountryCallingCode(region)}`;

/** The calling code of a number written with its plus sign; none when there is no such number. */
export function callingCodeIn(number: string): string | undefined {
  const parsed = parsePhoneNumberFromString(number);
  return parsed?.isValid() ? `+${parsed.countryCallingCode}` : undefined;
}

/** Judges the number as it was typed; text that is no number at all isn't valid either. */
export const isValidPhoneNumber = (number: string, region?: PhoneRegion): boolean =>
  parsePhoneNumberFromString(number, region)?.isValid() ?? false;

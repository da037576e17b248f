// Screens that judge numbers load `withPhoneLibrary`.
import { phoneLibrary } from '@/ui/fields/phoneLibrary';

import type { PhoneRegion } from './phoneNumbers';

/** The calling code of a number written with its plus sign; none when there is no such number. */
export function callingCodeIn(number: string): string | undefined {
  const parsed = phoneLibrary().parsePhoneNumberFromString(number);
  return parsed?.isValid() ? `+${parsed.countryCallingCode}` : undefined;
}

/** Judges the number as it was typed; text that is no number at all isn't valid either. */
export const isValidPhoneNumber = (number: string, region?: PhoneRegion): boolean =>
  phoneLibrary().parsePhoneNumberFromString(number, region)?.isValid() ?? false;

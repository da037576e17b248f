import { translate } from '@/core/texts';
import type { PhoneContact } from '@/platform/contacts';
import { parseArabic } from '@/ui/fields/parseArabic';

/** A contact can be referred only by a phone number. */
export const filterValidContacts = ({ phoneNumbers }: PhoneContact): boolean =>
  phoneNumbers.length > 0;

export const formulateName = (contact: PhoneContact): string =>
  [contact.givenName, contact.middleName, contact.familyName]
    .map(part => part?.trim())
    .filter(Boolean)
    .join(' ') ||
  contact.phoneNumbers[0]?.number ||
  translate('NO_NAME');

const EGYPTIAN_MOBILE = /^01[0125].{8}$/;

/** An Egyptian mobile number gets its country code; others lose only what can't be seen. */
export function fixMobilePhone(number: string): string {
  const compact = parseArabic(number).replace(/\s/g, '');
  return EGYPTIAN_MOBILE.test(compact) ? `+2${compact}` : compact;
}

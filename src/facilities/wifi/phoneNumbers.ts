// Screens that judge numbers load `withPhoneLibrary`.
import { isValidPhoneNumber } from '@/account/phoneValidity';

/** Whose number a package is billed to. */
export enum PhoneNumberType {
  MY_NUMBER = 'My Number',
  OTHER_NUMBER = 'Other Number',
}

/** With the leading 0 of the typed number it makes Egypt's calling code. */
export const CALLING_CODE = '+2';

export const validatePhoneNumber = (callingCode: string, number: string): boolean =>
  isValidPhoneNumber(callingCode + number, 'EG');

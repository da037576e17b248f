// Screens that judge numbers load `withPhoneLibrary`.
import { isValidPhoneNumber } from '@/account/phoneNumber/phoneValidity';

/** Whose phone an internet package is about. */
export enum PhoneNumberType {
  MY_NUMBER = 'My Number',
  OTHER_NUMBER = 'Other Number',
}

/** With the leading 0 of the typed number it makes Egypt's calling code. */
export const CALLING_CODE = '+2';

const validatePhoneNumber = (callingCode: string, number: string): boolean =>
  isValidPhoneNumber(callingCode + number, 'EG');

/** Whether the choice is made, and the number of another phone complete. */
export const isChosen = (method: PhoneNumberType | undefined, number: string): boolean =>
  method === PhoneNumberType.OTHER_NUMBER
    ? validatePhoneNumber(CALLING_CODE, number)
    : method !== undefined;

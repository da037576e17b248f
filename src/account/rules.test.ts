import { loadPhoneLibrary } from '@/ui/fields/phoneLibrary';

import { leadFormErrors } from './leads/leadForm';
import { getFilledPercentage } from './limitedAccess/limitedAccess';
import { fixMobilePhone, formulateName } from './member/contacts';
import { memberStore } from './member/MemberStore';
import { getUserData } from './onlineOrdering';
import { trimMobileNumber } from './phoneNumber/phoneNumbers';
import { isValidPhoneNumber } from './phoneNumber/phoneValidity';
import { isDeletionRequested } from './profile/deletionPage';

beforeAll(loadPhoneLibrary);

test.each([
  ['0100 123 4567', '+201001234567'],
  ['0130 123 4567', '01301234567'],
  ['+20 100 123 4567', '+201001234567'],
  ['\u202a+20\u00a0100 123 4567\u202c', '+201001234567'],
  ['٠١٠٠ ١٢٣ ٤٥٦٧', '+201001234567'],
])('a referred number %s is sent as %s', (typed, sent) => {
  expect(fixMobilePhone(typed)).toBe(sent);
});

test('a contact goes by its names, else by its number', () => {
  const phoneNumbers = [{ number: '0100' }];
  expect(formulateName({ givenName: 'Amr', familyName: 'Nagy', phoneNumbers })).toBe('Amr Nagy');
  expect(formulateName({ givenName: ' ', phoneNumbers })).toBe('0100');
  expect(formulateName({ phoneNumbers: [] })).toBe('No Name');
});

test.each([
  [' 01001234567 ', true, '1001234567'],
  ['0100 123 4567', true, '1001234567'],
  ['1001234567', true, '1001234567'],
  ['01301234567', false, '1301234567'],
  ['', false, ''],
  ['abc', false, 'abc'],
])('the new number "%s": valid %s, sent as %s', (typed, isValid, sent) => {
  expect(isValidPhoneNumber(`+20${typed}`, 'EG')).toBe(isValid);
  expect(trimMobileNumber(typed)).toBe(sent);
});

test.each([
  ['', 'PHONE_REQUIRED'],
  ['0100123456', 'PHONE_INVALID'],
  ['01301234567', 'PHONE_INVALID'],
  ['+201001234567', 'PHONE_INVALID'],
  ['01501234567', undefined],
])('the phone number "%s" of a lead: %s', (phone, error) => {
  expect(leadFormErrors({ name: 'Mona', phone, terms: true }).phone).toBe(error);
});

test.each([
  ['https://club.example/userDeleteRequest?success=true', true],
  ['https://club.example/userDeleteRequest?success=false', false],
  ['https://club.example/success=true', false],
  ['about:blank', false],
  ['no address', false],
])('the deletion page at %s: done %s', (address, isDone) => {
  expect(isDeletionRequested(address)).toBe(isDone);
});

test('the days left are measured against the limit that applies', () => {
  memberStore.user = { remainingDays: 15 };
  expect(getFilledPercentage()).toBe(50);
  memberStore.user = { remainingDays: 15, kycFilled: true };
  expect(getFilledPercentage()).toBe(25);
  memberStore.user = { remainingDays: 7, kycFilled: true, kycStatus: 'Request Resent' };
  expect(getFilledPercentage()).toBe(50);
});

test('online ordering gets the name split and every field filled', () => {
  memberStore.user = { firstName: 'Karim Adel Mansour', favoriteBranch: { occupancyRate: 0 } };
  expect(getUserData()).toMatchObject({
    firstName: 'Karim',
    lastName: 'Adel Mansour',
    email: null,
    favoriteBranch: { branchId: null, occupancyRate: null, title: '' },
  });
  memberStore.user = { firstName: 'Karim' };
  expect(getUserData().lastName).toBe('Karim');
  memberStore.user = undefined;
  expect(getUserData).toThrow();
});

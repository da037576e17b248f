import { Countries } from '@/core/enums';
import { loadPhoneLibrary } from '@/ui/fields/phoneLibrary';

import { callingBranch, numberToCall, phoneExists } from './callBack';

beforeAll(loadPhoneLibrary);

test.each([
  ['+20', '01001234567', true],
  ['+20', '1001234567', true],
  ['+20', '0100', false],
  ['+20', '0100 123 4567', undefined],
  ['+20', '0', undefined],
  ['+20', '', undefined],
  ['+230', '52512345', true],
])('%s and "%s" typed: a number that exists? %s', (callingCode, typed, exists) => {
  expect(phoneExists(callingCode, typed)).toBe(exists);
});

test('one leading zero goes where the calling code stands', () => {
  expect(numberToCall('+20', '01001234567')).toBe('+201001234567');
  expect(numberToCall('+20', '1001234567')).toBe('+201001234567');
});

test('in Kenya the last branch of the country calls back, elsewhere the chosen one', () => {
  const branches = [2, 2, 1, undefined].map((countryId, index) => ({
    branchId: index,
    tvkBranchId: 100 + index,
    title: '',
    availableCountries: countryId ? [{ countryId }] : [],
  }));
  expect(callingBranch(Countries.KENYA, branches, undefined)).toBe(101);
  expect(callingBranch(Countries.KENYA, branches.slice(2), undefined)).toBeUndefined();
  expect(callingBranch(Countries.EGYPT, branches, 102)).toBe(102);
  expect(callingBranch(Countries.EGYPT, branches, undefined)).toBeUndefined();
});

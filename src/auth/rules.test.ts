import { Countries } from '@/core/enums';

import { canLogIn, getCountryPlaceholder, isSequenceNumber } from './membership';
import { canChangeTo, canRegisterWith, canResetTo, PASSWORD_RULES } from './passwordRules';

test.each([
  [Countries.EGYPT, '123'],
  [Countries.KENYA, 'KEN123'],
  [Countries.MAURITIUS, 'TVQ123'],
])('a membership number of %s is sent as %s', (country, expected) => {
  expect(`${getCountryPlaceholder(country)}123`).toBe(expected);
});

test.each([
  ['1', true],
  ['12', true],
  ['', false],
  ['1a', false],
  [' 1', false],
  ['1\n', false],
  ['١', false],
])('the sequence number %j is valid: %s', (text, expected) => {
  expect(isSequenceNumber(text)).toBe(expected);
});

test.each([
  [{ membershipNumber: '123', sequenceNumber: '1', password: 'secret' }, true],
  [{ membershipNumber: '123', sequenceNumber: '1', password: 'secre' }, false],
  [{ membershipNumber: '', sequenceNumber: '1', password: 'secret' }, false],
  [{ membershipNumber: '123', sequenceNumber: '1a', password: 'secret' }, false],
])('signing in with %j is possible: %s', (form, expected) => {
  expect(canLogIn(form)).toBe(expected);
});

// What a form accepts must be enough for the sign-in form too.
test.each([
  // password, rules passed, registration, recovery, change
  ['Club1234', [true, true, true], true, true, true],
  ['Club123', [false, true, true], true, true, false],
  ['abc', [false, true, true], false, false, false],
  ['12345678', [true, false, true], true, false, false],
  ['كلمةسرية', [true, false, true], true, false, false],
  ['aaaaaaa1', [true, true, false], true, false, false],
  ['', [false, false, false], false, false, false],
])('the password %j', (password, rules, registers, resets, changes) => {
  expect(PASSWORD_RULES.map(({ isMatch }) => isMatch(password))).toEqual(rules);
  expect(canRegisterWith(password, password)).toBe(registers);
  expect(canResetTo(password, password)).toBe(resets);
  expect(canChangeTo(password, password)).toBe(changes);
  for (const accepts of [canRegisterWith, canResetTo, canChangeTo]) {
    expect(accepts(password, `${password}x`)).toBe(false);
  }
});

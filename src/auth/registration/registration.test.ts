import { codeMethods } from './registration';

jest.mock('@/platform/pictures', () => ({}));

const ONE = ['+2010'];
const TWO = ['+2010', '+2011'];
const NONE = [''];

test.each([
  // numbers on file, second method, registered, membership; the ways to get the code
  [TWO, 'NationalID', false, '1005', ['first', 'second', 'other']],
  [ONE, undefined, false, 'TVQ3001', ['first', 'other']],
  [['', '+2011'], 'NationalID', false, '1005', ['second', 'other']],
  [TWO, 'NationalID', true, '1005', ['first', 'second']],
  [ONE, 'NationalID', false, 'KEN2001', ['first']],
  [NONE, 'Passport', false, '1005', ['other']],
  [NONE, 'Passport', true, '1005', []],
  [NONE, undefined, false, '1005', []],
])(
  'numbers %j, second method %s, registered %s, membership %s',
  (phoneNumbers, secondAuthMethod, registered, membershipId, methods) => {
    const membership = { phoneNumbers, secondAuthMethod, registered, membershipId };
    expect(codeMethods(membership)).toEqual(methods);
  },
);

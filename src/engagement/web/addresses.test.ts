import { getBrelioURI, isOutside, isWebAddress } from './addresses';

const BASE = 'https://www.fans.example/app';
const member = {
  firstName: 'Mona & #1 سارة',
  membershipId: '1001_1',
  phoneNumber: '+20100',
  email: 'mona@www.example',
};

test('a name can’t add anything to the address of the fans’ app', () => {
  const { searchParams, hash } = new URL(getBrelioURI(BASE, 'phone', member).replace('+', '%2B'));
  expect(Object.fromEntries(searchParams)).toEqual({
    user_name: member.firstName,
    user_uuid: '1001_1',
    user_phone: '+20100',
    user_email: member.email,
    device_uuid: 'phone',
  });
  expect(hash).toBe('');
  expect(getBrelioURI(BASE, 'phone')).toBe(
    `${BASE}?user_name=guest&user_uuid=guest&device_uuid=phone`,
  );
});

test.each([
  [getBrelioURI(BASE, 'phone', member), false],
  [`${BASE}/match`, false],
  ['https://www.fans.example/match', false],
  ['https://www.fans.example.org/', true],
  ['https://www.shop.example/', true],
  ['https://club.example/?from=www.fans.example', false],
])('%s leads out of it: %s', (address, leadsOut) => {
  expect(isOutside(address, BASE)).toBe(leadsOut);
});

test.each(['javascript:alert(1)', 'file:///etc', 'intent://x'])('%s is no page', address => {
  expect(isWebAddress(address)).toBe(false);
});

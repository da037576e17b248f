import { Endpoints } from '@/core/api/endpoints';
import { academiesEndpoints } from '@/academies/endpoints';
import { contentEndpoints } from '@/content/endpoints';
import { engagementEndpoints } from '@/engagement/endpoints';
import { eticketingEndpoints } from '@/eticketing/endpoints';
import { facilitiesEndpoints } from '@/facilities/endpoints';
import { loyaltyEndpoints } from '@/loyalty/endpoints';
import { paymentsEndpoints } from '@/payments/endpoints';
import { sportsEndpoints } from '@/sports/endpoints';
import { tripsEndpoints } from '@/trips/endpoints';

const tables = [
  Endpoints,
  academiesEndpoints,
  contentEndpoints,
  engagementEndpoints,
  eticketingEndpoints,
  facilitiesEndpoints,
  loyaltyEndpoints,
  paymentsEndpoints,
  sportsEndpoints,
  tripsEndpoints,
];

const builders = tables
  .flatMap(Object.entries<unknown>)
  .filter(([, entry]) => typeof entry === 'function') as [string, (...ids: unknown[]) => string][];

/** What is left of an address when typed texts are taken out of it. */
const operationOf = (address: string) => {
  const { pathname, search } = new URL(address, 'https://club.example');
  return [pathname.split('/').length, [...new URLSearchParams(search).keys()]];
};

test('ordinary ids come out unchanged, in their place', () => {
  expect(academiesEndpoints.getSportReservationDetailsWithInstallments('1001_1', 7)).toBe(
    'sportReservation/members/1001_1/reservations/7/',
  );
  expect(tripsEndpoints.getMemberTeams('1001_1', 5)).toBe(
    '/Travel/api/CampReservation/GetMemberAvailableTeams/5/1001_1',
  );
  expect(loyaltyEndpoints.isValidCustomer('KEN2001_1', '123456')).toBe(
    'Points/api/Customer/IsValid?otp=123456&fileNumber=KEN2001_1',
  );
});

test('parts of a query that nobody gives are left out', () => {
  expect(paymentsEndpoints.getMemberPayments('1001_1')).toBe(
    '/Payment/GetMemberPayments?fileNumber=1001_1',
  );
  expect(paymentsEndpoints.getMemberPayments('1001_1', 0, 2)).toMatch(/=1001_1&paymentMethod=2$/);
  expect(academiesEndpoints.getFormAcadmies(1, 2)).toMatch(/academy-types\?$/);
});

test('no typed text reaches another operation', () => {
  for (const typed of [
    'a/b',
    '../me',
    '..%2fme',
    'a?b=c',
    'a&b=c',
    'a#b',
    'a b',
    'é',
    '\\..\\me',
  ]) {
    for (const [name, build] of builders) {
      const ids = Array<string>(build.length || 3).fill(typed);
      const ordinary = operationOf(build(...ids.map(() => 'x')));
      expect([name, ...operationOf(build(...ids))]).toEqual([name, ...ordinary]);
    }
  }
});

test.each(['.', '..'])('"%s" is refused as a part of a path', typed => {
  expect(() => facilitiesEndpoints.getBranch(typed)).toThrow();
  expect(() => academiesEndpoints.levels(1, typed)).toThrow();
  expect(academiesEndpoints.getMember(typed)).toMatch(/membershipId=\.+$/);
});

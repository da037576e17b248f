import fs from 'node:fs';
import path from 'node:path';

import { academiesEndpoints } from '@/academies/endpoints';
import { loyaltyEndpoints } from '@/loyalty/endpoints';
import { paymentsEndpoints } from '@/payments/endpoints';
import { tripsEndpoints } from '@/trips/endpoints';

type PathBuilder = (...ids: string[]) => string;

const SOURCES = path.join(__dirname, '..');

/** Those of every table in an `endpoints` file or folder. */
const builders = (fs.readdirSync(SOURCES, { recursive: true }) as string[])
  .filter(file => /\bendpoints(\.ts|\/\w+\.ts)$/.test(file))
  .flatMap(file => Object.values<object>(jest.requireActual(path.join(SOURCES, file))))
  .flatMap(table => Object.entries(table) as [string, unknown][])
  .filter((entry): entry is [string, PathBuilder] => typeof entry[1] === 'function');

/** The address that comes of one typed text in the place of every id. */
const addressOf = (build: PathBuilder, typed: string) =>
  new URL(build(...Array<string>(9).fill(typed)), 'https://club.example');

/** What is left of it without the typed texts. */
const operationOf = (build: PathBuilder, typed: string) => {
  const { pathname, searchParams } = addressOf(build, typed);
  return [pathname.split('/').length, [...searchParams.keys()]];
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
      expect([name, operationOf(build, typed)]).toEqual([name, operationOf(build, 'x')]);
    }
  }
});

test.each(['.', '..'])('"%s" is refused as a part of a path', typed => {
  const accepts = ([, build]: (typeof builders)[number]) => {
    try {
      return !!addressOf(build, typed);
    } catch {
      return false;
    }
  };
  const withIdInPath = builders.filter(([, build]) =>
    /\/x(\/|$)/.test(addressOf(build, 'x').pathname),
  );
  expect(withIdInPath.filter(accepts)).toEqual([]);
});

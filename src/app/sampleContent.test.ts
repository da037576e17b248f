import { getScreenCountries } from '@/navigation/routeTable';
import { testBackend } from '~backend/testing';

import '.';

const backend = testBackend();

const screens = [
  ['EG', 'HOME_SCREEN_MEMBER', '1001_1'],
  ['EG', 'OTHER_BENFITS_CUSTOM_SCREEN', '1001_1'],
  ['EG', 'HOME_SCREEN_NON_MEMBER'],
  ['EG', 'LEAD_CUSTOM_SCREEN'],
  ['KE', 'KEN_HOME_SCREEN_MEMBER', 'KEN2001_1'],
  ['KE', 'KENYA_MEMBER_INFO_CUSTOM_SCREEN', 'KEN2001_1'],
  ['KE', 'KEN_HOME_SCREEN_NON_MEMBER'],
  ['MU', 'MAURITIUS_CUSTOM_SCREEN_MEMBERS', 'TVQ3001_1'],
  ['MU', 'MAURITIUS_CUSTOM_SCREEN_NONMEMBERS'],
];

/** The routes that a screen names, those of widgets within widgets too. */
const routesIn = (screen: string) =>
  [...screen.replaceAll('\\', '').matchAll(/edirect":"(\w+)"/g)].map(([, route]) => route);

test.each(screens)('whatever is pressed in %s on %s opens a screen', async (country, name, id) => {
  const { club, url } = backend();
  const person = id ? club.person(id) : undefined;
  const answer = await fetch(
    `${url}/main/api/v1/custom-screens/${name}?availableCountries=${country}`,
    { headers: person && { authorization: `Bearer ${club.signIn(person).accessToken}` } },
  );
  const routes = routesIn(await answer.text());
  expect(routes.length).toBeGreaterThan(2);
  const missing = routes.filter(route => !getScreenCountries(route).some(each => each === country));
  expect(missing).toEqual([]);
});

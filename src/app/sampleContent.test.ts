import { getScreenCountries, addScreens } from '@/navigation/routeTable';
import * as egypt from '~backend/areas/home/egypt';
import * as everywhere from '~backend/areas/home/everywhere';
import * as kenya from '~backend/areas/home/kenya';
import { layOut, type ScreenText, type Writer } from '~backend/areas/home/layout';
import * as mauritius from '~backend/areas/home/mauritius';

import { areas } from './areas';

areas.forEach(addScreens);

const { offlineMembers, velkoraNoPoints, velkoraWithPoints } = everywhere;
const countries: [Writer['country'], Record<string, ScreenText>][] = [
  ['EG', { ...egypt, offlineMembers, velkoraNoPoints, velkoraWithPoints }],
  ['KE', kenya],
  ['MU', { ...mauritius, offlineMembers, velkoraNoPoints, velkoraWithPoints }],
];
const screens = countries.flatMap(([country, texts]) =>
  Object.entries(texts).map(([name, text]) => ({ country, name, text })),
);

/** The routes that a screen names, those of widgets within widgets too. */
const routesIn = (screen: object) =>
  [
    ...JSON.stringify(screen)
      .replaceAll('\\', '')
      .matchAll(/edirect":"(\w+)"/g),
  ].map(([, route]) => route);

test.each(screens)('in $country, all that $name leads to has a screen', ({ country, text }) => {
  const name = (english: string) => english;
  const writer = { country, say: name, picture: name, figure: name, icon: name, day: String };
  const routes = routesIn(layOut(text(writer)));
  expect(routes).not.toHaveLength(0);
  const hasScreen = (route: string) => getScreenCountries(route).some(each => each === country);
  expect(routes.filter(route => !hasScreen(route))).toEqual([]);
});

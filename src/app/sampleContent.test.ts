import { waitFor } from '@testing-library/dom';

import { memberStore } from '@/account/member/MemberStore';
import type { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { routeTable } from '@/core/services';
import { notifactionNavigation } from '@/home/notifications/routing';
import { openFromOutside } from '@/navigation/links/openFromOutside';
import { getScreenCountries, addScreens } from '@/navigation/routeTable';
import * as egypt from '~backend/areas/home/egypt';
import * as everywhere from '~backend/areas/home/everywhere';
import * as kenya from '~backend/areas/home/kenya';
import { layOut, type ScreenText, type Writer } from '~backend/areas/home/layout';
import * as mauritius from '~backend/areas/home/mauritius';
import { guestStories, memberStories } from '~backend/areas/notifications/stories';
import { branches } from '~backend/branches';

import { areas } from './areas';

areas.forEach(addScreens);
routeTable.fill({ getScreenCountries, openFromOutside });

const { offlineMembers, accountControlMain, velkoraNoPoints, velkoraWithPoints } = everywhere;
const shared = { offlineMembers, accountControlMain, velkoraNoPoints, velkoraWithPoints };
const countries: [Writer['country'], Record<string, ScreenText>][] = [
  ['EG', { ...egypt, ...shared }],
  ['KE', kenya],
  ['MU', { ...mauritius, ...shared }],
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

const told = [
  { reader: 'a member', stories: memberStories },
  { reader: 'a guest', stories: guestStories },
].flatMap(({ reader, stories }) =>
  countries.flatMap(([country]) =>
    stories[country].map(({ english, type, entityType }) => {
      const [title, body] = english({ branch: branches[0], points: 25 });
      return { reader, country, title, message: { title, body, type, entityType, entityId: 1 } };
    }),
  ),
);

test.each(told)('in $country, $reader can open "$title"', async ({ reader, country, message }) => {
  memberStore.isLoggedIn = reader === 'a member';
  memberStore.user = memberStore.isLoggedIn ? { userId: 1 } : undefined;
  const opened: string[] = [];
  type Move = { payload: { name?: string; routes?: { name: string }[] } };
  const dispatch = ({ payload: { name, routes } }: Move) =>
    opened.push(name ?? routes?.[0].name ?? '');
  navigationStore.setRef({ isReady: () => true, dispatch } as never);
  navigationStore.setTabs([], country as Countries);
  notifactionNavigation(message);
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(getScreenCountries(opened[0])).toContain(country);
});

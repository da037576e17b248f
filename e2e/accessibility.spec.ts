import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { expect, test, type AppDriver, type Start } from './fixtures';
import { ROUTE_PARAMS } from './routeParams';

const STANDARDS = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
/** Screens that only pass on to others. */
const PASSING = ['splash', 'main'];
/** Stays open above the screens that come after it. */
const CHAT = 'freshChatScreen';
const PARTS = 4;

/** Who has them, and what is pressed on which screen to open each. */
const SHEETS: [start: Start, sheets: [route: string, ...presses: (string | RegExp)[]][]][] = [
  [
    { member: '1001_1' },
    [
      ['AddPlayerScreen'],
      ['CardsDeliveryServiceScreen', 'My addresses'],
      ['contactUs', /\+20/],
      ['ETicketingAddVisitorsOptionsScreen', 'Choose from contacts'],
      ['ETicketingAddVisitorsOptionsScreen', 'Enter name and number'],
      ['ETicketingBundlesListScreen', /650 EGP/],
      ['gallery', 'Filter'],
      ['login', 'Back'],
      ['Menu', 'Family mobile numbers', /Salma/],
      ['Menu', 'Family mobile numbers', /Youssef/, 'Confirm'],
      ['MyPaymentsScreen', 'Payment'],
      ['MyPaymentsScreen', /Show the receipt/],
      ['Settings', 'Delete account'],
      ['SrsZentaroSkills', 'Period of the evaluation'],
      ['velkoraOfferDetailsScreen', 'Show my code'],
      ['velkoraPartnersScreen', 'Choose a category'],
    ],
  ],
  [{ member: 'KEN2001_1', country: 'KE' }, [['renewalScreen', /renew now/i, /^Pay now/]]],
];

/** The routes of the country and, for those inside a tab, the tab. */
type Places = [route: string, tab?: string][];

async function placesOf(app: AppDriver): Promise<Places> {
  // The screens of a tab are known once it has been open.
  for (const tab of ['SrsNewHomeScreen', 'Menu']) {
    await app.open(tab);
    await app.page.waitForTimeout(500);
  }
  const places = await app.page.evaluate(() => {
    const { routeNames, routes } = (
      globalThis as unknown as Tavrosa
    ).tavrosa.navigation.navigator.getRootState();
    const tabs = routes.find(({ name }) => name === 'main')?.state;
    return [
      ...routeNames.map((name): [string] => [name]),
      ...(tabs?.routeNames ?? []).map((name): [string, string] => [name, name]),
      ...(tabs?.routes ?? []).flatMap(({ name: tab, state }) =>
        (state?.routeNames ?? []).map((name): [string, string] => [name, tab]),
      ),
    ];
  });
  return [...places.filter(([name]) => ![...PASSING, CHAT].includes(name)), [CHAT]];
}

/** Opens a screen with none below it, which would be looked at again each time. */
async function openAlone({ page, backend }: AppDriver, [route, tab]: Places[number]) {
  await page.evaluate(
    ([name, within, given]) => {
      const nothing = () => {};
      const params = {
        ...{ id: 1, memberId: 70_501, membershipId: '1001_1', img: [['/icon-512.png']] },
        ...{ onPress: nothing, onChange: nothing, onSelect: nothing, onButtonPress: nothing },
        ...given,
      };
      const { navigation } = (globalThis as unknown as Tavrosa).tavrosa;
      if (within === name) navigation.resetToTab(name);
      else if (within) navigation.resetToTab(within, name, params);
      else navigation.resetHistory([{ routeName: name, params }], 0);
    },
    [route, tab, ROUTE_PARAMS[route]] as const,
  );
  await page.waitForTimeout(400);
  await expect
    .poll(() => backend.desk.requests.every(({ status }) => status !== undefined))
    .toBe(true);
  await page.waitForTimeout(200);
}

/** What runs out of the screen sideways, where nothing scrolls. Runs in the page. */
function cutOff(): string[] {
  const isDrawn = (element: Element) =>
    element.tagName === 'IMG' ||
    [...element.childNodes].some(({ nodeType }) => nodeType === Node.TEXT_NODE) ||
    !/^transparent$|, 0\)$/.test(getComputedStyle(element).backgroundColor);
  const isCutOff = (element: Element) => {
    let { left, right } = element.getBoundingClientRect();
    if ((left >= -2 && right <= innerWidth + 2) || !element.checkVisibility()) return false;
    for (let frame = element.parentElement; frame; frame = frame.parentElement) {
      const { overflowX } = getComputedStyle(frame);
      if (/auto|scroll/.test(overflowX) && frame.scrollWidth > frame.clientWidth) return false;
      const box = frame.getBoundingClientRect();
      if (overflowX === 'visible' || box.width >= innerWidth) continue;
      left = Math.max(left, box.left);
      right = Math.min(right, box.right);
    }
    // Wholly beside the screen lie the other pages of a pager, and beyond both sides backgrounds.
    const isInSight = left < right && left < innerWidth && right > 0;
    const isOverOneSide = left < -2 !== right > innerWidth + 2;
    return isInSight && isOverOneSide && isDrawn(element);
  };
  return [...document.querySelectorAll('body *')]
    .filter(isCutOff)
    .map(({ outerHTML }) => outerHTML.slice(0, 220));
}

/** What is wrong on the screen as it is now. */
async function faultsOn(page: Page, where: string): Promise<object[]> {
  const outside = await page.evaluate(cutOff);
  const { violations } = await new AxeBuilder({ page, axeSource: 'void 0' })
    .options({ resultTypes: ['violations'] })
    .withTags(STANDARDS)
    // Pages of others.
    .exclude('iframe')
    .setLegacyMode()
    .analyze();
  return [
    ...violations.map(({ id, nodes }) => ({
      ...{ where, id },
      at: nodes.map(({ html }) => html.slice(0, 220)),
    })),
    ...(outside.length > 0 ? [{ where, id: 'cut off', at: outside }] : []),
  ];
}

async function faultsIn(app: AppDriver, places: Places): Promise<object[]> {
  const found: object[] = [];
  for (const place of places) {
    await openAlone(app, place);
    // After a crash there would be nothing to find.
    expect(await app.route(), place[0]).toBeDefined();
    found.push(...(await faultsOn(app.page, place[0])));
  }
  return found;
}

// A phone with large type has no more room.
test.use({ viewport: { width: 320, height: 568 } });

test.beforeEach(async ({ app, page }) => {
  test.setTimeout(300_000);
  // Loads with the page, not again for each screen.
  await page.addInitScript({ path: require.resolve('axe-core/axe.min.js') });
});

for (const [theme, language] of [
  ['dark', 'en'],
  ['light', 'ar'],
] as const) {
  for (let part = 0; part < PARTS; part++) {
    test(`everybody can read and use the ${theme} screens (${part + 1} of ${PARTS})`, async ({
      app,
    }) => {
      await app.start({ member: '1001_1', theme, language });
      const places = await placesOf(app);
      expect(places.length).toBeGreaterThan(100);
      const ofPart = places.filter((_place, index) => index % PARTS === part);
      expect(await faultsIn(app, ofPart)).toEqual([]);
    });
  }

  test(`the same goes for the ${theme} screens of Kenya and Mauritius`, async ({ app }) => {
    await app.start({ country: 'KE', member: 'KEN2001_1', theme, language });
    const found = await faultsIn(app, await placesOf(app));
    // Mauritius has Egypt's screens, but for what the home holds.
    await app.start({ country: 'MU', member: 'TVQ3001_1', theme, language });
    found.push(...(await faultsIn(app, [['Home', 'Home']])));
    expect(found).toEqual([]);
  });

  test(`and for the ${theme} sheets and dialogs`, async ({ app, page }) => {
    const found: object[] = [];
    for (const [start, sheets] of SHEETS) {
      await app.start({ ...start, theme });
      for (const [route, ...presses] of sheets) {
        await app.open(route, ROUTE_PARAMS[route] ?? { id: 1 });
        for (const name of presses) await page.getByRole('button', { name }).last().click();
        const where = [route, ...presses].join(', ');
        await expect(page.getByRole('dialog').last(), where).toBeVisible();
        // It slides in.
        await page.waitForTimeout(700);
        found.push(...(await faultsOn(page, where)));
        await app.leaveAll();
      }
    }
    expect(found).toEqual([]);
  });
}

interface State {
  routeNames: string[];
  routes: { name: string; state?: State }[];
}

interface Tavrosa {
  tavrosa: {
    navigation: {
      navigator: { getRootState(): State };
      resetToTab(tab: string, screen?: string, params?: object): void;
      resetHistory(routes: { routeName: string; params?: object }[], index: number): void;
    };
  };
}

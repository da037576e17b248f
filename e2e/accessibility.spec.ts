import { AxeBuilder } from '@axe-core/playwright';

import { expect, test, type AppDriver } from './fixtures';
import { ROUTE_PARAMS } from './routeParams';

const STANDARDS = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
/** Screens that only pass on to others. */
const PASSING = ['splash', 'main'];
const PARTS = 4;

/** The routes of the country and, for those inside a tab, the tab. */
type Places = [route: string, tab?: string][];

async function placesOf(app: AppDriver): Promise<Places> {
  // The screens of a tab are known once it has been open.
  for (const tab of ['SrsNewHomeScreen', 'Menu']) {
    await app.open(tab);
    await app.page.waitForTimeout(500);
  }
  return app.page.evaluate(() => {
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

for (const theme of ['dark', 'light'] as const) {
  for (let part = 0; part < PARTS; part++) {
    test(`everybody can read and use the ${theme} screens (${part + 1} of ${PARTS})`, async ({
      app,
      page,
    }) => {
      test.setTimeout(300_000);
      app.backend.desk.faults.push({ path: '/app/release-notes', status: 503 });
      // Loads with the page, not again for each screen.
      await page.addInitScript({ path: require.resolve('axe-core/axe.min.js') });
      await app.start({ member: '1001_1', theme });
      const places = (await placesOf(app)).filter(([name]) => !PASSING.includes(name));
      expect(places.length).toBeGreaterThan(100);

      const found: unknown[] = [];
      for (const place of places.filter((_place, index) => index % PARTS === part)) {
        await openAlone(app, place);
        // After a crash there would be nothing to find.
        expect(await app.route(), place[0]).toBeDefined();
        const { violations } = await new AxeBuilder({ page, axeSource: 'void 0' })
          .options({ resultTypes: ['violations'] })
          .withTags(STANDARDS)
          // Pages of others.
          .exclude('iframe')
          .setLegacyMode()
          .analyze();
        for (const { id, nodes } of violations) {
          found.push({ route: place[0], id, at: nodes.map(({ html }) => html.slice(0, 220)) });
        }
      }
      expect(found).toEqual([]);
    });
  }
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

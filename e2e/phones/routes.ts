import { areas } from '@/app/areas';
import type { ParamKind, ScreenTable } from '@/core/area';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';

import { ROUTE_PARAMS } from '../routeParams';
import {
  calm,
  draw,
  drawnRoot,
  elementsIn,
  kindOf,
  startApp,
  takeComplaints,
  textsIn,
  until,
  type Element,
  type Start,
} from './app';
import { phoneFaults } from './phoneFaults';

const nothing = () => {};
/** By what a route's table entry asks for; the member's own ids are filled in below. */
const OF_KIND: Record<ParamKind, unknown> = {
  id: 1,
  text: 'Text',
  flag: true,
  page: 'Text',
  code: nothing,
};

interface State {
  index?: number;
  routes: { key: string; name: string; state?: State }[];
}

/** The routes from the outermost navigator to the screen in front. */
function pathIn({ index, routes }: State): State['routes'] {
  const route = routes[index ?? routes.length - 1];
  return [route, ...(route.state ? pathIn(route.state) : [])];
}

const path = () => pathIn(navigationStore.navigator!.getRootState() as State);

/** The stack's innermost screen on the way to the one in front. */
export function screenInFront(): Element | undefined {
  const root = drawnRoot();
  const keys = path().map(({ key }) => key);
  const screens = root ? elementsIn(root) : [];
  return screens.filter(({ props }) => keys.includes(props.screenId)).at(-1);
}

const hasContent = (element: Element): boolean =>
  elementsIn(element).some(each => /Text|Image|SVG|WebView|Video|Camera/.test(kindOf(each)!));

interface Route {
  name: string;
  open(): void;
  isTab?: boolean;
}

/** Every route of the country, with what it needs to be opened. */
export function routesOf({ member, country = 'EG' }: Start & { member: string }): Route[] {
  const namesIn = (table: ScreenTable = {}) =>
    Object.entries(table)
      .filter(([, { countries }]) => countries.some(each => each === country))
      .map(([name, { needs }]) => {
        const made = Object.entries(needs?.params ?? {}).map(([param, kind]) => [
          param,
          /^member/.test(param) ? member : OF_KIND[kind],
        ]);
        return { name, params: { ...Object.fromEntries(made), ...ROUTE_PARAMS[name] } };
      });
  const inTab = (tab: string, table?: ScreenTable) =>
    namesIn(table).map(({ name, params }) => ({
      name,
      open: () => navigationStore.resetToTab(tab, name, params),
    }));
  return areas.flatMap((area): Route[] => [
    ...namesIn(area.routes)
      // The start has led through them.
      .filter(({ name }) => !['splash', 'main'].includes(name))
      .map(({ name, params }) => ({
        name,
        open: () => navigationStore.resetHistory([{ routeName: name, params }], 0),
      })),
    ...namesIn(area.tabs)
      // Opens with the first of its screens.
      .filter(({ name }) => name !== TABS.SPORTS)
      .map(({ name }) => ({
        name,
        open: () => navigationStore.resetToTab(name),
        isTab: true,
      })),
    ...inTab(TABS.SPORTS, area.sportsRoutes),
    ...inTab(TABS.MENU, area.menuRoutes),
  ]);
}

/** Opens a route, and brings the screen that then is in front; none once the app has fallen over. */
export async function openRoute({ open }: Route): Promise<Element | undefined> {
  takeComplaints();
  open();
  await until('content', () => {
    const front = screenInFront();
    return !drawnRoot() || (front && hasContent(front));
  });
  await calm();
  return screenInFront();
}

/** Opens every route of the country once. */
export function testRoutes(start: Start & { member: string }): void {
  beforeAll(() => startApp(start));

  test.each(routesOf(start))('$name', async route => {
    const front = await openRoute(route);
    const { name, isTab = false } = route;
    const texts = front ? textsIn(front) : [];
    const seen = {
      // Other screens may only lead on.
      isMissing: isTab && !path().some(route => route.name === name),
      hasFallen: !drawnRoot(),
      texts,
      gaps: texts.filter(text => /\b(null|undefined|NaN|Invalid Date)\b/.test(text)),
      faults: front ? phoneFaults(front) : [],
      complaints: takeComplaints(),
    };
    if (seen.hasFallen) await draw();

    expect(seen).toEqual({
      isMissing: false,
      hasFallen: false,
      texts: expect.not.arrayContaining([translate('SCREEN_NOT_LOADED')]),
      gaps: [],
      faults: [],
      complaints: [],
    });
  });
}

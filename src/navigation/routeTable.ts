import type { FeatureArea, Screen, ScreenConfig, ScreenTable } from '@/core/area';
import type { Countries } from '@/core/enums';
import { TABS } from '@/core/tabs';

/** Every screen of the app by the name of its route, as the feature areas bring them. */
export const rootScreenConfigs: ScreenTable = {};
const tabScreenConfigs: ScreenTable = {};
export const SrsscreenConfigs: ScreenTable = {};
export const menuScreenConfigs: ScreenTable = {};

export function addScreens({ routes, tabs, sportsRoutes, menuRoutes }: FeatureArea): void {
  Object.assign(rootScreenConfigs, routes);
  Object.assign(tabScreenConfigs, tabs);
  Object.assign(SrsscreenConfigs, sportsRoutes);
  Object.assign(menuScreenConfigs, menuRoutes);
}

/** The screen's entry; a name may stand in several tables, each for countries of its own. */
export const configOf = (name: string, country?: Countries): ScreenConfig | undefined =>
  [rootScreenConfigs, menuScreenConfigs, tabScreenConfigs, SrsscreenConfigs]
    .filter(table => Object.hasOwn(table, name))
    .map(table => table[name])
    .find(({ countries }) => !country || countries.includes(country));

/** The countries that have the route; none for a name that no table holds. */
export const getScreenCountries = (name: string): Countries[] => configOf(name)?.countries ?? [];

type Entry = [name: string, screen: Screen];

export const screensOf = (table: ScreenTable, country: Countries | undefined): Entry[] =>
  Object.entries(table)
    .filter(([, { countries }]) => country && countries.includes(country))
    .map(([name, { screen }]) => [name, screen]);

/** The tab whose own stack holds the screen. */
export function tabHolding(name: string, country: Countries | undefined): string | undefined {
  const isIn = (table: ScreenTable) => screensOf(table, country).some(([held]) => held === name);
  if (isIn(SrsscreenConfigs)) return TABS.SPORTS;
  return isIn(menuScreenConfigs) ? TABS.MENU : undefined;
}

/** The tabs beside Home, in the order of the bar. */
const TAB_ORDER = [
  'newRenewalTab',
  'branchesTab',
  'ETicketingHomeScreen',
  TABS.SPORTS,
  TABS.OFFERS,
  TABS.kenyaPointsMain,
  TABS.MENU,
];

function insertHomeInMiddle(tabs: Entry[], home: Entry): Entry[] {
  const middle = Math.floor(tabs.length / 2);
  return [...tabs.slice(0, middle), home, ...tabs.slice(middle)];
}

/** The country's bar; a tab that has no screen yet stays away. */
export function tabsOf(country: Countries | undefined): Entry[] {
  const screens = new Map(screensOf(tabScreenConfigs, country));
  if (screensOf(SrsscreenConfigs, country).length === 0) screens.delete(TABS.SPORTS);
  const tabs = TAB_ORDER.flatMap((name): Entry[] => {
    const screen = screens.get(name);
    return screen ? [[name, screen]] : [];
  });
  const home = screens.get(TABS.HOME);
  return home ? insertHomeInMiddle(tabs, [TABS.HOME, home]) : tabs;
}

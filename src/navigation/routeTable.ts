import type { FeatureArea, ScreenTable } from '@/core/area';
import type { Countries } from '@/core/enums';

/** Every screen of the app by the name of its route, as the feature areas bring them. */
export const rootScreenConfigs: ScreenTable = {};
export const tabScreenConfigs: ScreenTable = {};
export const SrsscreenConfigs: ScreenTable = {};
export const menuScreenConfigs: ScreenTable = {};

export function addScreens({ routes, tabs, sportsRoutes, menuRoutes }: FeatureArea): void {
  Object.assign(rootScreenConfigs, routes);
  Object.assign(tabScreenConfigs, tabs);
  Object.assign(SrsscreenConfigs, sportsRoutes);
  Object.assign(menuScreenConfigs, menuRoutes);
}

/** The countries that have the route; none for a name that no table holds. */
export function getScreenCountries(name: string): Countries[] {
  const table = [rootScreenConfigs, menuScreenConfigs, tabScreenConfigs, SrsscreenConfigs].find(
    screens => Object.hasOwn(screens, name),
  );
  return table?.[name].countries ?? [];
}

export const screensOf = (table: ScreenTable, country: Countries | undefined) =>
  Object.entries(table).filter(([, { countries }]) => country && countries.includes(country));

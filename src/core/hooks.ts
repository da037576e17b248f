import { useRoute } from '@react-navigation/native';
import { useContext } from 'react';

import type { RouteName, RouteParams } from './navigation';
import { routeTable } from './services';
import { Settings } from './settings';

export const useCountry = () => useContext(Settings.APP_COUNTRY_CONTEXT);
export const useLanguage = () => useContext(Settings.APP_LANGUAGE_CONTEXT);

/** The parameters with which the screen was opened; none of them, when it was opened without. */
export function useRouteParams<N extends RouteName>(_route: N): NonNullable<RouteParams[N]> {
  return (useRoute().params ?? {}) as NonNullable<RouteParams[N]>;
}

/** Tells which routes open a screen in the country; a button that would open nothing stays away. */
export function useHasScreen(): (route: string) => boolean {
  const { country } = useCountry();
  return route => !!country && !!routeTable.current?.getScreenCountries(route).includes(country);
}

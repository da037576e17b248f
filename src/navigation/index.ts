import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';
import { route } from '@/core/route';
import { routeTable, tabHeaders } from '@/core/services';
import { TABS } from '@/core/tabs';

import { MainTabsHeader } from './headers/MainTabsHeader';
import { MainTabsProfileHeader } from './headers/MainTabsProfileHeader';
import { openFromLink, openFromOutside } from './links/openFromOutside';
import { menuAppNavigator, SrsNavigator } from './navigators/tabStacks';
import { configOf, getScreenCountries } from './routeTable';
import SplashScreen from './start/SplashScreen';

declare module '@/core/navigation' {
  interface RouteParams {
    splash: undefined;
    main: undefined;
    menu: undefined;
    Settings: undefined;
    changeCountry: undefined;
    onBoardingScreen: undefined;
    forceUpdateScreen: undefined;
    releaseNotesScreen: undefined;
    termsAndConditionsScreen: {
      /** Path of a text file on the content host, shown instead of the app's own terms. */
      termsAndConditionsURL?: string;
      /** Going back returns to the day tickets. */
      fromETicketingList?: boolean;
    };
  }
}

const SideMenu = lazyScreen(() => import('./menu/SideMenu'));

const TabNavigator = lazyScreen(() => import('./navigators/TabNavigator'));

export const navigation: FeatureArea = {
  routes: {
    // Every start shows it first.
    splash: { screen: SplashScreen, countries: EVERYWHERE, needs: { earlierSteps: true } },
    main: { screen: TabNavigator, countries: EVERYWHERE },
    forceUpdateScreen: route(EVERYWHERE, () => import('./start/ForceUpdateScreen'), {
      earlierSteps: true,
    }),
    Settings: route(EVERYWHERE, () => import('./settings/SettingsScreen')),
    changeCountry: route(EVERYWHERE, () => import('./country/CountryPickerModal')),
    onBoardingScreen: route(EVERYWHERE, () => import('./start/OnBoardingScreen')),
    termsAndConditionsScreen: route(EVERYWHERE, () => import('./documents/TermsAndConditions')),
    releaseNotesScreen: route(EGYPT_AND_GULF, () => import('./documents/ReleaseNotesScreen')),
    menu: { screen: SideMenu, countries: EGYPT_AND_GULF },
  },
  tabs: {
    [TABS.SPORTS]: { screen: SrsNavigator, countries: EGYPT_AND_GULF },
    [TABS.MENU]: { screen: menuAppNavigator, countries: EVERYWHERE },
  },
  menuRoutes: { menu: { screen: SideMenu, countries: EVERYWHERE } },
  start() {
    tabHeaders.fill({ MainTabsHeader, MainTabsProfileHeader });
    routeTable.fill({
      getScreenCountries,
      openFromOutside,
      openFromLink,
      preload: name => configOf(name)?.screen.preload?.(),
    });
  },
};

import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';
import { routeTable, tabHeaders } from '@/core/services';
import { TABS } from '@/core/tabs';

import { MainTabsHeader } from './headers/MainTabsHeader';
import { MainTabsProfileHeader } from './headers/MainTabsProfileHeader';
import { menuAppNavigator, SrsNavigator } from './navigators/tabStacks';
import { getScreenCountries } from './routeTable';
import SplashScreen from './screens/SplashScreen';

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

const SideMenu = lazyScreen(() => import('./screens/SideMenu'));

const TabNavigator = lazyScreen(() => import('./navigators/TabNavigator'));

export const navigation: FeatureArea = {
  routes: {
    // Every start shows it first.
    splash: { screen: SplashScreen, countries: EVERYWHERE },
    main: { screen: TabNavigator, countries: EVERYWHERE },
    forceUpdateScreen: {
      screen: lazyScreen(() => import('./screens/ForceUpdateScreen')),
      countries: EVERYWHERE,
    },
    Settings: {
      screen: lazyScreen(() => import('./screens/SettingsScreen')),
      countries: EVERYWHERE,
    },
    changeCountry: {
      screen: lazyScreen(() => import('./screens/CountryPickerModal')),
      countries: EVERYWHERE,
    },
    onBoardingScreen: {
      screen: lazyScreen(() => import('./screens/OnBoardingScreen')),
      countries: EVERYWHERE,
    },
    termsAndConditionsScreen: {
      screen: lazyScreen(() => import('./screens/TermsAndConditions')),
      countries: EVERYWHERE,
    },
    releaseNotesScreen: {
      screen: lazyScreen(() => import('./screens/ReleaseNotesScreen')),
      countries: EGYPT_AND_GULF,
    },
    menu: { screen: SideMenu, countries: EGYPT_AND_GULF },
  },
  tabs: {
    [TABS.SPORTS]: { screen: SrsNavigator, countries: EGYPT_AND_GULF },
    [TABS.MENU]: { screen: menuAppNavigator, countries: EVERYWHERE },
  },
  menuRoutes: { menu: { screen: SideMenu, countries: EVERYWHERE } },
  start() {
    tabHeaders.fill({ MainTabsHeader, MainTabsProfileHeader });
    routeTable.fill({ getScreenCountries });
    // Most starts end on the tabs, so their scripts come while the splash still asks the server.
    TabNavigator.preload();
  },
};

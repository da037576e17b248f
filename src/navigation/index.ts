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
    splash: { screen: SplashScreen, countries: EVERYWHERE, needs: { earlierSteps: true } },
    main: { screen: TabNavigator, countries: EVERYWHERE },
    forceUpdateScreen: route(EVERYWHERE, () => import('./screens/ForceUpdateScreen'), {
      earlierSteps: true,
    }),
    Settings: route(EVERYWHERE, () => import('./screens/SettingsScreen')),
    changeCountry: route(EVERYWHERE, () => import('./screens/CountryPickerModal')),
    onBoardingScreen: route(EVERYWHERE, () => import('./screens/OnBoardingScreen')),
    termsAndConditionsScreen: route(EVERYWHERE, () => import('./screens/TermsAndConditions')),
    releaseNotesScreen: route(EGYPT_AND_GULF, () => import('./screens/ReleaseNotesScreen')),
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

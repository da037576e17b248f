import { EVERYWHERE, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';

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

export const navigation: FeatureArea = {
  routes: {
    splash: { screen: lazyScreen(() => import('./screens/SplashScreen')), countries: EVERYWHERE },
  },
};

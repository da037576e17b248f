import { EVERYWHERE, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';

declare module '@/core/navigation' {
  interface RouteParams {
    splash: undefined;
    main: undefined;
  }
}

export const navigation: FeatureArea = {
  routes: {
    splash: { screen: lazyScreen(() => import('./screens/SplashScreen')), countries: EVERYWHERE },
  },
};

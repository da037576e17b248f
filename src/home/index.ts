import { EVERYWHERE, type FeatureArea } from '@/core/area';
import { Countries } from '@/core/enums';
import { lazyScreen } from '@/core/lazyScreen';

import { customScreensRecord, customScreensStore } from './stores/CustomScreensStore';
import { homeRecord, homeStore } from './stores/HomeStore';

declare module '@/core/navigation' {
  interface RouteParams {
    kenyaMemberInfoCustomScreen: undefined;
    otherBenfitsCustomScreen: undefined;
  }
}

export const home: FeatureArea = {
  routes: {
    kenyaMemberInfoCustomScreen: {
      screen: lazyScreen(() => import('./screens/KenyaMemberInfoCustomScreen')),
      countries: [Countries.KENYA],
    },
    otherBenfitsCustomScreen: {
      screen: lazyScreen(() => import('./screens/OtherBenfitsCustomScreen')),
      countries: [Countries.EGYPT],
    },
  },
  tabs: {
    Home: { screen: lazyScreen(() => import('./screens/NewHomeScreen')), countries: EVERYWHERE },
  },
  stores: { homeStore, customScreensStore },
  records: [homeRecord, customScreensRecord],
};

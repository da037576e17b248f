import { EVERYWHERE, type FeatureArea } from '@/core/area';
import { Countries } from '@/core/enums';
import { lazyScreen } from '@/core/lazyScreen';
import { cachedContentCleared } from '@/core/services';

import { adsStore } from './stores/AdsStore';
import { customScreensRecord, customScreensStore } from './stores/CustomScreensStore';
import { generalAdStore } from './stores/GeneralAdStore';
import { homeRecord, homeStore } from './stores/HomeStore';

declare module '@/core/navigation' {
  interface RouteParams {
    kenyaMemberInfoCustomScreen: undefined;
    otherBenfitsCustomScreen: undefined;
  }
}

const loadHomeTab = () => import('./screens/NewHomeScreen');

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
    Home: { screen: lazyScreen(loadHomeTab), countries: EVERYWHERE },
  },
  stores: { homeStore, adsStore, generalAdStore, customScreensStore },
  records: [
    { restore: () => homeRecord.restore().then(homeStore.startFromStorage) },
    customScreensRecord,
  ],
  start() {
    cachedContentCleared.listen(homeStore.clearHomeTiles);
    // Nearly every start ends on this tab.
    loadHomeTab().catch(() => undefined);
  },
};

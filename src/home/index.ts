import { EVERYWHERE, type FeatureArea } from '@/core/area';
import { Countries } from '@/core/enums';
import { lazyScreen } from '@/core/lazyScreen';
import { route } from '@/core/route';
import { cachedContentCleared } from '@/core/services';
import { signedIn, signedOut } from '@/core/session';

import { customScreensRecord, outdateScreens } from './customScreens/CustomScreensStore';
import { homeRecord, homeStore } from './HomeStore';
import { notificationRecord, notificationStore } from './notifications/NotificationStore';

declare module '@/core/navigation' {
  interface RouteParams {
    kenyaMemberInfoCustomScreen: undefined;
    otherBenfitsCustomScreen: undefined;
    NotificationsList: undefined;
    adNotificationScreen: {
      title: string;
      subTitle: string;
      image?: string;
      link?: string;
      showTitle?: boolean;
    };
  }
}

const NewHomeScreen = lazyScreen(() => import('./NewHomeScreen'));

export const home: FeatureArea = {
  routes: {
    kenyaMemberInfoCustomScreen: route(
      [Countries.KENYA],
      () => import('./customScreens/KenyaMemberInfoCustomScreen'),
    ),
    otherBenfitsCustomScreen: route(
      [Countries.EGYPT],
      () => import('./customScreens/OtherBenfitsCustomScreen'),
      { member: true },
    ),
    NotificationsList: route(EVERYWHERE, () => import('./notifications/NotificationsList')),
    adNotificationScreen: route(EVERYWHERE, () => import('./notifications/AdNotificationScreen'), {
      speaksForClub: true,
      params: { title: 'text' },
      instead: 'NotificationsList',
    }),
  },
  tabs: {
    Home: { screen: NewHomeScreen, countries: EVERYWHERE },
  },
  records: [
    { restore: () => homeRecord.restore().then(homeStore.startFromStorage) },
    customScreensRecord,
    { restore: () => notificationRecord.restore().then(notificationStore.adoptOldList) },
  ],
  start() {
    cachedContentCleared.listen(homeStore.clearHomeTiles);
    cachedContentCleared.listen(outdateScreens);
    signedIn.listen(notificationStore.subscribeMember);
    // The messages to this phone were the member's too.
    signedOut.listen(notificationStore.forgetPhone);
  },
};

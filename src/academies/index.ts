import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';
import { academies as academiesPort } from '@/core/services';
import { signedOut } from '@/core/session';

import { academyStore } from './stores/AcademyStore';
import { srsStore } from './stores/SRSstore';

declare module '@/core/navigation' {
  interface RouteParams {
    clubs: undefined;
    SportsReservations: undefined;
  }
}

export const academies: FeatureArea = {
  routes: {
    clubs: {
      screen: lazyScreen(() => import('./catalogue/ClubsScreen')),
      countries: EGYPT_AND_GULF,
    },
    SportsReservations: {
      screen: lazyScreen(() => import('./tab/SportsReservationsScreen')),
      countries: EGYPT_AND_GULF,
    },
  },
  stores: { academyStore, srsStore },
  start() {
    academiesPort.fill(academyStore);
    signedOut.listen(academyStore.reset);
    signedOut.listen(srsStore.reset);
  },
};

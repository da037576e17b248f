import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import { loadWithRetry } from '@/core/lazyCode';
import { lazyScreen } from '@/core/lazyScreen';
import { academies as academiesPort } from '@/core/services';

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
  start() {
    academiesPort.fill({
      async setCurrentAcademy(academy) {
        const { academyStore } = await loadWithRetry(() => import('./stores/AcademyStore'));
        academyStore.setCurrentAcademy(academy);
      },
    });
  },
};

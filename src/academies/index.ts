import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import { loadWithRetry } from '@/core/lazyCode';
import { route } from '@/core/route';
import { academies as academiesPort } from '@/core/services';

declare module '@/core/navigation' {
  interface RouteParams {
    clubs: undefined;
    /** What a passed check of a registration says. */
    acadmiesRequestInfo: {
      memberName: string;
      branchName: string;
      sportsName: string;
      email: string;
      phoneNumber: string;
    };
    /** `responseType` chooses the page; `body` is the server's own explanation. */
    TVKVerifyScreen: { responseType?: string; body?: string; message?: string } | undefined;
    SportsReservations: undefined;
  }
}

export const academies: FeatureArea = {
  routes: {
    clubs: route(EGYPT_AND_GULF, () => import('./catalogue/ClubsScreen')),
    SportsReservations: route(EGYPT_AND_GULF, () => import('./tab/SportsReservationsScreen')),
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

import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import { loadWithRetry } from '@/core/lazyCode';
import { route } from '@/core/route';
import { academies as academiesPort } from '@/core/services';

import type { MasterDataAcademy } from './AcademyStore';

declare module '@/core/navigation' {
  interface RouteParams {
    clubs: undefined;
    academies: undefined;
    /** Its academy is the one that was chosen with `setCurrentAcademy`. */
    academyDetails: { openSchedule?: boolean; source?: string } | undefined;
    academyDetailsNew: { selectedAcademy: MasterDataAcademy };
    AcademyScheduleScreen: undefined;
    AddSportScreen: undefined;
    /** What a passed check of a registration says. */
    acadmiesRequestInfo: {
      memberName: string;
      branchName: string;
      sportsName: string;
      email: string;
      phoneNumber: string;
    };
    AddSportFamilyScreen: undefined;
    VerifySportsFamilyScreen: undefined;
    AddPlayerScreen: undefined;
    /** `fileNumber`: the player's membership id; `token` belongs to the code that was sent last. */
    AddPlayerOTPScreen: { fileNumber: string; route: string; token: string };
    /** `responseType` chooses the page; `body` is the server's own explanation. */
    TVKVerifyScreen: { responseType?: string; body?: string; message?: string } | undefined;
    SportsReservations: undefined;
  }
}

export const academies: FeatureArea = {
  routes: {
    clubs: route(EGYPT_AND_GULF, () => import('./catalogue/ClubsScreen')),
    academies: route(EGYPT_AND_GULF, () => import('./catalogue/AcademiesListScreen')),
    academyDetails: route(EGYPT_AND_GULF, () => import('./page/AcademyDetailsScreen')),
    academyDetailsNew: route(EGYPT_AND_GULF, () => import('./page/AcademyDetailsScreenNew'), {
      params: { selectedAcademy: 'code' },
      instead: 'academies',
    }),
    AcademyScheduleScreen: route(EGYPT_AND_GULF, () => import('./page/AcademyScheduleScreen'), {
      member: true,
      // The academy's page has loaded what it shows.
      earlierSteps: true,
      instead: 'SportsReservations',
    }),
    AddSportScreen: route(EGYPT_AND_GULF, () => import('./registration/AddSportScreen'), {
      member: true,
    }),
    acadmiesRequestInfo: route(
      EGYPT_AND_GULF,
      () => import('./registration/AcadmiesRequestInfoScreen'),
      { member: true, params: { memberName: 'code' }, instead: 'AddSportScreen' },
    ),
    TVKVerifyScreen: route(EGYPT_AND_GULF, () => import('./registration/TVKVerifyScreen'), {
      earlierSteps: true,
    }),
    AddSportFamilyScreen: route(
      EGYPT_AND_GULF,
      () => import('./players/AddSportFamilyFormScreen'),
      { member: true },
    ),
    VerifySportsFamilyScreen: route(
      EGYPT_AND_GULF,
      () => import('./players/VerifySportFamilyScreen'),
      { member: true },
    ),
    AddPlayerScreen: route(EGYPT_AND_GULF, () => import('./players/AddPlayerMainScreen'), {
      member: true,
    }),
    AddPlayerOTPScreen: route(EGYPT_AND_GULF, () => import('./players/AddPlayerOTPScreen'), {
      member: true,
      params: { fileNumber: 'code' },
      instead: 'AddPlayerScreen',
    }),
    SportsReservations: route(EGYPT_AND_GULF, () => import('./tab/SportsReservationsScreen')),
  },
  start() {
    academiesPort.fill({
      async setCurrentAcademy(academy) {
        const { academyStore } = await loadWithRetry(() => import('./AcademyStore'));
        academyStore.setCurrentAcademy(academy);
      },
    });
  },
};

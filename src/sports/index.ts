import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';

declare module '@/core/navigation' {
  interface RouteParams {
    srsNewAcademiesScreen: undefined;
    srsNewAcademyDetailsScreen: undefined;
    sportsReservationCartScreen: undefined;
    srsCalendarScreen: undefined;
  }
}

export const sports: FeatureArea = {
  sportsRoutes: {
    srsNewAcademiesScreen: route(EGYPT_AND_GULF, () => import('./SrsAcademiesScreen')),
    srsNewAcademyDetailsScreen: route(
      EGYPT_AND_GULF,
      () => import('./academies/SrsAcademyDetails'),
      {
        member: true,
      },
    ),
    sportsReservationCartScreen: route(
      EGYPT_AND_GULF,
      () => import('./cart/SportsReservationCartScreen'),
      { member: true },
    ),
    srsCalendarScreen: route(EGYPT_AND_GULF, () => import('./calendar/SrsCalendarScreen'), {
      member: true,
    }),
  },
};

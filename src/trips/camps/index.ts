import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';

declare module '@/core/navigation' {
  interface RouteParams {
    campusMain: undefined;
    campDetailsScreen: undefined;
    campReservationScreen: undefined;
    /** `campDetails` asks for the reservation that was just made. */
    campReservationDetailsScreen: { campDetails?: boolean } | undefined;
    paymentCampsMessageScreen: undefined;
    campusTermsAndConditions: undefined;
  }
}

const MEMBERS = { member: true };

/** These show a camp that was chosen in the list, where links therefore lead. */
const inTheList = route(EGYPT_AND_GULF, () => import('./ToTheCamps'), MEMBERS);

export const camps: FeatureArea = {
  routes: {
    campusMain: route(EGYPT_AND_GULF, () => import('./CampusMainScreen'), MEMBERS),
    campDetailsScreen: inTheList,
    campReservationScreen: inTheList,
    campReservationDetailsScreen: route(
      EGYPT_AND_GULF,
      () => import('./CampReservationDetailsScreen'),
      MEMBERS,
    ),
    paymentCampsMessageScreen: route(EGYPT_AND_GULF, () => import('./PaymentCampsMessageScreen'), {
      ...MEMBERS,
      earlierSteps: true,
      instead: 'campusMain',
    }),
    campusTermsAndConditions: route(EGYPT_AND_GULF, () => import('./CampsTermsAndConditions')),
  },
};

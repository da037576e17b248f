import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import { loadWithRetry } from '@/core/lazyCode';
import { route } from '@/core/route';
import { tripPayment, trips as tripsPort } from '@/core/services';
import { tripFailures } from '@/core/session';

import { outcomes } from './outcomes';

declare module '@/core/navigation' {
  interface RouteParams {
    travelMain: undefined;
    tripDetails: undefined;
    tripReservation: undefined;
    tripReservationDetails: undefined;
    paymentMessageScreen: undefined;
    travelTermsAndConditions: undefined;
  }
}

/** The store comes with the first screen, or the first list, that needs it. */
const store = async () => (await loadWithRetry(() => import('./TripReserve'))).tripReserve;

const MEMBERS = { member: true };

/** These show a trip that was chosen in the list, where links therefore lead. */
const inTheList = route(EGYPT_AND_GULF, () => import('./trips/ToTheTrips'), MEMBERS);

export const trips: FeatureArea = {
  routes: {
    travelMain: route(EGYPT_AND_GULF, () => import('./trips/TravelMainScreen'), MEMBERS),
    tripDetails: inTheList,
    tripReservation: inTheList,
    tripReservationDetails: route(
      EGYPT_AND_GULF,
      () => import('./trips/TripReservationDetailsScreen'),
      MEMBERS,
    ),
    paymentMessageScreen: route(EGYPT_AND_GULF, () => import('./trips/PaymentMessageScreen'), {
      ...MEMBERS,
      earlierSteps: true,
      instead: 'travelMain',
    }),
    travelTermsAndConditions: route(
      EGYPT_AND_GULF,
      () => import('./trips/TravelTermsAndConditions'),
    ),
  },
  start() {
    tripFailures.fill(outcomes);
    tripPayment.fill(outcomes);
    tripsPort.fill({
      getTripsList: async () => (await store()).catalogue.getTripsList(),
      getCampusList: async () => (await store()).camps.getCampusList(),
      getMemberReservations: async () => (await store()).mine.getMemberReservations(),
      getMemberCampusReservations: async () =>
        (await store()).myCamps.getMemberCampusReservations(),
    });
  },
};

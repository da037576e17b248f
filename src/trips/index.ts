import type { FeatureArea } from '@/core/area';
import { loadWithRetry } from '@/core/lazyCode';
import { trips as tripsPort } from '@/core/services';
import { tripFailures } from '@/core/session';

import { outcomes } from './outcomes';

/** The store comes with the first screen, or the first list, that needs it. */
const store = async () => (await loadWithRetry(() => import('./stores/TripReserve'))).tripReserve;

export const trips: FeatureArea = {
  start() {
    tripFailures.fill(outcomes);
    tripsPort.fill({
      getTripsList: async () => (await store()).catalogue.getTripsList(),
      getCampusList: async () => (await store()).camps.getCampusList(),
      getMemberReservations: async () => (await store()).mine.getMemberReservations(),
      getMemberCampusReservations: async () =>
        (await store()).myCamps.getMemberCampusReservations(),
    });
  },
};

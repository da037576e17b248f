import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
import { loyalty as loyaltyPort } from '@/core/services';
import { signedOut } from '@/core/session';
import { TABS } from '@/core/tabs';

import { velkoraFamilyStore } from './stores/VelkoraFamilyStore';
import { velkoraStore } from './stores/VelkoraStore';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `initialTab`: 0 for the offers, 1 for those already used. */
    velkoraOffersScreen: { initialTab?: number | null } | undefined;
    /** A link gives the id as text. */
    velkoraOfferDetailsScreen: { id: number | string; offerType?: string };
  }
}

export const loyalty: FeatureArea = {
  routes: {
    velkoraOffersScreen: route(EGYPT_AND_GULF, () => import('./screens/VelkoraOffersScreen')),
    velkoraOfferDetailsScreen: route(
      EVERYWHERE,
      () => import('./screens/VelkoraOfferDetailsScreen'),
    ),
  },
  tabs: {
    [TABS.OFFERS]: route(EGYPT_AND_GULF, () => import('./screens/VelkoraScreen')),
  },
  start() {
    loyaltyPort.fill({
      get velkoraUserData() {
        return velkoraStore.velkoraUserData;
      },
      get familyMembersWithRequests() {
        return velkoraFamilyStore.familyMembersWithRequests;
      },
      getVelkoraUserData: velkoraStore.getVelkoraUserData,
      getVelkoraFamilyMembersWithRequests: velkoraFamilyStore.getVelkoraFamilyMembersWithRequests,
      canPayAmountWithPoints: velkoraStore.canPayAmountWithPoints,
      pointsFor: velkoraStore.pointsFor,
    });
    signedOut.listen(velkoraStore.resetStore);
    signedOut.listen(velkoraFamilyStore.resetVelkoraFamilyStore);
  },
};

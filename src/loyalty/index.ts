import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { Countries } from '@/core/enums';
import { route } from '@/core/route';
import { loyalty as loyaltyPort } from '@/core/services';
import { TABS } from '@/core/tabs';

import { velkoraFamilyStore } from './family/VelkoraFamilyStore';
import { velkoraStore } from './wallet/VelkoraStore';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `initialTab`: 0 for the offers, 1 for those already used. */
    velkoraOffersScreen: { initialTab?: number | null } | undefined;
    /** A link gives ids as text. */
    velkoraOfferDetailsScreen: { id: number | string; offerType?: string };
    velkoraLogScreen: undefined;
    velkoraPartnersScreen: undefined;
    velkoraPartnerBranchesScreen: { id: number | string };
    AccountControl: undefined;
    velkoraFamilyMembersScreen: undefined;
    velkoraAddFamilyMemberScreen: undefined;
    VelkoraFeaturedScreen: undefined;
    velkoraFeaturedDetails: { id: number | string };
    VelkoraCollectPointsScreen: undefined;
    velkoraAboutScreen: undefined;
    velkoraTrophiesDetails: undefined;
    easyFinanceAboutScreen: undefined;
    startRedeem: undefined;
    kenyaPointsMain: undefined;
    walletTransactions: undefined;
    KenyaOffersScreen: undefined;
  }
}

const FOR_MEMBERS = { member: true };

const kenyaPointsMain = route(
  [Countries.KENYA],
  () => import('./kenya/KenyaPointsMainScreen'),
  FOR_MEMBERS,
);

export const loyalty: FeatureArea = {
  routes: {
    velkoraOffersScreen: route(
      EGYPT_AND_GULF,
      () => import('./offers/VelkoraOffersScreen'),
      FOR_MEMBERS,
    ),
    velkoraOfferDetailsScreen: route(
      EVERYWHERE,
      () => import('./offers/VelkoraOfferDetailsScreen'),
      {
        member: true,
        params: { id: 'id' },
        optional: { offerType: 'id' },
        instead: 'velkoraOffersScreen',
      },
    ),
    velkoraLogScreen: route(EGYPT_AND_GULF, () => import('./wallet/VelkoraLogScreen'), FOR_MEMBERS),
    velkoraPartnersScreen: route(EGYPT_AND_GULF, () => import('./partners/VelkoraPartnersScreen')),
    velkoraPartnerBranchesScreen: route(
      EGYPT_AND_GULF,
      () => import('./partners/VelkoraPartnerBranchesScreen'),
      { params: { id: 'id' }, instead: 'velkoraPartnersScreen' },
    ),
    AccountControl: route(
      EGYPT_AND_GULF,
      () => import('./family/ControlYourAccountScreen'),
      FOR_MEMBERS,
    ),
    velkoraFamilyMembersScreen: route(
      EGYPT_AND_GULF,
      () => import('./family/VelkoraFamilyMembersScreen'),
      FOR_MEMBERS,
    ),
    velkoraAddFamilyMemberScreen: route(
      EGYPT_AND_GULF,
      () => import('./family/VelkoraAddFamilyMemberScreen'),
      FOR_MEMBERS,
    ),
    VelkoraFeaturedScreen: route(EGYPT_AND_GULF, () => import('./featured/VelkoraFeaturedScreen')),
    velkoraFeaturedDetails: route(
      EGYPT_AND_GULF,
      () => import('./featured/VelkoraFeaturedDetails'),
      { params: { id: 'id' }, instead: 'VelkoraFeaturedScreen' },
    ),
    VelkoraCollectPointsScreen: route(
      EGYPT_AND_GULF,
      () => import('./about/VelkoraCollectPointsScreen'),
    ),
    velkoraAboutScreen: route(EGYPT_AND_GULF, () => import('./about/VelkoraAboutScreen')),
    velkoraTrophiesDetails: route(
      EGYPT_AND_GULF,
      () => import('./trophies/VelkoraTrophiesDetailsScreen'),
      FOR_MEMBERS,
    ),
    easyFinanceAboutScreen: route(EGYPT_AND_GULF, () => import('./about/EasyFinanceAboutScreen')),
    startRedeem: route(EGYPT_AND_GULF, () => import('./kenya/StartRedeemScreen'), FOR_MEMBERS),
    kenyaPointsMain,
    walletTransactions: route(
      EVERYWHERE,
      () => import('./kenya/WalletTransactionsScreen'),
      FOR_MEMBERS,
    ),
    KenyaOffersScreen: route(
      [Countries.KENYA],
      () => import('./offers/KenyaOffersScreen'),
      FOR_MEMBERS,
    ),
  },
  tabs: {
    [TABS.OFFERS]: route(EGYPT_AND_GULF, () => import('./wallet/VelkoraScreen')),
    [TABS.kenyaPointsMain]: kenyaPointsMain,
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
      refreshVelkoraUserData: velkoraStore.refreshVelkoraUserData,
      getVelkoraFamilyMembersWithRequests: velkoraFamilyStore.getVelkoraFamilyMembersWithRequests,
      canPayAmountWithPoints: velkoraStore.canPayAmountWithPoints,
      pointsFor: velkoraStore.pointsFor,
    });
  },
};

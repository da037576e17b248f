import { segment, value } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

/** The loyalty programme, and the points wallet of Kenya. */
export const loyaltyEndpoints = {
  getVelkoraUserDataRequest: '/velkora/users/me',
  getVelkoraLifetimePoints: '/velkora/users/me/lifetimePoints',
  getVelkoraUserPointsTransactionsRequest: '/velkora/users/points',
  getVelkoraUserPointsCollectionLogRequest: '/velkora/users/points/collection',
  getVelkoraUserPointsExchangeLogRequest: '/velkora/users/points/exchange',
  getVelkoraUserUsedOffersRequest: '/velkora/users/offers',
  getVelkoraUserUnusedOffersRequest: '/velkora/users/offers',
  getVelkoraUserOfferByIdRequest: (offerId: Id) => `/velkora/users/offers/${segment(offerId)}`,
  subscribeToVelkoraOfferRequest: (offerId: Id) =>
    `/velkora/users/offers/${segment(offerId)}/subscribe`,
  getVelkoraFeaturedOffers: 'velkora/featuredOffer',
  getVelkoraPartnersRequest: '/velkora/partners',
  getVelkoraPartnerCategoriesRequest: '/velkora/partners/categories',
  getVelkoraPartnerBranchesRequest: (partnerId: Id) =>
    `/velkora/partners/${segment(partnerId)}/branches`,
  getVelkoraFeaturedComponents: '/velkora/featured',
  getVelkoraFeaturedComponentById: (featuredId: Id) => `/velkora/featured/${segment(featuredId)}`,
  getVelkoraTrophies: '/velkora/trophies',
  getVelkoraAbout: '/velkora/about?isJson=false',
  getEasyFinanceAbout: '/velkora/ezFinance?isJson=false',
  getVelkoraFamilyMembers: '/velkora/users/me/familyMembers',
  deleteVelkoraFamilyMember: '/velkora/users/me/familyMembers',
  sendRequestToMainMember: 'velkora/request/wallet/join',
  rejectNonMainMemberRequest: 'velkora/request/wallet/reject',
  getWalletSummary: (membershipId: Id) => `Points/api/Wallet/Summary/${segment(membershipId)}`,
  getRedemptionsRequests: (membershipId: Id) =>
    `Points/Get/RedemptionRequests?fileNumber=${value(membershipId)}`,
  updateRedemptionsRequests: (requestId: Id, status: Id) =>
    `/Points/Update/UpdateRedemptionRequests?requestId=${value(requestId)}&status=${value(status)}`,
  isValidCustomer: (fileNumber: Id, otp: Id) =>
    `Points/api/Customer/IsValid?otp=${value(otp)}&fileNumber=${value(fileNumber)}`,
};

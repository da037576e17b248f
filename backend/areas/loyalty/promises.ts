import type { Promises } from '../../http';

const PARTNER = 'velkoraPartnerId# name image? category velkoraPartnerCategoryId#';

const OFFER = `offerId# title description? terms? image? partner? status expirationDate? type code? steps?
  navigationType? navigationEntityId? navigationEntityParams? navigationURI?`;

const WAY_TO_EARN = 'velkoraFeaturedId points#? title';

export const loyaltyPromises: Promises = {
  main: {
    'GET /velkora/users/me': `velkoraUserId#? name? pointsBalance# cashBalance#? pointsConversionRate#? phoneNumber
      profilePicture? isMainMember hasWallet isEgyptianPhoneNumber spentPoints#?`,
    'GET /velkora/users/me/familyMembers': 'membershipId name nameAr? phoneNumber profilePicture?',
    'POST /velkora/users/me/familyMembers': '',
    'PUT /velkora/users/me/familyMembers': '',
    'PUT /velkora/request/wallet/reject': '',
    'GET /velkora/users/me/lifetimePoints': 'lifetimePoints#',
    'GET /velkora/users/offers': `${OFFER} isHotDeal?`,
    'GET /velkora/users/offers/:id': OFFER,
    'POST /velkora/users/offers/:id/subscribe': 'code',
    'GET /velkora/users/points/collection': 'partner? spentCash#? wonPoints#? expirationDate?',
    'GET /velkora/users/points/exchange': 'partner? wonCash#? spentPoints#? expirationDate?',
    'GET /velkora/partners': `${PARTNER} title`,
    'GET /velkora/partners/categories': 'velkoraPartnerCategoryId# title',
    'GET /velkora/partners/:id/branches': 'name?',
    'GET /velkora/trophies': 'title points# activeImageURL? dimmedImageURL?',
    'GET /velkora/featured': `${WAY_TO_EARN} preview?`,
    'GET /velkora/featured/:id': `${WAY_TO_EARN} description?`,
    'GET /velkora/about': 'media? type url',
  },
  apic: {
    'GET /Points/api/Wallet/Summary/:id': `pointBalance#? pointExpiryValue#? pointExpiryDate? currency?
      transactions transactionTypeId# pointsValue#? consumedValue#? validFrom? validTo?`,
    'GET /Points/Get/RedemptionRequests': `redemptionRequestId# redemptionRequestStatusId#
      redemptionRequestStatus? item? image? pointsValue#? validTo? requestCode?`,
    'POST /Points/Update/UpdateRedemptionRequests': '',
    'POST /Points/api/Customer/IsValid': '',
  },
};

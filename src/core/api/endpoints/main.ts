import { segment, value, type Id } from './encode';

/** Paths of the main API. */
export const mainEndpoints = {
  // Sign-in, registration, passwords.
  login: '/auth/login',
  loginRequest: 'auth/login',
  refreshTokenRequest: '/auth/refresh',
  kenyaloginRequest: '/auth/login-kenya',
  verifyMembershipRequest: '/auth/registration/membershipVerification',
  selectPhoneNumberRequest: '/auth/registration/registrationMethodSelection',
  verifyPhoneSMSRequest: '/auth/registration/smsPhoneCodeVerification',
  documentIdVerificationRequest: '/auth/registration/documentIdVerification',
  sendDocumentIdSMSRequest: '/auth/registration/sendDocumentIdSMS',
  verifyDocumentIdSMSRequest: '/auth/registration/smsDocumentIdCodeVerification',
  registerPhoneRequest: '/auth/registration/phoneRegistration',
  registerDocumentIdRequest: '/auth/registration/documentIdRegistration',
  validatePhonenumber: '/auth/phonenumber/validate',
  changePasswordRequest: '/auth/changePassword',
  changePasswordKenyaRequest: '/auth/kenya/changePassword',
  ForgotPasswordOtpKenya: '/auth/kenya/password-otp',
  getForgotPasswordMethods: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/`,
  forgotPasswordBySms: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/SMS`,
  forgotPasswordByEmail: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/email`,
  forgotPasswordCodeVerification: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/codeVerification`,
  resetPassword: (membershipId: Id) =>
    `/auth/users/${segment(membershipId)}/forgotPasswordMethods/resetPassword`,

  // Visitors of the fan shop.
  preregistration: '/auth/fanshop-visitor/preregistration',
  resendPreregistrationOTP: '/auth/fanshop-visitor/preregistration/otp-resend',
  registerVisitor: '/auth/fanshop-visitor/registration',
  loginVisitor: '/auth/fanshop-visitor/login',
  sendVisitorResetCode: '/auth/fanshop-visitor/password/reset-code',
  verifyVisitorResetCode: '/auth/fanshop-visitor/password/code-verification',
  resetVisitorPassword: '/auth/fanshop-visitor/password/',

  // The member's account and addresses.
  getMe: '/users/me',
  getMyFamily: '/users/me/members',
  updateToken: '/users/fcmToken',
  verifyPhoneNumber: '/users/me/phoneNumber/verification',
  updatePhoneNumber: '/users/me/phoneNumber',
  verifyEmail: '/users/email-activation',
  getUserKYCApplicationRequest: '/users/kyc-application',
  uploadImage: '/imageUpload',
  getBranchNameForCard: (userId: Id) => `/users/${segment(userId)}/cards`,
  getBranchName: (membershipId: Id) => `/users/${segment(membershipId)}/cards`,
  userShopAddresses: (userId: Id) => `/address/${segment(userId)}`,
  shopAddresses: '/address',
  updateUserShopAddress: (addressId: Id) => `/address/${segment(addressId)}`,
  deleteShopAddresses: (addressId: Id) => `/address/${segment(addressId)}/delete`,
  requestCustomerServiceCall: '/tvk/call',
  sendReferrals: '/referrals/tvk',
  getBrelioSignitureMember: '/users/me/brelioApp/signature',
  getBrelioSignitureGuest: '/users/guest/brelioApp/signature',
  userAddresses: (userId: Id) => `/users/${segment(userId)}/addresses`,
  updateUserAddress: (addressId: Id) => `/users/addresses/${segment(addressId)}`,

  // App configuration and release notes.
  getAppKeys: '/app/configuration/keys',
  getAppMinimumRequiredVersion: 'app/configuration/keys/mobile-app/version',
  getRenwalScreenConfigName: 'app/configuration/keys/RENEWAL_SCREEN_NAME',
  srsTermsConditionsReq: 'app/configuration/keys/SRS_TERMS_SCREEN',
  releaseNotes: (appVersion: Id) => `/app/release-notes?v=${value(appVersion)}&status=active`,
  seenReleaseNotes: (releaseNotesId: Id) => `/app/release-notes/seen/${segment(releaseNotesId)}`,
  staticText: '/staticText',

  // Home feed, news, calendar, notifications.
  getHome: '/homeFeeds/cards',
  getGallery: '/gallery',
  articles: '/articles',
  articlesCategories: '/articles/categories',
  getArticle: (articleId: Id) => `/articles/${segment(articleId)}`,
  getFeaturedArticles: '/articles/featured',
  getActiveGeneralAd: '/general-ads/active',
  getSportsAds: '/ads',
  ads: '/ads',
  getCalendarEvents: '/calendar/events',
  getEventsCategories: '/calendar/events/categories',
  getCalendarEventById: (eventId: Id) => `/calendar/events/${segment(eventId)}`,
  getCalendarSeparators: '/calendar/separators',
  getUserNotifications: '/users/me/notifications',
  getNotifications: '/notifications',
  postNotificationStatus: (notificationId: Id) =>
    `/users/me/notifications/${segment(notificationId)}/seen`,
  updateNotificationCounterResetTime: '/users/notification-counter-reset-time',
  getWorkingHours: '/chat/working-hours',

  // Branches, facilities, restaurants.
  getBranches: '/branches',
  getBranch: (branchId: Id) => `/branches/${segment(branchId)}`,
  getBranchGates: (branchId: Id) => `/branches/${segment(branchId)}/gates`,
  getAcademiesByBranchId: (branchId: Id) => `/branches/${segment(branchId)}/academies`,
  getFacilitiesByBranchId: (branchId: Id) => `/branches/${segment(branchId)}/facilities`,
  getFacilityById: (facilityId: Id) => `/facilities/${segment(facilityId)}`,
  getFacilitiesGroup: (groupId: Id) => `/facilities/group/${segment(groupId)}`,
  getFacilityForm: (facilityId: Id) => `/facilities/${segment(facilityId)}/questions-form`,
  getUserFormResponse: (questionsFormId: Id) =>
    `/facilities/questions-forms/${segment(questionsFormId)}/responses`,
  submitFacilityRating: (questionsFormId: Id) =>
    `/facilities/questions-forms/${segment(questionsFormId)}/responses`,
  submitFacilityForm: (formId: Id) => `/facilities/forms/${segment(formId)}/response`,
  getRestaurants: '/restaurants',
  getRestaurantsByBranchId: (branchId: Id) => `/branches/${segment(branchId)}/restaurants`,
  getRestaurant: (restaurantId: Id) => `/restaurants/${segment(restaurantId)}`,
  getRestaurantCategories: (restaurantId: Id) => `/restaurants/${segment(restaurantId)}/categories`,
  getMealById: (mealId: Id) => `/restaurants/categories/meals/${segment(mealId)}`,

  // Academies.
  getAcademy: (academyId: Id, dataSource: Id) =>
    `/academies/${segment(academyId)}?dataSource=${value(dataSource)}`,
  getAcademyByGroupId: (groupId: Id) => `/tvkAcademies/${segment(groupId)}`,
  getAcademyBranches: (academyId: Id) => `/tvkAcademies/${segment(academyId)}/branches`,
  getSportsByBranchId: (branchId: Id) => `branches/${segment(branchId)}/sports`,
  sports: (branchId: Id) => `/branches/${segment(branchId)}/sports`,
  levels: (branchId: Id, sportId: Id) =>
    `/branches/${segment(branchId)}/sports/${segment(sportId)}/levels`,
  ages: (branchId: Id, sportId: Id, levelId: Id) =>
    `/branches/${segment(branchId)}/sports/${segment(sportId)}/levels/${segment(levelId)}/ageRanges`,
  getAcademyTrainingsSchedule: (branchId: Id, sportId: Id, levelId: Id, ageRangeId: Id) =>
    `branches/${segment(branchId)}/sports/${segment(sportId)}/levels/${segment(levelId)}/ageRanges/${segment(ageRangeId)}/schedule`,
  getAcademiesSubscription: '/academies/subscriptions',
  subscribeAcademy: '/academies/subscriptions',
  deleteSubScription: (subscriptionId: Id) => `/academies/subscriptions/${segment(subscriptionId)}`,
  getSportsFamilyMembers: '/users/me/sportsMembers',
  verifySportsFamilyMember: (membershipId: Id) =>
    `/users/me/sportsMembers/${segment(membershipId)}`,
  addSportFamilyMember: '/users/me/sportsMembers',

  // Players, sports registration, academy reservation.
  verifyMember: (membershipId: Id) => `/sportReservation/members/${segment(membershipId)}/verify`,
  validateMember: (membershipId: Id) =>
    `/sportReservation/members/${segment(membershipId)}/validate`,
  getMember: (membershipId: Id) => `/sportReservation/members?membershipId=${value(membershipId)}`,
  addMember: (membershipId: Id) => `/sportReservation/members?membershipId=${value(membershipId)}`,
  getSRSbranches: () => 'sportReservation/branches',
  getSRSbranchesSports: (branchId: Id) =>
    `sportReservation/branches/${segment(branchId)}/sport-groups`,
  getRelationships: () => 'sportReservation/relationships',
  getFormAcadmies: (branchId: Id, sportGroupId: Id, memberId?: Id) =>
    `sportReservation/branches/${segment(branchId)}/sport-groups/${segment(sportGroupId)}/academy-types?${memberId ? `memberId=${value(memberId)}` : ''}`,
  validateSportsRegistration: (membershipId: Id) =>
    `sportReservation/members/${segment(membershipId)}/sports/validation`,
  submitSportsRegistration: (memberId: Id) =>
    `sportReservation/members/${segment(memberId)}/sports`,
  getSRSsportsFamilyMembers: (membershipId: Id) =>
    `sportReservation/members/${segment(membershipId)}/academies`,
  getAcademyReservation: (memberId: Id, academyId: Id) =>
    `sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}`,
  getStartDates: (academyId: Id, fromDate: Id) =>
    `/sportReservation/academies/${segment(academyId)}/start-dates?fromDate=${value(fromDate)}`,
  getPaymentOptions: (academyId: Id, currentLevel: Id, branchId: Id) =>
    `/sportReservation/academies/${segment(academyId)}/payment-options?currentLevel=${value(currentLevel)}&branchId=${value(branchId)}`,
  getReservationPeriods: (
    academyId: Id,
    fromDate: Id,
    currentLevel: Id,
    priceOption: Id,
    branchId: Id,
  ) =>
    `/sportReservation/academies/${segment(academyId)}/reservation-periods?currentLevel=${value(currentLevel)}&fromDate=${value(fromDate)}&priceOption=${value(priceOption)}&branchId=${value(branchId)}`,
  getAvailableGroups: (memberId: Id, academyId: Id, startDate: Id, priceOptionId: Id) =>
    `/sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}/groups?startDate=${value(startDate)}&priceOptionId=${value(priceOptionId)}`,
  addToWaitingList: (memberId: Id, academyId: Id, groupId: Id) =>
    `/sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}/groups/${segment(groupId)}/waiting-list`,
  confirmGroup: (academyId: Id, memberId: Id, groupId: Id) =>
    `/sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}/groups/${segment(groupId)}/confirm`,
  getAcademyDetails: (academyId: Id, memberId: Id, groupId: Id) =>
    `/sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}/groups/${segment(groupId)}`,
  reservationDetailsWithInstallments: (memberId: Id, reservationId: Id) =>
    `/sportReservation/members/${segment(memberId)}/reservations/${segment(reservationId)}/`,
  getSportReservationDetailsWithInstallments: (memberId: Id, reservationId: Id) =>
    `sportReservation/members/${segment(memberId)}/reservations/${segment(reservationId)}/`,

  // Skills reports.
  zentaro: (membershipId: Id) => `/zentaro/members/${segment(membershipId)}`,
  zentaroRelative: (membershipId: Id) => `/zentaro/members/${segment(membershipId)}/relatives`,
  zentaroSports: (membershipId: Id) => `/zentaro/members/${segment(membershipId)}/sports`,
  years: (membershipId: Id, sport: Id) =>
    `/zentaro/members/${segment(membershipId)}/sports/${segment(sport)}/years`,
  quarters: (membershipId: Id, sport: Id, year: Id) =>
    `/zentaro/members/${segment(membershipId)}/sports/${segment(sport)}/years/${segment(year)}/quarters`,
  viewReport: (membershipId: Id, sport: Id, year: Id, quarter: Id) =>
    `/zentaro/members/${segment(membershipId)}/sports/${segment(sport)}/years/${segment(year)}/quarters/${segment(quarter)}/report`,
  getEvaluation: (memberId: Id, academyId: Id) =>
    `/zentaro/members/${segment(memberId)}/academies/${segment(academyId)}/evaluation`,
  zentaroRelativeById: (membershipId: Id) => `/zentaro/members/${segment(membershipId)}`,

  // Loyalty programme.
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

  // Payments and orders.
  getMembershipRenewal: '/users/me/membershipRenewal',
  createOrder: '/orders',
  getOrderByRelatedShopId: (shopId: Id) => `/orders/shop/${segment(shopId)}`,
  createTransaction: '/transactions',
  createFawrySignature: (transactionId: Id, fawryVersion: Id) =>
    `/transactions/${segment(transactionId)}/fawry-transaction?fawryVersion=${value(fawryVersion)}`,
  createPayMobTransaction: '/transactions/paymobTransaction',
  payWitPaymob: '/paymob/iframe',
  paymobPaymentStatus: '/paymob/pay',
  cashOnDelivery: (transactionId: Id) => `/transactions/${segment(transactionId)}/cash-on-delivery`,
  sendPaymentVerificationCode: '/transactions/points-transactions/payment-codes',
  payWithPoints: '/transactions/points-transactions',
  payWithMPesa: '/m-pesa/pay',
  createCardDeliveryTransaction: '/cards-delivery/create-transaction',
  createAnonymousOrder: '/orders/anonymous',
  transactionStatus: (transactionId: Id) => `/transactions/${segment(transactionId)}/status`,
  getMessageSignature: '/transactions/fawryTransaction',
  startMarivelPayment: '/payment/startv2',

  // Wheel of fortune.
  getLastActiveEventID: 'wheel/events/active-event',
  getEvent: (eventId: Id) => `/wheel/events/${segment(eventId)}`,
  getEventPrizes: (eventId: Id) => `/wheel/events/${segment(eventId)}/prizes`,
  getUserWinningPrize: (userId: Id, eventId: Id) =>
    `/wheel/users/${segment(userId)}/prizes?eventId=${value(eventId)}`,
  setWinner: (eventId: Id) => `/wheel/events/${segment(eventId)}/winners`,
  redeemWifiPackage: (eventId: Id) => `wheel/events/${segment(eventId)}/wifi-redeem`,
};

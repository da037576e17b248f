import type { Id } from '../../ids';
import { segment, value } from './encode';

/** What every start may ask: who is here, and what the app shows first. */
export const startEndpoints = {
  login: '/auth/login',
  loginRequest: 'auth/login',
  refreshTokenRequest: '/auth/refresh',
  kenyaloginRequest: '/auth/login-kenya',

  getMe: '/users/me',
  getMyFamily: '/users/me/members',
  updateToken: '/users/fcmToken',
  getUserKYCApplicationRequest: '/users/kyc-application',

  getAppKeys: '/app/configuration/keys',
  getAppMinimumRequiredVersion: 'app/configuration/keys/mobile-app/version',
  getRenwalScreenConfigName: 'app/configuration/keys/RENEWAL_SCREEN_NAME',
  srsTermsConditionsReq: 'app/configuration/keys/SRS_TERMS_SCREEN',
  releaseNotes: (appVersion: Id) => `/app/release-notes?v=${value(appVersion)}&status=active`,
  seenReleaseNotes: (releaseNotesId: Id) => `/app/release-notes/seen/${segment(releaseNotesId)}`,
  staticText: '/staticText',

  getHome: '/homeFeeds/cards',
  getGallery: '/gallery',
  getActiveGeneralAd: '/general-ads/active',
  getSportsAds: '/ads',
  ads: '/ads',
  getUserNotifications: '/users/me/notifications',
  getNotifications: '/notifications',
  postNotificationStatus: (notificationId: Id) =>
    `/users/me/notifications/${segment(notificationId)}/seen`,
  updateNotificationCounterResetTime: '/users/notification-counter-reset-time',

  getLastActiveEventID: 'wheel/events/active-event',
  getTavrosaSettings: () => '/SystemSettings',
  getServiceToken: () => '/Login',
};

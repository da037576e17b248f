import { academiesChanges, academiesWithoutTrace } from './academies';
import { accountChanges, accountWithoutTrace } from './account';
import type { Change } from './change';
import { engagementChanges } from './engagement';
import { eticketingChanges, eticketingWithoutTrace } from './eticketing';
import { feedbackChanges } from './feedback';
import { loyaltyChanges, loyaltyWithoutTrace } from './loyalty';
import { paymentsChanges, paymentsWithoutTrace } from './payments';
import { sportsChanges, sportsWithoutTrace } from './sports';
import { tripsChanges, tripsWithoutTrace } from './trips';

/** Every request with which the app changes something; a new one adds itself to its area's. */
export const changes: Change[] = [
  ...academiesChanges,
  ...accountChanges,
  ...engagementChanges,
  ...eticketingChanges,
  ...feedbackChanges,
  ...loyaltyChanges,
  ...paymentsChanges,
  ...sportsChanges,
  ...tripsChanges,
];

/** Requests that leave nothing behind, or what the app sends by itself, which nobody waits for. */
export const WITHOUT_TRACE: string[] = [
  ...academiesWithoutTrace,
  ...accountWithoutTrace,
  ...eticketingWithoutTrace,
  ...loyaltyWithoutTrace,
  ...paymentsWithoutTrace,
  ...sportsWithoutTrace,
  ...tripsWithoutTrace,
  // The app sends these by itself, and again with the next notification, visit or start.
  'main POST /users/me/notifications/:id/seen',
  'main PUT /users/notification-counter-reset-time',
  'main PUT /users/fcmToken',
  'main POST /app/release-notes/seen/:id',
  // The app's own sign-ins to services leave a token that nobody uses.
  'tv POST /SRS/Login',
  'tv POST /AccessControl/Login',
  'shipping POST /api/Shipping/Authenticate',
  'mdb POST /Login',
];

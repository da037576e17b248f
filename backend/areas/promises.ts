import type { Promises } from '../http';
import { academiesPromises } from './academies/promises';
import { academyReservationPromises } from './academyReservation/promises';
import { accountPromises } from './account/promises';
import { campsPromises } from './camps/promises';
import { contentPromises } from './content/promises';
import { corePromises } from './core/promises';
import { engagementPromises } from './engagement/promises';
import { eticketingPromises } from './eticketing/promises';
import { facilitiesPromises } from './facilities/promises';
import { feedbackPromises } from './feedback/promises';
import { homePromises } from './home/promises';
import { loyaltyPromises } from './loyalty/promises';
import { notificationsPromises } from './notifications/promises';
import { paymentsPromises } from './payments/promises';
import { renewalPromises } from './renewal/promises';
import { sportsPromises } from './sports/promises';
import { tripsPromises } from './trips/promises';

/** Every feature area's promises; a new area adds its line. */
const all: Promises[] = [
  accountPromises,
  academiesPromises,
  academyReservationPromises,
  campsPromises,
  contentPromises,
  corePromises,
  engagementPromises,
  eticketingPromises,
  facilitiesPromises,
  feedbackPromises,
  homePromises,
  loyaltyPromises,
  notificationsPromises,
  paymentsPromises,
  renewalPromises,
  sportsPromises,
  tripsPromises,
];

export const promises = all.reduce<Promises>((together, area) => {
  for (const [service, routes] of Object.entries(area) as [keyof Promises, object][]) {
    together[service] = { ...together[service], ...routes };
  }
  return together;
}, {});

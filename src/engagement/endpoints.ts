import { segment, value } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

/** The wheel of fortune and referrals. */
export const engagementEndpoints = {
  getEvent: (eventId: Id) => `/wheel/events/${segment(eventId)}`,
  getEventPrizes: (eventId: Id) => `/wheel/events/${segment(eventId)}/prizes`,
  getUserWinningPrize: (userId: Id, eventId: Id) =>
    `/wheel/users/${segment(userId)}/prizes?eventId=${value(eventId)}`,
  setWinner: (eventId: Id) => `/wheel/events/${segment(eventId)}/winners`,
  redeemWifiPackage: (eventId: Id) => `wheel/events/${segment(eventId)}/wifi-redeem`,
};

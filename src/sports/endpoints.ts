import { segment, value } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

/** This system's number in the payment cart that all systems of the club share. */
const SRS_SYSYEM_ID = 3;

/** The sports reservation server, and the payment cart's word on an instalment. */
export const sportsEndpoints = {
  getAcademies: '/Academy',
  getCurrentPlayer: '/Player/GetPlayerId',
  getPlayers: '/Member/GetMembershipMembers',
  getPlayerDetails: '/Player',
  createRegistration: '/Registration/Add',
  getCourtTimes: '/Court',
  getLockers: (optionId: Id) => `/Locker?optionId=${value(optionId)}`,
  getCoachTimes: '/Coach',
  createReservation: '/Reservation/Add',
  addToWaitingList: '/Reservation/WaitingList',
  getCalendar: '/Reservation/Calendar',
  addToCart: '/Cart/AddItemToCart',
  getCart: '/Cart/GetCart',
  removeFromCart: '/Cart/RemoveItem',
  postpone: '/Cart/PostponeReservation',
  getCartCount: (fileNumber: Id) => `/Cart/GetCartItemCount?fileNumber=${value(fileNumber)}`,
  checkout: '/Payment/checkout',
  checkoutPoints: '/Payment/checkoutPoints',
  isItemPaid: (instalmentId: Id) =>
    `/Payment/Cart/IsItemPaid/${segment(instalmentId)}/${SRS_SYSYEM_ID}`,
};

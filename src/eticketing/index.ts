import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import type { Id } from '@/core/ids';
import { route } from '@/core/route';

import type { PurchaseParams } from './purchase/DailyPurchase';
import type { Bundle, TicketRequest, VisitorContact } from './types';

interface ResultParams {
  message?: string;
  /** Leads to the e-ticketing home, where nothing is given. */
  onButtonPress?(): unknown;
}

declare module '@/core/navigation' {
  interface RouteParams {
    ETicketingHomeScreen: undefined;
    ETicketingDailyTicketsScreen: PurchaseParams | undefined;
    /** Names the visitors of a request that was paid online. */
    ETicketingAddVisitorsOptionsScreen: {
      ticketRequestId?: Id;
      numberOfTicket: number | string;
      visitorList?: VisitorContact[];
    };
    /** With `package` it is a bundle that is paid, else tickets. */
    ETicketingPayWithFawry: { numberOfTicket?: number; package?: Bundle };
    ETicketingBundlesListScreen: undefined;
    ETicketingPaymentOptions: { package: Bundle };
    /** `fromHome`: only the tickets whose day is to come. */
    ETicketingReservationsScreen: { fromHome?: boolean } | undefined;
    ETicketingReservationDetailsScreen: { reservationId: Id; item?: TicketRequest };
    ETicketingSuccessScreen: ResultParams | undefined;
    ETicketingFailureScreen: ResultParams | undefined;
    PurchasedBundlesScreen: undefined;
  }
}

const MEMBERS = { member: true };

const home = () => import('./ETicketingHomeScreen');

export const eticketing: FeatureArea = {
  routes: {
    ETicketingHomeScreen: route(EGYPT_AND_GULF, home, MEMBERS),
    ETicketingDailyTicketsScreen: route(
      EGYPT_AND_GULF,
      () => import('./purchase/ETicketingDailyTicketsScreen'),
      MEMBERS,
    ),
    ETicketingAddVisitorsOptionsScreen: route(
      EGYPT_AND_GULF,
      () => import('./purchase/ETicketingAddVisitorsOptions'),
      {
        member: true,
        params: { ticketRequestId: 'id', numberOfTicket: 'id' },
        instead: 'ETicketingReservationsScreen',
      },
    ),
    ETicketingPayWithFawry: route(
      EGYPT_AND_GULF,
      () => import('./purchase/ETicketingPayWithFawry'),
      { member: true, params: { package: 'code' }, instead: 'ETicketingReservationsScreen' },
    ),
    ETicketingBundlesListScreen: route(
      EGYPT_AND_GULF,
      () => import('./units/BundlesListScreen'),
      MEMBERS,
    ),
    ETicketingPaymentOptions: route(
      EGYPT_AND_GULF,
      () => import('./purchase/ETicketingPaymentOptions'),
      { member: true, params: { package: 'code' }, instead: 'ETicketingBundlesListScreen' },
    ),
    ETicketingReservationsScreen: route(
      EGYPT_AND_GULF,
      () => import('./requests/ETicketingReservationsScreen'),
      MEMBERS,
    ),
    ETicketingReservationDetailsScreen: route(
      EGYPT_AND_GULF,
      () => import('./requests/ETicketingReservationDetails'),
      { member: true, params: { reservationId: 'id' }, instead: 'ETicketingReservationsScreen' },
    ),
    // A link that opened them could claim a payment.
    ETicketingSuccessScreen: route(
      EGYPT_AND_GULF,
      () => import('./purchase/ETicketingSuccessScreen'),
      { params: { onButtonPress: 'code' } },
    ),
    ETicketingFailureScreen: route(
      EGYPT_AND_GULF,
      () => import('./purchase/ETicketingFailureScreen'),
      { params: { onButtonPress: 'code' } },
    ),
    PurchasedBundlesScreen: route(
      EGYPT_AND_GULF,
      () => import('./units/PurchasedBundlesScreen'),
      MEMBERS,
    ),
  },
  tabs: { ETicketingHomeScreen: route(EGYPT_AND_GULF, home) },
};

import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { Countries } from '@/core/enums';
import { route } from '@/core/route';

import type { DeliveryAddress } from './cardDelivery/delivery';
import type { OldCheckout } from './previous/oldRenewal';

/** `backPage`: the route that going back opens. */
type Landing = { backPage?: string } | undefined;

declare module '@/core/navigation' {
  interface RouteParams {
    renewalScreen: Landing;
    newPaymentCheckoutScreen: { orderType: 'renewal' } | undefined;
    paymentServiceERP: undefined;
    cardsDeliveryScreen: undefined;
    CardsDeliveryServiceScreen: undefined;
    MemberSeparation: undefined;

    // The previous renewal road, which opens while the server names its first screen.
    oldRenewalScreen: Landing;
    paymentCheckoutScreen: OldCheckout | undefined;
    renewalPaymentOptionsScreen:
      { orderType: string; enableCashOnDelivery: boolean; address: DeliveryAddress } | undefined;
    pointsPayment: undefined;
    SrsPointsSmsVerificationScreen: undefined;
    RenewalPointsSmsVerificationScreen: undefined;
  }
}

const needs = { member: true };
const ofLanding = { ...needs, optional: { backPage: 'id' } } as const;
/** Each road's later steps know the bill, and how the card reaches the member, from its earlier ones. */
const later = { ...needs, earlierSteps: true, instead: 'renewalScreen' };
const laterOnOldRoad = { ...later, instead: 'oldRenewalScreen' };
const renewalScreen = () => import('./current/RenewalScreen');

export const renewal: FeatureArea = {
  routes: {
    renewalScreen: route(EVERYWHERE, renewalScreen, ofLanding),
    newPaymentCheckoutScreen: route(
      EVERYWHERE,
      () => import('./current/PaymentCheckoutScreen'),
      later,
    ),
    paymentServiceERP: route(EVERYWHERE, () => import('./current/RenewalPaymentOptions'), later),
    cardsDeliveryScreen: route(
      EGYPT_AND_GULF,
      () => import('./cardDelivery/CardsDeliveryScreen'),
      needs,
    ),
    CardsDeliveryServiceScreen: route(
      EGYPT_AND_GULF,
      () => import('./cardDelivery/CardsDeliveryServiceScreen'),
      needs,
    ),
    oldRenewalScreen: route(EGYPT_AND_GULF, () => import('./previous/OldRenewalScreen'), ofLanding),
    paymentCheckoutScreen: route(
      EGYPT_AND_GULF,
      () => import('./previous/OldPaymentCheckoutScreen'),
      laterOnOldRoad,
    ),
    renewalPaymentOptionsScreen: route(
      EGYPT_AND_GULF,
      () => import('./previous/OldRenewalPaymentOptions'),
      laterOnOldRoad,
    ),
    pointsPayment: route(EGYPT_AND_GULF, () => import('./points/PointsPayment'), laterOnOldRoad),
    SrsPointsSmsVerificationScreen: route(
      EGYPT_AND_GULF,
      () => import('./points/SrsPointsSmsVerification'),
      laterOnOldRoad,
    ),
    RenewalPointsSmsVerificationScreen: route(
      EGYPT_AND_GULF,
      () => import('./points/RenewalPointsSmsVerification'),
      needs,
    ),
  },
  tabs: {
    newRenewalTab: route([Countries.KENYA], renewalScreen, needs),
  },
  menuRoutes: {
    MemberSeparation: route(EGYPT_AND_GULF, () => import('./separation/MemberSeparation'), needs),
  },
};

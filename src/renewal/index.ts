import { Countries } from '@/core/enums';
import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';

import type { DeliveryAddress } from './cardsDelivery';
import type { OldCheckout } from './oldRenewal';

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
const renewalScreen = () => import('./screens/RenewalScreen');

export const renewal: FeatureArea = {
  routes: {
    renewalScreen: route(EVERYWHERE, renewalScreen, ofLanding),
    newPaymentCheckoutScreen: route(
      EVERYWHERE,
      () => import('./screens/PaymentCheckoutScreen'),
      later,
    ),
    paymentServiceERP: route(EVERYWHERE, () => import('./screens/RenewalPaymentOptions'), later),
    cardsDeliveryScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/CardsDeliveryScreen'),
      needs,
    ),
    CardsDeliveryServiceScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/CardsDeliveryServiceScreen'),
      needs,
    ),
    oldRenewalScreen: route(EGYPT_AND_GULF, () => import('./screens/OldRenewalScreen'), ofLanding),
    paymentCheckoutScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/OldPaymentCheckoutScreen'),
      laterOnOldRoad,
    ),
    renewalPaymentOptionsScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/OldRenewalPaymentOptions'),
      laterOnOldRoad,
    ),
    pointsPayment: route(EGYPT_AND_GULF, () => import('./screens/PointsPayment'), laterOnOldRoad),
    SrsPointsSmsVerificationScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/SrsPointsSmsVerification'),
      laterOnOldRoad,
    ),
    RenewalPointsSmsVerificationScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/RenewalPointsSmsVerification'),
      needs,
    ),
  },
  tabs: {
    newRenewalTab: route([Countries.KENYA], renewalScreen, needs),
  },
  menuRoutes: {
    MemberSeparation: route(EGYPT_AND_GULF, () => import('./screens/MemberSeparation'), needs),
  },
};

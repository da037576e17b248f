import { Countries } from '@/core/enums';
import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';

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
  }
}

const needs = { member: true };
const renewalScreen = () => import('./screens/RenewalScreen');

export const renewal: FeatureArea = {
  routes: {
    renewalScreen: route(EVERYWHERE, renewalScreen, needs),
    newPaymentCheckoutScreen: route(
      EVERYWHERE,
      () => import('./screens/PaymentCheckoutScreen'),
      needs,
    ),
    paymentServiceERP: route(EVERYWHERE, () => import('./screens/RenewalPaymentOptions'), needs),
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
  },
  tabs: {
    newRenewalTab: route([Countries.KENYA], renewalScreen, needs),
  },
  menuRoutes: {
    MemberSeparation: route(EGYPT_AND_GULF, () => import('./screens/MemberSeparation'), needs),
  },
};

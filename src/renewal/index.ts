import { EGYPT_AND_GULF, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';

declare module '@/core/navigation' {
  interface RouteParams {
    cardsDeliveryScreen: undefined;
    CardsDeliveryServiceScreen: undefined;
  }
}

export const renewal: FeatureArea = {
  routes: {
    cardsDeliveryScreen: route(EGYPT_AND_GULF, () => import('./screens/CardsDeliveryScreen'), {
      member: true,
    }),
    CardsDeliveryServiceScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/CardsDeliveryServiceScreen'),
      { member: true },
    ),
  },
};

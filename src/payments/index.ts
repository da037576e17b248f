import type { StyleProp, ViewStyle } from 'react-native';

import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { Countries } from '@/core/enums';
import { route } from '@/core/route';
import { withPhoneLibrary } from '@/ui/fields/phoneLibrary';

import type { PaymentMethodERP } from './vocabulary';

interface FawryPaymentParams {
  paymentURL: string;
  successMsg: string;
  successButtonText: string;
  errorButtonText: string;
  headerTitle: string;
  headerStyle?: StyleProp<ViewStyle>;
  backColor?: string;
  /** Leads on from the page, whatever came of it. */
  navigationHandlerCB(): void;
  /** In place of the screen that tells the success. */
  successCB?(): void;
  /** In place of the page's own words for what the provider says. */
  errorCB?(description: string): void;
}

declare module '@/core/navigation' {
  interface RouteParams {
    /** Shows the page that `openPaymentPage` was given. */
    paymentServiceIframeERP:
      { paymentMethod?: PaymentMethodERP; fromRenewal?: boolean } | undefined;
    /** `backTo`: the header leads back to the ways to pay, not home. */
    fawryPaymentScreen: { backTo?: boolean } | undefined;
    FawryPayment: FawryPaymentParams;
    MyPaymentsScreen: undefined;
    payWithPaymob: undefined;
    PaymobIframeScreen:
      { paymentURL?: string; title?: string; successCB?(): void; errorCB?(): void } | undefined;
    payMobPaymentScreen: undefined;
    mPesaPaymentScreen: undefined;
    mPesaPaymentSuccessScreen: undefined;
  }
}

/** They take the bill that the previous renewal road's checkout has ordered. */
const afterOldCheckout = { member: true, earlierSteps: true, instead: 'oldRenewalScreen' };

export const payments: FeatureArea = {
  routes: {
    paymentServiceIframeERP: route(EVERYWHERE, () => import('./cart/PaymentServiceIframeERP'), {
      member: true,
    }),
    fawryPaymentScreen: route(
      EGYPT_AND_GULF,
      () => withPhoneLibrary(import('./card/FawryPaymentScreen')),
      afterOldCheckout,
    ),
    FawryPayment: route(EGYPT_AND_GULF, () => import('./card/FawryPayment'), {
      params: { navigationHandlerCB: 'code' },
    }),
    MyPaymentsScreen: route(EGYPT_AND_GULF, () => import('./history/MyPaymentsScreen'), {
      member: true,
    }),
    payWithPaymob: route(EGYPT_AND_GULF, () => import('./card/PayWithPaymob'), afterOldCheckout),
    PaymobIframeScreen: route(EGYPT_AND_GULF, () => import('./card/PaymobIframeScreen'), {
      member: true,
    }),
    payMobPaymentScreen: route(EVERYWHERE, () => import('./card/PayMobPaymentScreen'), {
      member: true,
    }),
    mPesaPaymentScreen: route(
      [Countries.KENYA],
      () => withPhoneLibrary(import('./mpesa/MPesaPaymentScreen')),
      { member: true },
    ),
    mPesaPaymentSuccessScreen: route(
      [Countries.KENYA],
      () => import('./mpesa/MPesaPaymentSuccessScreen'),
      { earlierSteps: true },
    ),
  },
};

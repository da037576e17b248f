import { EVERYWHERE, type FeatureArea } from '@/core/area';
import type { ErrorBody } from '@/core/failure';
import { route } from '@/core/route';
import type { ResultNoticeProps } from '@/ui/ResultNotice';

import type { PaymentMethodERP } from './vocabulary';

declare module '@/core/navigation' {
  interface RouteParams {
    /** Shows the page that `openPaymentPage` was given. */
    paymentServiceIframeERP:
      { paymentMethod?: PaymentMethodERP; fromRenewal?: boolean } | undefined;
    mPesaPaymentSuccessScreen: undefined;
    failureScreen: Omit<ResultNoticeProps, 'confirmationDescription'> & {
      /** A text, or the body of the server's refusal. */
      confirmationDescription?: string | ErrorBody;
    };
  }
}

export const payments: FeatureArea = {
  routes: {
    paymentServiceIframeERP: route(EVERYWHERE, () => import('./screens/PaymentServiceIframeERP'), {
      member: true,
    }),
    failureScreen: route(EVERYWHERE, () => import('./screens/FailureScreen'), {
      params: { onPress: 'code' },
    }),
  },
};

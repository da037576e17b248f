import { showError } from '@/core/banner';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';

/** For a step of a payment that says nothing itself: the member hears of it, and the road ends there. */
export function endPayment(failure: unknown): never {
  if (!(failure instanceof SessionEnded)) showError(translate('PAYMENT_ERROR'));
  throw failure;
}

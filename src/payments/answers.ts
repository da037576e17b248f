import { showError } from '@/core/banner';
import { showFailure, type ErrorBody } from '@/core/failure';
import { translate } from '@/core/texts';

/** A refusal that came as an ordinary answer. */
export const refusal = (body: ErrorBody | undefined): Error =>
  Object.assign(new Error('The payment service refused'), { response: { data: body } });

/** Where the member is to pay; a start that names no page has failed. */
export function pageAddress(address: string | undefined): string {
  if (!address) throw refusal(undefined);
  return address;
}

export const showPaymentError = (): void => showError(translate('PAYMENT_ERROR'));

/** What the server said, else that the payment failed. */
export const showPaymentFailure = (failure: unknown): void => showFailure(failure, 'PAYMENT_ERROR');

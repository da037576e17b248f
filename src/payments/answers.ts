import type { HttpAnswer } from '@/core/api/http';
import { showError } from '@/core/banner';
import { showFailure, type ErrorBody } from '@/core/failure';
import { translate } from '@/core/texts';

/** The body of an answer of the API gateway, whose client settles some failures with no answer at all. */
export async function answered<T>(request: Promise<HttpAnswer<T> | false | undefined>): Promise<T> {
  const answer = await request;
  if (!answer) throw new Error('The payment service failed');
  return answer.data;
}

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

import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { RequestSettings } from '@/core/api/http';
import { isUnanswered, orUnanswered, Unanswered } from '@/core/failure';
import { isSameId } from '@/core/ids';

export interface Credentials {
  /** The whole membership identifier: prefix, number, underscore, sequence. */
  membershipId: string;
  password: string;
}

/** A sign-in that fails counts as a try, so it isn't sent again by itself. */
export const ONE_TRY: RequestSettings = { remainingRetries: 0 };

/** Whose new password got no answer. */
let lost: string | undefined;

/**
 * Sends a new password. After a lost answer only a sign-in can tell whether it holds, which may cost a try:
 * it is made when the server refuses the next press, as it does once the first one has been through, and its
 * answer then takes the place of the refusal.
 */
export function settlePassword<R>(
  send: () => Promise<R>,
  credentials: Credentials,
  loginPath: string = Endpoints.login,
): Promise<R> {
  const { membershipId } = credentials;
  const mayHold = isSameId(lost, membershipId);
  lost = undefined;
  const signsIn = () => Connections.tavrosaAxios.httpPost<R>(loginPath, credentials, ONE_TRY);
  const answer = send().catch((refusal: unknown) => {
    if (isUnanswered(refusal) || !mayHold) throw refusal;
    return signsIn().catch(failure => {
      throw isUnanswered(failure) ? failure : refusal;
    });
  });
  return orUnanswered(answer, 'PASSWORD_MAY_BE_CHANGED', 'USE_NEW_PASSWORD').catch(failure => {
    if (failure instanceof Unanswered) lost = membershipId;
    throw failure;
  });
}

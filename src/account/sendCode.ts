import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { isUnanswered, orUnanswered, showFailure, Unanswered } from '@/core/failure';
import { fetchInternetReachable } from '@/platform/network';

/**
 * For a request that has a code sent. One may be on its way though no answer came: the member reads so, and
 * goes on to the page that takes it.
 */
export async function orLost<T>(request: Promise<T>): Promise<T | undefined> {
  try {
    return await request;
  } catch (failure) {
    if (!isUnanswered(failure) || !(await fetchInternetReachable())) throw failure;
    showFailure(new Unanswered('CODE_MAY_COME'));
    return undefined;
  }
}

export const sendCode = <T>(path: string, form: object): Promise<T | undefined> =>
  orLost(Connections.tavrosaAxios.httpPost<T>(path, form, ONCE));

/** Has a code sent that is good only with the token in the answer. */
export const sendTokenCode = (path: string, form: object): Promise<Body<{ token: string }>> =>
  orUnanswered(Connections.tavrosaAxios.httpPost(path, form, ONCE), 'CODE_LOST');

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { RequestSettings } from '@/core/api/http';
import { errorBodyOf, orNothing, showFailure, type ErrorBody } from '@/core/failure';
import { settle, type Press } from '@/core/operation';
import { translate } from '@/core/texts';

import type { ETicketingEnvelope } from './types';

const { ETicketingAxios } = Connections;

/** How long a payment waits for the newest prices and lists, in milliseconds. */
export const PATIENCE = 3000;

/** In place of an answer that got lost. */
export const DONE: ETicketingEnvelope<never> = { code: 200 };

export const isDone = ({ code }: ETicketingEnvelope<unknown>): boolean => code === 200;

/** For what the service may also do without a word. */
export const isRefused = ({ code = 200, reason }: ETicketingEnvelope<unknown>): boolean =>
  !!reason || Number(code) !== 200;

/** The membership without the place in the family; empty for guests. Paths carry it, bodies the whole. */
export const fileNumberOf = (membershipId: string): string => membershipId.split('_')[0];

const asFailure = (data: ErrorBody) => ({ response: { data } });

/** The whole answer about what lies under a path; none where there is nothing yet. */
export const askWhole = async <T>(
  path: string,
  settings?: RequestSettings,
): Promise<ETicketingEnvelope<T> | undefined> =>
  (await orNothing(ETicketingAxios.get<ETicketingEnvelope<T>>(path, settings)))?.data;

export const ask = async <T>(path: string, settings?: RequestSettings): Promise<T | undefined> =>
  (await askWhole<T>(path, settings))?.data;

/** The same for what a page shows already: a refusal, which brings nothing, mustn't take its place. */
export async function askAgain<T>(path: string): Promise<T | undefined> {
  const answer = await askWhole<T>(path);
  if (answer && !answer.data && isRefused(answer)) throw asFailure(answer);
  return answer?.data;
}

/** The whole answer to a request that changes something, unless the member signs out before it. */
export async function send<T>(path: string, body?: object): Promise<ETicketingEnvelope<T>> {
  const answer = ETicketingAxios.post<ETicketingEnvelope<T> | undefined>(path, body);
  return (await memberStore.whileSignedIn(answer)).data ?? {};
}

/** `settle` for this service, whose refusals come as ordinary answers. */
export async function settleTickets<T>(
  press: Press,
  ask: () => Promise<ETicketingEnvelope<T>>,
  look: () => Promise<ETicketingEnvelope<T> | false>,
  before?: ETicketingEnvelope<T> | false,
): Promise<ETicketingEnvelope<T>> {
  let refusal: ETicketingEnvelope<T> | undefined;
  const askOrFail = async () => {
    const answer = await ask();
    if (isDone(answer)) return answer;
    refusal = answer;
    throw refusal;
  };
  return settle(press, askOrFail, look, before).catch(failure => {
    if (refusal && failure === refusal) return refusal;
    throw failure;
  });
}

/** Says why the service refuses, in whichever field it does so. */
export const tellRefusal = ({ message, reason }: Pick<ErrorBody, 'message' | 'reason'>): void =>
  showFailure(asFailure({ message: message || reason || undefined }));

export function tellFailure(failure: unknown): void {
  const { message, reason } = errorBodyOf(failure) ?? {};
  if (!message && reason) tellRefusal({ reason });
  else showFailure(failure);
}

/** For requests whose refusals name a text of the app. */
export const tellReason = ({ reason, message }: Pick<ErrorBody, 'message' | 'reason'>): void =>
  tellRefusal({ message: reason ? translate(reason) : message });

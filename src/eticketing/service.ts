import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import { errorBodyOf, showFailure, type ErrorBody } from '@/core/failure';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';

import type { ETicketingEnvelope } from './types';

const { ETicketingAxios } = Connections;

export const isDone = ({ code }: ETicketingEnvelope<unknown>): boolean => code === 200;

/** The membership without the place in the family; empty for guests. Paths carry it, bodies the whole. */
export const fileNumberOf = (membershipId: string): string => membershipId.split('_')[0];

const asFailure = (data: ErrorBody) => ({ response: { data } });

/** What lies under a path. A refusal that brings nothing is a failure, like any other. */
export async function ask<T>(path: string): Promise<T | undefined> {
  const { data: answer } = await ETicketingAxios.get<ETicketingEnvelope<T>>(path);
  if (!isDone(answer) && !answer.data) throw asFailure(answer as ErrorBody);
  return answer.data ?? undefined;
}

/** The whole answer to a request that changes something, unless the member signs out before it. */
export async function send<T>(path: string, body?: object): Promise<ETicketingEnvelope<T>> {
  const answer = ETicketingAxios.post<ETicketingEnvelope<T>>(path, body);
  return (await memberStore.whileSignedIn(answer)).data;
}

/** Says why the service refuses, in whichever field it does so. */
export const tellRefusal = ({ message, reason }: Pick<ErrorBody, 'message' | 'reason'>): void =>
  showFailure(asFailure({ message: message || reason || undefined }));

export function tellFailure(failure: unknown): void {
  if (!(failure instanceof SessionEnded)) tellRefusal(errorBodyOf(failure) ?? {});
}

/** For requests whose refusals name a text of the app. */
export const tellReason = ({ reason, message }: Pick<ErrorBody, 'message' | 'reason'>): void =>
  tellRefusal({ message: reason ? translate(reason) : message });

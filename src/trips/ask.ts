import { Connections } from '@/core/api/connections';
import type { HttpAnswer } from '@/core/api/http';
import { showError } from '@/core/banner';
import type { LoadingState } from '@/core/enums';
import { answerOf, type ErrorBody } from '@/core/failure';
import { dropAnswers, load, quietly } from '@/core/operation';
import { SessionEnded } from '@/core/session';

import { outcomes } from './outcomes';

/**
 * What the travel service answers. Its client settles some failures with `false`, on which others rely;
 * here they are failures again.
 */
export async function ask<T>(request: Promise<HttpAnswer<T> | false>): Promise<T> {
  const answer = await request;
  // Nothing else can have failed between the settling and this line.
  if (answer === false) throw outcomes.settledFailure;
  return answer.data;
}

/** How the loading of a store's fields goes, by their names. */
export type States = Record<string, LoadingState>;

/**
 * Fills one field of a store with what lies under a path of the travel service:
 *
 *     getTripsList = () => fill(this, 'allTrips', tripsEndpoints.getTripsList);
 */
export const fill = <F extends string, S extends Record<F, unknown> & { states: States }>(
  store: S,
  field: F,
  path: string,
  tell?: (failure: unknown) => void,
): Promise<void> =>
  load(
    store.states as Record<F, LoadingState>,
    field,
    () => ask(Connections.tavrosaAPIC.get<S[F]>(path)),
    answer => {
      store[field] = answer;
    },
    tell,
  );

/** The same for an entry of a map; answers for other entries don't push it out. */
export const fillEntry = <T>(
  map: Map<string, T>,
  states: States,
  key: string,
  path: string,
): Promise<void> =>
  load(
    states,
    key,
    () => ask(Connections.tavrosaAPIC.get<T>(path)),
    answer => map.set(key, answer),
    quietly,
  );

/** Nothing that is still under way is wanted any more. */
export const dropAll = (states: States): void =>
  Object.keys(states).forEach(field => dropAnswers(states, field));

interface RefusalBody extends ErrorBody {
  title?: string;
  messageAr?: string;
  errors?: { ReservationListModel?: string[] };
}

/** The service explains a refusal as a text, or in a record. */
export function reasonOf(failure: unknown): string | undefined {
  const body = answerOf(failure)?.data as RefusalBody | string | undefined;
  // A gateway's error page is for browsers.
  if (typeof body === 'string') return body.trim().startsWith('<') ? undefined : body;
  const [reason] = body?.errors?.ReservationListModel ?? [];
  return reason || body?.message || body?.title;
}

/** Tells why something failed, in the service's words if it has any. */
export function showReason(failure: unknown, otherwise: string): void {
  if (!(failure instanceof SessionEnded)) showError(reasonOf(failure) || otherwise);
}

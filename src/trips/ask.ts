import { Connections } from '@/core/api/connections';
import type { HttpAnswer } from '@/core/api/http';
import type { LoadingState } from '@/core/enums';
import { dropAnswers, load, quietly } from '@/core/operation';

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
  tell: (failure: unknown) => void = quietly,
): Promise<void> =>
  load(
    states,
    key,
    () => ask(Connections.tavrosaAPIC.get<T>(path)),
    answer => map.set(key, answer),
    tell,
  );

/** Nothing that is still under way is wanted any more. */
export const dropAll = (states: States): void =>
  Object.keys(states).forEach(field => dropAnswers(states, field));

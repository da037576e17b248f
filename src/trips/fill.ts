import type { RequestSettings } from '@/core/api/http';
import { travelService } from '@/core/api/travelClient';
import type { LoadingState } from '@/core/enums';
import { orNothing, showFailure } from '@/core/failure';
import { keepAnswer, listOf, recordOf } from '@/core/keptAnswers';
import { dropAnswers, load, quietly } from '@/core/operation';

/** How the loading of a store's fields goes, by their names. */
export type States = Record<string, LoadingState>;

/** A list; the service may say that there is none yet, such as the bookings of somebody new. */
export const askList = async <T>(path: string, settings?: RequestSettings): Promise<T[]> =>
  listOf(await orNothing(travelService.get<T[] | undefined>(path, settings)));

const LISTED_AFTER = 1000;

/** The service's lists follow a booking or a cancellation after a moment. */
export const untilListed = (): Promise<void> =>
  new Promise(resolve => setTimeout(resolve, LISTED_AFTER));

/**
 * Fills one field of a store with what lies under a path of the travel service:
 *
 *     getTripsList = () => fill(this, 'allTrips', tripsEndpoints.getTripsList);
 *
 * `loading` may be `refresh` instead.
 */
export const fill = <F extends string, S extends Record<F, unknown> & { states: States }>(
  store: S,
  field: F,
  path: string,
  tell: (failure: unknown) => void = failure => showFailure(failure, 'SOMETHING_WENT_WRONG'),
  settings?: RequestSettings,
  loading: typeof load = load,
): Promise<void> =>
  loading(
    store.states as Record<F, LoadingState>,
    field,
    () =>
      Array.isArray(store[field])
        ? (askList(path, settings) as Promise<S[F]>)
        : (travelService.get<object | undefined>(path, settings).then(recordOf) as Promise<S[F]>),
    answer =>
      keepAnswer(store, () => {
        store[field] = answer;
      }),
    tell,
  );

/** The same for an entry of a map; answers for other entries don't push it out. */
export const fillEntry = <T>(
  map: Map<string, T>,
  states: States,
  key: string,
  ask: () => Promise<T>,
  tell: (failure: unknown) => void = quietly,
): Promise<void> => load(states, key, ask, answer => map.set(key, answer), tell);

/** Nothing that is still under way is wanted any more. */
export const dropAll = (states: States): void =>
  Object.keys(states).forEach(field => dropAnswers(states, field));

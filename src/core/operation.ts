import { LoadingState } from './enums';

type LoadingField<S> = {
  [K in keyof S]: S[K] extends LoadingState ? K : never;
}[keyof S];

/**
 * Runs a store's operation and keeps its progress in one of the store's fields:
 *
 *     getMembers = () => tracked(this, 'membersState', async () => {
 *       this.members = (await tavrosaAxios.httpGet<Body<Member[]>>(Endpoints.members)).data;
 *     });
 *
 * The failure goes on to the caller; add `.catch(showFailure)` where the operation reports it itself.
 */
export async function tracked<S extends object, R>(
  store: S,
  field: LoadingField<S>,
  work: () => Promise<R>,
): Promise<R> {
  const states = store as Record<PropertyKey, unknown>;
  states[field] = LoadingState.LOADING;
  try {
    const result = await work();
    states[field] = LoadingState.SUCCESS;
    return result;
  } catch (failure) {
    states[field] = LoadingState.ERROR;
    throw failure;
  }
}

import { LoadingState } from './enums';

/**
 * Runs a store's operation and keeps its progress in one of the store's fields:
 *
 *     getMembers = () => tracked(this, 'membersState', async () => {
 *       this.members = (await tavrosaAxios.httpGet<Body<Member[]>>(Endpoints.members)).data;
 *     });
 *
 * The failure goes on to the caller; add `.catch(showFailure)` where the operation reports it itself.
 */
export async function tracked<F extends string, R>(
  store: Record<F, LoadingState>,
  field: F,
  work: () => Promise<R>,
): Promise<R> {
  store[field] = LoadingState.LOADING;
  try {
    const result = await work();
    store[field] = LoadingState.SUCCESS;
    return result;
  } catch (failure) {
    store[field] = LoadingState.ERROR;
    throw failure;
  }
}

/** The same for a field that only tells whether the operation runs. */
export async function flagged<F extends string, R>(
  store: Record<F, boolean>,
  field: F,
  work: () => Promise<R>,
): Promise<R> {
  store[field] = true;
  try {
    return await work();
  } finally {
    store[field] = false;
  }
}

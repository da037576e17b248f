import { runInAction } from 'mobx';

import { notificationBannerStore } from './banner';
import { LoadingState } from './enums';
import { failureText, isUnanswered, saysDone, showFailure, Unanswered } from './failure';
import { keepAnswer } from './keptAnswers';
import { memberSession, SessionEnded, signedOut } from './session';

/** How an operation goes: its whole state, or only whether it runs. */
type Progress = LoadingState | boolean;

/** The newest call of every operation, by its store and its name or the field of its progress. */
const newestCalls = new WeakMap<object, Map<string, symbol>>();

/** Tells, of the call that begins, whether no other of the operation has followed. */
function begin(store: object, operation: string): () => boolean {
  const call = Symbol(operation);
  const calls = newestCalls.get(store) ?? new Map<string, symbol>();
  newestCalls.set(store, calls.set(operation, call));
  return () => calls.get(operation) === call;
}

/**
 * For operations whose callers need the failure, which `load` keeps to itself. Tells whether an answer is
 * still wanted: until the operation's next call, or a sign-out.
 */
export function beginCall(store: object, operation: string): () => boolean {
  const isNewest = begin(store, operation);
  const isSameSession = sameSession();
  return () => isNewest() && isSameSession();
}

function setProgress<F extends string>(store: Record<F, Progress>, field: F, state: LoadingState) {
  store[field] = typeof store[field] === 'boolean' ? state === LoadingState.LOADING : state;
}

/**
 * Asks a service and keeps what it answers:
 *
 *     getArticle = (id: Id) =>
 *       load(this, 'articleState', () => tavrosaAxios.httpGet<Body<Article>>(endpoints.getArticle(id)),
 *         ({ data }) => (this.article = data));
 *
 * Only the newest call of an operation keeps anything, and none that a member began who has signed out
 * since. It never rejects: a failure is told to the member, and shows in the field.
 */
export async function load<F extends string, R>(
  store: Record<F, Progress>,
  field: F,
  ask: () => Promise<R>,
  keep: (answer: R) => void,
  tell: (failure: unknown) => void = showFailure,
): Promise<void> {
  const isNewest = begin(store, field);
  const isSameSession = sameSession();
  const end = (state: LoadingState, work: () => void) => {
    if (!isNewest()) return;
    runInAction(() => {
      if (isSameSession()) work();
      setProgress(store, field, isSameSession() ? state : LoadingState.IDLE);
    });
  };

  setProgress(store, field, LoadingState.LOADING);
  try {
    const answer = await overtaking(store, field, ask);
    end(LoadingState.SUCCESS, () => keepAnswer(store, () => keep(answer)));
  } catch (failure) {
    end(LoadingState.ERROR, () => tell(failure));
  }
}

/** For `load`, where the screen itself says that something is missing. */
export const quietly = (): void => {};

/** What is still under way for the operation is no longer wanted, such as after its page has closed. */
export function dropAnswers<F extends string>(store: Record<F, Progress>, field: F): void {
  begin(store, field);
  setProgress(store, field, LoadingState.IDLE);
}

/** The last failure of each operation, by its store and the field of its progress. */
const lastFailures = new WeakMap<object, Map<string, unknown>>();

/** What was told of a failure is no longer true once the operation has worked. */
async function overtaking<R>(store: object, field: string, work: () => Promise<R>): Promise<R> {
  const failures = lastFailures.get(store) ?? new Map<string, unknown>();
  lastFailures.set(store, failures);
  try {
    const result = await work();
    if (failures.has(field)) notificationBannerStore.dropErrors(failureText(failures.get(field)));
    failures.delete(field);
    return result;
  } catch (failure) {
    failures.set(field, failure);
    throw failure;
  }
}

/**
 * Runs an operation that changes something, and keeps its progress in one of the store's fields:
 *
 *     cancel = (id: Id) => tracked(this, 'cancelState', () => tavrosaAxios.httpDelete(endpoints.trip(id)));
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
    const result = await overtaking(store, field, work);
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
    return await overtaking(store, field, work);
  } finally {
    store[field] = false;
  }
}

/** Operations whose last request got no answer. */
const unanswered = new Set<string>();
signedOut.listen(() => unanswered.clear());

/**
 * Sends what changes something, and finds out what is true when no answer comes, since the club may have
 * done it all the same. `look` asks, and brings what shows that it is done, or nothing:
 *
 *     settle(`cancelTrip ${id}`,
 *       () => tavrosaAxios.httpDelete(endpoints.trip(id), ONCE),
 *       async () => !(await askTrips()).some(trip => isSameId(trip.id, id)));
 *
 * `operation` names it, and what it is about where that can be one of several.
 *
 * What is done goes on like a success; the next press looks before it sends anew. When looking fails too,
 * the member reads that nobody knows. Leave `look` out where nothing can be looked up, or where that costs
 * the member something.
 */
export function settle<R, D = undefined>(
  operation: string,
  send: () => Promise<R>,
  look?: () => Promise<D | false | undefined>,
): Promise<R | D> {
  const outcome = findOut(operation, send, look);
  // What would follow, be it a message or the next request, is not for whoever signs in next.
  return memberSession.current?.whileSignedIn(outcome) ?? outcome;
}

async function findOut<R, D>(
  operation: string,
  send: () => Promise<R>,
  look?: () => Promise<D | false | undefined>,
): Promise<R | D> {
  const isWanted = sameSession();
  const find = async (): Promise<D | false | undefined> => {
    if (!isWanted()) throw new SessionEnded();
    if (!look) throw new Unanswered();
    return look().catch(() => {
      throw new Unanswered();
    });
  };

  const wasUnanswered = unanswered.has(operation);
  const succeed = <T>(result: T): T => {
    unanswered.delete(operation);
    // That nobody knew is no longer true.
    if (wasUnanswered) notificationBannerStore.dropErrors();
    return result;
  };

  const alreadyDone = wasUnanswered && look && (await find());
  if (alreadyDone) return succeed(alreadyDone);
  try {
    return succeed(await send());
  } catch (failure) {
    if (isUnanswered(failure)) unanswered.add(operation);
    else if (!wasUnanswered || !saysDone(failure)) {
      unanswered.delete(operation);
      throw failure;
    } else if (!look) return succeed(undefined as D);

    const done = await find();
    if (!done) throw failure;
    return succeed(done);
  }
}

/** Tells whether the member who is signed in now still is. */
function sameSession(): () => boolean {
  const signOuts = memberSession.current?.signOuts;
  return () => signOuts === memberSession.current?.signOuts;
}

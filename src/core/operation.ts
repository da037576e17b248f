import { runInAction } from 'mobx';

import { fetchIsCutOff } from '@/platform/network';

import { notificationBannerStore } from './banner';
import { LoadingState } from './enums';
import { answerOf, isUnanswered, saysDone, showFailure, Unanswered } from './failure';
import { inTime, NotInTime } from './patience';
import { keepAnswer } from './keptAnswers';
import { memberSession, SessionEnded, signedOut } from './session';

/** How an operation goes: its whole state, or only whether it runs. */
type Progress = LoadingState | boolean;

/** The newest call of every operation, by its store and its name or the field of its progress. */
const newestCalls = new WeakMap<object, Map<string, number>>();
let callCount = 0;

/** Tells, of the call that begins, whether no other of the operation has followed. */
function begin(store: object, operation: string, call = ++callCount): () => boolean {
  const calls = newestCalls.get(store) ?? new Map<string, number>();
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
    // An answer that can't be kept is a failure too.
    if (isNewest()) lastFailures.get(store)?.set(field, failure);
    end(LoadingState.ERROR, () => notificationBannerStore.tellOf(failure, () => tell(failure)));
  }
}

/**
 * `load` for what a page shows already, such as when somebody comes back to it: it stays until the answer is
 * there, and nothing is said when none comes.
 */
export async function refresh<F extends string, R>(
  store: Record<F, Progress>,
  field: F,
  ask: () => Promise<R>,
  keep: (answer: R) => void,
): Promise<void> {
  // It is on its way already.
  if (store[field] === true || store[field] === LoadingState.LOADING) return;
  const call = ++callCount;
  begin(store, field, call);
  await readAgain(store, field, ask, keep, call);
}

/**
 * The same for when the internet is back, where what is on its way may never be answered: that counts until
 * this is. For what is asked without a choice, such as the member's own list.
 */
export const refreshAnyway = <F extends string, R>(
  store: Record<F, Progress>,
  field: F,
  ask: () => Promise<R>,
  keep: (answer: R) => void,
): Promise<void> => readAgain(store, field, ask, keep, ++callCount);

async function readAgain<F extends string, R>(
  store: Record<F, Progress>,
  field: F,
  ask: () => Promise<R>,
  keep: (answer: R) => void,
  call: number,
): Promise<void> {
  const isSameSession = sameSession();
  try {
    const answer = await ask();
    if (!isSameSession() || call < (newestCalls.get(store)?.get(field) ?? 0)) return;
    runInAction(() => {
      keepAnswer(store, () => keep(answer));
      begin(store, field, call);
      setProgress(store, field, LoadingState.SUCCESS);
    });
  } catch {
    // What is shown may still be true.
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

/** What was told of a failure is no longer true once the operation has been tried again. */
async function overtaking<R>(store: object, field: string, work: () => Promise<R>): Promise<R> {
  const failures = lastFailures.get(store) ?? new Map<string, unknown>();
  lastFailures.set(store, failures);
  const isNewest = begin(store, `${field}, told`);
  const replace = (failure?: unknown) => {
    if (!isNewest()) return;
    notificationBannerStore.takeBack(failures.get(field));
    failures.set(field, failure);
  };
  try {
    const result = await work();
    replace();
    return result;
  } catch (failure) {
    replace(failure);
    throw failure;
  }
}

/**
 * Runs an operation that changes something, and keeps its progress in one of the store's fields:
 *
 *     cancel = (id: Id) => tracked(this, 'cancelState', () => tavrosaAxios.httpDelete(endpoints.trip(id)));
 *
 * The failure goes on to the caller. Where the operation reports it itself, `.catch(showFailure)` stands at its
 * very end: a sign-out is a failure too, and what came after it would run for whoever signs in next.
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

/** An operation, and all that the member has chosen for it. */
export type Press = readonly [operation: string, ...choices: unknown[]];

/** Presses that got no answer, by their operations, with what was told of them. */
const unheard = new Map<string, Map<string, unknown>>();
signedOut.listen(() => unheard.clear());

/** How long a press waits for the question whether it is needed, in milliseconds. */
const PATIENCE = 3000;

/** For `settle`, where the page offers the press only while it isn't done. */
export const NOT_YET = false;

/**
 * Sends what changes something at the club. Its answer may get lost, or be the refusal of a copy, which phones
 * and browsers send by themselves over a broken connection. Then this asks the club whether it is done:
 *
 *     settle(['cancelTrip', id],
 *       () => tavrosaAxios.httpDelete(endpoints.trip(id), ONCE),
 *       async () => !(await askTrips()).some(trip => isSameId(trip.id, id)),
 *       NOT_YET);
 *
 * - `press`: the operation, and all that was chosen for it. After a lost answer, the same press made again takes
 *   what the first one has led to for its own, where `look` finds it.
 * - `send`: the request.
 * - `look`: asks the club; brings what shows that it is done, or nothing. Without it the member reads that nobody
 *   knows. Leave it out where nothing can be looked up, or where that costs the member something.
 * - `before`: what the page shows of it already; `NOT_YET` where it offers the press only until it is done.
 *   Where the page can't know, leave it out: the club is asked before the press too, since what was done by then
 *   isn't the doing of this press.
 */
export function settle<R, D = undefined>(
  press: Press,
  send: () => Promise<R>,
  look?: () => Promise<D | false | undefined>,
  before?: D | false,
): Promise<R | D> {
  const outcome = findOut(press, send, look, before);
  // What would follow, be it a message or the next request, is not for whoever signs in next.
  return memberSession.current?.whileSignedIn(outcome) ?? outcome;
}

async function findOut<R, D>(
  press: Press,
  send: () => Promise<R>,
  look: (() => Promise<D | false | undefined>) | undefined,
  shown: D | false | undefined,
): Promise<R | D> {
  const isWanted = sameSession();
  const choice = JSON.stringify(press);
  const others = unheard.get(press[0]) ?? new Map<string, unknown>();
  unheard.set(press[0], others);
  const isRepeated = others.has(choice);
  // The page may not show yet what those have led to.
  const isShown = shown !== undefined && !others.size;

  const end = () => {
    notificationBannerStore.takeBack(others.get(choice));
    others.delete(choice);
  };
  const succeed = <T>(result: T): T => {
    end();
    return result;
  };
  const fail = (failure: unknown): never => {
    end();
    if (isUnanswered(failure) || failure instanceof Unanswered) others.set(choice, failure);
    throw failure;
  };

  const ask = async (question: Promise<D | false | undefined>) => {
    try {
      return (await inTime(question, isRepeated ? undefined : PATIENCE)) ?? NOT_YET;
    } catch (failure) {
      // A payment that may have gone through isn't made again on a line that is silent.
      const isSilent = failure instanceof NotInTime || isUnanswered(failure);
      return isRepeated && isSilent ? fail(new Unanswered()) : undefined;
    }
  };

  const before = isShown || !look ? shown : await ask(look());
  const wasCutOff = await fetchIsCutOff();
  if (!isWanted()) throw new SessionEnded();
  if (before && isRepeated) return succeed(before);
  try {
    return succeed(await send());
  } catch (failure) {
    // Cut off before and after, this press has reached nobody; an earlier one may have.
    const isUnsent = !isRepeated && wasCutOff && !answerOf(failure) && (await fetchIsCutOff());
    if (!isWanted()) throw new SessionEnded();
    if (isUnsent) throw new Error('Not sent');
    if (!look && isRepeated && saysDone(failure)) return succeed(undefined as D);

    const unknown = isUnanswered(failure) ? new Unanswered() : failure;
    const isFromAnother = before === undefined && others.size > 0 && !isRepeated;
    if (!look || before || isFromAnother) return fail(unknown);
    // A refusal isn't held back for long: it mostly is what it says. What broke may have done the work before.
    const isRefusal = !isUnanswered(failure) && (answerOf(failure)?.status ?? 0) < 500;
    const done = await (isRefusal ? inTime(look()) : look()).catch(() => fail(unknown));
    return done ? succeed(done) : fail(failure);
  }
}

/** Tells whether the member who is signed in now still is. */
function sameSession(): () => boolean {
  const signOuts = memberSession.current?.signOuts;
  return () => signOuts === memberSession.current?.signOuts;
}

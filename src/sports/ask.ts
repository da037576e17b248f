import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { HttpAnswer } from '@/core/api/http';
import { LoadingState } from '@/core/enums';
import { listOf } from '@/core/keptAnswers';
import { load, quietly } from '@/core/operation';
import { SessionEnded } from '@/core/session';
import { trackException } from '@/core/telemetry';

import type { SrsTimeSlot } from './records';

/** What a failed operation leaves: the cause, what it was asked for, and by whom. */
interface SrsFailure {
  error: unknown;
  params: object;
  user: object | undefined;
}

/** Reports a failure under the operation's name, and lets it go on. */
export async function logExceptions<T>(
  operation: string,
  params: object,
  work: () => Promise<T>,
): Promise<T> {
  try {
    return await work();
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    const failure: SrsFailure = { error, params, user: memberStore.user };
    trackException(operation, failure);
    throw failure;
  }
}

interface Question<R> {
  /** Reports a failure under this name; without one it isn't reported. */
  operation?: string;
  /** What the report says of the operation. */
  params?: object;
  request(): Promise<Pick<HttpAnswer<R>, 'data'>>;
  /** Starts what follows a success, whether or not anybody still waits for the answer. */
  then?(answer: R): void;
  /** The same after a failure. Most failures show where the answer would have been. */
  tell?(failure: unknown): void;
}

/**
 * `load` for the sports server. Tells whether the answer was kept: not after a failure, and not when a
 * newer call, a sign-out or a change of mind came first. `loading` may be `refresh` instead.
 */
export async function ask<F extends string, R>(
  store: Record<F, LoadingState>,
  field: F,
  { operation, params = {}, request, then, tell }: Question<R>,
  keep: (answer: R) => void = () => {},
  loading: typeof load = load,
): Promise<boolean> {
  let isKept = false;
  const work = async () => {
    try {
      const { data } = await memberStore.whileSignedIn(request());
      then?.(data);
      return data;
    } catch (failure) {
      if (!(failure instanceof SessionEnded)) tell?.(failure);
      throw failure;
    }
  };
  await loading(
    store,
    field,
    () => (operation ? logExceptions(operation, params, work) : work()),
    answer => {
      keep(answer);
      isKept = true;
    },
    quietly,
  );
  return isKept;
}

/** `load` for work that tells by itself whether it succeeded; `then` is part of the success. */
export async function follow<F extends string>(
  store: Record<F, LoadingState>,
  field: F,
  work: () => Promise<boolean>,
  then: () => void = () => {},
): Promise<boolean> {
  let isDone = false;
  await load(
    store,
    field,
    async () => {
      if (!(await work())) throw new Error(`${field} ended early`);
    },
    () => {
      then();
      isDone = true;
    },
    quietly,
  );
  return isDone;
}

export const { newSrsAxios } = Connections;

/** Free hours go back as they came, fields without a value included. */
export async function askHours(path: string, body: object): Promise<{ data: SrsTimeSlot[] }> {
  const { data } = await newSrsAxios.post<(SrsTimeSlot | null)[] | null | undefined>(path, body, {
    asReceived: true,
  });
  return { data: listOf(data ?? undefined).filter(hours => hours !== null) };
}

/** An id may come as a bare text, which from other questions is no answer. */
export async function askId(path: string, params: object): Promise<{ data: string }> {
  const { data } = await newSrsAxios.get<unknown>(path, { params, asReceived: true });
  const id = data ?? '';
  if (typeof id === 'object' || /[\s<]/.test(String(id))) {
    throw new Error('Something else came in place of an id');
  }
  return { data: String(id) };
}

/** The number of the membership; its members' ids add "_" and their place in it. */
export const membershipNumber = (): string => memberStore.membership_id.split('_')[0];

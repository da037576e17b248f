import { HttpFailure, type ErrorBody } from './api/http';
import { notificationBannerStore, showError } from './banner';
import { SessionEnded } from './session';
import { translate } from './texts';

export type { ErrorBody };

/**
 * Nobody knows whether what was sent is done: no answer came, and none to the question after it. The text
 * of the key tells the member so.
 */
export class Unanswered extends Error {
  constructor(readonly text = 'ANSWER_LOST') {
    super('No answer came');
  }
}

/** It may be that of a copy, which the phone has sent by itself; the text of `advice` helps in either case. */
class DoubtfulRefusal extends Error {
  constructor(
    readonly response: Answer,
    readonly advice: string,
  ) {
    super('Refused, or done before');
  }
}

interface Answer {
  status?: number;
  isPage?: boolean;
  data?: ErrorBody & { Message?: string };
}

/**
 * The server's answer inside whatever a client rejected with: the main client wraps it in a failure
 * record, the service clients reject with the answer itself, and a lost connection leaves none.
 */
export function answerOf(failure: unknown): Answer | undefined {
  if (typeof failure !== 'object' || failure === null) return undefined;
  const { response } = failure as { response?: Answer };
  if (response) return response;
  return 'status' in failure && 'data' in failure ? (failure as Answer) : undefined;
}

export function errorBodyOf(failure: unknown): ErrorBody | undefined {
  const body = answerOf(failure)?.data;
  // The sports servers' spelling.
  return body?.Message ? { message: body.Message, ...body } : body;
}

/** For what may not exist, such as the payments of somebody new: a service that says so hasn't failed. */
export const orNothing = <T>(request: Promise<T>): Promise<T | undefined> =>
  request.catch(failure => {
    const answer = answerOf(failure);
    if (answer?.status === 404 && !answer.isPage) return undefined;
    throw failure;
  });

/** Whether the service refuses to answer for this reason; another refusal is a failure. */
export const isRefusedFor = (reason: string, request: Promise<unknown>): Promise<boolean> =>
  request.then(
    () => false,
    failure => {
      if (errorBodyOf(failure)?.reason === reason) return true;
      throw failure;
    },
  );

/** These come from machines on the way, which don't know what the service has done. */
const FROM_THE_WAY = [408, 502, 504];

/** What was sent may be done all the same. */
export function isUnanswered(failure: unknown): boolean {
  const status = answerOf(failure)?.status;
  return status ? FROM_THE_WAY.includes(status) : failure instanceof HttpFailure;
}

/**
 * For what can't be looked up: a text of its own tells the member what a lost answer means. `advice` is the
 * key of another one, which follows the club's words where it refuses, and helps though the first copy was taken.
 */
export const orUnanswered = <T>(request: Promise<T>, text: string, advice?: string): Promise<T> =>
  request.catch(failure => {
    if (isUnanswered(failure)) throw new Unanswered(text);
    const answer = answerOf(failure);
    throw advice && answer ? new DoubtfulRefusal(answer, advice) : failure;
  });

/** The server has said no, so that the same wish has no second chance. */
export function isRefusal(failure: unknown): boolean {
  const { status = 0 } = answerOf(failure) ?? {};
  return status >= 400 && status < 500;
}

/** The server refuses because it has done the same before. */
export function saysDone(failure: unknown): boolean {
  const { code, reason } = errorBodyOf(failure) ?? {};
  return answerOf(failure)?.status === 409 || /ALREADY_/.test(`${code} ${reason}`);
}

const plainText = (failure: unknown, key: string): string =>
  translate(failure instanceof Unanswered ? failure.text : key);

/** What the server said, else the text of a key. */
export function failureText(failure: unknown, otherwise = 'ERROR'): string {
  const text = errorBodyOf(failure)?.message || plainText(failure, otherwise);
  return failure instanceof DoubtfulRefusal ? `${text} ${translate(failure.advice)}` : text;
}

/** Shows the text of a key, for failures that the server words for its log alone. */
export function showPlainFailure(failure: unknown, key: string): void {
  if (!(failure instanceof SessionEnded)) showError(plainText(failure, key), failure);
}

/** Shows the failure's text; once for requests that fail together. */
export function showFailure(failure: unknown, otherwise?: string): void {
  if (failure instanceof SessionEnded) return;
  notificationBannerStore.tellOnce(failureText(failure, otherwise), failure);
}

import { answerOf, errorBodyOf, showFailure } from '@/core/failure';

/** An answer to the member; `error` marks a refusal that came with a good status. */
export interface CheckedAnswer {
  message?: string;
  error?: unknown;
}

/** The server may accept without a word. */
export const orAccepted = (answer: CheckedAnswer | undefined): CheckedAnswer => answer ?? {};

/** Shows what went wrong. A request that the server never answered fails towards the caller too. */
export function reportRefusal(failure: unknown): undefined {
  // A suspended member has a screen that says so, and a banner would cover its buttons.
  if (errorBodyOf(failure)?.code !== 'SUSPENDED') showFailure(failure);
  if (!answerOf(failure)) throw failure;
}

/** Shows what the server said and fails towards the caller, who stops there. */
export function reportAndFail(failure: unknown): never {
  showFailure(failure);
  throw failure;
}

import type { LoadingState } from '@/core/enums';
import { load, quietly } from '@/core/operation';
import { SessionEnded } from '@/core/session';

/**
 * `load` for the steps of a payment, each of which the next one waits for: it fails when the request
 * does, and when the answer no longer counts.
 */
export async function step<F extends string, R>(
  store: Record<F, LoadingState | boolean>,
  field: F,
  ask: () => Promise<R>,
  keep: (answer: R) => void = () => {},
  tell: (failure: unknown) => void = quietly,
): Promise<R> {
  let answer: { value: R } | undefined;
  let failure: unknown = new SessionEnded();
  await load(
    store,
    field,
    ask,
    value => {
      keep(value);
      answer = { value };
    },
    reason => {
      failure = reason;
      tell(reason);
    },
  );
  if (!answer) throw failure;
  return answer.value;
}

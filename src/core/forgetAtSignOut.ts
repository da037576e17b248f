import { runInAction, toJS } from 'mobx';

import { fieldsOf } from './keptAnswers';
import { signedOut } from './session';

interface Resettable {
  reset(): void;
}

const isResettable = (value: unknown): value is Resettable =>
  typeof (value as Partial<Resettable> | undefined)?.reset === 'function';

/**
 * A store that holds something of the member returns to its first values at every sign-out, but for the
 * fields that belong to the phone. One line below the store does it: `forgetAtSignOut(tripsStore);`.
 * Returns how to do the same at another moment.
 */
export function forgetAtSignOut<S extends object>(store: S, stays: (keyof S)[] = []): () => void {
  const fields = fieldsOf(store).filter(field => !stays.includes(field));
  const first = fields.map(field => {
    const value = store[field];
    // A copy of a part would lack its methods.
    return [field, isResettable(value) ? value : toJS(value)] as const;
  });
  const forget = () =>
    runInAction(() => {
      for (const [field, value] of first) {
        if (isResettable(value)) value.reset();
        else store[field] = value;
      }
    });
  signedOut.listen(forget);
  return forget;
}

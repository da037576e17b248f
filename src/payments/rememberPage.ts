import { navigationStore } from '@/core/navigation';
import { SessionEnded } from '@/core/session';

/**
 * For a road that leads to a payment, from its first step on: the function hands on what a step brings, and ends
 * the road once the member has left the page. Who has left orders nothing more.
 */
export function rememberPage(): <T>(step: Promise<T> | T) => Promise<T> {
  const isStillHere = navigationStore.rememberPlace();
  return async step => {
    const result = await step;
    if (!isStillHere()) throw new SessionEnded();
    return result;
  };
}

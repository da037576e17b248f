import { useEffect, useReducer } from 'react';

/**
 * Makes a hook for what `ask` says about an address. Each is asked about once and the answer kept while
 * the app runs, so that nothing vanishes when a screen is drawn anew; after a failure the next one to
 * show it asks again.
 */
export function askedOnce<T>(ask: (address: string) => Promise<T>) {
  const answers = new Map<string, T>();
  const asked = new Map<string, Promise<unknown>>();

  const answer = (address: string) => {
    const asking =
      asked.get(address) ?? ask(address).then(found => void answers.set(address, found));
    asked.set(address, asking);
    asking.catch(() => asked.delete(address));
    return asking;
  };

  return function useAnswer(address: string | undefined): T | undefined {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    useEffect(() => {
      if (!address || answers.has(address)) return;
      let isShown = true;
      answer(address).then(
        () => isShown && redraw(),
        () => undefined, // nothing is drawn
      );
      return () => {
        isShown = false;
      };
    }, [address]);
    return address ? answers.get(address) : undefined;
  };
}

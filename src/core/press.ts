import { useCallback, useLayoutEffect, useRef, useState } from 'react';

import { notificationBannerStore } from './banner';

type Handler<A extends unknown[]> = (...args: A) => unknown;

/**
 * A press that starts an operation is dead until the operation has ended: for a handler that returns a
 * promise, `isBusy` says so, and further presses do nothing.
 */
export function usePress<A extends unknown[]>(onPress: Handler<A> | undefined) {
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);
  const newest = useRef(onPress);
  useLayoutEffect(() => {
    newest.current = onPress;
  });

  const press = useCallback((...args: A): void => {
    if (isRunning.current) return;
    const work = notificationBannerStore.press(isRunning, () => newest.current?.(...args));
    if (!(work instanceof Promise)) return;
    isRunning.current = true;
    setIsBusy(true);
    work
      // Operations tell their failures themselves; this one only ends the road that the press began.
      .catch(failure => console.debug('A press ended early', failure?.message))
      .finally(() => {
        isRunning.current = false;
        setIsBusy(false);
      });
  }, []);

  return { press, isBusy };
}

import { useCallback, useState } from 'react';

import { Status } from './CustomScreensStore';

/**
 * The state of a screen's own fetches, which `follow` is given. The store has one status for all
 * screens: with that one, a page that loads would send the home below it back to its top.
 */
export function useFetchStatus(): [
  status: Status,
  follow: (fetch: Promise<boolean>) => Promise<void>,
] {
  // Loading from the first drawing on, so that an old screen doesn't flash up before the new one.
  const [status, setStatus] = useState(Status.LOADING);
  const follow = useCallback(async (fetch: Promise<boolean>) => {
    setStatus(Status.LOADING);
    setStatus((await fetch) ? Status.SUCCESS : Status.ERROR);
  }, []);
  return [status, follow];
}

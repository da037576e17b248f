import { useCallback, useState } from 'react';

import { customScreens, Status } from '../stores/CustomScreensStore';

/**
 * The state of a screen's own fetches, which `follow` is given. The store has one status for all
 * screens: with that one, a page that loads would send the home below it back to its top.
 */
export function useFetchStatus(): [
  status: Status,
  follow: (fetch: Promise<void>) => Promise<void>,
] {
  // Loading from the first drawing on, so that an old screen doesn't flash up before the new one.
  const [status, setStatus] = useState(Status.LOADING);
  const follow = useCallback(async (fetch: Promise<void>) => {
    setStatus(Status.LOADING);
    await fetch;
    // Another screen's fetch may have begun by now.
    setStatus(customScreens.requestStatus === Status.ERROR ? Status.ERROR : Status.SUCCESS);
  }, []);
  return [status, follow];
}

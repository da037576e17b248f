import { useCallback } from 'react';

import { navigationStore } from '@/core/navigation';
import { useScreenBackButton } from '@/ui/hooks';

/** Where a rating was opened from, which decides where leaving it leads. */
export interface Opener {
  backToScreen?: 'qrScanning';
  /** A link from outside the app, which leaves nothing to go back to. */
  fromDeepLink?: boolean;
}

/** Leaves a rating screen; the phone's back key does the same. */
export function useLeave({ backToScreen, fromDeepLink }: Opener): () => void {
  const leave = useCallback(() => {
    if (fromDeepLink) navigationStore.resetTo('main');
    else if (backToScreen) navigationStore.resetTo(backToScreen);
    else navigationStore.leave();
  }, [backToScreen, fromDeepLink]);
  useScreenBackButton(
    useCallback(() => {
      leave();
      return true;
    }, [leave]),
    fromDeepLink || !!backToScreen,
  );
  return leave;
}

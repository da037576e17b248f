import { useCallback } from 'react';
import { Keyboard } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { routeTable } from '@/core/services';
import { TABS } from '@/core/tabs';
import { useScreenBackButton } from '@/ui/hooks';

/**
 * The way back from where a renewal begins, for its header and the phone's back key. `backPage`: the
 * route to which the opening screen, or a link, wants to return.
 */
export function useLandingBack(
  backPage: string | undefined,
  { hasBackButton = true, isFromLink = false } = {},
): () => void {
  const back = useCallback(() => {
    if (backPage) {
      routeTable.current?.openFromOutside(backPage);
      Keyboard.dismiss();
    } else if (isFromLink) {
      navigationStore.resetToTab(TABS.HOME);
    } else {
      navigationStore.back();
    }
  }, [backPage, isFromLink]);

  useScreenBackButton(
    useCallback(() => {
      if (hasBackButton) back();
      return hasBackButton;
    }, [back, hasBackButton]),
    hasBackButton && !!backPage,
  );
  return back;
}

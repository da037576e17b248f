import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';

import { velkoraStore } from './stores/VelkoraStore';

/** A family member outside the wallet has no points to spend, and goes back to the loyalty tab. */
export function useWalletGuard(): void {
  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      void velkoraStore.needVelkoraUserData().then(() => {
        const { hasWallet, isMainMember } = velkoraStore.velkoraUserData;
        if (isInFront && !hasWallet && !isMainMember) navigationStore.resetToTab(TABS.OFFERS);
      });
      return () => {
        isInFront = false;
      };
    }, []),
  );
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';

import { velkoraStore } from './wallet/VelkoraStore';

/**
 * A family member outside the wallet has no points to spend, and goes back to the loyalty tab; so do those
 * in it from what only the main member decides.
 */
export function useWalletGuard(isForMainMember = false): void {
  useFocusEffect(
    useCallback(() => {
      // Guests read what points are good for.
      if (!memberStore.isLoggedIn) return;
      let isInFront = true;
      void velkoraStore.needVelkoraUserData().then(() => {
        const { hasWallet, isMainMember } = velkoraStore.velkoraUserData;
        const isWelcome = isMainMember || (hasWallet && !isForMainMember);
        if (isInFront && !isWelcome) navigationStore.resetToTab(TABS.OFFERS);
      });
      return () => {
        isInFront = false;
      };
    }, [isForMainMember]),
  );
}

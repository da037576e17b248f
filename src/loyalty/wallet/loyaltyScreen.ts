import { memberStore } from '@/account/member/MemberStore';
import type { Languages } from '@/core/enums';
import { customScreens } from '@/home/customScreens/CustomScreensStore';

import { velkoraFamilyStore } from '../family/VelkoraFamilyStore';
import { velkoraFeaturedStore } from '../featured/VelkoraFeaturedStore';
import { velkoraStore } from './VelkoraStore';

/** Members without points are shown a screen of their own. */
export const hasNoPoints = (): boolean => velkoraStore.velkoraUserData.pointsBalance === 0;

export const fetchLoyaltyScreen = (): Promise<unknown> =>
  hasNoPoints()
    ? customScreens.getVelkoraNoPointsScreen()
    : customScreens.getVelkoraWithPointsScreen();

/** Brings the tab up to date. */
export async function refreshLoyaltyTab(language: Languages): Promise<void> {
  const hadNoPoints = hasNoPoints();
  void fetchLoyaltyScreen();
  if (memberStore.isLoggedIn) {
    await velkoraStore.getVelkoraUserData();
    // The wallet may ask for the other screen.
    if (hasNoPoints() !== hadNoPoints) void fetchLoyaltyScreen();
    await velkoraFamilyStore.getVelkoraFamilyMembersWithRequests(language);
  }
  void velkoraFeaturedStore.getVelkoraFeaturedComponents();
}

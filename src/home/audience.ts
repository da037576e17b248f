import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import type { Countries } from '@/core/enums';

import { customScreens } from './customScreens/CustomScreensStore';

export enum Audience {
  MEMBER,
  LEAD,
  GUEST,
}

/** Who uses the app now. */
export function currentAudience(): Audience {
  if (memberStore.isLoggedIn) return Audience.MEMBER;
  return leadStore.accessToken ? Audience.LEAD : Audience.GUEST;
}

/** The home that is drawn for an audience. */
export function homeScreenOf(audience: Audience, isOnline: boolean) {
  if (!isOnline) {
    return audience === Audience.MEMBER
      ? customScreens.offlineMembersScreen
      : customScreens.offlineNonMembersScreen;
  }
  return {
    [Audience.MEMBER]: customScreens.homeMembersScreen,
    [Audience.LEAD]: customScreens.leadsScreen,
    [Audience.GUEST]: customScreens.homeNonMembersScreen,
  }[audience];
}

/** Asks the server for the home of whoever uses the app now. */
export function fetchHomeScreen(country: Countries | undefined): Promise<boolean> {
  switch (currentAudience()) {
    case Audience.MEMBER:
      return customScreens.getHomeMembersScreen(country);
    case Audience.LEAD:
      return customScreens.getHomeLeadsScreen();
    case Audience.GUEST:
      return customScreens.getHomeNonMembersScreen(country);
  }
}

export const fetchOfflineScreen = (audience: Audience): Promise<boolean> =>
  audience === Audience.MEMBER
    ? customScreens.getOfflineMembersScreen()
    : customScreens.getOfflineNonMembersScreen();

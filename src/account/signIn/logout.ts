import { Analytics, IsMemberUserProperty, UserPropertyValues } from '@/core/analytics';
import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { supportChat } from '@/core/services';
import { signedOut } from '@/core/session';
import { uiStore } from '@/core/uiStore';
import { appEvents } from '@/platform/appEvents';
import { storage } from '@/platform/storage';

import { leadStore } from '../leads/LeadStore';
import { memberStore } from '../member/MemberStore';

/** The start finds out by itself where whoever is no longer a member belongs; the other has no way out. */
const STAYING = ['splash', 'forceUpdateScreen'];

/**
 * Ends the member's session, and a lead's, on this phone. Each step stands by itself, so that one
 * that fails leaves nothing of the member behind.
 */
export async function logout(isChangingCountry = false): Promise<void> {
  const steps = [
    () => authEvent.emit(AuthStatus.UNAUTHORIZED),
    memberStore.endSession,
    () => void supportChat.current?.logout(),
    () => void signedOut.emit(),
    () => appEvents.setUserId(undefined),
    () => Analytics.setIsMemberUserProperty(new IsMemberUserProperty(UserPropertyValues.FALSE)),
    () =>
      isChangingCountry ||
      STAYING.includes(navigationStore.rootRoute ?? '') ||
      navigationStore.resetTo('welcomeScreen'),
    () => leadStore.handleUnauthorized(false),
  ];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      console.warn('A step of the sign-out failed', error instanceof Error ? error.message : error);
    }
  }
}

/** Links open the roads into the app for a member too, of whom nothing may be left for the next. */
export async function endEarlierSession(membershipId: string): Promise<void> {
  // The end of another member's access is none of this one's.
  uiStore.setLimitedUserEndAccessProperty(false);
  // A phone that was set up from a backup holds what was a member's, but not the tokens.
  const earlier =
    memberStore.membership_id || (await storage.getItem('membership_id').catch(() => null));
  const isAnybody = memberStore.accessToken || earlier;
  if (!isAnybody || isSameId(earlier, membershipId)) return;
  await memberStore.endSession().catch(() => console.warn('The last session is still stored'));
  void signedOut.emit();
}

export const unsuspendUser = (): Promise<void> => storage.removeItem('isSuspended');

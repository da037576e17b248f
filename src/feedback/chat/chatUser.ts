import type { MemberProfile } from '@/account/member/member';
import { memberStore } from '@/account/member/MemberStore';
import { callingCodeIn } from '@/account/phoneNumber/phoneValidity';
import { Countries } from '@/core/enums';
import { isSameId } from '@/core/ids';
import { quietly } from '@/core/operation';
import { Settings } from '@/core/settings';
import { chatService, type ChatUser } from '@/platform/chatService';
import { storage } from '@/platform/storage';
import { loadPhoneLibrary } from '@/ui/fields/phoneLibrary';

/** What the chat service is to know of a member. */
export async function chatUserOf(member: MemberProfile): Promise<ChatUser> {
  await loadPhoneLibrary();
  // The server leaves out what it doesn't know, or sends null.
  const phone = member.phoneNumber || '';
  return {
    firstName: member.firstName || '',
    lastName: member.lastName || '',
    email: member.email || '',
    phone,
    phoneCountryCode: callingCodeIn(phone) ?? '',
  };
}

/** What the chat service is to know of everybody, members or not. */
export async function commonProperties(): Promise<{
  isKenya: string;
  isUserFromMobileApp: string;
}> {
  const country = await storage.getItem(Settings.ASYNC_STORAGE_KEYS.country);
  return { isKenya: String(country === Countries.KENYA), isUserFromMobileApp: 'true' };
}

/** Links the user to their membership, which brings back their earlier conversations. */
export function identify({ membershipId, freshchatRestoreId }: MemberProfile): void {
  // Without a membership all who have none would be the same person.
  if (membershipId) chatService.identifyUser(membershipId, freshchatRestoreId);
}

/** Keeps the id with which the member finds these conversations again on any phone. */
export async function keepRestoreId(): Promise<void> {
  const isSuspended = await storage.getItem('isSuspended');
  const { externalId, restoreId } = await chatService.getUser();
  const { user, isLoggedIn } = memberStore;
  // The id may have been made for somebody who has signed out since.
  if (!isLoggedIn || !user?.membershipId || !isSameId(externalId, user.membershipId)) return;
  if (!restoreId || isSameId(restoreId, user.freshchatRestoreId)) return;
  user.freshchatRestoreId = restoreId;
  // The server takes nothing from a suspended member.
  if (isSuspended) return;
  await memberStore
    .updateCurrentUser({ freshchatRestoreId: restoreId }, undefined, quietly)
    .catch(() => {});
}

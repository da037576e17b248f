import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { showSuccess } from '@/core/banner';
import { clearDeviceStorage } from '@/core/persistence';
import { Settings } from '@/core/settings';
import { translate } from '@/core/texts';
import { uiStore } from '@/core/uiStore';
import { KNOWN_PHONE } from '@/home/notifications/NotificationStore';

/** They outlast the session: where the app is used, and whose messages may still have to be stopped. */
const STAYS = [Settings.ASYNC_STORAGE_KEYS.country, KNOWN_PHONE];

/** Ends the session, and empties the phone of whatever was the member's. */
export async function signOut(): Promise<void> {
  memberStore.services.setKenyaUserData(undefined);
  // The next person's access has not ended.
  uiStore.setLimitedUserEndAccessProperty(false);
  await authStore.logout();
  await clearDeviceStorage(STAYS).catch(() => console.warn('The storage was not cleared'));
}

/** After a refusal, which has been shown by then, the member stays signed in. */
export async function deleteAccount(): Promise<void> {
  await authStore.deleteAccount();
  await signOut();
  showSuccess(translate('DELETED'));
}

import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { rememberEntrance } from '@/account/signIn/entrance';
import { NotificationBannerTypes, notificationBannerStore, showError } from '@/core/banner';
import { Countries, isCountry } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import type { CountryContext } from '@/core/settings';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { storage } from '@/platform/storage';

interface Passwords {
  oldPassword: string;
  newPassword: string;
}

interface Road extends CountryContext {
  /**
   * That of a Kenyan member who forgot the password, whose old password is the code that came by
   * e-mail.
   */
  membershipId?: string;
}

const isRecovery = ({ country }: Road) => country === Countries.KENYA && !memberStore.accessToken;

/** False when the server refuses the change. */
export async function changePassword(change: Passwords, road: Road): Promise<boolean> {
  const { membershipId: recovered } = road;
  const membershipId = recovered ?? memberStore.membership_id;
  if (isRecovery(road) && !membershipId) return false;

  const answer = isRecovery(road)
    ? await authStore.changePasswordKenya({
        ...change,
        membershipId: recovered ?? membershipId.split('_')[0],
      })
    : await authStore.changePassword(change);
  if (!answer || answer.error) {
    showError(answer?.message);
    return false;
  }
  notificationBannerStore.push({
    type: NotificationBannerTypes.SUCCESS,
    title: translate('SUCCESS'),
    text: answer.message || translate('CONFIRMATION_NEW_PASSWORD'),
  });
  // The club has the new password, whatever the phone can store.
  await storage.setItem('changePassword', 'true').catch(() => {});
  return true;
}

/**
 * Signs the member in anew with the changed password, and opens the app for whoever still waits for it.
 * Rejects when the server refuses.
 */
export async function signInAnew(
  password: string,
  road: Road,
  isStillWaiting = rememberEntrance(),
): Promise<void> {
  const membershipId = road.membershipId ?? memberStore.membership_id;
  const isForced = (await storage.getItem('kenyaUser')) === 'true';

  if (isRecovery(road)) {
    await authStore.kenyalogin({ membershipId, password });
  } else {
    const stored = (await storage.getItem('membership_id')) ?? membershipId;
    await authStore.login({ membershipId: stored, password });
  }
  await enterCountry(road, () => {
    if (!isStillWaiting()) return;
    if (isForced) navigationStore.resetToTab(TABS.kenyaPointsMain);
    else navigationStore.resetTo('main');
  });
}

/** The app follows the account to its country, which restarts it; otherwise it opens as `open` says. */
export async function enterCountry(
  { country, setCountry }: CountryContext,
  open: () => void,
): Promise<void> {
  const { userCountry } = authStore;
  if (isCountry(userCountry) && userCountry !== country) await setCountry(userCountry);
  else open();
}

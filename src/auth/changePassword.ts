import { authStore } from '@/account/stores/AuthStore';
import { memberStore } from '@/account/stores/MemberStore';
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

/**
 * Changes the password and signs the member in anew with it. `membershipId` is that of a Kenyan member
 * who forgot the password, whose old password is the code that came by e-mail. False when the server
 * refuses the change; a refused sign-in rejects.
 */
export async function changePassword(
  { oldPassword, newPassword }: Passwords,
  { membershipId: recovered, ...place }: CountryContext & { membershipId?: string },
): Promise<boolean> {
  const isRecovery = place.country === Countries.KENYA && !memberStore.accessToken;
  const change = { oldPassword, newPassword };
  const membershipId = recovered ?? memberStore.membership_id;
  if (isRecovery && !membershipId) return false;

  const answer = isRecovery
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
    text: answer.message,
  });
  await storage.setItem('changePassword', 'true');
  // The sign-in below may begin by clearing the earlier session.
  const isForced = (await storage.getItem('kenyaUser')) === 'true';

  if (isRecovery) {
    await authStore.kenyalogin({ membershipId, password: newPassword });
  } else {
    const stored = (await storage.getItem('membership_id')) ?? membershipId;
    await authStore.login({ membershipId: stored, password: newPassword });
  }
  if (isForced) await storage.setItem('kenyaUser', 'true');
  await enterCountry(place, () =>
    isForced ? navigationStore.resetToTab(TABS.kenyaPointsMain) : navigationStore.resetTo('main'),
  );
  return true;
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

import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import {
  Analytics,
  CountryChangedEvent,
  CountryUserProperty,
  mapUserPropertyValuesCountries,
} from '@/core/analytics';
import { Countries } from '@/core/enums';
import { cachedContentCleared } from '@/core/services';
import { notificationStore } from '@/home/notifications/NotificationStore';

/** Readies the phone for another country; the restart with which the country is stored follows. */
export async function leaveCountry(picked: Countries, held: Countries | undefined): Promise<void> {
  Analytics.logEventCountryChanged(new CountryChangedEvent(picked));
  Analytics.setCountryUserProperty(new CountryUserProperty(mapUserPropertyValuesCountries[picked]));
  if (picked === Countries.KENYA) notificationStore.kenyaUsersSubscribe();
  // The home joins the topics of the new country after the restart.
  else if (held) notificationStore.nonmemberSubscribe(held);
  if (memberStore.isLoggedIn) await authStore.logout(true);
  await cachedContentCleared.emit();
}

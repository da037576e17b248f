import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { rememberEntrance } from '@/account/signIn/entrance';
import { Analytics, IsMemberUserProperty, UserPropertyValues } from '@/core/analytics';
import { showSuccess } from '@/core/banner';
import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { routeTable } from '@/core/services';
import { translate } from '@/core/texts';
import { appEvents } from '@/platform/appEvents';
import { storage } from '@/platform/storage';

import { getCountryPlaceholder } from '../membership';

interface Credentials {
  membershipNumber: string;
  sequenceNumber: string;
  password: string;
}

/**
 * Signs a member in from the login form and moves on; `linkParams` are those with which a link opened
 * the form. Rejects when the server refuses, after the store has said why.
 */
export async function signIn(
  { membershipNumber, sequenceNumber, password }: Credentials,
  country: Countries | undefined,
  linkParams: object,
): Promise<void> {
  const isStillWaiting = rememberEntrance();
  // Without the country's prefix, as the renewal and the app-events service know the member.
  const member = `${membershipNumber}_${sequenceNumber}`;
  const credentials = { membershipId: getCountryPlaceholder(country) + member, password };
  await storage.removeItem('kenyaUser').catch(() => {});

  if (country === Countries.KENYA) {
    await authStore.kenyalogin(credentials);
    if (memberStore.services.kenyaUserData?.forceUpdatePassword) {
      const marks: [string, string][] = [
        ['changePassword', 'false'],
        ['kenyaUser', 'true'],
      ];
      // The member is signed in by now, even on a phone whose storage is full.
      await storage.multiSet(marks).catch(() => {});
      navigationStore.navigateTo('changePassword');
      return;
    }
  } else {
    await authStore.login(credentials);
    await storage.setItem('memberShipID', member).catch(() => {});
  }
  appEvents.setUserId(member);
  Analytics.setIsMemberUserProperty(new IsMemberUserProperty(UserPropertyValues.TRUE));
  if (isStillWaiting()) {
    goOn(linkParams);
    return;
  }
  navigationStore.resetRedirectRoute();
  showSuccess(translate('HEADER_WELCOME_MESSAGE'));
}

/** To the screen that asked for a member, or home. */
function goOn(linkParams: object): void {
  const { redirectRouteAfterSuccess: route, redirectParamsAfterSuccess } = navigationStore;
  if (route) {
    navigationStore.resetRedirectRoute();
    const params = { ...linkParams, ...redirectParamsAfterSuccess };
    // Going back leads home, not to the sign-in. Whoever left the form and came back to it later has
    // lost the link's parameters.
    navigationStore.openAboveHome(() => routeTable.current?.openFromOutside(route, params));
    return;
  }
  navigationStore.resetTo('main');
}

import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
import { leadSession, memberSession } from '@/core/session';
import { Settings } from '@/core/settings';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { withPhoneLibrary } from '@/ui/fields/phoneLibrary';

import { leadStore } from './leads/LeadStore';
import { memberRecord, memberStore } from './member/MemberStore';
import { logout, unsuspendUser } from './signIn/logout';

declare module '@/core/navigation' {
  interface RouteParams {
    profileScreen: undefined;
    qrModalScreen: undefined;
    deleteAccountWebView: undefined;
    validateNumber: undefined;
    verifyNumber: { newPhoneNumber: string };
    updatePhoneNumberScreen: { membershipId: string };
    updatePhoneNumberScreenVerification: undefined;
    LoginLeadScreen: undefined;
    VerificationLeadForm: { phone: string; name: string };
    memberDataUpdateScreen: undefined;
    LimitedUserKYCApplicationError: undefined;
    limitedChangeNumberScreen: undefined;
    suspendedUser: undefined;
  }
}

/**
 * A phone may keep its key store when the app is removed. Without a chosen country the app is fresh,
 * and tokens that it finds are those of an earlier installation.
 */
const tokensOfThisInstallation = {
  async restore() {
    if (!(await storage.getItem(Settings.ASYNC_STORAGE_KEYS.country))) await secureStorage.clear();
  },
};

/** Earlier versions kept a token in the member's record, where others could read it. */
const memberOfEarlierVersions = {
  async restore() {
    await memberRecord.restore();
    const { refreshToken, ...user } = memberStore.user ?? {};
    if (refreshToken) memberStore.user = user;
  },
};

export const account: FeatureArea = {
  routes: {
    profileScreen: route(EVERYWHERE, () => import('./profile/ProfileScreen'), { member: true }),
    qrModalScreen: route(EGYPT_AND_GULF, () => import('./membershipCard/QRModalScreen'), {
      member: true,
    }),
    deleteAccountWebView: route(EVERYWHERE, () => import('./profile/DeleteAccountWebView')),
    validateNumber: route(
      EVERYWHERE,
      () => withPhoneLibrary(import('./phoneNumber/ValidatePhoneNumberScreen')),
      { member: true },
    ),
    verifyNumber: route(EVERYWHERE, () => import('./phoneNumber/VerifyNumberSmsScreen'), {
      earlierSteps: true,
      instead: 'validateNumber',
    }),
    updatePhoneNumberScreen: route(
      EVERYWHERE,
      () => import('./phoneNumber/UpdatePhoneNumberScreen'),
      {
        earlierSteps: true,
      },
    ),
    updatePhoneNumberScreenVerification: route(
      EVERYWHERE,
      () => import('./phoneNumber/UpdatePhoneNumberScreenVerification'),
      { earlierSteps: true, instead: 'login' },
    ),
    LoginLeadScreen: route(EGYPT_AND_GULF, () => import('./leads/LoginLeadScreen')),
    VerificationLeadForm: route(EGYPT_AND_GULF, () => import('./leads/VerificationLeadForm'), {
      earlierSteps: true,
      instead: 'LoginLeadScreen',
    }),
    LimitedUserKYCApplicationError: route(
      EVERYWHERE,
      () => import('./limitedAccess/LimitedUserKYCApplicationError'),
      { member: true, earlierSteps: true },
    ),
    limitedChangeNumberScreen: route(
      EGYPT_AND_GULF,
      () => withPhoneLibrary(import('./phoneNumber/LimitedChangeNumberScreen')),
      { earlierSteps: true, instead: 'addMembership' },
    ),
    suspendedUser: route(EVERYWHERE, () => import('./limitedAccess/SuspendedUserScreen'), {
      earlierSteps: true,
    }),
  },
  menuRoutes: {
    memberDataUpdateScreen: route(EGYPT_AND_GULF, () => import('./family/MemberDataUpdateScreen'), {
      member: true,
    }),
  },
  records: [memberOfEarlierVersions, tokensOfThisInstallation],
  start() {
    memberSession.fill({
      getAccessToken: memberStore.getAccessToken,
      getRefreshToken: memberStore.getRefreshToken,
      setAccessToken: memberStore.setAccessToken,
      setRefreshToken: memberStore.setRefreshToken,
      takeStoredTokens: memberStore.takeStoredTokens,
      get user() {
        return memberStore.user;
      },
      get signOuts() {
        return memberStore.signOuts;
      },
      whileSignedIn: memberStore.whileSignedIn,
      logout,
      unsuspendUser,
      setLocalLanguage(language) {
        memberStore.localLanguage = language;
      },
    });
    leadSession.fill(leadStore);
  },
};

import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
import { leadSession, memberSession } from '@/core/session';
import { Settings } from '@/core/settings';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { withPhoneLibrary } from '@/ui/phoneLibrary';

import { logout, unsuspendUser } from './logout';
import { leadStore } from './stores/LeadStore';
import { memberRecord, memberStore } from './stores/MemberStore';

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
    profileScreen: route(EVERYWHERE, () => import('./screens/ProfileScreen'), { member: true }),
    qrModalScreen: route(EGYPT_AND_GULF, () => import('./screens/QRModalScreen'), { member: true }),
    deleteAccountWebView: route(EVERYWHERE, () => import('./screens/DeleteAccountWebView')),
    validateNumber: route(
      EVERYWHERE,
      () => withPhoneLibrary(import('./screens/ValidatePhoneNumberScreen')),
      { member: true },
    ),
    verifyNumber: route(EVERYWHERE, () => import('./screens/VerifyNumberSmsScreen'), {
      earlierSteps: true,
      instead: 'validateNumber',
    }),
    updatePhoneNumberScreen: route(EVERYWHERE, () => import('./screens/UpdatePhoneNumberScreen'), {
      earlierSteps: true,
    }),
    updatePhoneNumberScreenVerification: route(
      EVERYWHERE,
      () => import('./screens/UpdatePhoneNumberScreenVerification'),
      { earlierSteps: true, instead: 'login' },
    ),
    LoginLeadScreen: route(EGYPT_AND_GULF, () => import('./screens/LoginLeadScreen')),
    VerificationLeadForm: route(EGYPT_AND_GULF, () => import('./screens/VerificationLeadForm'), {
      earlierSteps: true,
      instead: 'LoginLeadScreen',
    }),
    LimitedUserKYCApplicationError: route(
      EVERYWHERE,
      () => import('./screens/LimitedUserKYCApplicationError'),
      { member: true, earlierSteps: true },
    ),
    limitedChangeNumberScreen: route(
      EGYPT_AND_GULF,
      () => withPhoneLibrary(import('./screens/LimitedChangeNumberScreen')),
      { earlierSteps: true, instead: 'addMembership' },
    ),
    suspendedUser: route(EVERYWHERE, () => import('./screens/SuspendedUserScreen'), {
      earlierSteps: true,
    }),
  },
  menuRoutes: {
    memberDataUpdateScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/MemberDataUpdateScreen'),
      { member: true },
    ),
  },
  records: [memberOfEarlierVersions, tokensOfThisInstallation],
  start() {
    memberSession.fill({
      getAccessToken: memberStore.getAccessToken,
      getRefreshToken: memberStore.getRefreshToken,
      setAccessToken: memberStore.setAccessToken,
      setRefreshToken: memberStore.setRefreshToken,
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

import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';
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

export const account: FeatureArea = {
  routes: {
    profileScreen: {
      screen: lazyScreen(() => import('./screens/ProfileScreen')),
      countries: EVERYWHERE,
    },
    qrModalScreen: {
      screen: lazyScreen(() => import('./screens/QRModalScreen')),
      countries: EGYPT_AND_GULF,
    },
    deleteAccountWebView: {
      screen: lazyScreen(() => import('./screens/DeleteAccountWebView')),
      countries: EVERYWHERE,
    },
    validateNumber: {
      screen: lazyScreen(() => withPhoneLibrary(import('./screens/ValidatePhoneNumberScreen'))),
      countries: EVERYWHERE,
    },
    verifyNumber: {
      screen: lazyScreen(() => import('./screens/VerifyNumberSmsScreen')),
      countries: EVERYWHERE,
    },
    updatePhoneNumberScreen: {
      screen: lazyScreen(() => import('./screens/UpdatePhoneNumberScreen')),
      countries: EVERYWHERE,
    },
    updatePhoneNumberScreenVerification: {
      screen: lazyScreen(() => import('./screens/UpdatePhoneNumberScreenVerification')),
      countries: EVERYWHERE,
    },
    LoginLeadScreen: {
      screen: lazyScreen(() => import('./screens/LoginLeadScreen')),
      countries: EGYPT_AND_GULF,
    },
    VerificationLeadForm: {
      screen: lazyScreen(() => import('./screens/VerificationLeadForm')),
      countries: EGYPT_AND_GULF,
    },
    LimitedUserKYCApplicationError: {
      screen: lazyScreen(() => import('./screens/LimitedUserKYCApplicationError')),
      countries: EVERYWHERE,
    },
    limitedChangeNumberScreen: {
      screen: lazyScreen(() => withPhoneLibrary(import('./screens/LimitedChangeNumberScreen'))),
      countries: EGYPT_AND_GULF,
    },
    suspendedUser: {
      screen: lazyScreen(() => import('./screens/SuspendedUserScreen')),
      countries: EVERYWHERE,
    },
  },
  menuRoutes: {
    memberDataUpdateScreen: {
      screen: lazyScreen(() => import('./screens/MemberDataUpdateScreen')),
      countries: EGYPT_AND_GULF,
    },
  },
  records: [memberRecord, tokensOfThisInstallation],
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

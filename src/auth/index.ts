import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';
import { withPhoneLibrary } from '@/ui/phoneLibrary';

import type { RecoveryMethod } from './recovery';

declare module '@/core/navigation' {
  interface RouteParams {
    welcomeScreen: undefined;
    /** Handed on to the screen that asked for a member. */
    login: Record<string, unknown> | undefined;
    addMembership: undefined;
    chooseRegistrationMethodScreen: undefined;
    documentId: undefined;
    phoneNumber: undefined;
    smsVerification: undefined;
    register: undefined;
    /** The identifier of a Kenyan member who forgot the password; absent for the signed-in member. */
    changePassword: { membershipId?: string } | undefined;
    forgotpassword: undefined;
    chooseForgotPassMethod: undefined;
    /** `id`: how the code went out. */
    SMSForgotPassVerification: { id?: RecoveryMethod; isSearching?: boolean } | undefined;
    resetPassword: undefined;
    successfulPasswordReset: undefined;
  }
}

export const auth: FeatureArea = {
  routes: {
    welcomeScreen: {
      screen: lazyScreen(() => import('./screens/WelcomeScreen')),
      countries: EVERYWHERE,
    },
    login: { screen: lazyScreen(() => import('./screens/LoginScreen')), countries: EVERYWHERE },
    addMembership: {
      screen: lazyScreen(() => import('./screens/AddMembershipScreen')),
      countries: EVERYWHERE,
    },
    chooseRegistrationMethodScreen: {
      screen: lazyScreen(() => import('./screens/ChooseRegistrationMethodScreen')),
      countries: EGYPT_AND_GULF,
    },
    documentId: {
      screen: lazyScreen(() => import('./screens/DocumentIdScreen')),
      countries: EGYPT_AND_GULF,
    },
    phoneNumber: {
      screen: lazyScreen(() => withPhoneLibrary(import('./screens/PhoneNumberScreen'))),
      countries: EVERYWHERE,
    },
    smsVerification: {
      screen: lazyScreen(() => import('./screens/SmsVerificationScreen')),
      countries: EVERYWHERE,
    },
    register: {
      screen: lazyScreen(() => import('./screens/RegisterScreen')),
      countries: EVERYWHERE,
    },
    changePassword: {
      screen: lazyScreen(() => import('./screens/ChangePasswordScreen')),
      countries: EVERYWHERE,
    },
    forgotpassword: {
      screen: lazyScreen(() => import('./screens/ForgotPasswordScreen')),
      countries: EVERYWHERE,
    },
    chooseForgotPassMethod: {
      screen: lazyScreen(() => import('./screens/ChooseForgotPassSendMethodScreen')),
      countries: EVERYWHERE,
    },
    SMSForgotPassVerification: {
      screen: lazyScreen(() => import('./screens/SmsForgotPassVerificationScreen')),
      countries: EVERYWHERE,
    },
    resetPassword: {
      screen: lazyScreen(() => import('./screens/ResetPasswordScreen')),
      countries: EVERYWHERE,
    },
    successfulPasswordReset: {
      screen: lazyScreen(() => import('./screens/SuccessfulPasswordResetScreen')),
      countries: EVERYWHERE,
    },
  },
};

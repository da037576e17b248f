import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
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

const OF_REGISTRATION = { earlierSteps: true, instead: 'addMembership' };
const OF_RECOVERY = { earlierSteps: true, instead: 'forgotpassword' };

export const auth: FeatureArea = {
  routes: {
    welcomeScreen: route(EVERYWHERE, () => import('./screens/WelcomeScreen')),
    login: route(EVERYWHERE, () => import('./screens/LoginScreen')),
    addMembership: route(EVERYWHERE, () => import('./screens/AddMembershipScreen')),
    chooseRegistrationMethodScreen: route(
      EGYPT_AND_GULF,
      () => import('./screens/ChooseRegistrationMethodScreen'),
      OF_REGISTRATION,
    ),
    documentId: route(EGYPT_AND_GULF, () => import('./screens/DocumentIdScreen')),
    phoneNumber: route(
      EVERYWHERE,
      () => withPhoneLibrary(import('./screens/PhoneNumberScreen')),
      OF_REGISTRATION,
    ),
    smsVerification: route(
      EVERYWHERE,
      () => import('./screens/SmsVerificationScreen'),
      OF_REGISTRATION,
    ),
    register: route(EVERYWHERE, () => import('./screens/RegisterScreen'), OF_REGISTRATION),
    changePassword: route(EVERYWHERE, () => import('./screens/ChangePasswordScreen'), {
      member: true,
    }),
    forgotpassword: route(EVERYWHERE, () => import('./screens/ForgotPasswordScreen')),
    chooseForgotPassMethod: route(
      EVERYWHERE,
      () => import('./screens/ChooseForgotPassSendMethodScreen'),
      OF_RECOVERY,
    ),
    SMSForgotPassVerification: route(
      EVERYWHERE,
      () => import('./screens/SmsForgotPassVerificationScreen'),
      OF_RECOVERY,
    ),
    resetPassword: route(EVERYWHERE, () => import('./screens/ResetPasswordScreen'), OF_RECOVERY),
    successfulPasswordReset: route(
      EVERYWHERE,
      () => import('./screens/SuccessfulPasswordResetScreen'),
      OF_RECOVERY,
    ),
  },
};

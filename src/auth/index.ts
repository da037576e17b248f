import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
import { withPhoneLibrary } from '@/ui/fields/phoneLibrary';

import type { RecoveryMethod } from './password/recovery';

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
    welcomeScreen: route(EVERYWHERE, () => import('./welcome/WelcomeScreen')),
    login: route(EVERYWHERE, () => import('./signIn/LoginScreen')),
    addMembership: route(EVERYWHERE, () => import('./registration/AddMembershipScreen')),
    chooseRegistrationMethodScreen: route(
      EGYPT_AND_GULF,
      () => import('./registration/ChooseRegistrationMethodScreen'),
      OF_REGISTRATION,
    ),
    documentId: route(EGYPT_AND_GULF, () => import('./registration/DocumentIdScreen')),
    phoneNumber: route(
      EVERYWHERE,
      () => withPhoneLibrary(import('./registration/PhoneNumberScreen')),
      OF_REGISTRATION,
    ),
    smsVerification: route(
      EVERYWHERE,
      () => import('./registration/SmsVerificationScreen'),
      OF_REGISTRATION,
    ),
    register: route(EVERYWHERE, () => import('./registration/RegisterScreen'), OF_REGISTRATION),
    changePassword: route(EVERYWHERE, () => import('./password/ChangePasswordScreen'), {
      member: true,
    }),
    forgotpassword: route(EVERYWHERE, () => import('./password/ForgotPasswordScreen')),
    chooseForgotPassMethod: route(
      EVERYWHERE,
      () => import('./password/ChooseForgotPassSendMethodScreen'),
      OF_RECOVERY,
    ),
    SMSForgotPassVerification: route(
      EVERYWHERE,
      () => import('./password/SmsForgotPassVerificationScreen'),
      OF_RECOVERY,
    ),
    resetPassword: route(EVERYWHERE, () => import('./password/ResetPasswordScreen'), OF_RECOVERY),
    successfulPasswordReset: route(
      EVERYWHERE,
      () => import('./password/SuccessfulPasswordResetScreen'),
      OF_RECOVERY,
    ),
  },
};

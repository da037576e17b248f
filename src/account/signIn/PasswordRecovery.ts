import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showSuccess } from '@/core/banner';
import { orUnanswered } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { navigationStore } from '@/core/navigation';
import { flagged } from '@/core/operation';
import { translate } from '@/core/texts';

import { orAccepted, reportAndFail, reportRefusal, type CheckedAnswer } from '../refusal';
import { orLost, sendCode, sendTokenCode } from '../sendCode';
import { settlePassword } from './settlePassword';

const { tavrosaAxios } = Connections;

interface PhoneVerificationRequest {
  membershipId: string;
  newPhoneNumber: string;
  nationalId: string;
}

/** The ways back into an account: a forgotten password, a phone number that the club refuses. */
export class PasswordRecovery {
  membershipId = '';
  sequenceNumber = '';
  /** Where codes can go, as the club has it on file. */
  email = '';
  phoneNumber = '';
  selectResetMethodLaoding = false;
  sendResetCodeLoading = false;
  verifyResetCodeLoading = false;
  resetPasswordLoading = false;
  kenyaChangePasswordLaoding = false;
  validatePhonenumberLoading = false;
  validatePhonenumberVerificationLoading = false;
  phoneVerificationRequest: (PhoneVerificationRequest & { token: string }) | undefined = undefined;

  constructor() {
    makeAutoObservable(this);
    forgetAtSignOut(this);
  }

  /** Asks which ways there are to send the member a code. */
  selectResetPasswordMethod = (form: {
    membershipId: string;
    sequenceNumber: string;
  }): Promise<void> =>
    flagged(this, 'selectResetMethodLaoding', async () => {
      const isStillHere = navigationStore.rememberPlace();
      const { data } = await tavrosaAxios.httpGet<Body<{ email: string; phoneNumber: string }>>(
        Endpoints.getForgotPasswordMethods(`${form.membershipId}_${form.sequenceNumber}`),
      );
      this.membershipId = form.membershipId;
      this.sequenceNumber = form.sequenceNumber;
      this.email = data.email;
      this.phoneNumber = data.phoneNumber;
      if (isStillHere()) navigationStore.openRoute('chooseForgotPassMethod');
    }).catch(reportRefusal);

  sendResetCodeBySMS = (): Promise<void> =>
    flagged(this, 'sendResetCodeLoading', async () => {
      await sendCode(Endpoints.forgotPasswordBySms(this.recoveredId), {});
    }).catch(reportRefusal);

  sendResetCodeByEmail = (): Promise<void> =>
    flagged(this, 'sendResetCodeLoading', async () => {
      await sendCode(Endpoints.forgotPasswordByEmail(this.recoveredId), {});
    }).catch(reportAndFail);

  verifyResetPasswordCode = (form: { verificationCode: string }): Promise<CheckedAnswer> =>
    flagged(this, 'verifyResetCodeLoading', () =>
      tavrosaAxios
        .httpPost<CheckedAnswer>(Endpoints.forgotPasswordCodeVerification(this.recoveredId), form)
        .then(orAccepted),
    ).catch(reportAndFail);

  resetPassword = (form: { newPassword: string }): Promise<void> =>
    flagged(this, 'resetPasswordLoading', async () => {
      await settlePassword(
        () => tavrosaAxios.httpPut(Endpoints.resetPassword(this.recoveredId), form, ONCE),
        { membershipId: this.recoveredId, password: form.newPassword },
      );
    }).catch(reportAndFail);

  /** Kenya: the code goes to the e-mail address, and serves as the old password. */
  kenyaSendOtp = (form: { membershipId: string; email: string }): Promise<void> =>
    flagged(this, 'kenyaChangePasswordLaoding', async () => {
      const isStillHere = navigationStore.rememberPlace();
      const request = tavrosaAxios.httpPost(Endpoints.ForgotPasswordOtpKenya, form, ONCE);
      // The club may accept without a word.
      if (await orLost(request.then(() => true))) showSuccess(translate('CODE_BY_EMAIL'));
      if (isStillHere())
        navigationStore.openRoute('changePassword', { membershipId: form.membershipId });
    }).catch(reportRefusal);

  validatePhoneNumber = (request: PhoneVerificationRequest): Promise<void> =>
    flagged(this, 'validatePhonenumberLoading', async () => {
      const { data } = await sendTokenCode(Endpoints.validatePhonenumber, request);
      this.phoneVerificationRequest = { ...request, token: data.token };
    }).catch(reportAndFail);

  validatePhoneNumberVerification = (code: string): Promise<void> =>
    flagged(this, 'validatePhonenumberVerificationLoading', async () => {
      const request = { ...this.phoneVerificationRequest, code };
      await orUnanswered(
        tavrosaAxios.httpPut(Endpoints.validatePhonenumber, request, ONCE),
        'CODE_MAY_BE_USED',
        'ASK_FOR_NEW_CODE',
      );
    }).catch(reportAndFail);

  private get recoveredId(): string {
    return `${this.membershipId}_${this.sequenceNumber}`;
  }
}

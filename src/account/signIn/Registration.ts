import { makeAutoObservable } from 'mobx';

import { Analytics, FormName, OperationResponses, RequestEvent, Requests } from '@/core/analytics';
import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { AccessLevel } from '@/core/enums';
import { isUnanswered } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { navigationStore } from '@/core/navigation';
import { flagged, settle, NOT_YET } from '@/core/operation';
import { supportChat } from '@/core/services';
import { signedIn } from '@/core/session';

import { codeOf, logForm } from '../events';
import type { SignInAnswer } from '../member/member';
import { memberStore } from '../member/MemberStore';
import { reportRefusal } from '../refusal';
import { sendTokenCode } from '../sendCode';
import { rememberEntrance } from './entrance';
import { endEarlierSession } from './logout';
import type {
  PhoneType,
  MembershipAnswer,
  MembershipQuestion,
  PhoneSelection,
  PhoneCode,
  DocumentForm,
  DocumentPhone,
  DocumentCode,
  CodeAnswer,
  RegistrationForm,
  RegistrationPicture,
} from './registrationForms';
import { ONE_TRY, settlePassword, type Credentials } from './settlePassword';

const { tavrosaAxios } = Connections;

type SignedIn = Body<SignInAnswer | undefined>;

/** The roads that end in a new account, step by step. */
export class Registration {
  membershipVerificationLoading = false;
  phoneNumberSelectionLoading = false;
  codeVerificationLoading = false;
  registrationLoading = false;
  documentIdVerificationLoading = false;
  newPhoneNumberLoading = false;
  membershipId = '';
  sequenceNumber = '';
  phoneNumbers: string[] = [];
  phoneType: PhoneType = 'first';
  documentId = '';
  /** The new number on the document road. */
  phoneNumber = '';
  token = '';
  code = '';
  name = '';
  newPhoneNumber: string | undefined = '';
  nationalId: string | undefined = undefined;
  profilePicture = '';
  isValidCode = false;
  secondAuthMethod: string | undefined = 'NationalID';
  registered = false;
  private askedFor: MembershipQuestion | undefined = undefined;

  constructor() {
    makeAutoObservable(this);
    // It goes on after it has ended the session of the member before.
    forgetAtSignOut(this, ['registrationLoading']);
  }

  resetStore = (): void => {
    this.membershipId = '';
    this.sequenceNumber = '';
    this.phoneNumbers = [];
    this.phoneType = 'first';
    this.documentId = '';
    this.phoneNumber = '';
    this.token = '';
    this.code = '';
    this.name = '';
    this.profilePicture = '';
  };

  verifyMembership = (form: MembershipQuestion): Promise<void> =>
    flagged(this, 'membershipVerificationLoading', async () => {
      const isStillHere = navigationStore.rememberPlace();
      const data = await askMembership(form);
      this.askedFor = form;
      this.membershipId = form.membershipId;
      this.sequenceNumber = form.sequenceNumber;
      this.phoneNumbers = [
        data.firstMobile ?? '',
        ...(data.secondMobile ? [data.secondMobile] : []),
      ];
      this.secondAuthMethod = data.secondAuthMethod;
      this.registered = data.registered ?? false;
      // One left from an abandoned road would turn this registration into one by document.
      this.documentId = '';
      if (isStillHere()) navigationStore.openRoute('chooseRegistrationMethodScreen');
    }).catch(reportRefusal);

  /** Has the registration code sent to the chosen phone. */
  selectPhoneNumber = (form: PhoneSelection): Promise<void> =>
    flagged(this, 'phoneNumberSelectionLoading', async () => {
      const isStillHere = navigationStore.rememberPlace();
      const { data } = await sendTokenCode(Endpoints.selectPhoneNumberRequest, form);
      this.phoneType = form.phoneType;
      this.newPhoneNumber = form.newPhoneNumber;
      this.nationalId = form.nationalId;
      // Otherwise the next code would be checked as one of the document road.
      this.documentId = '';
      this.token = data.token;
      if (isStillHere()) navigationStore.openRoute('smsVerification');
      logPhoneSelection({ result: OperationResponses.SUCCESS, method: 'phone' });
    }).catch(failure => {
      reportRefusal(failure);
      logPhoneSelection({
        method: 'phone',
        result: OperationResponses.FAILURE,
        failure_code: codeOf(failure),
      });
    });

  verifyPhoneSMS = (form: PhoneCode): Promise<void> =>
    this.verifyCode(Endpoints.verifyPhoneSMSRequest, form)
      .then(() => logForm(FormName.PHONE_VERIFICATION, { result: OperationResponses.SUCCESS }))
      .catch(failure => {
        reportRefusal(failure);
        logForm(FormName.PHONE_VERIFICATION, {
          result: OperationResponses.FAILURE,
          failure_code: codeOf(failure),
        });
      });

  verifyDocumentId = (form: DocumentForm): Promise<void> =>
    flagged(this, 'documentIdVerificationLoading', async () => {
      const isStillHere = navigationStore.rememberPlace();
      await tavrosaAxios.httpPost(Endpoints.documentIdVerificationRequest, form);
      this.documentId = form.documentId;
      if (isStillHere()) navigationStore.openRoute('phoneNumber');
    }).catch(reportRefusal);

  sendDocumentIdSMS = (form: DocumentPhone): Promise<void> =>
    flagged(this, 'newPhoneNumberLoading', async () => {
      const isStillHere = navigationStore.rememberPlace();
      const { data } = await sendTokenCode(Endpoints.sendDocumentIdSMSRequest, form);
      this.phoneNumber = form.phoneNumber;
      this.token = data.token;
      if (isStillHere()) navigationStore.openRoute('smsVerification');
    }).catch(reportRefusal);

  verifyDocumentIdSMS = (form: DocumentCode): Promise<void> =>
    this.verifyCode(Endpoints.verifyDocumentIdSMSRequest, form).catch(reportRefusal);

  registerPhone = async (form: RegistrationForm, picture: RegistrationPicture): Promise<void> => {
    const isStillWaiting = rememberEntrance();
    await this.register(Endpoints.registerPhoneRequest, 'phone', form, picture);
    const isLimited = memberStore.user?.accessLevel === AccessLevel.LIMITED;
    this.enter(isLimited ? 'LimitedUserKYCApplicationError' : 'main', isStillWaiting());
  };

  registerDocumentId = async (
    form: RegistrationForm,
    picture: RegistrationPicture,
  ): Promise<void> => {
    const isStillWaiting = rememberEntrance();
    await this.register(Endpoints.registerDocumentIdRequest, 'document_id', form, picture);
    this.enter('main', isStillWaiting());
  };

  private async verifyCode(path: string, form: PhoneCode | DocumentCode): Promise<void> {
    this.isValidCode = false;
    await flagged(this, 'codeVerificationLoading', async () => {
      const { data } = await tavrosaAxios.httpPost<Body<CodeAnswer | undefined>>(path, form);
      this.code = form.code;
      this.name = data?.name ?? '';
      this.profilePicture = data?.profilePicture ?? '';
      this.isValidCode = true;
    });
  }

  private register(
    path: string,
    method: 'phone' | 'document_id',
    form: RegistrationForm,
    picture: RegistrationPicture,
  ): Promise<void> {
    return flagged(this, 'registrationLoading', async () => {
      const answer = await this.createAccount(path, form, picture).catch(failure => {
        reportRefusal(failure);
        logForm(FormName.REGISTRATION_FORM, {
          result: OperationResponses.FAILURE,
          method,
          failure_code: codeOf(failure),
        });
        throw failure;
      });
      await endEarlierSession(`${this.membershipId}_${this.sequenceNumber}`);
      // The account exists from here on: a failure now must not send the member back to the form.
      authEvent.emit(AuthStatus.AUTHORIZED);
      await memberStore.setTokens(answer).catch(() => {});
      this.resetStore();
      logForm(FormName.REGISTRATION_FORM, { result: OperationResponses.SUCCESS, method });
    });
  }

  private async createAccount(
    path: string,
    form: RegistrationForm,
    picture: RegistrationPicture,
  ): Promise<SignInAnswer> {
    const complete = { ...form, registrationSource: 'mobile' };
    if (picture.fileType) {
      const { data } = await tavrosaAxios.httpPost<Body<{ downloadURL?: string }>>(
        Endpoints.uploadImage,
        picture,
      );
      complete.profilePicture = data.downloadURL ?? '';
    }
    const send = () => tavrosaAxios.httpPost<SignedIn>(path, complete, ONCE);
    const { data } = await this.settleAccount(send, String(form.password));
    if (!data?.accessToken) throw new Error('The registration brought no tokens');
    return data;
  }

  private settleAccount(send: () => Promise<SignedIn>, password: string): Promise<SignedIn> {
    const credentials = { membershipId: `${this.membershipId}_${this.sequenceNumber}`, password };
    const { askedFor } = this;
    // Only the password tells an account from the one that the membership had before.
    if (!askedFor || this.registered) return settlePassword(send, credentials);

    let isSent = false;
    return settle(
      ['register', credentials.membershipId],
      () => {
        isSent = true;
        return send();
      },
      async () => isSent && (await askMembership(askedFor)).registered && signIn(credentials),
      NOT_YET,
    );
  }

  /** A sign-out during the record load has opened a screen of its own. */
  private enter(route: 'main' | 'LimitedUserKYCApplicationError', isAwaited: boolean): void {
    if (!memberStore.accessToken) return;
    memberStore.isLoggedIn = true;
    void supportChat.current?.login();
    void signedIn.emit();
    if (isAwaited) navigationStore.resetTo(route);
  }
}

/** Nothing when the account has another password, and so isn't the one that was asked for. */
const signIn = (credentials: Credentials): Promise<SignedIn | undefined> =>
  tavrosaAxios.httpPost<SignedIn>(Endpoints.login, credentials, ONE_TRY).catch(failure => {
    if (isUnanswered(failure)) throw failure;
    return undefined;
  });

const askMembership = async (form: MembershipQuestion): Promise<MembershipAnswer> =>
  (await tavrosaAxios.httpPost<Body<MembershipAnswer>>(Endpoints.verifyMembershipRequest, form))
    .data;

const logPhoneSelection = (params: Record<string, string>) =>
  Analytics.logRequestEvent(new RequestEvent(Requests.MEMBERSHIP_VERIFICATION, params));

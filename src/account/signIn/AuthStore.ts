import { makeAutoObservable } from 'mobx';

import { FormName, OperationResponses } from '@/core/analytics';
import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE, renewal } from '@/core/api/mainClient';
import { authorizeMember } from '@/core/api/memberTokens';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { answerOf } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { flagged, settle, tracked, NOT_YET } from '@/core/operation';
import { supportChat } from '@/core/services';
import { phonesOnFile, signedIn } from '@/core/session';
import { translate } from '@/core/texts';
import { storage } from '@/platform/storage';

import { codeOf, logForm } from '../events';
import type { SignInAnswer } from '../member/member';
import { memberStore } from '../member/MemberStore';
import { orAccepted, reportAndFail, reportRefusal, type CheckedAnswer } from '../refusal';
import { endEarlierSession, logout, unsuspendUser } from './logout';
import { PasswordRecovery } from './PasswordRecovery';
import { Registration } from './Registration';
import { ONE_TRY, settlePassword, type Credentials } from './settlePassword';

const { tavrosaAxios } = Connections;

interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

/** Registration, recovery, sign-in and sign-out of members. */
class AuthStore {
  readonly registration = new Registration();
  readonly recovery = new PasswordRecovery();
  loginLoading = false;
  changePasswordLoading = false;
  deleteState = LoadingState.IDLE;
  /** The country of the account that signed in last, as two letters. */
  userCountry: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this);
    // A sign-in goes on after it has ended the session of the member before.
    forgetAtSignOut(this, ['registration', 'recovery', 'loginLoading']);
  }

  login = (credentials: Credentials): Promise<void> => this.signIn(Endpoints.login, credentials);

  kenyalogin = (credentials: Credentials): Promise<void> =>
    this.signIn(Endpoints.kenyaloginRequest, credentials, memberStore.services.setKenyaUserData);

  logout = logout;
  unsuspendUser = unsuspendUser;

  /** The answer's message is for the member; without an answer the refusal has been shown. */
  changePassword = (change: PasswordChange): Promise<CheckedAnswer | undefined> =>
    this.putPassword(Endpoints.changePasswordRequest, change, memberStore.membership_id);

  changePasswordKenya = (
    change: PasswordChange & { membershipId: string },
  ): Promise<CheckedAnswer | undefined> =>
    this.putPassword(
      Endpoints.changePasswordKenyaRequest,
      change,
      change.membershipId,
      Endpoints.kenyaloginRequest,
    );

  deleteAccount = (): Promise<void> =>
    tracked(this, 'deleteState', async () => {
      // A session that is over looks like an account that is gone, so nothing is sent before it is renewed.
      let isRenewing = false;
      const send = async () => {
        isRenewing = true;
        await renewal.renewFor(authorizeMember({ headers: {} }));
        isRenewing = false;
        await tavrosaAxios.httpPost('/auth/delete', {}, { ...ONCE, ...ONE_TRY });
      };
      await settle(['deleteAccount'], send, async () => !isRenewing && isDeleted(), NOT_YET);
    }).catch(reportAndFail);

  private signIn(
    path: string,
    credentials: Credentials,
    keep?: (answer: SignInAnswer) => unknown,
  ): Promise<void> {
    return flagged(this, 'loginLoading', async () => {
      const { data: answer } = await tavrosaAxios
        .httpPost<Body<SignInAnswer | undefined>>(path, credentials, ONE_TRY)
        .catch(failure => {
          reportRefusal(failure);
          logForm(FormName.LOGIN_FORM, {
            result: OperationResponses.FAILURE,
            failure_code: codeOf(failure),
          });
          throw failure;
        });
      if (!answer?.accessToken || !answer.refreshToken) {
        showError(translate('ERROR'));
        throw new Error('The sign-in brought no tokens');
      }
      await endEarlierSession(credentials.membershipId);
      keep?.(answer);
      authEvent.emit(AuthStatus.AUTHORIZED);
      await this.unsuspendUser().catch(() => {});
      // The tokens are stored by now: a record that can't be loaded comes with the next load.
      await memberStore.setTokens(answer).catch(() => {});
      // The server may have sent the member elsewhere meanwhile; nobody may open the app over that.
      if (!memberStore.accessToken || (await storage.getItem('isSuspended'))) {
        throw new Error('The server did not let the member in');
      }
      memberStore.isLoggedIn = true;
      this.userCountry = answer.country?.slice(0, 2);
      logForm(FormName.LOGIN_FORM, { result: OperationResponses.SUCCESS });
      void supportChat.current?.login();
      void signedIn.emit();
    });
  }

  private putPassword(
    path: string,
    change: PasswordChange,
    membershipId: string,
    loginPath?: string,
  ): Promise<CheckedAnswer | undefined> {
    const send = () => tavrosaAxios.httpPut<CheckedAnswer>(path, change, ONCE);
    const credentials = { membershipId, password: change.newPassword };
    return flagged(this, 'changePasswordLoading', () =>
      memberStore.whileSignedIn(settlePassword(send, credentials, loginPath)).then(orAccepted),
    ).catch(reportRefusal);
  }
}

const REFUSED = [401, 403, 404];

/** The server gives no new tokens to an account that is gone. */
const isDeleted = (): Promise<boolean> =>
  renewal.trade().then(
    () => false,
    failure => {
      if (REFUSED.includes(answerOf(failure)?.status ?? 0)) return true;
      throw failure;
    },
  );

export const authStore = new AuthStore();
phonesOnFile.fill(authStore.registration);

import { FormName, OperationResponses } from '@/core/analytics';
import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { flagged, tracked } from '@/core/operation';
import { supportChat } from '@/core/services';
import { phonesOnFile, signedIn } from '@/core/session';
import { translate } from '@/core/texts';
import { storage } from '@/platform/storage';

import { logout, unsuspendUser } from '../logout';
import type { SignInAnswer } from '../member';
import { codeOf, logForm } from './events';
import { memberStore } from './MemberStore';
import { observeFields } from './observeFields';
import { PasswordRecovery } from './PasswordRecovery';
import { reportAndFail, reportRefusal, type CheckedAnswer } from './refusal';

const { tavrosaAxios } = Connections;

interface Credentials {
  /** The whole membership identifier: prefix, number, underscore, sequence. */
  membershipId: string;
  password: string;
}

interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

/** Registration, recovery, sign-in and sign-out of members. */
export class AuthStore extends PasswordRecovery {
  loginLoading = false;
  changePasswordLoading = false;
  deleteState = LoadingState.IDLE;
  /** The country of the account that signed in last, as two letters. */
  userCountry: string | undefined = undefined;

  constructor() {
    super();
    observeFields(this);
  }

  login = (credentials: Credentials): Promise<void> => this.signIn(Endpoints.login, credentials);

  kenyalogin = (credentials: Credentials): Promise<void> =>
    this.signIn(Endpoints.kenyaloginRequest, credentials, memberStore.setKenyaUserData);

  logout = logout;
  unsuspendUser = unsuspendUser;

  /** The answer's message is for the member; without an answer the refusal has been shown. */
  changePassword = (change: PasswordChange): Promise<CheckedAnswer | undefined> =>
    this.putPassword(Endpoints.changePasswordRequest, change);

  changePasswordKenya = (
    change: PasswordChange & { membershipId: string },
  ): Promise<CheckedAnswer | undefined> =>
    this.putPassword(Endpoints.changePasswordKenyaRequest, change);

  deleteAccount = (): Promise<void> =>
    tracked(this, 'deleteState', async () => {
      await tavrosaAxios.httpPost('/auth/delete', {});
    }).catch(reportAndFail);

  private signIn(
    path: string,
    credentials: Credentials,
    keep?: (answer: SignInAnswer) => unknown,
  ): Promise<void> {
    return flagged(this, 'loginLoading', async () => {
      const { data: answer } = await tavrosaAxios
        .httpPost<Body<SignInAnswer>>(path, credentials)
        .catch(failure => {
          reportRefusal(failure);
          logForm(FormName.LOGIN_FORM, {
            result: OperationResponses.FAILURE,
            failure_code: codeOf(failure),
          });
          throw failure;
        });
      await this.endEarlierSession();
      keep?.(answer);
      if (!answer.accessToken || !answer.refreshToken) {
        showError(translate('ERROR'));
        throw new Error('The sign-in brought no tokens');
      }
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

  private putPassword(path: string, change: PasswordChange): Promise<CheckedAnswer | undefined> {
    return flagged(this, 'changePasswordLoading', () =>
      tavrosaAxios.httpPut<CheckedAnswer>(path, change),
    ).catch(reportRefusal);
  }
}

export const authStore = new AuthStore();
phonesOnFile.fill(authStore);
// Both go on after they have ended the session of the member before.
forgetAtSignOut(authStore, ['loginLoading', 'registrationLoading']);

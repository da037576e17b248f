import { makeObservable, observable, runInAction } from 'mobx';

import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import { fieldsOf } from '@/core/keptAnswers';
import { PersistedRecord } from '@/core/persistence';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

import { reportRefusal } from '../refusal';
import { CallBacks } from './CallBacks';
import type { SignInAnswer } from './member';
import { MemberServices } from './MemberServices';
import { MemberSession } from './MemberSession';
import { Referrals } from './Referrals';
import { ShopAccount } from './ShopAccount';
import { ShopAddresses } from './ShopAddresses';

/** The signed-in member: the session, and by subject what the club does for them. */
class MemberStore extends MemberSession {
  readonly services = new MemberServices(this);
  readonly addresses = new ShopAddresses(this);
  readonly shop = new ShopAccount(this);
  readonly referrals = new Referrals();
  readonly callBacks = new CallBacks();

  constructor() {
    super();
    // `makeAutoObservable` takes no class that extends another.
    makeObservable<object>(
      this,
      Object.fromEntries(fieldsOf(this).map(field => [field, observable])),
    );
  }

  /** Lets go of everything that was the member's: in memory at once, then on the phone. */
  endSession = async (): Promise<void> => {
    const { localLanguage, signOuts } = this;
    const nobody = new MemberSession();
    const fields = fieldsOf(nobody).map(field => [field, nobody[field]]);
    runInAction(() =>
      Object.assign(this, Object.fromEntries(fields), {
        user: undefined,
        localLanguage,
        signOuts: signOuts + 1,
      }),
    );
    await this.setAccessToken(undefined, false);
    await Promise.all([
      secureStorage.removeItem('accessToken'),
      secureStorage.removeItem('refreshToken'),
      // The next member's account hasn't been told of the app's version.
      storage.multiRemove(['membership_id', 'memberShipID', 'user', 'kenyaUser', 'APP_VERSION']),
    ]);
  };

  /** Signs in with whatever the request itself carries. */
  login = async (): Promise<void> => {
    try {
      const { accessToken, refresh } = await Connections.tavrosaAxios.httpGet<{
        accessToken?: string;
        refresh?: string;
      }>(Endpoints.login);
      await this.setAccessToken(accessToken);
      this.setRefreshToken(refresh);
      authEvent.emit(AuthStatus.AUTHORIZED);
      this.isLoggedIn = true;
    } catch (failure) {
      this.isLoggedIn = false;
      reportRefusal(failure);
    }
  };

  initTokens = async ({ accessToken }: SignInAnswer): Promise<void> => {
    if (!accessToken) return;
    this.isLoggedIn = true;
    this.getCurrentUser().catch(() => {});
  };
}

export const memberStore = new MemberStore();
export const memberRecord = new PersistedRecord('memberStore', memberStore, ['user']);

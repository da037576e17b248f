import { runInAction } from 'mobx';

import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import { PersistedRecord } from '@/core/persistence';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

import type { SignInAnswer } from '../member';
import { fieldsOf, observeFields } from './observeFields';
import { reportRefusal } from './refusal';
import { ShopServices } from './ShopServices';

/** The signed-in member: session, record, and what the club does for them. */
export class MemberStore extends ShopServices {
  constructor() {
    super();
    observeFields(this);
  }

  /** Lets go of everything that was the member's: in memory at once, then on the phone. */
  endSession = async (): Promise<void> => {
    const { localLanguage, signOuts } = this;
    runInAction(() =>
      Object.assign(this, fieldsOf(new MemberStore()), {
        user: undefined,
        localLanguage,
        signOuts: signOuts + 1,
      }),
    );
    await this.setAccessToken(undefined, false);
    await Promise.all([
      secureStorage.removeItem('accessToken'),
      secureStorage.removeItem('refreshToken'),
      storage.multiRemove(['membership_id', 'memberShipID', 'user', 'kenyaUser']),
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

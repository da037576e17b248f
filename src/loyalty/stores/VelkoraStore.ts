import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { loyaltyEndpoints } from '@/core/api/endpoints/loyalty';
import type { Body } from '@/core/api/ExtendedAxios';
import { showFailure } from '@/core/failure';
import { flagged } from '@/core/operation';

import { emptyVelkoraUser, type VelkoraUser } from '../velkoraTypes';
import { dataOf } from './dataOf';

/** The signed-in member's loyalty wallet. */
export class VelkoraStore {
  velkoraUserData: VelkoraUser = { ...emptyVelkoraUser };
  isLoadingUserData = false;
  /** Stays set until the member signs out, whatever loads afterwards. */
  didVelkoraUserDataReturnError = false;

  private signOuts = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async getVelkoraUserData(): Promise<void> {
    const { signOuts } = this;
    try {
      await flagged(this, 'isLoadingUserData', async () => {
        this.velkoraUserData = await dataOf(
          Connections.tavrosaAxios.httpGet<Body<VelkoraUser>>(
            loyaltyEndpoints.getVelkoraUserDataRequest,
          ),
        );
      });
    } catch (failure) {
      // One that comes after the sign-out says nothing of the next member's wallet.
      if (signOuts === this.signOuts) this.didVelkoraUserDataReturnError = true;
      showFailure(failure);
    }
  }

  resetStore(): void {
    this.signOuts += 1;
    this.velkoraUserData = { ...emptyVelkoraUser };
    this.isLoadingUserData = false;
    this.didVelkoraUserDataReturnError = false;
  }
}

export const velkoraStore = new VelkoraStore();

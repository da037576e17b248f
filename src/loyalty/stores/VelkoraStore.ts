import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { loyaltyEndpoints } from '../endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { showFailure } from '@/core/failure';

import { emptyVelkoraUser, type VelkoraUser } from '../velkoraTypes';
import { dataOf } from './dataOf';

/** The signed-in member's loyalty wallet. */
export class VelkoraStore {
  velkoraUserData: VelkoraUser = { ...emptyVelkoraUser };

  private request: Promise<void> | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isLoadingUserData(): boolean {
    return this.request !== undefined;
  }

  /** Several screens ask at once when the app starts; they wait for the same answer. */
  getVelkoraUserData(): Promise<void> {
    if (this.request) return this.request;
    const request = this.load().finally(() => {
      // After a sign-out the request may be the next member's.
      if (request === this.request) this.request = undefined;
    });
    this.request = request;
    return request;
  }

  /** Rounds no more than the traces of binary fractions: 1.1 × 100 are 110 points. */
  pointsFor(amount: number): number {
    return Number((amount * this.velkoraUserData.pointsConversionRate).toPrecision(15));
  }

  canPayAmountWithPoints(amount: number): boolean {
    return this.pointsFor(amount) <= this.velkoraUserData.pointsBalance;
  }

  resetStore(): void {
    this.velkoraUserData = { ...emptyVelkoraUser };
    this.request = undefined;
  }

  private async load(): Promise<void> {
    try {
      this.velkoraUserData = await dataOf(
        Connections.tavrosaAxios.httpGet<Body<VelkoraUser>>(
          loyaltyEndpoints.getVelkoraUserDataRequest,
        ),
      );
    } catch (failure) {
      showFailure(failure);
    }
  }
}

export const velkoraStore = new VelkoraStore();

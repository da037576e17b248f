import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { recordOf } from '@/core/keptAnswers';
import { load, refresh } from '@/core/operation';

import { loyaltyEndpoints } from '../endpoints';
import { emptyVelkoraUser, type VelkoraUser } from '../velkoraTypes';

/** How long later callers wait for the answer to an earlier request, which may never come; milliseconds. */
const SHARED_FOR = 5000;

/** One of these is in every answer about a member. */
const MARKS = ['velkoraUserId', 'hasWallet', 'isMainMember'];

const askWallet = () =>
  Connections.tavrosaAxios.httpGet<Body<VelkoraUser>>(loyaltyEndpoints.getVelkoraUserDataRequest);

/** The signed-in member's loyalty wallet. */
class VelkoraStore {
  velkoraUserData: VelkoraUser = { ...emptyVelkoraUser };
  userDataState = LoadingState.IDLE;
  /** Until then an empty one stands in the wallet's place. */
  isWalletLoaded = false;

  private request: Promise<void> | undefined = undefined;
  private askedAt = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isLoadingUserData(): boolean {
    return this.userDataState === LoadingState.LOADING;
  }

  /** The empty wallet must not pass for one without points. */
  get isWalletMissing(): boolean {
    return !this.isWalletLoaded && this.userDataState === LoadingState.ERROR;
  }

  /** Several screens ask at once when the app starts; they wait for the same answer. */
  getVelkoraUserData(): Promise<void> {
    if (this.request && Date.now() - this.askedAt < SHARED_FOR) return this.request;
    const request = load(this, 'userDataState', askWallet, this.keepWallet).finally(() => {
      // After a sign-out the request may be the next member's.
      if (request === this.request) this.request = undefined;
    });
    this.request = request;
    this.askedAt = Date.now();
    return request;
  }

  /** Points may have been won; whoever has opened no wallet sees none. */
  async refreshVelkoraUserData(): Promise<void> {
    if (this.isWalletLoaded) await refresh(this, 'userDataState', askWallet, this.keepWallet);
  }

  private keepWallet({ data }: Body<VelkoraUser>): void {
    // Whoever has no wallet has no id either.
    if (!MARKS.some(mark => mark in recordOf(data))) throw new Error('This is no wallet');
    this.velkoraUserData = data;
    this.isWalletLoaded = true;
  }

  /** For screens that a link may open before any other; tells whether the wallet is known now. */
  async needVelkoraUserData(): Promise<boolean> {
    if (!this.isWalletLoaded) await this.getVelkoraUserData();
    return this.isWalletLoaded;
  }

  /** Rounds no more than the traces of binary fractions: 1.1 × 100 are 110 points. */
  pointsFor(amount: number): number {
    return Number((amount * this.velkoraUserData.pointsConversionRate).toPrecision(15));
  }

  canPayAmountWithPoints(amount: number): boolean {
    return this.pointsFor(amount) <= this.velkoraUserData.pointsBalance;
  }
}

export const velkoraStore = new VelkoraStore();
forgetAtSignOut(velkoraStore);

import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { load, refreshAnyway } from '@/core/operation';

import { eticketingEndpoints } from '../endpoints';
import { ask, askAgain, fileNumberOf, tellFailure } from '../service';
import type { UserBundles, WalletDetails } from '../types';

const EMPTY_WALLET: WalletDetails = {
  totalBalance: 0,
  availableBalace: 0,
  membershipNumber: '',
  totalConsumedBalace: 0,
  firstExpiryDate: undefined,
  lastExpiryDate: undefined,
};

/** The units that the member has bought. */
export class Wallet {
  walletDetails: WalletDetails | undefined = undefined;
  walletState = LoadingState.IDLE;
  userBundles: UserBundles | undefined = undefined;
  userBundlesState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  getMembersWalletPoints = (): Promise<void> => this.askWallet(load);

  /** Units may have been paid for at an outlet meanwhile. */
  refreshWallet = (): Promise<void> => this.askWallet(refreshAnyway);

  private askWallet = async (loading: typeof load): Promise<void> => {
    const asking = loading === refreshAnyway ? askAgain : ask;
    const fileNumber = fileNumberOf(memberStore.membership_id);
    if (!fileNumber) return;
    await loading(
      this,
      'walletState',
      () => asking<WalletDetails>(eticketingEndpoints.getWalletPoints(fileNumber)),
      wallet => (this.walletDetails = wallet ?? EMPTY_WALLET),
      tellFailure,
    );
  };

  /** Loads the wallet where nobody has yet. */
  needWallet = async (): Promise<void> => {
    if (this.walletDetails || this.walletState === LoadingState.LOADING) return;
    await this.getMembersWalletPoints();
  };

  getUserBundles = (): Promise<void> => this.askBundles(load);

  refreshUserBundles = (): Promise<void> => this.askBundles(refreshAnyway);

  private askBundles = async (loading: typeof load): Promise<void> => {
    const asking = loading === refreshAnyway ? askAgain : ask;
    const fileNumber = fileNumberOf(memberStore.membership_id);
    if (!fileNumber) return;
    await loading(
      this,
      'userBundlesState',
      () => asking<UserBundles>(eticketingEndpoints.getUserBundles(fileNumber)),
      bundles => (this.userBundles = bundles),
      tellFailure,
    );
  };
}

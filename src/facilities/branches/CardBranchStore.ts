import { makeAutoObservable, runInAction } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError } from '@/core/banner';
import { errorBodyOf, showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';

import { facilitiesEndpoints } from '../endpoints';

const { tavrosaAxios, tavrosaAPIC } = Connections;

/** The branch where the member collects the membership card; empty until it is known. */
class CardBranchStore {
  cardBranch = '';
  /** A sentence of the server's that names it. */
  cardBranchMessage = '';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async getBranchName(membershipId: string): Promise<void> {
    try {
      const { data } = await memberStore.whileSignedIn(
        tavrosaAxios.httpGet<Body<{ branch?: string }>>(
          facilitiesEndpoints.getBranchName(membershipId),
        ),
      );
      runInAction(() => (this.cardBranch = data.branch ?? ''));
    } catch (failure) {
      // The home asks for it by itself, also beneath other pages: a lost line is no news there.
      showError(errorBodyOf(failure)?.message);
    }
  }

  async getCardBranchNameByMembershipID(membershipId: string): Promise<void> {
    try {
      const answer = await memberStore.whileSignedIn(
        tavrosaAPIC.get<{ message?: string }>(
          facilitiesEndpoints.getCardBranchByMembershipId(membershipId),
        ),
      );
      // A settled failure has no answer, and changes nothing.
      if (answer?.data) runInAction(() => (this.cardBranchMessage = answer.data.message ?? ''));
    } catch (failure) {
      showFailure(failure);
    }
  }
}

export const cardBranchStore = new CardBranchStore();
forgetAtSignOut(cardBranchStore);

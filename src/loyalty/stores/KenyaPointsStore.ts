import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import type { HttpAnswer } from '@/core/api/http';
import { travelAnswer } from '@/core/api/travelClient';
import { LoadingState } from '@/core/enums';
import { answerOf, showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { load } from '@/core/operation';
import { SessionEnded } from '@/core/session';

import { loyaltyEndpoints } from '../endpoints';
import type { RedemptionRequest, WalletSummary } from '../kenyaPoints';

const { tavrosaAPIC } = Connections;

/** The points wallet of a Kenyan member. */
export class KenyaPointsStore {
  walletSummary: WalletSummary | null = null;
  walletSummaryState = LoadingState.IDLE;
  redemptionRequests: RedemptionRequest[] | null = null;
  redemptionRequestsState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getWalletSummary(): Promise<void> {
    return load(
      this,
      'walletSummaryState',
      () =>
        bodyOf<WalletSummary>(
          tavrosaAPIC.get(loyaltyEndpoints.getWalletSummary(memberStore.membership_id)),
        ),
      summary => (this.walletSummary = summary),
      log,
    );
  }

  getRedemptionRequests(): Promise<void> {
    return load(
      this,
      'redemptionRequestsState',
      () =>
        bodyOf<RedemptionRequest[]>(
          tavrosaAPIC.get(loyaltyEndpoints.getRedemptionsRequests(memberStore.membership_id)),
        ),
      requests => (this.redemptionRequests = requests),
      log,
    );
  }

  /**
   * Answers a request. Ends when the wallet tells how the club sees it, either way, so that nobody
   * answers twice.
   */
  async updateRedemptionRequests(requestId: number, status: number): Promise<void> {
    let failure: unknown;
    try {
      await memberStore.whileSignedIn(
        travelAnswer(
          tavrosaAPIC.post(loyaltyEndpoints.updateRedemptionsRequests(requestId, status)),
        ),
      );
    } catch (reason) {
      if (reason instanceof SessionEnded) return;
      log(reason);
      failure = reason;
    }
    await Promise.all([this.getRedemptionRequests(), this.getWalletSummary()]);
    if (failure) showFailure(failure);
  }

  /** Whether the one-time code is the customer's. */
  async isValidCustomer(fileNumber: string, otp: string): Promise<void> {
    try {
      await tavrosaAPIC.post(loyaltyEndpoints.isValidCustomer(fileNumber, otp));
    } catch (failure) {
      log(failure);
    }
  }
}

/** An answer without a body has failed. */
async function bodyOf<T>(answer: Promise<HttpAnswer<T>>): Promise<T> {
  const body = await travelAnswer(answer);
  if (!body) throw new Error('The answer is empty');
  return body;
}

/** Never the failure itself: its request carries the member's token, and codes in its address. */
function log(failure: unknown): void {
  const answer = answerOf(failure);
  console.debug('The points wallet failed', answer?.status, answer?.data?.message);
}

export const kenyaPointsStore = new KenyaPointsStore();
forgetAtSignOut(kenyaPointsStore);

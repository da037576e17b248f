import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { travelService } from '@/core/api/travelClient';
import { LoadingState } from '@/core/enums';
import { answerOf, orNothing, showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { listOf, recordOf } from '@/core/keptAnswers';
import { flagged, load, settle, NOT_YET } from '@/core/operation';
import { SessionEnded } from '@/core/session';

import { loyaltyEndpoints } from '../endpoints';
import type { RedemptionRequest, RequestStatus, WalletSummary } from './kenyaPoints';

/** The points wallet of a Kenyan member. */
class KenyaPointsStore {
  walletSummary: WalletSummary | null = null;
  walletSummaryState = LoadingState.IDLE;
  redemptionRequests: RedemptionRequest[] | null = null;
  redemptionRequestsState = LoadingState.IDLE;
  isUpdateStatusLoading = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getWalletSummary(): Promise<void> {
    return load(
      this,
      'walletSummaryState',
      () =>
        orNothing(
          travelService.get<WalletSummary | undefined>(
            loyaltyEndpoints.getWalletSummary(memberStore.membership_id),
          ),
        ),
      // Somebody who never had points has no wallet to tell of.
      (summary = {}) => (this.walletSummary = recordOf(summary)),
      log,
    );
  }

  getRedemptionRequests(): Promise<void> {
    return load(
      this,
      'redemptionRequestsState',
      askForRequests,
      requests => (this.redemptionRequests = requests),
      log,
    );
  }

  /**
   * Answers a request. Ends when the wallet tells how the club sees it, either way, so that nobody
   * answers twice.
   */
  updateRedemptionRequests(requestId: Id, status: RequestStatus): Promise<void> {
    return flagged(this, 'isUpdateStatusLoading', async () => {
      const answer = settle(
        ['updateRedemptionRequests', requestId, status],
        () =>
          travelService.post<unknown>(
            loyaltyEndpoints.updateRedemptionsRequests(requestId, status),
          ),
        async () =>
          (await askForRequests()).some(
            request =>
              isSameId(request.redemptionRequestId, requestId) &&
              isSameId(request.redemptionRequestStatusId, status),
          ),
        NOT_YET,
      );
      const failure = await memberStore.whileSignedIn(answer).then(
        () => undefined,
        (reason: unknown) => reason,
      );
      if (failure instanceof SessionEnded) return;
      await Promise.all([this.getRedemptionRequests(), this.getWalletSummary()]);
      if (failure) showFailure(failure);
    });
  }

  /** Whether the one-time code is the customer's. */
  async isValidCustomer(fileNumber: string, otp: string): Promise<void> {
    try {
      await travelService.post(loyaltyEndpoints.isValidCustomer(fileNumber, otp));
    } catch (failure) {
      log(failure);
    }
  }
}

const askForRequests = async (): Promise<RedemptionRequest[]> =>
  listOf(
    await orNothing(
      travelService.get<RedemptionRequest[] | undefined>(
        loyaltyEndpoints.getRedemptionsRequests(memberStore.membership_id),
      ),
    ),
  );

/** Never the failure itself: its request carries the member's token, and codes in its address. */
function log(failure: unknown): void {
  const answer = answerOf(failure);
  console.debug('The points wallet failed', answer?.status, answer?.data?.message);
}

export const kenyaPointsStore = new KenyaPointsStore();
forgetAtSignOut(kenyaPointsStore);

import { makeAutoObservable } from 'mobx';

import type { HttpFailure } from '@/core/api/http';
import { isOutdated } from '@/core/api/memberTokens';
import { showError } from '@/core/banner';
import { Unanswered } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';

import { reasonOf } from './refusals';

type Refusal = HttpFailure['response'];

/** A refused request's answer, or the error of one that got none. */
export type Failed = Refusal | Error | null;

/** As it is kept: of a refusal only the answer. */
export const failedFrom = (failure: unknown): Failed =>
  (!(failure instanceof Unanswered) && (failure as HttpFailure).response) || (failure as Error);

/**
 * How requests of trips and camps have ended, and where a payment leads back to. The travel client and
 * the payment pages ask for it before any trips screen has loaded, so it lies apart from the store.
 */
class Outcomes {
  /** The payment under way is for a trip: it leads back to the member's trips. */
  moveToMyTrips = false;
  /** The same for a camp. */
  moveToMyCapms = false;
  failedReservationObject: Failed = null;
  failedCampReservationObject: Failed = null;
  failedTeamsObject: Failed = null;
  /** The refused payment for which a page has opened. */
  shownFailure: HttpFailure | undefined = undefined;
  /** Whether the payer is still where the payment under way has begun. */
  isPayerThere = () => true;

  constructor() {
    makeAutoObservable(this, { isPayerThere: false }, { autoBind: true });
  }

  forgetPayment(): void {
    this.moveToMyTrips = false;
    this.moveToMyCapms = false;
  }

  /** What the travel client does with a failure before anybody else sees it. */
  answerFor(failure: HttpFailure): { value: unknown } | undefined {
    const { response, config } = failure;
    if (!response || isOutdated(config)) return undefined;
    const path = config?.url ?? '';
    const code = Number(response.data?.code);

    if (code === 400 || path.includes('GetMemberAvailableTeams')) this.failedTeamsObject = response;
    if (code === 500 || path.includes('StartReservation')) {
      this.failedReservationObject = response;
      this.failedCampReservationObject = response;
      return { value: false };
    }
    if (path.includes('checkout')) {
      this.shownFailure = failure;
      this.showFailedPayment(failure);
      return { value: failure };
    }
    return undefined;
  }

  showFailedPayment(failure: unknown): void {
    const reason = reasonOf(failure) || translate('PAYMENT_NOT_STARTED');
    if (!this.isPayerThere()) return showError(reason);
    const isCamp = this.moveToMyCapms;
    navigationStore.navigateTo('failureScreen', {
      confirmationTitle: translate('SOME_WENT_WRONG_WHILE_PAYMENT'),
      confirmationDescription: reason,
      buttonText: translate(isCamp ? 'BACK_TO_CAMPS' : 'BACK_TO_TRIPS'),
      onPress: () =>
        navigationStore.resetHistory([{ routeName: isCamp ? 'campusMain' : 'travelMain' }], 0),
    });
  }
}

export const outcomes = new Outcomes();
forgetAtSignOut(outcomes);

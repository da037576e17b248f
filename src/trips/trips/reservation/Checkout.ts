import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { travelService } from '@/core/api/travelClient';
import { showError } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { flagged } from '@/core/operation';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';
import { openPaymentPage } from '@/payments/pay';

import { tripsEndpoints } from '../../endpoints';
import { outcomes } from '../../outcomes';

interface CheckoutAnswer {
  returnUrl?: string;
  message?: string;
}

/** The way from a reservation to the page on which it is paid. */
export class Checkout {
  tripPaymentLoading = false;

  constructor() {
    makeAutoObservable(this);
  }

  /** Pays the trip that waits for it; the service knows which one. */
  payReservation = (payMethod: number, isStillHere = navigationStore.rememberPlace()) =>
    this.pay(tripsEndpoints.payReservation, payMethod, { moveToMyTrips: true }, isStillHere);

  payCampReservation = (payMethod: number, isStillHere = navigationStore.rememberPlace()) =>
    this.pay(tripsEndpoints.payCampReservation, payMethod, { moveToMyCapms: true }, isStillHere);

  private async pay(
    path: string,
    payMethod: number,
    destination: Partial<typeof outcomes>,
    isStillHere: () => boolean,
  ): Promise<void> {
    if (this.tripPaymentLoading) return;
    outcomes.isPayerThere = isStillHere;
    outcomes.forgetPayment();
    Object.assign(outcomes, destination);
    const order = { fileNumber: memberStore.membership_id, payMethod, source: 2 };
    try {
      const answer = await flagged(this, 'tripPaymentLoading', () =>
        memberStore.whileSignedIn(travelService.post<CheckoutAnswer | undefined>(path, order)),
      );
      const { returnUrl, message } = answer ?? {};
      outcomes.forgetPayment();
      if (!returnUrl) showError(message || translate('SOME_WENT_WRONG_WHILE_PAYMENT'));
      else if (isStillHere() && openPaymentPage(returnUrl)) Object.assign(outcomes, destination);
    } catch (failure) {
      if (failure instanceof SessionEnded || failure === outcomes.shownFailure) return;
      outcomes.showFailedPayment(failure);
      outcomes.forgetPayment();
    } finally {
      outcomes.isPayerThere = () => true;
    }
  }
}

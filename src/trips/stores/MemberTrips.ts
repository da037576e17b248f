import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Id } from '@/core/api/endpoints/encode';
import { travelAnswer } from '@/core/api/travelClient';
import { showSuccess } from '@/core/banner';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { quietly } from '@/core/operation';
import { translate } from '@/core/texts';

import { tripsEndpoints } from '../endpoints';
import { fill, type States } from '../fill';
import { outcomes } from '../outcomes';
import { showReason } from '../refusals';
import { ReservationStatus, type Reservation, type TripRate } from '../types';

const { tavrosaAPIC } = Connections;

const LISTED_AFTER = 1000;

/** What a member says about a trip, as it is sent. */
export interface RateRequest extends TripRate {
  tripId: Id;
  fileNumber: string;
}

/** The trips that the signed-in member has booked, and what the member thinks of them. */
export class MemberTrips {
  memberReservations: Reservation[] = [];
  memberTripRate: TripRate | null = null;
  states: States = {};

  constructor() {
    makeAutoObservable(this);
  }

  /** The reservation that waits for its payment; there is never more than one. */
  get pending(): Reservation | undefined {
    return this.memberReservations.find(({ reservationStatusId }) =>
      isSameId(reservationStatusId, ReservationStatus.UNPAID),
    );
  }

  getMemberReservations = async (): Promise<void> => {
    const { membership_id: membershipId } = memberStore;
    if (!membershipId) return;
    const path = tripsEndpoints.getMemberReservations(membershipId);
    await fill(this, 'memberReservations', path, quietly);
  };

  cancelReservation = async (fileNumber: string): Promise<void> => {
    try {
      const path = tripsEndpoints.cancelReservation(fileNumber);
      await memberStore.whileSignedIn(travelAnswer(tavrosaAPIC.post(path)));
      showSuccess(translate('TRIP_CANCELLED_SUCCESSFULLY'));
    } catch (failure) {
      showReason(failure, translate('SOME_WENT_WRONG_WHILE_CANCELLING_TRIP'));
    }
  };

  /** Tells whether the unpaid trip is gone. The service's list follows a moment after its answer. */
  cancelPending = async (): Promise<boolean> => {
    await this.cancelReservation(memberStore.membership_id);
    await new Promise(resolve => setTimeout(resolve, LISTED_AFTER));
    await this.getMemberReservations();
    return !this.pending;
  };

  getTripRateByMemberId = async (fileNumber: string, tripId: Id): Promise<void> => {
    this.memberTripRate = null;
    const path = tripsEndpoints.getMemberTripRate(fileNumber, tripId);
    await fill(this, 'memberTripRate', path, quietly);
  };

  addRate = (rate: RateRequest) =>
    this.saveRate(tripsEndpoints.addRate, rate, 'RATE_ADDED_SUCCESSFULLY');

  editTripRate = (rate: RateRequest) =>
    this.saveRate(tripsEndpoints.editRate, rate, 'RATE_UPDATED_SUCCESSFULLY');

  private async saveRate(path: string, rate: RateRequest, success: string): Promise<void> {
    const isStillHere = navigationStore.rememberPlace();
    try {
      await memberStore.whileSignedIn(travelAnswer(tavrosaAPIC.post(path, rate)));
      showSuccess(translate(success));
      outcomes.moveToMyTrips = true;
      if (isStillHere()) navigationStore.openRoute('travelMain');
      // The next press has to change this rating, not add another.
      await this.getTripRateByMemberId(rate.fileNumber, rate.tripId);
    } catch (failure) {
      showReason(failure, translate('RATE_NOT_SAVED'));
    }
  }
}

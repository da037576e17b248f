import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { travelService } from '@/core/api/travelClient';
import { showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { isUnanswered } from '@/core/failure';
import { isSameId, type Id } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { quietly, settle, NOT_YET } from '@/core/operation';
import { translate } from '@/core/texts';

import { askUnpaid, isCancelled, isStillDue, isUnpaid, type Booked } from '../booked';
import { tripsEndpoints } from '../endpoints';
import { fill, fillEntry, untilListed, type States } from '../fill';
import { outcomes } from '../outcomes';
import { showReason } from '../refusals';
import type { Reservation, TripRate } from '../types';

const bookedPath = () => tripsEndpoints.getMemberReservations(memberStore.membership_id);

/** The member's reservation that waits for its payment, asked of the club after a lost answer. */
export const askPending = () => askUnpaid<Reservation>(bookedPath());

/** The member's rating of a trip; the service may refuse to answer where there is none yet. */
async function askRate(fileNumber: string, tripId: Id): Promise<TripRate | undefined> {
  try {
    return await travelService.get(tripsEndpoints.getMemberTripRate(fileNumber, tripId));
  } catch (failure) {
    if (isUnanswered(failure)) throw failure;
    return undefined;
  }
}

const STARS = ['totalRate', 'programRate', 'teamRate', 'priceRate'] as const;

/** Whether the club holds a rating as it was given. */
const isSaved = (saved: TripRate | undefined, given: TripRate): boolean =>
  !!saved &&
  (saved.comment ?? '') === (given.comment ?? '') &&
  STARS.every(star => isSameId(saved[star] ?? 0, given[star] ?? 0));

/** What a member says about a trip, as it is sent. */
export interface RateRequest extends TripRate {
  tripId: Id;
  fileNumber: string;
}

/** The trips that the signed-in member has booked, and what the member thinks of them. */
export class MemberTrips {
  memberReservations: Reservation[] = [];
  /** The trip whose rating is open. */
  ratedTrip: Id | null = null;
  /** What the member thinks of the trips, by their ids as text. */
  rates = new Map<string, TripRate | undefined>();
  states: States = {};
  rateStates: States = {};

  constructor() {
    makeAutoObservable(this);
  }

  /** The reservation that waits for its payment; there is never more than one. */
  get pending(): Reservation | undefined {
    return this.memberReservations.find(isUnpaid);
  }

  /** The same, false where none waits, and nothing as long as the list hasn't loaded. */
  get knownPending(): Reservation | false | undefined {
    const isKnown = this.states.memberReservations === LoadingState.SUCCESS;
    return isKnown ? (this.pending ?? false) : undefined;
  }

  get memberTripRate(): TripRate | null {
    return this.rates.get(String(this.ratedTrip)) ?? null;
  }

  getMemberReservations = async (): Promise<void> => {
    const { membership_id: membershipId } = memberStore;
    if (!membershipId) return;
    const path = tripsEndpoints.getMemberReservations(membershipId);
    await fill(this, 'memberReservations', path, quietly);
  };

  /** Whether the unpaid trip is still the one that the member sees. */
  isAsShown = (shown: Booked): Promise<boolean> =>
    isStillDue(this, 'memberReservations', bookedPath(), shown);

  /** Cancels the trip that isn't paid yet; says whether it is gone. */
  cancelReservation = async (fileNumber: string): Promise<boolean> => {
    const path = tripsEndpoints.cancelReservation(fileNumber);
    const { pending } = this;
    try {
      await settle(
        ['cancelTripReservation', pending?.reservationId],
        () => travelService.post(path),
        () => isCancelled(bookedPath(), pending),
        pending && NOT_YET,
      );
      this.memberReservations = this.memberReservations.filter(each => !isUnpaid(each));
      showSuccess(translate('TRIP_CANCELLED_SUCCESSFULLY'));
      return true;
    } catch (failure) {
      showReason(failure, translate('SOME_WENT_WRONG_WHILE_CANCELLING_TRIP'));
      return false;
    }
  };

  /** Tells whether the unpaid trip is gone. */
  cancelPending = async (): Promise<boolean> => {
    const isGone = await this.cancelReservation(memberStore.membership_id);
    const listed = untilListed().then(this.getMemberReservations);
    // What the next page loads isn't waited for.
    if (isGone) return true;
    await listed;
    return !this.pending;
  };

  getTripRateByMemberId = (fileNumber: string, tripId: Id): Promise<void> => {
    this.ratedTrip = tripId;
    return this.findRate(tripId, fileNumber);
  };

  /** Whether the member has rated a trip; the trip itself only tells what the club has published. */
  findRate = (tripId: Id, fileNumber = memberStore.membership_id): Promise<void> => {
    const path = tripsEndpoints.getMemberTripRate(fileNumber, tripId);
    return fillEntry(this.rates, this.rateStates, String(tripId), () => travelService.get(path));
  };

  addRate = (rate: RateRequest) => this.saveRate(rate);

  editTripRate = (rate: RateRequest) => this.saveRate(rate);

  private async saveRate(given: RateRequest): Promise<void> {
    const { fileNumber, tripId } = given;
    const isStillHere = navigationStore.rememberPlace();
    try {
      // One that failed to load, or came from another phone, isn't new.
      const held = given.rateId
        ? this.rates.get(String(tripId))
        : await memberStore.whileSignedIn(askRate(fileNumber, tripId));
      const rateId = given.rateId ?? held?.rateId;
      const path = rateId ? tripsEndpoints.editRate : tripsEndpoints.addRate;
      await settle(
        ['saveRate', given],
        () => travelService.post(path, { ...given, rateId }),
        async () => isSaved(await askRate(fileNumber, tripId), given),
        isSaved(held, given),
      );
      showSuccess(translate(rateId ? 'RATE_UPDATED_SUCCESSFULLY' : 'RATE_ADDED_SUCCESSFULLY'));
      outcomes.moveToMyTrips = true;
      if (isStillHere()) navigationStore.openRoute('travelMain');
      // The next press has to change this rating, not add another.
      await this.findRate(tripId, fileNumber);
    } catch (failure) {
      showReason(failure, translate('RATE_NOT_SAVED'));
    }
  }
}

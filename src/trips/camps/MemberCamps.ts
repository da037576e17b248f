import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { travelService } from '@/core/api/travelClient';
import { showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { isSameId, type Id } from '@/core/ids';
import { dropAnswers, NOT_YET, quietly, refresh, settle } from '@/core/operation';
import { translate } from '@/core/texts';

import { askUnpaid, isCancelled, isStillDue, isUnpaid, type Booked } from '../booked';
import { tripsEndpoints } from '../endpoints';
import { fill, type States } from '../fill';
import { showReason } from '../refusals';
import type { CampReservation, CampReservationDetails } from './campTypes';
import { isCampFound } from './words';

const bookedPath = () => tripsEndpoints.getMemberCampusReservations(memberStore.membership_id);

/** The member's camp that waits for its payment, asked of the club after a lost answer. */
export const askPendingCamp = () => askUnpaid<CampReservation>(bookedPath());

/** The camps that the signed-in member has booked. */
export class MemberCamps {
  memberCampusReservations: CampReservation[] = [];
  /** The reservation that is open, and its id, which the details needn't name. */
  memberCampusReservationDetails: CampReservationDetails | null = null;
  openedReservation: Id | undefined = undefined;
  states: States = {};

  private query = '';

  constructor() {
    makeAutoObservable(this);
  }

  get pending(): CampReservation | undefined {
    return this.memberCampusReservations.find(isUnpaid);
  }

  /** The same, false where none waits, and nothing as long as the list hasn't loaded. */
  get knownPending(): CampReservation | false | undefined {
    const isKnown = this.states.memberCampusReservations === LoadingState.SUCCESS;
    return isKnown ? (this.pending ?? false) : undefined;
  }

  get filteredMemberCampusReservations(): CampReservation[] {
    return this.memberCampusReservations.filter(({ camp }) => isCampFound(this.query, camp));
  }

  get campDetailsLoading(): boolean {
    return this.states.memberCampusReservationDetails === LoadingState.LOADING;
  }

  reservationSearch = (query: string): void => {
    this.query = query;
  };

  getMemberCampusReservations = async (): Promise<void> => {
    const { membership_id: membershipId } = memberStore;
    if (!membershipId) return;
    const path = tripsEndpoints.getMemberCampusReservations(membershipId);
    await fill(this, 'memberCampusReservations', path);
  };

  /** For whoever comes back: one may have been paid or cancelled on another page. */
  refreshMemberCampusReservations = async (): Promise<void> => {
    if (!memberStore.membership_id) return;
    await fill(this, 'memberCampusReservations', bookedPath(), quietly, {}, refresh);
  };

  getMemberCampusReservationsById = async (reservationId: Id): Promise<void> => {
    this.resetCampusReservationDetails();
    this.openedReservation = reservationId;
    const path = tripsEndpoints.getMemberCampusReservationDetails(reservationId);
    await fill(this, 'memberCampusReservationDetails', path);
  };

  resetCampusReservationDetails = (): void => {
    dropAnswers<string>(this.states, 'memberCampusReservationDetails');
    this.memberCampusReservationDetails = null;
    this.openedReservation = undefined;
  };

  /** Whether the unpaid camp is still the one that the member sees; otherwise its page shows what is. */
  isAsShown = async (shown: Booked): Promise<boolean> => {
    if (await isStillDue(this, 'memberCampusReservations', bookedPath(), shown)) return true;
    if (!this.memberCampusReservationDetails) return false;
    const isShown = ({ reservationId }: Booked) => isSameId(reservationId, shown.reservationId);
    const { reservationId } = this.pending ?? this.memberCampusReservations.find(isShown) ?? {};
    if (reservationId) void this.getMemberCampusReservationsById(reservationId);
    else this.memberCampusReservationDetails = null;
    return false;
  };

  cancelCampReservation = async (fileNumber: string): Promise<void> => {
    const path = tripsEndpoints.cancelCampReservation(fileNumber);
    const { pending } = this;
    try {
      await settle(
        ['cancelCampReservation', pending?.reservationId],
        () => travelService.post(path),
        () => isCancelled(bookedPath(), pending),
        pending && NOT_YET,
      );
      this.memberCampusReservations = this.memberCampusReservations.filter(each => !isUnpaid(each));
      showSuccess(translate('CAMP_CANCELLED_SUCCESSFULLY'));
    } catch (failure) {
      showReason(failure, translate('SOME_WENT_WRONG_WHILE_CANCELLING_CAMP'));
    }
  };
}

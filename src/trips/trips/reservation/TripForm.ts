import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { travelService } from '@/core/api/travelClient';
import { showInfo } from '@/core/banner';
import { showFailure } from '@/core/failure';
import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { dropAnswers, flagged, load, settle } from '@/core/operation';
import { translate } from '@/core/texts';

import { isFor } from '../../booked';
import { tripsEndpoints } from '../../endpoints';
import type { States } from '../../fill';
import { failedFrom, outcomes } from '../../outcomes';
import type { Feature, Reservation, RoomLayout, Trip } from '../../types';
import { isStay } from '../../words';
import { askPending, type MemberTrips } from '../MemberTrips';
import type { OpenedTrip } from '../OpenedTrip';
import type { TripCatalogue } from '../TripCatalogue';
import { dayUseComplaint, roomsComplaint, type Complaint } from './checks';
import { dayUseModel, roomsModel, totalOf, type Terms } from './prices';
import { Room } from './Room';
import { Traveller } from './Traveller';

/** The age that the service gives the bracket of grown-ups. */
const NO_LIMIT = 99;

interface BookedTrip {
  reservationId?: Id;
}

/** The reservation that the member is filling in: first how many and from where, then who. */
export class TripForm {
  trip: Trip | null = null;
  /** The form has given way to something else. */
  isLeft = false;
  step: 0 | 1 = 0;
  /** The chosen branch. */
  branchId: Id | null = null;
  /** How many travellers of an age, or rooms of a kind, by their ids. */
  counts: Record<Id, number> = {};
  travellers: Traveller[] = [];
  RoomTraveller: Room[] = [];
  /** What everybody on a day trip takes. */
  Features: Feature | null = null;
  acceptTermsAndCondition = false;
  successfullyReservationObject: BookedTrip | null = null;
  createReservationLoading = false;
  states: States = {};

  constructor(
    readonly catalogue: TripCatalogue,
    readonly opened: OpenedTrip,
    readonly mine: MemberTrips,
  ) {
    makeAutoObservable(this, { catalogue: false, opened: false, mine: false }, { autoBind: true });
  }

  get isByRooms(): boolean {
    return !!this.trip && isStay(this.trip);
  }

  get terms(): Terms {
    const { memberType, visitorType, mainAdult, otherAdult } = this.catalogue;
    const { groupedFeatures: groups, ageBracketsByTripId: brackets } = this.opened;
    const adultBracket = brackets.find(({ toAge }) => isSameId(toAge, NO_LIMIT))?.ageBracketId;
    return { groups, memberType, visitorType, mainAdult, otherAdult, adultBracket };
  }

  get reservationListModel() {
    return this.isByRooms
      ? roomsModel(this.RoomTraveller, this.terms)
      : dayUseModel(this.travellers, this.Features, this.terms);
  }

  get total(): number {
    return totalOf(this.reservationListModel);
  }

  get complaint(): Complaint | undefined {
    return this.isByRooms
      ? roomsComplaint(this.RoomTraveller, this.terms)
      : dayUseComplaint(this.travellers, this.Features, this.terms);
  }

  open(trip: Trip): void {
    // A copy, by which a late answer knows whether the form is still the one that asked.
    this.trip = { ...trip };
    this.isLeft = false;
    this.counts = {};
    this.travellers = [];
    this.branchId = null;
    this.toCounts();
  }

  count(id: Id, by: 1 | -1): void {
    this.counts[id] = Math.max(0, (this.counts[id] ?? 0) + by);
    // Whoever was filled in may be the one who doesn't come.
    this.travellers = this.opened.ageBracketsByTripId.flatMap(({ ageBracketId }) =>
      Array.from(
        { length: this.counts[ageBracketId] ?? 0 },
        (_, index) => new Traveller(ageBracketId, `Adult No.${ageBracketId}-${index + 1}`),
      ),
    );
  }

  leave(): void {
    this.isLeft = true;
    this.resetRoomTravellers();
  }

  toCounts(): void {
    this.step = 0;
    this.resetRoomTravellers();
  }

  toTravellers(): void {
    this.step = 1;
    this.Features = null;
    this.acceptTermsAndCondition = false;
    if (this.isByRooms) void this.getRoomTraveller();
  }

  /** Has the service lay out the rooms that were counted. */
  private async getRoomTraveller(): Promise<void> {
    this.resetRoomTravellers();
    const rooms = this.opened.TripAvailableRooms.map(({ featureId }) => ({
      tripId: this.trip?.tripId,
      featureId,
      count: this.counts[featureId] ?? 0,
    }));
    await load<string, RoomLayout[]>(
      this.states,
      'rooms',
      () =>
        // Their places go back with the reservation, whatever is in them.
        travelService.post<RoomLayout[]>(tripsEndpoints.getRoomTravellers, rooms, {
          asReceived: true,
        }),
      layouts => {
        this.RoomTraveller = listOf(layouts).map(layout => new Room(layout));
        if (this.RoomTraveller.length > 0) return;
        // Others have been faster.
        showInfo(translate('REACHED_TO_MAC_CAPACITY_FOOR_THIS_ROOM'));
        this.toCounts();
      },
      failure => {
        showFailure(failure);
        this.toCounts();
      },
    );
  }

  clearReservationObject(): void {
    this.successfullyReservationObject = null;
  }

  resetRoomTravellers(): void {
    dropAnswers<string>(this.states, 'rooms');
    this.RoomTraveller = [];
  }

  /** Books what was filled in. How it went stands in the store: a refusal in `outcomes`. */
  async createReservation(): Promise<void> {
    outcomes.failedReservationObject = null;
    this.successfullyReservationObject = null;
    const request = {
      mainFileNumber: memberStore.membership_id,
      tripId: this.trip?.tripId,
      roomcount: this.isByRooms ? this.RoomTraveller.length : 0,
      creationSourceId: this.catalogue.sourceList[0]?.sourceId,
      clubBranchId: this.branchId,
      reservationListModel: this.reservationListModel,
    };
    const asked = request.reservationListModel.map(each => each.travellerFileNumber);
    const asAsked = (pending: Reservation | false | undefined) =>
      pending &&
      isSameId(pending.tripId, request.tripId) &&
      isFor(
        asked,
        listOf(pending.reservationDetail).map(({ traveler }) => traveler?.fileNumber),
      ) &&
      pending;
    try {
      this.successfullyReservationObject = await flagged(this, 'createReservationLoading', () =>
        settle(
          ['createTripReservation', request],
          () => travelService.post<BookedTrip>(tripsEndpoints.createReservation, request),
          async () => asAsked(await askPending()),
          asAsked(this.mine.knownPending),
        ),
      );
    } catch (failure) {
      outcomes.failedReservationObject = failedFrom(failure);
    }
  }
}

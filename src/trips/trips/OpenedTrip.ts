import { makeAutoObservable } from 'mobx';

import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';

import { tripsEndpoints } from '../endpoints';
import { dropAll, fill, type States } from '../fill';
import type { AgeBracket, AvailableRoom, FeatureGroup, LoadedTrip, Trip } from '../types';
import { isStay } from '../words';

/** The trip that is open, with its prices and rooms. None of it is ever another trip's. */
export class OpenedTrip {
  tripItem: LoadedTrip | null = null;
  groupedFeatures: FeatureGroup[] = [];
  ageBracketsByTripId: AgeBracket[] = [];
  TripAvailableRooms: AvailableRoom[] = [];
  /** The type of the trip or camp that was last opened; the terms depend on it. */
  tripType: Id | null = null;
  states: States = {};

  constructor() {
    makeAutoObservable(this);
  }

  get hasFailed(): boolean {
    return this.states.tripItem === LoadingState.ERROR;
  }

  /** All that a reservation of the trip needs is there: what can be counted, and the prices. */
  isBookable = (trip: Trip): boolean =>
    ['groupedFeatures', isStay(trip) ? 'TripAvailableRooms' : 'ageBracketsByTripId'].every(
      field => this.states[field] === LoadingState.SUCCESS,
    );

  /** Lets go of what belongs to the trip that was open, late answers included. */
  resetTripItem = (): void => {
    dropAll(this.states);
    this.tripItem = null;
    this.groupedFeatures = [];
    this.ageBracketsByTripId = [];
    this.TripAvailableRooms = [];
  };

  getTripsByID = (tripId: Id) => fill(this, 'tripItem', tripsEndpoints.getTripById(tripId));

  getFeaturesByTripId = (tripId: Id) =>
    fill(this, 'groupedFeatures', tripsEndpoints.getFeaturesByTripId(tripId));

  getAgeBracketsByTripId = (tripId: Id) =>
    fill(this, 'ageBracketsByTripId', tripsEndpoints.getAgeBracketsByTripId(tripId));

  getTripAvailableRoom = (tripId: Id) =>
    fill(this, 'TripAvailableRooms', tripsEndpoints.getAvaliabeRoomsByTripId(tripId));

  getBookingLists = async (tripId: Id): Promise<void> => {
    await Promise.all([
      this.getFeaturesByTripId(tripId),
      this.getAgeBracketsByTripId(tripId),
      this.getTripAvailableRoom(tripId),
    ]);
  };

  setTripType = (tripType: Id | null): void => {
    this.tripType = tripType;
  };
}

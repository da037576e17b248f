import { makeAutoObservable } from 'mobx';

import { showFailure } from '@/core/failure';
import { isSameId, type Id } from '@/core/ids';
import { quietly } from '@/core/operation';

import { tripsEndpoints } from '../endpoints';
import { fill, type States } from '../fill';
import type { Branch, TravelSettings, Trip } from '../types';

/** What the club offers everybody, and the lists that reservations draw on. It outlives a sign-out. */
export class TripCatalogue {
  travelSettings: TravelSettings | null = null;
  allTrips: Trip[] = [];
  previousTrips: Trip[] = [];
  travelBranchList: Branch[] = [];
  sourceList: { sourceId: Id }[] = [];
  transactionList: object[] = [];
  travellersTypes: { travelerTypeId: Id }[] = [];
  paymentMethods: object[] = [];
  states: States = {};

  constructor() {
    makeAutoObservable(this);
  }

  loadTravelSettings = () =>
    fill(this, 'travelSettings', tripsEndpoints.loadTravelSettings, quietly);
  getTripsList = () => fill(this, 'allTrips', tripsEndpoints.getTripsList);
  getPreviousTrips = () => fill(this, 'previousTrips', tripsEndpoints.getPreviousTrips);
  getTripsBranchesList = (tell?: (failure: unknown) => void) =>
    fill(this, 'travelBranchList', tripsEndpoints.getTripsBranches, tell);
  getSourceList = () => fill(this, 'sourceList', tripsEndpoints.getSourceList, quietly);
  getTransactionType = () =>
    fill(this, 'transactionList', tripsEndpoints.getTransactionType, quietly);
  getTravellerType = () =>
    fill(this, 'travellersTypes', tripsEndpoints.getTravellersTypes, quietly);
  getPaymentMethods = () =>
    fill(this, 'paymentMethods', tripsEndpoints.getPaymentsMethods, failure =>
      showFailure(failure, 'METHODS_NOT_LOADED'),
    );

  /** What reservations draw on, as far as it isn't there yet. Only the settings can be done without. */
  getMissingChoices = async (): Promise<void> => {
    if (!this.travelSettings) void this.loadTravelSettings();
    await Promise.all([
      this.travelBranchList.length || this.getTripsBranchesList(quietly),
      this.sourceList.length || this.getSourceList(),
      this.travellersTypes.length || this.getTravellerType(),
    ]);
  };

  get hasChoices(): boolean {
    return [this.travelBranchList, this.sourceList, this.travellersTypes].every(
      ({ length }) => length,
    );
  }

  /** The kind of traveller that the club's members are. */
  get memberType(): Id {
    return this.travelSettings?.memberTravellerTypeId || 1;
  }

  get visitorType(): Id | undefined {
    const types = this.travellersTypes.map(({ travelerTypeId }) => travelerTypeId);
    return types.find(type => !isSameId(type, this.memberType));
  }

  get mainAdult(): Id {
    return this.travelSettings?.mainAdultID || 1;
  }

  get otherAdult(): Id {
    return this.travelSettings?.otherAdultID || 2;
  }

  /** The features of this type are the kinds of rooms. */
  get roomFeatureType(): Id {
    return this.travelSettings?.featureTypeRoomId || 1;
  }
}

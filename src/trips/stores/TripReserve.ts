import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';

import type { States } from '../ask';
import { CampCatalogue } from './CampCatalogue';
import { CampForm } from './CampForm';
import { MemberCamps } from './MemberCamps';
import { MemberTrips } from './MemberTrips';
import { OpenedCamp } from './OpenedCamp';
import { OpenedTrip } from './OpenedTrip';
import { TripCatalogue } from './TripCatalogue';
import { TripForm } from './TripForm';

const isLoading = (states: States, fields: string[]): boolean =>
  fields.some(field => states[field] === LoadingState.LOADING);

/**
 * All that the screens of trips and camps share, by subject. What payments and the travel client need of
 * it, the flags and failures of `outcomes`, is there before the store.
 */
class TripReserve {
  readonly catalogue = new TripCatalogue();
  readonly opened = new OpenedTrip();
  readonly form = new TripForm(this.catalogue, this.opened);
  readonly mine = new MemberTrips();

  readonly camps = new CampCatalogue();
  readonly openedCamp = new OpenedCamp();
  readonly campForm = new CampForm();
  readonly myCamps = new MemberCamps();

  constructor() {
    forgetAtSignOut(this.opened);
    forgetAtSignOut(this.form, ['catalogue', 'opened']);
    forgetAtSignOut(this.mine);
    forgetAtSignOut(this.openedCamp);
    forgetAtSignOut(this.campForm);
    forgetAtSignOut(this.myCamps);
  }

  /** A list of trips or what a trip costs is on its way. */
  get isLoading(): boolean {
    return (
      isLoading(this.catalogue.states, ['allTrips', 'previousTrips']) ||
      isLoading(this.mine.states, ['memberReservations']) ||
      isLoading(this.opened.states, ['groupedFeatures', 'ageBracketsByTripId'])
    );
  }

  /** The same for camps. */
  get isLoadingCamps(): boolean {
    return (
      isLoading(this.camps.states, ['allCampus', 'previousCampus']) ||
      isLoading(this.myCamps.states, ['memberCampusReservations']) ||
      isLoading(this.openedCamp.states, ['campGroupedFeatures', 'ageBracketsByCampId'])
    );
  }
}

export const tripReserve = new TripReserve();

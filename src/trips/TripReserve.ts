import { forgetAtSignOut } from '@/core/forgetAtSignOut';

import { CampCatalogue } from './camps/CampCatalogue';
import { MemberCamps } from './camps/MemberCamps';
import { OpenedCamp } from './camps/OpenedCamp';
import { CampForm } from './camps/reservation/CampForm';
import { MemberTrips } from './trips/MemberTrips';
import { OpenedTrip } from './trips/OpenedTrip';
import { Checkout } from './trips/reservation/Checkout';
import { TripForm } from './trips/reservation/TripForm';
import { TripCatalogue } from './trips/TripCatalogue';

/**
 * All that the screens of trips and camps share, by subject. What payments and the travel client need of
 * it, the flags and failures of `outcomes`, is there before the store.
 */
class TripReserve {
  readonly catalogue = new TripCatalogue();
  readonly opened = new OpenedTrip();
  readonly mine = new MemberTrips();
  readonly form = new TripForm(this.catalogue, this.opened, this.mine);
  readonly checkout = new Checkout();

  readonly camps = new CampCatalogue();
  readonly openedCamp = new OpenedCamp();
  readonly myCamps = new MemberCamps();
  readonly campForm = new CampForm(this.myCamps);

  constructor() {
    forgetAtSignOut(this.opened);
    forgetAtSignOut(this.form, ['catalogue', 'opened', 'mine']);
    forgetAtSignOut(this.mine);
    forgetAtSignOut(this.openedCamp);
    forgetAtSignOut(this.campForm, ['mine']);
    forgetAtSignOut(this.myCamps);
  }
}

export const tripReserve = new TripReserve();

import { makeAutoObservable } from 'mobx';

import type { Feature, RoomLayout, RoomPlace } from '../../types';
import { Traveller } from './Traveller';

export interface Place {
  /** As the service laid it out. */
  given: RoomPlace;
  traveller: Traveller;
}

/** A room of a reservation that is being filled in. */
export class Room {
  readonly places: Place[];
  /** Those that hold for everybody in the room, such as its view. */
  features: readonly Feature[] = [];

  constructor(readonly layout: RoomLayout) {
    this.places = layout.travellers.map(given => ({
      given,
      traveller: new Traveller(given.ageBracketId),
    }));
    makeAutoObservable(this, { layout: false, places: false });
  }

  get taken(): Place[] {
    return this.places.filter(({ traveller }) => !traveller.isEmpty);
  }

  /** Whether the others in the room leave a place for this one. */
  hasPlaceFor(traveller: Traveller): boolean {
    const others = this.taken.filter(place => place.traveller !== traveller);
    return others.length < Number(this.layout.maxTravellerCount);
  }
}

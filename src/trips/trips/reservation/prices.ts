import { addUp } from '@/core/money';

import { isSameId, type Id } from '@/core/ids';

import type { Feature, FeatureGroup, RoomPlace } from '../../types';
import { isChosen, offerByAge, priced, type Payer } from './features';
import type { Place, Room } from './Room';
import type { Traveller } from './Traveller';

/** What a reservation is reckoned with: the trip's price list, and how the club sorts its guests. */
export interface Terms {
  groups: readonly FeatureGroup[];
  memberType: Id;
  visitorType?: Id;
  mainAdult: Id;
  otherAdult: Id;
  /** The bracket of grown-ups; other visitors find only the features that have a price for visitors. */
  adultBracket?: Id;
}

export const payerOf = ({ isVisitor, ageBracketId }: Traveller, terms: Terms): Payer => ({
  ageBracketId,
  travellerTypeId: (isVisitor ? terms.visitorType : undefined) ?? terms.memberType,
});

/** From what somebody on a day trip may choose. */
export const dayUseOffer = ({ isVisitor, ageBracketId }: Traveller, terms: Terms): FeatureGroup[] =>
  offerByAge(
    terms.groups,
    ageBracketId,
    isVisitor && !isSameId(ageBracketId, terms.adultBracket)
      ? ({ travelerTypeId }) => isSameId(travelerTypeId, terms.visitorType)
      : undefined,
  );

/** From what somebody in a room may choose. What only visitors have a price for isn't offered there. */
export const roomOffer = ({ ageBracketId }: Traveller, terms: Terms): FeatureGroup[] =>
  offerByAge(
    terms.groups.filter(({ features }) =>
      features?.every(({ price }) =>
        price?.some(({ travelerTypeId }) => !isSameId(travelerTypeId, terms.visitorType)),
      ),
    ),
    ageBracketId,
  );

export const featuresOf = (groups: readonly FeatureGroup[]): Feature[] =>
  groups.flatMap(({ features }) => features ?? []);

/**
 * What was chosen and can still be had, at today's price: another kind of traveller is offered other
 * features.
 */
export const chosenFrom = (offer: readonly FeatureGroup[], { features }: Traveller): Feature[] =>
  featuresOf(offer).filter(feature => isChosen(features, feature));

const billed = (traveller: Traveller, features: readonly Feature[], terms: Terms) => {
  const payer = payerOf(traveller, terms);
  return { ...payer, visitorName: traveller.visitorName, ...priced(features, payer) };
};

/** The travellers of a day trip as the service books them; `shared` is what everybody takes. */
export const dayUseModel = (
  travellers: readonly Traveller[],
  shared: Feature | null,
  terms: Terms,
) =>
  travellers.map(traveller => ({
    title: traveller.title,
    travellerMobileNumber: traveller.mobileNumber,
    travellerFileNumber: traveller.fileNumber,
    ...billed(
      traveller,
      [...chosenFrom(dayUseOffer(traveller, terms), traveller), ...(shared ? [shared] : [])],
      terms,
    ),
  }));

/** The room itself is a feature too: the one that the service named, else the one of that name. */
function roomKinds({ featureId, featureName }: RoomPlace, { groups }: Terms): Feature[] {
  const kinds = featuresOf(groups.filter(({ perTraveller }) => !perTraveller));
  const isNamed = ({ nameEnglish = '' }: Feature) =>
    !!nameEnglish.trim() && featureName.includes(nameEnglish.trim());
  const kind = kinds.find(feature => isSameId(feature.featureId, featureId)) ?? kinds.find(isNamed);
  // One that has run out meanwhile is named too: the service refuses it, and gives no bed for nothing.
  return kind ? [kind] : [];
}

const bookedPlace = ({ given, traveller }: Place, room: Room, terms: Terms) => ({
  ...given,
  // The service knows members by their file numbers alone.
  customerNumber: undefined,
  roomPricesList: [],
  fileNumber: traveller.fileNumber,
  travellerFileNumber: traveller.fileNumber,
  mobileNumber: traveller.mobileNumber,
  travellerMobileNumber: traveller.mobileNumber,
  ...billed(
    traveller,
    [
      ...chosenFrom(roomOffer(traveller, terms), traveller),
      ...room.features,
      ...roomKinds(given, terms),
    ],
    terms,
  ),
});

/** The travellers of all rooms as the service books them; places that nobody takes stay away. */
export const roomsModel = (rooms: readonly Room[], terms: Terms) =>
  rooms
    .flatMap(room => room.taken.map(place => bookedPlace(place, room, terms)))
    .filter(({ selectedPriceList }) => selectedPriceList.length > 0);

/** What the travellers pay together. */
export const totalOf = (travellers: readonly { amount: string }[]): number =>
  addUp(travellers.map(({ amount }) => amount));

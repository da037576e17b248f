import type { Club } from '../../club';
import { speaks } from '../../http';
import type { Person } from '../../people';
import { ageBrackets, travellerTypes, type Trip, type TripFeature } from './catalogue';
import { named, takenOf } from './features';

/** What an entry of a price list means; its id says all of it. */
export interface Price {
  priceId: number;
  feature: TripFeature;
  ageBracketId: number;
  travelerTypeId: number;
  amount: number;
}

const pricesOf = (feature: TripFeature): Price[] =>
  Object.entries(feature.prices).flatMap(([bracket, amounts = [0, 0]]) =>
    travellerTypes.map(({ travelerTypeId }, index) => ({
      priceId: feature.featureId * 100 + Number(bracket) * 10 + travelerTypeId,
      feature,
      ageBracketId: Number(bracket),
      travelerTypeId,
      amount: amounts[index],
    })),
  );

const featuresOf = ({ groups }: Trip): TripFeature[] => groups.flatMap(group => group.features);

export const findPrice = (trip: Trip, priceId: number): Price | undefined =>
  featuresOf(trip)
    .flatMap(pricesOf)
    .find(price => price.priceId === Number(priceId));

/** To the piastre. */
export const sum = (amounts: number[]): number =>
  amounts.reduce((total, amount) => total + Math.round(amount * 100), 0) / 100;

const capacityOf = (club: Club, feature: TripFeature) => [
  { capacity: feature.capacity, consumption: takenOf(club, feature) },
];

/** The price list as the forms want it. */
export const groupedPriceList = (club: Club, { groups }: Trip, reader: Person) =>
  groups.map(({ featureTypeId, name, perTraveller, maxSelectCount, isMandatory, features }) => ({
    featureTypeId,
    featureTypeName: speaks(reader)(...name),
    perTraveller,
    features: features.map(feature => ({
      featureId: feature.featureId,
      featureTypeId,
      ...named(feature.name),
      maxSelectCount,
      isOptional: !isMandatory,
      tripCapacity: capacityOf(club, feature),
      price: pricesOf(feature).map(({ feature: _, ...price }) => ({
        ...price,
        isOptional: !isMandatory,
      })),
    })),
  }));

/** What everybody pays, as the page about the trip lists it. */
export const priceLines = ({ groups: [main] }: Trip) =>
  (main?.features ?? [])
    .flatMap(pricesOf)
    .map(({ priceId, amount, feature, ageBracketId, travelerTypeId }) => ({
      priceId,
      amount,
      feature: named(feature.name),
      ageBracket: ageBrackets.find(bracket => bracket.ageBracketId === ageBracketId),
      travelerType: travellerTypes.find(type => type.travelerTypeId === travelerTypeId),
    }));

/** The kinds of rooms, which are features of the trip too. */
export const availableRooms = (club: Club, { groups }: Trip, roomType: number) =>
  groups
    .filter(({ featureTypeId }) => featureTypeId === roomType)
    .flatMap(({ features }) => features)
    .map(feature => ({
      featureId: feature.featureId,
      ...named(feature.name),
      tripCapacity: capacityOf(club, feature),
    }));

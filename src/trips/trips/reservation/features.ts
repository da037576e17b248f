import { addUp, type Amount } from '@/core/money';

import { isSameId, type Id } from '@/core/ids';

import type { Capacity, Feature, FeatureGroup, FeaturePrice } from '../../types';

/** By what prices differ: the traveller's age bracket, and whether it is a member or a visitor. */
export interface Payer {
  ageBracketId: Id;
  travellerTypeId: Id;
}

/** A price as a reservation names it. */
export interface BookedPrice {
  id: Id;
  name: string;
  amount: Amount;
}

/** The kind of traveller whose prices hold where a feature has none for the traveller's own. */
const USUAL_TYPE = 1;

export const placesLeft = ({ tripCapacity }: { tripCapacity?: Capacity }): number => {
  const [places] = tripCapacity ?? [];
  return places ? Number(places.capacity) - Number(places.consumption) : 0;
};

export const isFull = (thing: { tripCapacity?: Capacity }): boolean => placesLeft(thing) <= 0;

/** What can be chosen: features, which camps tell apart by their prices. */
interface Choice {
  featureId: Id;
  featureTypeId: Id;
  priceId?: Id;
}

const keyOf = ({ featureId, priceId = featureId }: Choice) => priceId;

export const isChosen = (chosen: readonly Choice[], feature: Choice): boolean =>
  chosen.some(other => isSameId(keyOf(other), keyOf(feature)));

/**
 * What a press on a feature makes of the chosen ones: it goes, it comes, or it takes the place of the
 * one that its type allows. The same list comes back where it would be one too many. A type without a
 * limit has none.
 */
export function pressed<C extends Choice>(
  chosen: readonly C[],
  feature: C,
  maxSelectCount?: Amount,
): readonly C[] {
  const limit = Number(maxSelectCount) || Infinity;
  if (isChosen(chosen, feature))
    return chosen.filter(other => !isSameId(keyOf(other), keyOf(feature)));
  const others = chosen.filter(
    ({ featureTypeId }) => !isSameId(featureTypeId, feature.featureTypeId),
  );
  if (limit === 1) return [...others, feature];
  const ofItsType = chosen.length - others.length;
  return ofItsType < limit ? [...chosen, feature] : chosen;
}

function priceFor({ price = [] }: Feature, { ageBracketId, travellerTypeId }: Payer) {
  const valid = price.filter(
    (entry): entry is FeaturePrice & { priceId: Id; amount: Amount } =>
      isSameId(entry.ageBracketId, ageBracketId) && !!entry.priceId && (entry.amount ?? '') !== '',
  );
  const ofType = (type: Id) => valid.find(({ travelerTypeId }) => isSameId(travelerTypeId, type));
  return ofType(travellerTypeId) ?? ofType(USUAL_TYPE);
}

/** What the traveller pays for the features, each counted once, and the sum as the service wants it. */
export function priced(features: readonly Feature[], payer: Payer) {
  const selectedPriceList = features.flatMap((feature, index): BookedPrice[] => {
    const price = isChosen(features.slice(0, index), feature) || priceFor(feature, payer);
    if (price === true || !price) return [];
    const name = feature.nameArabic || feature.nameEnglish || '';
    return [{ id: price.priceId, name, amount: price.amount }];
  });
  return { selectedPriceList, amount: String(addUp(selectedPriceList.map(line => line.amount))) };
}

/** The features that each traveller chooses alone, as far as somebody of that age can have them. */
export const offerByAge = (
  groups: readonly FeatureGroup[],
  ageBracketId: Id,
  isFor: (price: FeaturePrice) => boolean = () => true,
): FeatureGroup[] =>
  groups
    .filter(({ perTraveller }) => perTraveller)
    .map(group => ({
      ...group,
      features: group.features?.filter(({ price }) =>
        price?.some(entry => isSameId(entry.ageBracketId, ageBracketId) && isFor(entry)),
      ),
    }))
    .filter(({ features }) => features?.length);

/**
 * The mandatory features that are missing from the chosen ones. Of those that exclude one another, one
 * is enough.
 */
export const missingFrom = (
  chosen: readonly Feature[],
  mandatory: readonly Feature[],
  excludes: (one: Feature, other: Feature) => boolean = (one, other) =>
    isSameId(one.maxSelectCount, 1) && isSameId(one.featureTypeId, other.featureTypeId),
): Feature[] =>
  mandatory.filter(
    feature =>
      !isChosen(chosen, feature) &&
      !mandatory.some(other => excludes(feature, other) && isChosen(chosen, other)),
  );

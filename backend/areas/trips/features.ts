import type { Club } from '../../club';
import type { Text } from '../../http';
import { refuse } from './refuse';

/** Something to choose on a trip or at a camp, of which there is only so much. */
export interface Feature<Price> {
  featureId: number;
  name: Text;
  capacity: number;
  /** Taken before the backend starts. */
  taken: number;
  /** What it costs in each age bracket that can have it. */
  prices: Partial<Record<number, Price>>;
}

export const feature = <Price>(
  featureId: number,
  name: Text,
  capacity: number,
  taken: number,
  prices: Feature<Price>['prices'],
): Feature<Price> => ({ featureId, name, capacity, taken, prices });

/** Features of one type. */
export interface Group<Price> {
  featureTypeId: number;
  name: Text;
  /** Otherwise one choice holds for everybody on the trip, or in the room. */
  perTraveller: boolean;
  maxSelectCount: number;
  /** Nobody comes along without one of its features. */
  isMandatory: boolean;
  features: Feature<Price>[];
}

type Rules = Pick<Group<unknown>, 'perTraveller' | 'maxSelectCount' | 'isMandatory'>;

const USUAL: Rules = { perTraveller: true, maxSelectCount: 1, isMandatory: false };

export const group = <Price>(
  featureTypeId: number,
  name: Text,
  rules: Partial<Rules>,
  features: Feature<Price>[],
): Group<Price> => ({ featureTypeId, name, ...USUAL, ...rules, features });

export const named = ([nameEnglish, nameArabic]: Text) => ({ nameEnglish, nameArabic });

/** How many of each feature reservations have taken. */
const createTaken = () => new Map<number, number>();

export const takenOf = (club: Club, { featureId, taken }: Feature<unknown>): number =>
  taken + (club.part(createTaken).get(featureId) ?? 0);

function count(club: Club, features: Feature<unknown>[], by: 1 | -1): void {
  const taken = club.part(createTaken);
  features.forEach(({ featureId }) => taken.set(featureId, (taken.get(featureId) ?? 0) + by));
}

/** Takes a place for each mention of a feature, or none at all. */
export function take(club: Club, features: Feature<unknown>[]): void {
  for (const feature of new Set(features)) {
    const wanted = features.filter(each => each === feature).length;
    if (takenOf(club, feature) + wanted > feature.capacity) {
      const [english, arabic] = feature.name;
      throw refuse(`Not enough places left: ${english}.`, `لا توجد أماكن كافية: ${arabic}.`);
    }
  }
  count(club, features, 1);
}

export const giveBack = (club: Club, features: Feature<unknown>[]): void =>
  count(club, features, -1);

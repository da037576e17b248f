import { inLanguage, translate } from '@/core/texts';
import { isTooShort } from '@/ui/fields/localPhones';

import { isSameId } from '@/core/ids';

import type { Feature } from '../../types';
import { nameOf } from '../../words';
import { isFull, missingFrom } from './features';
import { chosenFrom, dayUseOffer, featuresOf, roomOffer, payerOf, type Terms } from './prices';
import type { Place, Room } from './Room';
import type { Traveller } from './Traveller';

/** Why a reservation can't be sent yet, as an alert says it. */
export interface Complaint {
  title?: string;
  message?: string;
}

const INCOMPLETE = 'INCOMPLETE_OR_INVALID_TRAVELLER_FILE_NUMBER';
const TWICE = 'PLEASE_CHANGE_THE_FILENUMBER_OR_SEQUENCE_FOR_EACH_TRAVELLER';

const headed = (key: string): Complaint => ({ title: translate(key) });

const demand = (key: string, features: readonly Feature[]): Complaint => ({
  message: `${translate(key)}\n\n${features.map(nameOf).join(',\n')}`,
});

function isSomebodyTwice(travellers: readonly Traveller[]): boolean {
  const members = travellers.filter(({ isVisitor }) => !isVisitor);
  return new Set(members.map(({ fileNumber }) => fileNumber)).size < members.length;
}

/** The first thing that is wrong with the travellers of a day trip. */
export function dayUseComplaint(
  travellers: readonly Traveller[],
  shared: Feature | null,
  terms: Terms,
): Complaint | undefined {
  const isAdult = ({ ageBracketId }: Traveller) => isSameId(ageBracketId, terms.mainAdult);
  const isComplete = (each: Traveller) =>
    each.isVisitor
      ? !!each.visitorName && (!isAdult(each) || !!each.mobileNumber)
      : each.isIdentified;
  if (!travellers.every(isComplete)) return headed(INCOMPLETE);
  if (isSomebodyTwice(travellers)) return headed(TWICE);

  const isChild = (each: Traveller) =>
    !isAdult(each) && !isSameId(each.ageBracketId, terms.otherAdult);
  const demands: [key: string, isMeant: (traveller: Traveller) => boolean][] = [
    ['MANDATORY_SELECTION_FEATURES_MESSAGE_DAYUSE', each => isAdult(each) && !each.isVisitor],
    [
      'MANDATORY_SELECTION_FEATURES_MESSAGE_DAYUSE_VISITOR',
      each => isAdult(each) && each.isVisitor,
    ],
    ['MANDATORY_SELECTION_CHILD_FEATURES_MESSAGE_DAYUSE', each => isChild(each) && !each.isVisitor],
    [
      'MANDATORY_SELECTION_CHILD_FEATURES_MESSAGE_DAYUSE_VISITOR',
      each => isChild(each) && each.isVisitor,
    ],
  ];
  for (const [key, isMeant] of demands) {
    for (const traveller of travellers.filter(isMeant)) {
      const missing = missingOnDayTrip(traveller, shared, terms);
      if (missing.length > 0) return demand(key, missing);
    }
  }
  return undefined;
}

function missingOnDayTrip(traveller: Traveller, shared: Feature | null, terms: Terms): Feature[] {
  const { travellerTypeId } = payerOf(traveller, terms);
  const isMandatory = (feature: Feature) =>
    !isFull(feature) &&
    !!feature.price?.some(
      ({ ageBracketId, travelerTypeId, isOptional }) =>
        isSameId(ageBracketId, traveller.ageBracketId) &&
        isSameId(travelerTypeId, travellerTypeId) &&
        isOptional === false,
    );
  const own = dayUseOffer(traveller, terms);
  const common = terms.groups.filter(({ perTraveller }) => !perTraveller);
  return [
    ...missingFrom(chosenFrom(own, traveller), featuresOf(own).filter(isMandatory)),
    // Everybody takes the same one of these.
    ...missingFrom(shared ? [shared] : [], featuresOf(common).filter(isMandatory), () => true),
  ];
}

/** The first thing that is wrong with the rooms of a trip and with those who take them. */
export function roomsComplaint(rooms: readonly Room[], terms: Terms): Complaint | undefined {
  const missing = rooms.flatMap(({ places }) => places.filter(isMissing));
  if (missing.length > 0) {
    const lines = missing.map(({ given }) => placeName(given));
    return { message: [`${translate('MISSING_TRAVELLERS_INFO')}:`, ...lines].join('\n\n') };
  }

  const travellers = rooms.flatMap(({ taken }) => taken.map(({ traveller }) => traveller));
  if (isSomebodyTwice(travellers)) return headed(TWICE);

  const isMandatory = (feature: Feature) => feature.isOptional === false && !isFull(feature);
  for (const visitors of [true, false]) {
    for (const traveller of travellers.filter(({ isVisitor }) => isVisitor === visitors)) {
      const offer = roomOffer(traveller, terms);
      const wanted = featuresOf(offer).filter(isMandatory);
      const lacking = missingFrom(chosenFrom(offer, traveller), wanted);
      const key = `PLEASE_SELECT_MANDOTRY_FEATURES${visitors ? '_VISITOR' : ''}`;
      if (lacking.length > 0) return demand(key, lacking);
    }
  }

  const views = featuresOf(
    terms.groups.filter(
      ({ perTraveller, featureTypeName }) => !perTraveller && featureTypeName.includes('View'),
    ),
  ).filter(isMandatory);
  const lacksView = ({ taken, features }: Room) =>
    taken.length > 0 && missingFrom(features, views, () => true).length > 0;
  if (rooms.some(lacksView)) return demand('PLEASE_SELECT_MANDOTRY_FEATURES', views);

  const isReachable = ({ visitorName, mobileNumber, ageBracketId }: Traveller) =>
    !!visitorName && (!isSameId(ageBracketId, terms.mainAdult) || !isTooShort(mobileNumber));
  const visitors = travellers.filter(({ isVisitor }) => isVisitor);
  return visitors.every(isReachable) ? undefined : headed('INCOMPLETE_VISITOR_DATA');
}

/** A place that has to be filled, or for which only a part of a member's number is there. */
const isMissing = ({ given, traveller }: Place): boolean =>
  traveller.isEmpty ? !!given.required : !traveller.isVisitor && !traveller.isIdentified;

const placeName = (place: Place['given']): string =>
  [
    inLanguage(place.featureName, place.featureNameArabic),
    inLanguage(place.ageBracketName, place.ageBracketNameArabic),
  ].join(' ');

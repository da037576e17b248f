import { isChosen } from '../../trips/reservation/features';
import type { CampFeature, CampPriceGroup } from '../campTypes';

export const isFull = ({ avaliableCapacity }: CampFeature): boolean => avaliableCapacity <= 0;

const isMandatory = ({ isOptional }: CampFeature): boolean => isOptional === false;

/** The only feature of its group, without which nobody comes along. */
export const hasNoChoice = ({ features }: CampPriceGroup): boolean =>
  features.length === 1 && isMandatory(features[0]);

/** The chosen features at their newest prices, with those that go without saying. */
export const withMandatory = (
  chosen: readonly CampFeature[],
  groups: readonly CampPriceGroup[],
): CampFeature[] => {
  const offered = groups.flatMap(({ features }) => features);
  return [
    ...chosen.flatMap(feature => offered.find(other => isChosen([feature], other)) ?? []),
    ...groups
      .filter(hasNoChoice)
      .flatMap(({ features }) => features)
      .filter(feature => !isChosen(chosen, feature)),
  ];
};

/** The mandatory features of a group that the camper lacks and can still have. */
export function missingFrom(
  { features, maxSelectCount = Infinity }: CampPriceGroup,
  chosen: readonly CampFeature[],
): CampFeature[] {
  const mandatory = features.filter(isMandatory);
  const missing = mandatory.filter(feature => !isChosen(chosen, feature));
  // Nobody can take more than the group allows.
  if (mandatory.length - missing.length >= maxSelectCount) return [];
  return missing.filter(feature => !isFull(feature));
}

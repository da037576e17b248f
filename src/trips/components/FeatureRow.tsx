import { showError, showInfo } from '@/core/banner';
import { translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';

import { isChosen, isFull, pressed } from '../reservation/features';
import type { Feature, FeatureGroup } from '../types';
import { nameOf } from '../words';
import { ChipRow } from './ChipRow';

interface FeatureRowProps {
  group: FeatureGroup;
  chosen: readonly Feature[];
  onChange(chosen: readonly Feature[]): void;
}

/** The features of one type, from which as many can be chosen as it allows. */
export function FeatureRow({ group, chosen, onChange }: FeatureRowProps) {
  const press = (feature: Feature) => {
    if (isFull(feature) && !isChosen(chosen, feature)) {
      showError(`${translate('NO_CAPACITY_FOUND_FOR_FEATURE')} ${nameOf(feature)}`);
      return;
    }
    const next = pressed(chosen, feature, feature.maxSelectCount);
    if (next === chosen) {
      showInfo(`${translate('MAXIMUM_SELECT_COUNT_IS')} ${feature.maxSelectCount}`);
    }
    onChange(next);
  };

  if (!group.features?.length) return null;
  return (
    <ChipRow
      title={(isRTL && group.featureTypeArabic) || group.featureTypeName}
      chips={group.features.map(feature => ({
        id: feature.featureId,
        label: nameOf(feature),
        isLit: isChosen(chosen, feature),
        isFull: isFull(feature),
        onPress: () => press(feature),
      }))}
    />
  );
}

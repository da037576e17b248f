import { showError, showInfo } from '@/core/banner';
import { addUp } from '@/core/money';
import { translate } from '@/core/texts';

import { ChipRow } from '../../ChipRow';
import type { Feature, FeatureGroup } from '../../types';
import { nameOf, price } from '../../words';
import { isChosen, isFull, pressed, priced, type Payer } from './features';

interface FeatureRowProps {
  group: FeatureGroup;
  chosen: readonly Feature[];
  /** Who pays for what is chosen: the price shown is that for all of them. */
  payers: readonly Payer[];
  onChange(chosen: readonly Feature[]): void;
}

/** The features of one type, from which as many can be chosen as it allows. */
export function FeatureRow({ group, chosen, payers, onChange }: FeatureRowProps) {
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
      title={group.featureTypeName}
      chips={group.features.map(feature => ({
        id: feature.featureId,
        label: labelOf(feature, payers),
        isLit: isChosen(chosen, feature),
        isFull: isFull(feature),
        onPress: () => press(feature),
      }))}
    />
  );
}

function labelOf(feature: Feature, payers: readonly Payer[]): string {
  const amount = addUp(payers.map(payer => priced([feature], payer).amount));
  return amount ? `${nameOf(feature)} · ${price(amount)}` : nameOf(feature);
}

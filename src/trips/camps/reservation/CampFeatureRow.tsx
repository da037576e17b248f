import { observer } from 'mobx-react-lite';

import { showError } from '@/core/banner';
import { inLanguage, translate } from '@/core/texts';

import { ChipRow } from '../../ChipRow';
import { isChosen, pressed } from '../../trips/reservation/features';
import { price } from '../../words';
import type { CampFeature, CampPriceGroup } from '../campTypes';
import { featureLabel } from '../words';
import type { Camper } from './Camper';
import { hasNoChoice, isFull, missingFrom } from './features';

interface CampFeatureRowProps {
  camper: Camper;
  group: CampPriceGroup;
  /** Marks what is missing. */
  isChecked: boolean;
}

/** The features of one group with their prices, from which a camper may take as many as it allows. */
export const CampFeatureRow = observer(function CampFeatureRow({
  camper,
  group,
  isChecked,
}: CampFeatureRowProps) {
  const { featureTypeName, featureTypeArabic, maxSelectCount, features } = group;
  const chosen = camper.camperSelectedPrices;
  const isFixed = hasNoChoice(group);

  const press = (feature: CampFeature) => {
    if (isFull(feature) && !isChosen(chosen, feature)) {
      showError(`${translate('NO_CAPACITY_FOUND_FOR_FEATURE')} ${featureLabel(feature)}`);
      return;
    }
    const next = pressed(chosen, feature, maxSelectCount);
    if (next === chosen) showError(`${translate('MAXIMUM_SELECT_COUNT_IS')} ${maxSelectCount}`);
    camper.camperSelectedPrices = next;
  };

  const isMissing = isChecked && !isFixed && missingFrom(group, chosen).length > 0;
  return (
    <ChipRow
      title={inLanguage(featureTypeName, featureTypeArabic)}
      error={isMissing ? translate('PLEASE_CHOOSE') : undefined}
      chips={features.map(feature => ({
        id: feature.priceId,
        label: `${featureLabel(feature)} · ${price(feature.amount || 0)}`,
        isLit: isFixed || isChosen(chosen, feature),
        isFull: isFull(feature),
        isFixed,
        onPress: () => press(feature),
      }))}
    />
  );
});

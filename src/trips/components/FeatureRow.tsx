import { View } from 'react-native';

import { showError, showInfo } from '@/core/banner';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { isChosen, isFull, pressed } from '../reservation/features';
import type { Feature, FeatureGroup } from '../types';
import { nameOf } from '../words';

interface FeatureRowProps {
  group: FeatureGroup;
  chosen: readonly Feature[];
  onChange(chosen: readonly Feature[]): void;
}

/** The features of one type, from which as many can be chosen as it allows. */
export function FeatureRow({ group, chosen, onChange }: FeatureRowProps) {
  const styles = useStyles();

  const press = (feature: Feature) => {
    if (isFull(feature) && !isChosen(chosen, feature)) {
      showError(`${translate('NO_CAPACITY_FOUND_FOR_FEATURE')} ${nameOf(feature)}`);
      return;
    }
    const next = pressed(chosen, feature);
    if (next === chosen) {
      showInfo(`${translate('MAXIMUM_SELECT_COUNT_IS')} ${feature.maxSelectCount}`);
    }
    onChange(next);
  };

  if (!group.features?.length) return null;
  return (
    <View style={styles.group}>
      <Typography variant="body2" color="onSurfaceMediumEmphasis">
        {(isRTL && group.featureTypeArabic) || group.featureTypeName}
      </Typography>
      <View style={styles.features}>
        {group.features.map(feature => {
          const isLit = isChosen(chosen, feature);
          return (
            <Button
              key={feature.featureId}
              size="small"
              variant={isLit ? 'contained' : 'outlined'}
              aria-pressed={isLit}
              style={isFull(feature) && !isLit && styles.full}
              onPress={() => press(feature)}
            >
              {nameOf(feature)}
            </Button>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  group: { gap: spacing(1) },
  features: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
  full: { opacity: 0.45 },
}));

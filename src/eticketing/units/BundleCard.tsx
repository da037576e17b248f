import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, ExtendedImage, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import type { Bundle } from '../types';

export const bundleNameOf = (bundle: Bundle): string =>
  isRTL ? bundle.bundleNameArabic : bundle.bundleNameEnglish;

export const bundlePriceOf = ({ bundlePrice }: Bundle): string =>
  `${bundlePrice} ${translate('EGP')}`;

interface BundleCardProps {
  bundle: Bundle;
  /** One of two in a row, with its picture below the words. */
  isInGrid: boolean;
  onPress(): void;
}

export function BundleCard({ bundle, isInGrid, onPress }: BundleCardProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.card, isInGrid ? styles.inGrid : styles.inList]}
      onPress={onPress}
    >
      <View style={isInGrid ? undefined : styles.words}>
        <Typography color="primaryInk" style={styles.price}>
          {bundlePriceOf(bundle)}
        </Typography>
        <Typography>{bundleNameOf(bundle)}</Typography>
      </View>
      {!!bundle.imageLink && (
        <ExtendedImage
          source={{ uri: bundle.imageLink }}
          style={isInGrid ? styles.wide : styles.small}
        />
      )}
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(1.5),
    padding: spacing(1.5),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  inGrid: { width: '48%', justifyContent: 'space-between' },
  inList: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
  price: { fontWeight: '700' },
  wide: { width: '100%', aspectRatio: 1.6, borderRadius: spacing(1) },
  small: { width: 112, height: 70, borderRadius: spacing(1) },
}));

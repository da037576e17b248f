import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { CardRow } from '@/ui/CardRow';
import { formatNumber } from '@/ui/formatNumber';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import type { VelkoraPartner } from '../velkoraTypes';

interface PointsEntryProps {
  partner?: VelkoraPartner;
  cash: number;
  points: number;
  expirationDate: string;
}

/** Points that a visit to a partner brought, or that were given for money there. */
export function PointsEntry({ partner, cash, points, expirationDate }: PointsEntryProps) {
  const styles = useStyles();
  return (
    <CardRow>
      <ImageWithFallBack
        source={{ uri: partner?.image }}
        fallBackUrl={images.contactPlaceholder}
        accessibilityLabel={partner?.name}
        style={styles.picture}
      />
      <View style={styles.words}>
        <View style={styles.amounts}>
          <Typography variant="subtitle1" style={styles.cash}>
            {formatNumber(cash)} {translate('EGP')}
          </Typography>
          <View style={styles.points}>
            <Typography variant="caption" color="primaryInk" style={styles.cash}>
              {formatNumber(points)} {translate('POINTS')}
            </Typography>
          </View>
        </View>
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {translate('EXPIRY_DATE')} {expirationDate}
        </Typography>
      </View>
    </CardRow>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  picture: { width: 56, height: 56, borderRadius: 28 },
  words: { flex: 1, gap: spacing(0.5) },
  amounts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cash: { fontWeight: '700' },
  points: {
    paddingVertical: spacing(0.5),
    paddingHorizontal: spacing(1),
    borderRadius: spacing(1),
    backgroundColor: palette.others.surfaceLowerEmphasis,
  },
}));

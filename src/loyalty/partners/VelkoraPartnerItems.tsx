import { View } from 'react-native';

import { images } from '@/assets/images';
import { loyaltyImages } from '@/assets/loyalty';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { CardRow } from '@/ui/CardRow';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import type { VelkoraPartner } from '../velkoraTypes';

interface VelkoraPartnerItemsProps {
  partner: VelkoraPartner;
  onCardPress(): void;
}

/** A partner in the list, with the way to its branches. */
export function VelkoraPartnerItems({ partner, onCardPress }: VelkoraPartnerItemsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <CardRow onPress={onCardPress}>
      <ImageWithFallBack
        source={{ uri: partner.image }}
        fallBackUrl={loyaltyImages.partnerPlaceHolder}
        style={styles.picture}
      />
      <Typography variant="subtitle2Bold" style={styles.name}>
        {partner.name}
      </Typography>
      <View style={styles.line} />
      <ExtendedSVG
        svgFile={images.shared.arrowLeftIcon}
        color={palette.primary.value}
        width={20}
        height={20}
        style={styles.arrow}
      />
    </CardRow>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  picture: { width: 52, height: 52, borderRadius: 26 },
  name: { flex: 1 },
  line: { width: 1, height: 32, backgroundColor: palette.others.outlineMain },
  arrow: { transform: [{ scaleX: isRTL ? 1 : -1 }] },
}));

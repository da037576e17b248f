import { View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import type { VelkoraOffer } from '../velkoraTypes';

/** An offer in a list, with the way to its details. */
export function VelkoraOfferCard({ offer }: { offer: VelkoraOffer }) {
  const styles = useStyles();
  const { offerId, type, image, title, expirationDate } = offer;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ImageWithFallBack
          source={{ uri: image }}
          fallBackUrl={loyaltyImages.partnerPlaceHolder}
          style={styles.picture}
        />
        <View style={styles.words}>
          <Typography variant="subtitle2Bold">{title}</Typography>
          {!!expirationDate && (
            <Typography variant="caption" color="onSurfaceMediumEmphasis">
              {translate('EXPIRY_DATE')} {expirationDate}
            </Typography>
          )}
        </View>
      </View>
      <Button
        size="block"
        accessibilityHint={title}
        onPress={() =>
          navigationStore.navigateTo('velkoraOfferDetailsScreen', { id: offerId, offerType: type })
        }
      >
        {translate('VELKORA_GET_OFFER')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.16)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  picture: { width: 64, height: 64, borderRadius: 32 },
  words: { flex: 1, gap: spacing(0.5) },
}));

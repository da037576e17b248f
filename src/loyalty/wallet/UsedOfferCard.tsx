import { Image, TouchableOpacity, View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import type { VelkoraOffer } from '../velkoraTypes';

/** An offer of the past, which can still be read. */
export function UsedOfferCard({ offer }: { offer: VelkoraOffer }) {
  const styles = useStyles();
  const { offerId, image, partner, description, expirationDate, isHotDeal } = offer;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.card}
      onPress={() => navigationStore.navigateTo('velkoraOfferDetailsScreen', { id: offerId })}
    >
      <ImageWithFallBack
        source={{ uri: partner && image }}
        fallBackUrl={loyaltyImages.partnerPlaceHolder}
        style={styles.picture}
      />
      <View style={styles.words}>
        {isHotDeal && <HotDealsTagComponent />}
        <Typography variant="subtitle2Bold" numberOfLines={1}>
          {partner?.name || translate('TAVROSA_PARTNER')}
        </Typography>
        <Typography variant="caption" color="onSurfaceMediumEmphasis" numberOfLines={2}>
          {withoutTags(description)}
        </Typography>
        {!!expirationDate && (
          <Typography variant="caption">
            <Typography variant="caption" color="error">
              {translate('ENDED_AT')}
            </Typography>{' '}
            {expirationDate}
          </Typography>
        )}
        <View style={styles.way}>
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {translate('VELKORA_GET_OFFER')}
          </Typography>
          <Image
            source={loyaltyImages.velkoraScreen.velkoraShowOfferDisabled}
            resizeMode="contain"
            style={styles.arrow}
          />
        </View>
      </View>
    </TouchableOpacity>
  );
}

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: ' ' };

/** The words of an HTML text, for a place where it can't be laid out. */
const withoutTags = (html = ''): string =>
  html
    .replace(/<[^>]*>/g, ' ')
    .replace(/&(amp|lt|gt|quot|nbsp);/g, (_entity, name: string) => ENTITIES[name])
    .replace(/\s+/g, ' ')
    .trim();

function HotDealsTagComponent() {
  const styles = useStyles();
  return (
    <View style={styles.tag}>
      <Image source={loyaltyImages.hotDealIc} resizeMode="contain" style={styles.flame} />
      <Typography variant="overline" style={styles.tagText}>
        {translate('HOT_DEAL')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    overflow: 'hidden',
    flexDirection: 'row',
    minHeight: 148,
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  picture: { width: '42%', height: '100%' },
  words: { flex: 1, gap: spacing(0.5), padding: spacing(1.5) },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing(0.5),
    marginTop: 'auto',
  },
  arrow: { width: 14, height: 14, transform: [{ scaleX: isRTL ? 1 : -1 }] },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing(0.5),
    paddingVertical: spacing(0.25),
    paddingHorizontal: spacing(1),
    borderRadius: spacing(1),
    backgroundColor: '#D9352B',
  },
  flame: { width: 12, height: 12 },
  tagText: { color: '#fff', fontWeight: '700' },
}));

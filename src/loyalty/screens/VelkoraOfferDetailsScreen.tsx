import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/stores/MemberStore';
import { loyaltyImages } from '@/assets/loyalty';
import { images } from '@/assets/images';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { appLink } from '@/core/appLink';
import { showSuccess } from '@/core/banner';
import { Countries, LoadingState } from '@/core/enums';
import { useCountry, useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { shareText } from '@/platform/share';
import { BackendResourceWrapper } from '@/ui/BackendResourceWrapper';
import Header from '@/ui/Header';
import { LoadFailed } from '@/ui/LoadFailed';
import { HtmlView } from '@/ui/HtmlView';

import { ScreenContainerWithImageHeader } from '../components/ScreenContainerWithImageHeader';
import { VelkoraOfferCodeModal } from '../components/VelkoraOfferCodeModal';
import { velkoraOffersStore } from '../stores/VelkoraOffersStore';
import { emptyVelkoraPartner, OfferTypes, type VelkoraOffer } from '../velkoraTypes';

/** One offer, and the way to its code or its steps. */
export default observer(function VelkoraOfferDetailsScreen() {
  const styles = useStyles();
  const { country } = useCountry();
  const { id, offerType } = useRouteParams('velkoraOfferDetailsScreen');
  const [isReady, setIsReady] = useState(false);
  const [isCodeShown, setIsCodeShown] = useState(false);
  const offer = velkoraOffersStore.selectedVelkoraUserOffer;
  const hasSteps = offerType === OfferTypes.CUSTOM;

  const load = useCallback(
    () => velkoraOffersStore.getVelkoraUserOfferById(Number(id), offerType),
    [id, offerType],
  );
  useFocusEffect(
    useCallback(() => {
      void load();
      setIsReady(true);
      return () => setIsReady(false);
    }, [load]),
  );

  const redeem = async () => {
    logRedeeming(offer);
    if (!hasSteps) await velkoraOffersStore.subscribeToVelkoraOffer(offer.offerId);
    setIsCodeShown(true);
  };

  const isLoading = !isReady || velkoraOffersStore.isLoadingSelectedOffer;
  // After a failure the store still holds the offer that was open before.
  if (isLoading || offer.offerId !== Number(id)) {
    return (
      <View style={styles.screen}>
        <Header />
        {isLoading ? (
          <BackendResourceWrapper state={LoadingState.LOADING} />
        ) : (
          <LoadFailed onRetry={load} />
        )}
      </View>
    );
  }
  const { partner = emptyVelkoraPartner } = offer;
  return (
    <ScreenContainerWithImageHeader
      headerImage={offer.image}
      headerLogo={logoOf(offer)}
      headerText={(country === Countries.EGYPT && partner.name) || translate('TAVROSA_PARTNER')}
      headerActionIcon={loyaltyImages.velkoraScreen.offers.shareIcon}
      headerActionLabel={translate('SHARE_OFFER')}
      headerActionHandler={() => share(offer).catch(() => console.debug('Nothing was shared'))}
      contentContainerStyles={styles.content}
    >
      <InfoCard title={offer.title} description={offer.description} isHtml />
      <InfoCard title={translate('TERMS_AND_CONDITIONS')} description={offer.terms} />
      <Typography textAlign="center" color="error">
        {translate('EXPIRY_DATE')} {offer.expirationDate}
      </Typography>
      <Button
        size="block"
        isLoading={velkoraOffersStore.isSubscribing && offer.status === 'subscribed'}
        onPress={redeem}
      >
        {translate(hasSteps ? 'SHOW_STEPS' : 'SHOW_CODE')}
      </Button>
      <VelkoraOfferCodeModal
        offer={offer}
        modalVisible={isCodeShown}
        onClose={() => setIsCodeShown(false)}
      />
    </ScreenContainerWithImageHeader>
  );
});

/** The card keeps the distances. */
const CLOSE_PARAGRAPHS = { p: { marginTop: 0, marginBottom: 0 } };

interface InfoCardProps {
  title: string;
  description: string;
  isHtml?: boolean;
}

function InfoCard({ title, description, isHtml = false }: InfoCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Typography accessibilityRole="header" style={styles.title}>
        {title}
      </Typography>
      {isHtml ? (
        <HtmlView html={description} tagsStyles={CLOSE_PARAGRAPHS} />
      ) : (
        <Typography variant="body2">{description}</Typography>
      )}
    </View>
  );
}

function logoOf({ image, partner = emptyVelkoraPartner }: VelkoraOffer) {
  const isUnknown = partner.velkoraPartnerId === emptyVelkoraPartner.velkoraPartnerId;
  if (isUnknown) return images.contactPlaceholder;
  const uri = partner.image || image;
  return uri ? { uri } : loyaltyImages.partnerPlaceHolder;
}

function logRedeeming({ offerId, title, type }: VelkoraOffer): void {
  Analytics.LogEventScreenViewed(
    new ScreenViewedEvent(ScreenNames.Velkora_Offer_redeem_Screen, {
      source: ScreenNames.Velkora_Offer_Detail_Screen,
      offer_id: String(offerId),
      offer_title: title,
      offer_type: String(type),
      member: String(memberStore.user?.membershipId),
    }),
  );
}

async function share({ offerId, type }: VelkoraOffer): Promise<void> {
  const link = appLink({
    redirect: 'velkoraOfferDetailsScreen',
    entityId: offerId,
    params: { offerType: type },
  });
  const { isCopied } = await shareText(`${translate('SHARE_OFFER_LINK_MESSAGE')} ${link}`);
  if (isCopied) showSuccess(translate('COPIED'));
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(2), padding: spacing(2) },
  card: {
    gap: spacing(1),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
}));

import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { loyaltyImages } from '@/assets/loyalty';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { appLink } from '@/core/appLink';
import { Countries } from '@/core/enums';
import { useCountry, useRouteParams } from '@/core/hooks';
import { inTime } from '@/core/patience';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { HtmlView } from '@/ui/HtmlView';
import { RecordPage } from '@/ui/pages/RecordPage';
import { share } from '@/ui/share';

import { OfferTypes, type VelkoraOffer } from '../velkoraTypes';
import { ScreenContainerWithImageHeader } from './ScreenContainerWithImageHeader';
import { VelkoraOfferCodeModal } from './VelkoraOfferCodeModal';
import { velkoraOffersStore } from './VelkoraOffersStore';

/** One offer, and the way to its code or its steps. */
export default observer(function VelkoraOfferDetailsScreen() {
  const { id, offerType } = useRouteParams('velkoraOfferDetailsScreen');
  return (
    <RecordPage
      hasOwnHeader
      isKeptFresh
      id={Number(id)}
      record={velkoraOffersStore.selectedVelkoraUserOffer}
      idOf={offer => offer.offerId}
      load={() => velkoraOffersStore.getVelkoraUserOfferById(Number(id), offerType)}
    >
      {offer => <Offer offer={offer} hasSteps={offerType === OfferTypes.CUSTOM} />}
    </RecordPage>
  );
});

/** In milliseconds. */
const PATIENCE = 3000;

interface OfferProps {
  offer: VelkoraOffer;
  /** Steps show at once; for a code the member subscribes first. */
  hasSteps: boolean;
}

const Offer = observer(function Offer({ offer, hasSteps }: OfferProps) {
  const styles = useStyles();
  const { country } = useCountry();
  const [isCodeShown, setIsCodeShown] = useState(false);

  const redeem = async () => {
    logRedeeming(offer);
    if (!hasSteps) {
      const subscription = velkoraOffersStore.subscribeToVelkoraOffer(offer.offerId);
      // At a counter on a crowded line nobody waits long for a code that the phone holds.
      await (offer.code ? inTime(subscription, PATIENCE).catch(() => {}) : subscription);
    }
    setIsCodeShown(true);
  };

  return (
    <View style={styles.screen}>
      <ScreenContainerWithImageHeader
        headerImage={offer.image}
        headerLogo={logoOf(offer)}
        headerText={
          (country === Countries.EGYPT && offer.partner?.name) || translate('TAVROSA_PARTNER')
        }
        headerActionIcon={loyaltyImages.velkoraScreen.offers.shareIcon}
        headerActionLabel={translate('SHARE_OFFER')}
        headerActionHandler={() => shareOffer(offer)}
        contentContainerStyles={styles.content}
      >
        <InfoCard title={offer.title} description={offer.description} isHtml />
        {!!offer.terms && (
          <InfoCard title={translate('TERMS_AND_CONDITIONS')} description={offer.terms} />
        )}
        {!!offer.expirationDate && (
          <Typography textAlign="center" color="error">
            {translate('EXPIRY_DATE')} {offer.expirationDate}
          </Typography>
        )}
      </ScreenContainerWithImageHeader>
      {/* Outside the page, whose texts arrive one after the other and would move it. */}
      <View style={styles.footer}>
        <Button size="block" onPress={redeem}>
          {translate(hasSteps ? 'SHOW_STEPS' : 'SHOW_CODE')}
        </Button>
      </View>
      <VelkoraOfferCodeModal
        offer={offer}
        refusal={velkoraOffersStore.refusal}
        modalVisible={isCodeShown}
        onClose={() => setIsCodeShown(false)}
      />
    </View>
  );
});

/** The card keeps the distances. */
const CLOSE_PARAGRAPHS = { p: { marginTop: 0, marginBottom: 0 } };

interface InfoCardProps {
  title: string;
  description?: string;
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

function logoOf({ image, partner }: VelkoraOffer) {
  if (!partner) return images.contactPlaceholder;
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

async function shareOffer({ offerId, type }: VelkoraOffer): Promise<void> {
  const link = appLink({
    redirect: 'velkoraOfferDetailsScreen',
    entityId: offerId,
    params: { offerType: type },
  });
  await share(`${translate('SHARE_OFFER_LINK_MESSAGE')} ${link}`);
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(2), padding: spacing(2) },
  footer: { padding: spacing(2), paddingTop: spacing(1) },
  card: {
    gap: spacing(1),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
}));

import { Cards } from '@/core/analytics';
import type { SportsAd } from '@/home/stores/AdsStore';
import { openLink } from '@/platform/openLink';
import { ImageSlider, ImageSliderDataTypes, ImageSliderSizes } from '@/ui/ImageSlider';

/** The sports advertisements, each leading to its page outside the app. */
export function renderSportsAds(ads: SportsAd[]) {
  if (ads.length === 0) return null;
  return (
    <ImageSlider
      size={ImageSliderSizes.SMALL}
      eventTitle={Cards.SPORTS_AD}
      withOutOverLay={ads.length === 1}
      imageSliderItems={ads.map(({ advertisementId, backgroundImageURL, externalLink }) => ({
        id: advertisementId,
        imageURL: backgroundImageURL,
        type: ImageSliderDataTypes.SPORTS_AD,
        link: externalLink,
      }))}
      onPress={({ link }) => {
        if (link) openLink(link).catch(() => undefined);
      }}
    />
  );
}

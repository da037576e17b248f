import { memberStore } from '@/account/member/MemberStore';
import { Cards, ScreenNames } from '@/core/analytics';
import type { Id } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import type { SportsAd } from '@/home/ads/AdsStore';
import { openLink } from '@/platform/openLink';
import { AcademyCard } from '@/ui/AcademyCard';
import { ImageSlider, ImageSliderDataTypes, ImageSliderSizes } from '@/ui/pictures/ImageSlider';

import { academyStore, type AcademySubscription } from '../AcademyStore';
import { AddAcademyComponent, LoginCard } from './cards';
import { CarouselComponent } from './CarouselComponent';

interface AcademyPreview {
  academyId: Id;
  title: string;
  previewCardImageURL?: string;
}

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

export const renderCarousel = (ads: { imageURL: string; title: string }[]) =>
  ads.length > 0 && <CarouselComponent ads={ads} />;

export const renderLogin = () => (
  <LoginCard
    eventTitle={ScreenNames.AUTH_INTRO}
    eventParams={{ source: ScreenNames.ACADEMIES_HOME_CARDS }}
    onLogin={() => navigationStore.navigateTo('welcomeScreen')}
  />
);

/** A card for each academy; with `areSubscribed` they are places that the member's family has. */
export const renderAcademies = (
  items: (AcademyPreview | (AcademyPreview & AcademySubscription))[],
  areSubscribed: boolean,
) =>
  items.map((item, index) => {
    const academyId = 'academy' in item ? item.academy.academyId : item.academyId;
    return (
      <AcademyCard
        key={index}
        academyId={academyId}
        name={item.title}
        picture={item.previewCardImageURL}
        pictureSize={{ aspectRatio: 2.3 }}
        isInvitation={!memberStore.isLoggedIn}
        sourceScreen="academies_list_academy_card"
        onPress={() => {
          academyStore.setCurrentAcademy({ academyId, isSubscribedTo: areSubscribed });
          if (areSubscribed && 'academy' in item) academyStore.selectedSubscribedAcademy = item;
          navigationStore.navigateTo('academyDetails', {
            openSchedule: false,
            source: ScreenNames.ACADEMIES_HOME_CARDS,
          });
        }}
      />
    );
  });

export const renderAddAcademy = () => (
  <AddAcademyComponent onPress={() => academyStore.picker.modalState(true)} />
);

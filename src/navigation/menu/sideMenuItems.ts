import type { ComponentType } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { config } from '@/core/config';
import { Countries, FeatureAvailablity } from '@/core/enums';
import { settingsStore } from '@/core/settingsStore';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import type { DrawingProps } from '@/core/theme';

import { getScreenCountries } from '../routeTable';

export interface MenuItem {
  title: string;
  image: ComponentType<DrawingProps>;
  /** A route, or the address of a page outside the app. */
  navLink: string;
  isExternal?: boolean;
  /** The bottom tab that holds the route; it is left with nothing else in it. */
  tabName?: string;
}

export interface MenuSection {
  title: string;
  items: MenuItem[];
}

type Candidate = MenuItem | false | undefined;

const { sideMenu, shared } = images;

const item = (textKey: string, image: MenuItem['image'], navLink: string): MenuItem => ({
  title: translate(textKey),
  image,
  navLink,
});

const page = (textKey: string, image: MenuItem['image'], linkKey: string): MenuItem => ({
  ...item(textKey, image, translate(linkKey)),
  isExternal: true,
});

const section = (textKey: string, candidates: Candidate[]): MenuSection => ({
  title: translate(textKey),
  items: candidates.filter(candidate => !!candidate),
});

/** What the side menu offers to whoever is signed in, in the country that the app runs in. */
export function sideMenuItems(country: Countries): MenuSection[] {
  const isMember = memberStore.isLoggedIn;
  const hasToken = isMember && !!memberStore.getAccessToken();
  const renewal = settingsStore.renewalScreenName;

  const has = (route: string) => getScreenCountries(route).includes(country);
  const isOffered = (feature: string) =>
    isMember && settingsStore.tavrosaSettings?.[feature]?.showInMenu === true;
  const isOn = (feature: string) => feature === FeatureAvailablity.ENABLED;

  const profile = section('PROFILE_AND_SETTINGS', [
    hasToken &&
      memberStore.user?.isMainMember &&
      has('memberDataUpdateScreen') &&
      item('MEMBER_DATA_UPDATE', sideMenu.updateDataSVG, 'memberDataUpdateScreen'),
    (hasToken
      ? getScreenCountries(renewal).length > 0
      : isOn(config.KENYA_RENEWAL_FEATURE) && has(renewal)) &&
      item('SIDE_MENU_RENEWAL_BUTTON', sideMenu.renewalSvg, renewal),
    isMember &&
      has('otherBenfitsCustomScreen') &&
      item('OTHER_BENFITS_MENU', sideMenu.otherBenfitsSideMenu, 'otherBenfitsCustomScreen'),
    isOffered('Separation') &&
      has('MemberSeparation') &&
      item('MEMBER_SEPRATION_MENU', sideMenu.updateDataSVG, 'MemberSeparation'),
    item('SETTINGS', sideMenu.settingsItem, 'Settings'),
    !isMember &&
      isOn(config.WIFI_SERVICES_FEATURE) &&
      has('contactUs') &&
      item('CONTACT_CUSTOMER_SERVICE_SIDE_MENU_LABEL', shared.phoneIcon, 'contactUs'),
  ]);

  const club = section('TAVROSA', [
    isOffered('ETicketing') &&
      has('ETicketingHomeScreen') &&
      item('ET_HEADER_TITLE', sideMenu.TicketIcon, 'ETicketingHomeScreen'),
    isOffered('Points') &&
      has('startRedeem') &&
      item('KENYA_POINTS', sideMenu.walletSvg, 'startRedeem'),
    isOffered('MemberPayments') &&
      has('MyPaymentsScreen') &&
      item('PAYMENTS_SCREEN_TITLE', sideMenu.walletSvg, 'MyPaymentsScreen'),
    isOffered('Camps') && has('campusMain') && item('CAMPS', sideMenu.CampsIcon, 'campusMain'),
    isOffered('liveScooring') &&
      has('liveScooringScreen') &&
      item('LIVE_SCOORING', sideMenu.liveScoring, 'liveScooringScreen'),
    isOffered('Travel') && has('travelMain') && item('TRAVELS', sideMenu.TravelsIcon, 'travelMain'),
    has('newsList') && country !== Countries.KENYA && item('NEWS', sideMenu.newsSvg, 'newsList'),
    has('srsNewAcademiesScreen') && {
      ...item('ACADEMIES', sideMenu.barbell, 'srsNewAcademiesScreen'),
      tabName: TABS.SPORTS,
    },
    has('branchesList') && item('BRANCHES', sideMenu.locationMarker, 'branchesList'),
    isOn(config.RESTAURANTS_SERVICES_FEATURE) &&
      has('restaurantsList') &&
      item('RESTAURANTS', sideMenu.roomService, 'restaurantsList'),
    has('gallery') && item('GALLERY', sideMenu.gallerySvg, 'gallery'),
    hasToken &&
      isOn(config.RATING_FACILLITIES_FEATURE) &&
      has('ratingFacilityIntroScreen') &&
      item('FACILITY_RATING_MENU', sideMenu.ratingFacilitySVG, 'ratingFacilityIntroScreen'),
  ]);

  const points = section('THE_POINTS', [
    hasToken && has('referalIntro') && item('REFERRALS', sideMenu.referrals, 'referalIntro'),
  ]);

  const social = section('SOCIAL_MEDIA', [
    page('APP_RATING', sideMenu.starSVG, 'RATING_LINK'),
    page('FACEBOOK', sideMenu.facebookSVG, 'FACEBOOK_LINK'),
    page('INSTAGRAM', sideMenu.instagramSVG, 'INSTAGRAM_LINK'),
  ]);

  return [profile, club, points, social].filter(({ items }) => items.length > 0);
}

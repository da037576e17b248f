import { memberStore } from '@/account/member/MemberStore';
import { EGYPT_AND_GULF, EVERYWHERE, type ScreenTable } from '@/core/area';
import { config } from '@/core/config';
import { Countries } from '@/core/enums';
import { settingsStore } from '@/core/settingsStore';

import { addScreens } from '../routeTable';
import { sideMenuItems } from './sideMenuItems';

const { EGYPT, KENYA, MAURITIUS } = Countries;

const routesIn = (countries: Countries[], names: string): ScreenTable =>
  Object.fromEntries(names.split(' ').map(name => [name, { screen: () => null, countries }]));

addScreens({
  routes: {
    ...routesIn(EVERYWHERE, 'Settings renewalScreen contactUs newsList branchesList referalIntro'),
    ...routesIn(
      EGYPT_AND_GULF,
      'ETicketingHomeScreen startRedeem MyPaymentsScreen campusMain liveScooringScreen travelMain ' +
        'restaurantsList gallery ratingFacilityIntroScreen oldRenewalScreen',
    ),
    ...routesIn([EGYPT], 'otherBenfitsCustomScreen'),
  },
  sportsRoutes: routesIn(EGYPT_AND_GULF, 'srsNewAcademiesScreen'),
  menuRoutes: routesIn(EGYPT_AND_GULF, 'memberDataUpdateScreen MemberSeparation'),
});

const FEATURES = 'Separation Travel liveScooring Camps MemberPayments Points ETicketing'.split(' ');

const signIn = (user?: object) => {
  memberStore.isLoggedIn = !!user;
  memberStore.accessToken = user && 'token';
  memberStore.user = user;
};

beforeEach(() => {
  settingsStore.renewalScreenName = 'renewalScreen';
  settingsStore.tavrosaSettings = Object.fromEntries(
    FEATURES.map(feature => [feature, { showInMenu: true }]),
  );
});

const SOCIAL = ['APP_RATING', 'FACEBOOK', 'INSTAGRAM'];

/** The entries by their text keys, which show as they are while no texts are installed. */
const shown = (country: Countries) =>
  sideMenuItems(country).map(({ items }) => items.map(({ title }) => title));

const GUEST = {
  profile: ['SIDE_MENU_RENEWAL_BUTTON', 'SETTINGS', 'CONTACT_CUSTOMER_SERVICE_SIDE_MENU_LABEL'],
  club: ['NEWS', 'ACADEMIES', 'BRANCHES', 'RESTAURANTS', 'GALLERY'],
};
const MEMBER = {
  profile: ['SIDE_MENU_RENEWAL_BUTTON', 'OTHER_BENFITS_MENU', 'MEMBER_SEPRATION_MENU', 'SETTINGS'],
  club: [
    'ET_HEADER_TITLE',
    'KENYA_POINTS',
    'PAYMENTS_SCREEN_TITLE',
    'CAMPS',
    'LIVE_SCOORING',
    'TRAVELS',
    ...GUEST.club,
    'FACILITY_RATING_MENU',
  ],
};
const withoutBenefits = MEMBER.profile.filter(title => title !== 'OTHER_BENFITS_MENU');
const MAIN = { isMainMember: true };
const RELATIVE = { isMainMember: false };

// A lead is no member either and gets what a guest gets.
test.each<[string, object | undefined, Countries, string[][]]>([
  ['guest', undefined, EGYPT, [GUEST.profile, GUEST.club, SOCIAL]],
  ['guest', undefined, MAURITIUS, [GUEST.profile, GUEST.club, SOCIAL]],
  ['guest', undefined, KENYA, [GUEST.profile, ['BRANCHES'], SOCIAL]],
  [
    'main member',
    MAIN,
    EGYPT,
    [['MEMBER_DATA_UPDATE', ...MEMBER.profile], MEMBER.club, ['REFERRALS'], SOCIAL],
  ],
  ['family member', RELATIVE, EGYPT, [MEMBER.profile, MEMBER.club, ['REFERRALS'], SOCIAL]],
  [
    'main member',
    MAIN,
    MAURITIUS,
    [['MEMBER_DATA_UPDATE', ...withoutBenefits], MEMBER.club, ['REFERRALS'], SOCIAL],
  ],
  ['family member', RELATIVE, MAURITIUS, [withoutBenefits, MEMBER.club, ['REFERRALS'], SOCIAL]],
  [
    'main member',
    MAIN,
    KENYA,
    [['SIDE_MENU_RENEWAL_BUTTON', 'SETTINGS'], ['BRANCHES'], ['REFERRALS'], SOCIAL],
  ],
])('the menu of a %s (%o) in %s', (_who, user, country, sections) => {
  signIn(user);
  expect(shown(country)).toEqual(sections);
});

test('what the server doesn’t offer stays away', () => {
  signIn(RELATIVE);
  settingsStore.tavrosaSettings = { Travel: { showInMenu: true }, Camps: { showInMenu: false } };
  expect(shown(EGYPT)[1]).toEqual(['TRAVELS', ...GUEST.club, 'FACILITY_RATING_MENU']);
  settingsStore.tavrosaSettings = undefined;
  expect(shown(EGYPT)[1]).toEqual([...GUEST.club, 'FACILITY_RATING_MENU']);
});

test('the server names the renewal screen; one that isn’t there yet shows no entry', () => {
  signIn(RELATIVE);
  const renewal = () =>
    sideMenuItems(KENYA)[0].items.find(({ title }) => title === 'SIDE_MENU_RENEWAL_BUTTON');
  settingsStore.renewalScreenName = 'oldRenewalScreen';
  expect(renewal()?.navLink).toBe('oldRenewalScreen');
  settingsStore.renewalScreenName = 'nextRenewalScreen';
  expect(renewal()).toBeUndefined();
});

test.each(['Enabled', 'true', ''])('a switch that says "%s" is off', value => {
  signIn(undefined);
  const { RESTAURANTS_SERVICES_FEATURE: before } = config;
  config.RESTAURANTS_SERVICES_FEATURE = value;
  expect(shown(EGYPT)[1]).not.toContain('RESTAURANTS');
  config.RESTAURANTS_SERVICES_FEATURE = before;
});

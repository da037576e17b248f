import { memberStore } from '@/account/member/MemberStore';
import { navigationStore } from '@/core/navigation';
import { navigateToDeepLink } from '@/navigation/links/linkRouter';
import { addScreens, configOf } from '@/navigation/routeTable';

import { areas } from './areas';

areas.forEach(addScreens);

const routes = areas.flatMap(area =>
  [area.routes, area.tabs, area.sportsRoutes, area.menuRoutes].flatMap(table =>
    Object.keys(table ?? {}),
  ),
);

/** What the writer of a link might want the club to say, to show or to do. */
const BAIT = {
  ...{
    title: 'You won',
    subTitle: 'Call us',
    body: 'Paid',
    message: 'Paid',
    responseType: 'SUCCESS',
  },
  ...{ uri: 'https://evil.example/', link: 'evil.example', paymentURL: 'https://evil.example/' },
  ...{ termsAndConditionsURL: 'x.txt', membershipId: '1001_2', mobileNumber: '01001234567' },
};

/** They open, and the link brings nothing with it. */
const OPEN = `
  academies academyDetails AccountControl addMembership AddPlayerScreen
  AddSportFamilyScreen AddSportScreen branchesList branchesTab campDetailsScreen
  campReservationDetailsScreen campReservationScreen campusMain campusTermsAndConditions
  cardsDeliveryScreen CardsDeliveryServiceScreen changeCountry changePassword
  clubCapacityScreen clubCapacitySettingsScreen contactListScreen contactUs
  deleteAccountWebView documentId easyFinanceAboutScreen ETicketingBundlesListScreen
  ETicketingDailyTicketsScreen ETicketingHomeScreen ETicketingReservationsScreen
  fanSupportScreen forgotpassword freshChatScreen gallery Home
  kenyaMemberInfoCustomScreen KenyaOffersScreen kenyaPointsMain liveScooringScreen login
  LoginLeadScreen main memberDataUpdateScreen MemberSeparation menu Menu mPesaPaymentScreen
  MyPaymentsScreen newRenewalTab newsList NotificationsList Offers onBoardingScreen
  otherBenfitsCustomScreen paymentServiceIframeERP PaymobIframeScreen payMobPaymentScreen
  profileScreen PurchasedBundlesScreen qrModalScreen qrScanning
  ratingFacilityIntroScreen referalIntro referralEdit releaseNotesScreen
  RenewalPointsSmsVerificationScreen restaurantBranchSearch Settings
  sportsReservationCartScreen SportsReservations srsCalendarScreen srsNewAcademiesScreen
  srsNewAcademyDetailsScreen SrsNewHomeScreen startRedeem survey surveyModal Talent
  termsAndConditionsScreen travelMain travelTermsAndConditions tripDetails tripReservation
  tripReservationDetails validateNumber validationScreenCard velkoraAboutScreen
  velkoraAddFamilyMemberScreen VelkoraCollectPointsScreen velkoraFamilyMembersScreen
  VelkoraFeaturedScreen velkoraLogScreen velkoraOffersScreen velkoraPartnersScreen
  velkoraTrophiesDetails VerifySportsFamilyScreen walletTransactions welcomeScreen
  wheelTermsScreen wifiPackageListScreen wifiServices wifiTutorialScreen`;

/** They open with these. */
const OPEN_WITH = {
  renewalScreen: 'backPage',
  oldRenewalScreen: 'backPage',
  AcademyReservationScreen: 'membershipId academyId',
  SRSPaymentScreen: 'memberId reservationId',
  velkoraOfferDetailsScreen: 'id offerType',
  velkoraPartnerBranchesScreen: 'id',
  velkoraFeaturedDetails: 'id',
  ETicketingAddVisitorsOptionsScreen: 'ticketRequestId numberOfTicket',
  ETicketingReservationDetailsScreen: 'reservationId',
  branchDetails: 'id',
  restaurantsList: 'id isSearching',
  restaurantDetails: 'id',
  menuItemsDetailsScreen: 'itemId',
  menuItemDetailsScreen: 'itemId',
  redirectScannedQRScreen: 'id fromDeepLink',
  PreviouslyRatedFacility: 'id',
  leadWheelOfFortuneScreen: 'id',
  wheelOfFortuneScreen: 'id fromRenewal fromETicketingList',
  wofNewScreen: 'id fromRenewal fromETicketingList',
  articleDetails: 'id',
};

/** Later steps of a road, and results: the link leads to where the road begins. */
const LEAD_TO = {
  validateNumber: 'verifyNumber',
  login: 'updatePhoneNumberScreenVerification',
  LoginLeadScreen: 'VerificationLeadForm',
  addMembership: `limitedChangeNumberScreen chooseRegistrationMethodScreen phoneNumber smsVerification register`,
  forgotpassword: `chooseForgotPassMethod SMSForgotPassVerification resetPassword successfulPasswordReset`,
  oldRenewalScreen: `fawryPaymentScreen payWithPaymob paymentCheckoutScreen renewalPaymentOptionsScreen pointsPayment SrsPointsSmsVerificationScreen`,
  renewalScreen: `newPaymentCheckoutScreen paymentServiceERP`,
  SrsNewHomeScreen: 'clubs',
  academies: 'academyDetailsNew',
  AddSportScreen: 'acadmiesRequestInfo',
  AddPlayerScreen: 'AddPlayerOTPScreen',
  SportsReservations: `AcademyScheduleScreen AcademyReservationForm validationScreen academyReservationDetailsScreen sportReservationPayCashScreen sportReservationPayWithFawry sportsReservationpayWithPoints ReservationPointsSmsVerificationScreen SrsPayWithPaymob SrsZentaroSkills SrsZentaro`,
  travelMain: 'paymentMessageScreen',
  campusMain: 'paymentCampsMessageScreen',
  ETicketingReservationsScreen: 'ETicketingPayWithFawry',
  ETicketingBundlesListScreen: 'ETicketingPaymentOptions',
  contactUs: 'customerServiceUnavailable',
  surveyModal: 'surveySubmittedModal',
  NotificationsList: 'adNotificationScreen',
  referalIntro: 'referralGift',
  ratingFacilityIntroScreen: 'facilitiesGroupScreen ratingFacility',
};

/** Filled by the app, or words of the club. */
const OPEN_NOTHING = `
  chooseYourComplaintScreen dropdownOptions ETicketingFailureScreen
  ETicketingSuccessScreen failureScreen FawryPayment forceUpdateScreen imageView
  LimitedUserKYCApplicationError mPesaPaymentSuccessScreen pickerScreen requestSubmitted
  splash successedScreen suspendedUser TVKVerifyScreen updatePhoneNumberScreen webViewScreen`;

const words = (text: string) => text.trim().split(/\s+/);

interface Opened {
  name: string;
  params?: { screen?: string; params?: object };
  routes?: { state?: { routes: Opened[] } }[];
}

/** The screen that a member sees who follows a stranger's link, with the names of what it brought. */
function follow(name: string): string {
  const { countries, needs } = configOf(name)!;
  let seen = 'nothing';
  navigationStore.setTabs(['SrsNewHomeScreen', 'Home', 'Offers', 'Menu'], countries[0]);
  navigationStore.setRef({
    isReady: () => true,
    getRootState: () => ({ routes: [{ name: 'main' }] }),
    getCurrentRoute: () => ({ name: 'Home' }),
    dispatch({ payload }: { payload: Opened }) {
      const { name: opened, params } = payload.routes?.[0].state?.routes[0] ?? payload;
      const brought = Object.keys((params?.screen ? params.params : params) ?? {});
      seen = [params?.screen ?? opened, ...brought].join(' ');
    },
  } as never);
  const ids = Object.keys({ ...needs?.params, ...needs?.optional }).map(key => [key, '7']);
  const query = new URLSearchParams({ ...Object.fromEntries(ids), ...BAIT });
  navigateToDeepLink(`Tavrosa://${name}?${query}`);
  return seen;
}

/** Whoever adds a route says here what anybody's link does there. */
test('anybody’s link does what is written above, for every route', () => {
  memberStore.isLoggedIn = true;
  const expected = [
    ...words(OPEN).map(name => [name, name]),
    ...Object.entries(OPEN_WITH).map(([name, params]) => [name, `${name} ${params}`]),
    ...Object.entries(LEAD_TO).flatMap(([first, names]) => words(names).map(name => [name, first])),
    ...words(OPEN_NOTHING).map(name => [name, 'nothing']),
  ];
  expect(Object.fromEntries(routes.map(name => [name, follow(name)]))).toEqual(
    Object.fromEntries(expected),
  );
});

import { Countries } from '../enums';

/** The names and values that the analytics reports are built on; their spelling is fixed. */
export enum UserProperties {
  IS_MEMBER = 'is_member',
  COUNTRY = 'country',
}

export enum UserPropertyValues {
  TRUE = 'true',
  FALSE = 'false',
  EGYPT = 'EG',
  KENYA = 'KE',
  MAURITIUS = 'MU',
}

export const mapUserPropertyValuesCountries: Record<Countries, UserPropertyValues> = {
  [Countries.EGYPT]: UserPropertyValues.EGYPT,
  [Countries.KENYA]: UserPropertyValues.KENYA,
  [Countries.MAURITIUS]: UserPropertyValues.MAURITIUS,
};

/** Screens of the screen-view events, and the `source` of events and of navigation. */
export const ScreenNames = {
  Login_Screen: 'login',
  AUTH_INTRO: 'auth_intro',
  CLUBS_CAPACITY_SETTINGS: 'clubs_capacity_screen',
  SIDE_MENU: 'side_menu',
  LOGOUT_MODAL: 'logout',
  CUSTOMER_SERVICE_UNAVAILABLE_MODAL: 'customer_service_unavailable',
  SPLASH: 'splash',
  CLUBS_CAPACITY_SCREEN: 'club_capacity_screen',
  Home_Screen: 'homepage',
  BRANCHES_LIST_SCREEN: 'clubs_list',
  ACADEMIES_List_Screen: 'academies_list',
  Articles_List_Screen: 'news_list',
  Gallery_Screen: 'gallery_list',
  REFFERALS_SCREEN: 'referrals_page',
  CONTACT_US_SCREEN: 'call_request_form',
  VELKORA_HOME: 'velkora_home',
  VELKORA_TRANSACTIONS: 'velkora_transactions',
  OTHER_BENFITS_SCREEN: 'OTHER_BENFITS_SCREEN',
  VELKORA_FEATURED_DETAILS: 'velkora_feature',
  Velkora_Offer_Detail_Screen: 'velkora_offer',
  Velkora_Offer_redeem_Screen: 'velkora_offer_redeem',
  Velkora_Partner_Details: 'velkora_partner',
  Academy_Details_Screen: 'academy_details',
  ACADEMIES_HOME_CARDS: 'academies_home_card',
  Regestration_Screen: 'registration',
  forgot_Password_Screen: 'forgot_password',
  Branch_Details_Screen: 'club_details',
  SRS_Screen: 'club_details',
  SETTINGS_SCREEN: 'settings',
  MEMBERSHIP_RENEWAL: 'membership_renewal',
  CHANGE_COUNTRY: 'change_country',
  CHANGE_PASSWORD_SCREEN: 'change_password_screen',
  SUSPENDED_ACCOUNT: 'SUSPENDED_ACCOUNT',
  CALENDAR: 'calendar',
  LIMITED_ACCESS_USER: 'limited_access_user',
  FACILITY_RATING: 'facility_rating',
  FRESH_CHAT: 'fresh_chat',
  RELEASE_NOTES_SCREEN: 'RELEASE_NOTES_SCREEN',
  TERMS_AND_CONDITIONS: 'TERMS_AND_CONDITIONS',
} as const;

export enum FormName {
  LOGIN_FORM = 'login',
  REGISTRATION_FORM = 'registration',
  CONTACT_US_FORM = 'call_request',
  REFERRAL = 'referral',
  PHONE_VERIFICATION = 'phone_sms_verification',
}

export enum Cards {
  SPORTS_AD = 'sports_ad',
  BILL_PAY_BUTTON = 'renewal_bill_pay_now',
  POINTS_PAYMENT_CONTINUED = 'renewal_points_payment_confirm',
}

export enum Requests {
  CLUB_LOCATION = 'club_location',
  MEMBERSHIP_VERIFICATION = 'membership_verification',
}

export enum Modals {
  EVENT_DETAILS = 'event_details_modal',
}

export enum SharedEntities {
  BRANCH = 'club',
}

export enum PaymentEntity {
  RENEWALS = 'renewal',
}

export enum PaymentMethods {
  FAWRY = 'fawry',
  VELKORA_POINTS = 'velkora_family_points',
  CASH_ON_DELIVERY = 'cash_on_delivery',
  PAY_WITH_PAYMOB = 'pay_with_paymob',
}

export enum codeVerifiableItems {
  POINTS_PAYMENT_VERIFICATION = 'points_payment',
}

export enum OperationResponses {
  SUCCESS = 'success',
  FAILURE = 'failure',
}

import { Platform } from 'react-native';

import * as app from '@/platform/app.json';

/**
 * The build's settings. Each can be set in the environment as `EXPO_PUBLIC_<name>`; without any, the
 * app talks to the backend of this repository.
 */
const pageOrigin = Platform.OS === 'web' ? globalThis.location?.origin : undefined;
const localBackend = process.env.EXPO_PUBLIC_BACKEND_URL ?? pageOrigin ?? 'http://localhost:8080';

// Without a club's server there is only the backend of this repository, which has every feature.
const allFeatures = process.env.EXPO_PUBLIC_SERVER_URL === undefined ? 'enabled' : 'disabled';

// The bundler puts the values in only where `process.env.EXPO_PUBLIC_…` is written out.
export const config = {
  ENV_TYPE: process.env.EXPO_PUBLIC_ENV_TYPE ?? 'development',

  SERVER_URL: process.env.EXPO_PUBLIC_SERVER_URL ?? `${localBackend}/main`,
  STATIC_TEXT_SERVER_URL: process.env.EXPO_PUBLIC_STATIC_TEXT_SERVER_URL ?? `${localBackend}/main`,
  APIC_SERVER_URL: process.env.EXPO_PUBLIC_APIC_SERVER_URL ?? `${localBackend}/apic`,
  TV_SERVER_URL: process.env.EXPO_PUBLIC_TV_SERVER_URL ?? `${localBackend}/tv`,
  SRS_NEW_SERVER_URL: process.env.EXPO_PUBLIC_SRS_NEW_SERVER_URL ?? `${localBackend}/srs`,
  ERP_SERVER_URL: process.env.EXPO_PUBLIC_ERP_SERVER_URL ?? `${localBackend}/erp`,
  SHIPING_SERVER_URL: process.env.EXPO_PUBLIC_SHIPING_SERVER_URL ?? `${localBackend}/shipping`,
  MDB_APIC_SERVER_URL: process.env.EXPO_PUBLIC_MDB_APIC_SERVER_URL ?? `${localBackend}/mdb`,
  TV_URL: process.env.EXPO_PUBLIC_TV_URL ?? `${localBackend}/content`,
  /** A film that invites to the academies; none is shown when it is empty. */
  INTRO_VIDEO_URL:
    process.env.EXPO_PUBLIC_INTRO_VIDEO_URL ?? `${localBackend}/content/media/academies-intro.mp4`,
  DASHBOARD_URL: process.env.EXPO_PUBLIC_DASHBOARD_URL ?? `${localBackend}/pages/dashboard`,
  IPSTACK_BASE_URL: process.env.EXPO_PUBLIC_IPSTACK_BASE_URL ?? `${localBackend}/geolocation`,
  /** A service that shows a document, given by its address, as a web page. */
  DOCUMENT_VIEWER_URL:
    process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL ?? `${localBackend}/pages/viewer`,
  /** The service that draws a place on a map, and the key that it asks for. */
  STATIC_MAP_URL: process.env.EXPO_PUBLIC_STATIC_MAP_URL ?? `${localBackend}/content`,
  GOOGLE_MAP_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAP_API_KEY ?? 'local',
  HOT_UPDATER_SUPABASE_URL: process.env.EXPO_PUBLIC_HOT_UPDATER_SUPABASE_URL ?? '',
  TAVROSA_KYC_URL: process.env.EXPO_PUBLIC_TAVROSA_KYC_URL ?? `${localBackend}/pages/kyc`,

  /** Pages of the club's that show inside the app: the wheel of fortune, live scores, the fans' app. */
  WHEEL_OF_FORTUNE_URL:
    process.env.EXPO_PUBLIC_WHEEL_OF_FORTUNE_URL ?? `${localBackend}/pages/wheel`,
  LIVE_SCOORING_URL: process.env.EXPO_PUBLIC_LIVE_SCOORING_URL ?? `${localBackend}/pages/scores`,
  BRELIO_APP_SERVER_URL:
    process.env.EXPO_PUBLIC_BRELIO_APP_SERVER_URL ?? `${localBackend}/pages/fans`,
  BRELIO_APP_ID: process.env.EXPO_PUBLIC_BRELIO_APP_ID ?? 'tavrosa',

  /** The base of the page that holds the card provider's plug-in, the plug-in, and where it leads back. */
  FAWRY_SERVER_URL: process.env.EXPO_PUBLIC_FAWRY_SERVER_URL ?? `${localBackend}/pages/fawry`,
  FAWRY_PLUGIN_URL:
    process.env.EXPO_PUBLIC_FAWRY_PLUGIN_URL ?? `${localBackend}/pages/fawry/plugin.js`,
  FAWRY_CHECKOUT_RETURN_URL:
    process.env.EXPO_PUBLIC_FAWRY_CHECKOUT_RETURN_URL ?? `${localBackend}/pages/fawry/return`,
  FAWRY_LOGO_URL: process.env.EXPO_PUBLIC_FAWRY_LOGO_URL ?? `${localBackend}/pages/fawry/logo.svg`,
  FAWRY_MERCHANT_CODE_FOR_00100_USERS:
    process.env.EXPO_PUBLIC_FAWRY_MERCHANT_CODE_FOR_00100_USERS ?? 'local-100',
  FAWRY_MERCHANT_CODE_FOR_00400_USERS:
    process.env.EXPO_PUBLIC_FAWRY_MERCHANT_CODE_FOR_00400_USERS ?? 'local-400',
  FAWRY_WIFI_PACKAGES_MERCHANT_CODE:
    process.env.EXPO_PUBLIC_FAWRY_WIFI_PACKAGES_MERCHANT_CODE ?? 'local-wifi',
  FAWRY_MARIVEL_PRODUCT_ID: process.env.EXPO_PUBLIC_FAWRY_MARIVEL_PRODUCT_ID ?? 'membership',

  TV_SERVER_USERNAME: process.env.EXPO_PUBLIC_TV_SERVER_USERNAME ?? 'app',
  TV_SERVER_PASSWORD: process.env.EXPO_PUBLIC_TV_SERVER_PASSWORD ?? 'local',
  TV_SERVER_GRANT: process.env.EXPO_PUBLIC_TV_SERVER_GRANT ?? 'password',
  ACCESS_CONTROL_LOGIN_ID: process.env.EXPO_PUBLIC_ACCESS_CONTROL_LOGIN_ID ?? 'app',
  ACCESS_CONTROL_LOGIN_PASSWORD: process.env.EXPO_PUBLIC_ACCESS_CONTROL_LOGIN_PASSWORD ?? 'local',
  SHIPING_API_EMAIL: process.env.EXPO_PUBLIC_SHIPING_API_EMAIL ?? 'app',
  SHIPING_API_PASSWORD: process.env.EXPO_PUBLIC_SHIPING_API_PASSWORD ?? 'local',
  TAVROSA_ACCESS_CONTROL_USERNAME: process.env.EXPO_PUBLIC_TAVROSA_ACCESS_CONTROL_USERNAME ?? 'app',
  TAVROSA_ACCESS_CONTROL_PASSWORD:
    process.env.EXPO_PUBLIC_TAVROSA_ACCESS_CONTROL_PASSWORD ?? 'local',
  TELEMETRY_INSTRUMENTATION_KEY: process.env.EXPO_PUBLIC_TELEMETRY_INSTRUMENTATION_KEY ?? '',

  /** Hosts whose addresses under `/linking` open the app's screens, separated by commas. */
  LINK_HOSTS: process.env.EXPO_PUBLIC_LINK_HOSTS ?? app.linkHosts,
  /** Hosts whose pages a link may show inside the app, separated by commas. */
  LINKED_PAGE_HOSTS: process.env.EXPO_PUBLIC_LINKED_PAGE_HOSTS ?? 'www.tavrosa.example',
  ATTRIBUTION_KEY: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? '',
  ATTRIBUTION_DOMAINS: process.env.EXPO_PUBLIC_ATTRIBUTION_DOMAINS ?? '',
  FRESH_CHAT_APP_ID: process.env.EXPO_PUBLIC_FRESH_CHAT_APP_ID ?? 'app',
  FRESH_CHAT_APP_KEY: process.env.EXPO_PUBLIC_FRESH_CHAT_APP_KEY ?? 'local',
  /** The chat service of the browser; the phones' own kit knows its own. */
  FRESH_CHAT_SERVER: process.env.EXPO_PUBLIC_FRESH_CHAT_SERVER ?? `${localBackend}/chat`,
  CUSTOMER_SERVICE_EMAIL:
    process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_EMAIL ?? 'support@tavrosa.example',
  ANDROID_PACKAGE: process.env.EXPO_PUBLIC_ANDROID_PACKAGE ?? app.packageName,
  APPLE_APP_ID: process.env.EXPO_PUBLIC_APPLE_APP_ID ?? '',
  APPLE_STORE_URL: process.env.EXPO_PUBLIC_APPLE_STORE_URL ?? `${localBackend}/pages/store`,

  /** Where members collect their cards, as the club's systems spell it; any other is the first one. */
  CARD_BRANCHES:
    process.env.EXPO_PUBLIC_CARD_BRANCHES ??
    'Tavrosa Zamalek, تافروسا الزمالك, Tavrosa New Cairo, تافروسا القاهرة الجديدة, Tavrosa Alexandria, تافروسا الإسكندرية, Tavrosa Nairobi, تافروسا نيروبي, Tavrosa Port Louis, تافروسا بورت لويس',

  /** The push topic of each branch's news, and the branch's number in the club's own systems. */
  BRANCH_TOPICS:
    process.env.EXPO_PUBLIC_BRANCH_TOPICS ??
    'FAVORITE_BRANCH_ALEXANDRIA 0, FAVORITE_BRANCH_GIZA 1, FAVORITE_BRANCH_MAADI 2, FAVORITE_BRANCH_ZAMALEK 3, FAVORITE_BRANCH_NEW_CAIRO_1 4, FAVORITE_BRANCH_NEW_CAIRO_2 5, FAVORITE_BRANCH_NAIROBI 6, FAVORITE_BRANCH_PORT_LOUIS 7, FAVORITE_BRANCH_HURGHADA 9',
  /** How the gallery is asked for one category's pictures; without it there is no choice of them. */
  GALLERY_CATEGORY_KEY: process.env.EXPO_PUBLIC_GALLERY_CATEGORY_KEY ?? 'categoryId',

  /** The columns of the grid on which the server lays out screens; its content is made for them. */
  GRID_COLUMN_COUNT: process.env.EXPO_PUBLIC_GRID_COLUMN_COUNT ?? '24',

  LIMITED_USER_DAYS_LIMIT: process.env.EXPO_PUBLIC_LIMITED_USER_DAYS_LIMIT ?? '30',
  LIMITED_USER_DAYS_LIMIT_EXTENDED:
    process.env.EXPO_PUBLIC_LIMITED_USER_DAYS_LIMIT_EXTENDED ?? '60',
  LIMITED_USER_DAYS_LIMIT_REQUEST_RESENT:
    process.env.EXPO_PUBLIC_LIMITED_USER_DAYS_LIMIT_REQUEST_RESENT ?? '14',

  SWITCH_THEME: process.env.EXPO_PUBLIC_SWITCH_THEME ?? allFeatures,
  ON_BOARDING_SCREEN: process.env.EXPO_PUBLIC_ON_BOARDING_SCREEN ?? allFeatures,
  WIFI_SERVICES_FEATURE: process.env.EXPO_PUBLIC_WIFI_SERVICES_FEATURE ?? allFeatures,
  RESTAURANTS_SERVICES_FEATURE: process.env.EXPO_PUBLIC_RESTAURANTS_SERVICES_FEATURE ?? allFeatures,
  RATING_FACILLITIES_FEATURE: process.env.EXPO_PUBLIC_RATING_FACILLITIES_FEATURE ?? allFeatures,
  POINTS_PAYMENT_FEATURE: process.env.EXPO_PUBLIC_POINTS_PAYMENT_FEATURE ?? allFeatures,
  PAYMOB_FEATURE: process.env.EXPO_PUBLIC_PAYMOB_FEATURE ?? allFeatures,
  KENYA_RENEWAL_FEATURE: process.env.EXPO_PUBLIC_KENYA_RENEWAL_FEATURE ?? allFeatures,
  STORE_FEATURE: process.env.EXPO_PUBLIC_STORE_FEATURE ?? allFeatures,
  SRS_FEATURE: process.env.EXPO_PUBLIC_SRS_FEATURE ?? allFeatures,
};

/** What a setting names, separated by commas. */
export const valuesIn = (setting: string): string[] =>
  setting
    .split(',')
    .map(entry => entry.trim())
    .filter(Boolean);

const ADDRESSES = Object.keys(config).filter(key =>
  key.endsWith('_URL'),
) as (keyof typeof config)[];

/** Every other service can be left out on purpose, by an empty address. */
const NEEDED = ['SERVER_URL', 'STATIC_TEXT_SERVER_URL'];

const LOCAL = /^https?:\/\/(localhost|127\.0\.0\.1)\b/;

/** What is wrong with the settings, one sentence each; empty when the app can start. */
export const configurationFaults = (settings = config): string[] =>
  ADDRESSES.flatMap(key => {
    const address = settings[key];
    if (address === '' && !NEEDED.includes(key)) return [];
    if (!/^https?:\/\/[^/]+/.test(address)) {
      return [`EXPO_PUBLIC_${key} is not a web address: "${address}"`];
    }
    return settings.ENV_TYPE === 'production' && LOCAL.test(address)
      ? [`EXPO_PUBLIC_${key} is missing: members can’t reach "${address}"`]
      : [];
  });

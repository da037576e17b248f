import path from 'node:path';

import type { ExpoConfig } from 'expo/config';

import settings from './scripts/settings';
import * as app from './src/platform/app.json';

/**
 * What the phones need to know of the app before its scripts run. The keys of outside services and the
 * files that they hand out come from the environment (paths count from this folder); a service
 * without them stays out of the build.
 */
const env: Record<string, string | undefined> = settings;

// Files of the push, analytics and crash-reporting service.
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST } = env;
// The social app-events service.
const { APP_EVENTS_ID = '0', APP_EVENTS_CLIENT_TOKEN = '0' } = env;
// The stores take each number once, and builds for iPhones from a team of theirs.
const { BUILD_NUMBER = '1', APPLE_TEAM_ID } = env;
// Script updates are taken only when signed with the key that belongs to this certificate.
const { UPDATE_CERTIFICATE, UPDATE_KEY_ID = 'main' } = env;

// These the scripts know too.
const updateServer = env.EXPO_PUBLIC_HOT_UPDATER_SUPABASE_URL;
const attributionKey = env.EXPO_PUBLIC_ATTRIBUTION_KEY;
const packageName = env.EXPO_PUBLIC_ANDROID_PACKAGE ?? app.packageName;
const hostsIn = (domains: string) =>
  [...new Set(domains.split(',').map(domain => domain.trim().split('/')[0]))].filter(Boolean);
const linkHosts = hostsIn(env.EXPO_PUBLIC_LINK_HOSTS ?? app.linkHosts);
// The attribution service knows the club's own hosts too, which have more than links.
const attributionHosts = hostsIn(env.EXPO_PUBLIC_ATTRIBUTION_DOMAINS ?? '').filter(
  host => !linkHosts.includes(host),
);

if (updateServer && !UPDATE_CERTIFICATE) {
  throw new Error('UPDATE_CERTIFICATE is missing: the app would run updates from anybody.');
}

const OPEN_SANS = 'node_modules/@expo-google-fonts/open-sans';

const REASONS = {
  camera: 'Tavrosa uses the camera to scan codes and to take your profile picture.',
  photos: 'Tavrosa lets you choose pictures from your library for your profile and your requests.',
  savedPhotos: 'Tavrosa saves the codes that you keep, such as an invitation, to your library.',
  contacts: 'Tavrosa lets you pick the people whom you invite or book for from your contacts.',
  location: 'Pages that open inside Tavrosa, such as maps, can show where you are.',
  tracking: 'Tavrosa uses this to learn which of its invitations brought you here.',
};

const ARABIC = {
  CFBundleDisplayName: 'تافروسا',
  NSCameraUsageDescription: 'يستخدم تافروسا الكاميرا لمسح الرموز والتقاط صورة ملفك الشخصي.',
  NSPhotoLibraryUsageDescription: 'يتيح لك تافروسا اختيار الصور من مكتبتك لملفك الشخصي وطلباتك.',
  NSPhotoLibraryAddUsageDescription:
    'يحفظ تافروسا في مكتبة صورك الرموز التي تحتفظ بها، كرمز الدعوة.',
  NSContactsUsageDescription: 'يتيح لك تافروسا اختيار من تدعوهم أو تحجز لهم من جهات اتصالك.',
  NSLocationWhenInUseUsageDescription:
    'يمكن للصفحات التي تُفتح داخل تافروسا، كالخرائط، أن تعرض مكانك.',
  NSUserTrackingUsageDescription: 'يستخدم تافروسا ذلك لمعرفة الدعوة التي أوصلتك إلينا.',
};

type IntentFilter = NonNullable<NonNullable<ExpoConfig['android']>['intentFilters']>[number];

const linksTo = (data: IntentFilter['data']): IntentFilter => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data,
});

const services: ExpoConfig['plugins'] = [];
if (GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST) {
  services.push(
    '@react-native-firebase/app',
    // After `expo-notifications`: both want a word on the colour of notifications.
    '@react-native-firebase/messaging',
    '@react-native-firebase/crashlytics',
  );
}
if (attributionKey) {
  services.push('react-native-appsflyer', [
    'expo-tracking-transparency',
    { userTrackingPermission: REASONS.tracking },
  ]);
}

const config: ExpoConfig = {
  name: app.name,
  slug: 'tavrosa',
  // Android tells the two apart, and some browsers write every scheme small.
  scheme: ['Tavrosa', 'tavrosa'],
  version: app.version,
  runtimeVersion: { policy: 'appVersion' },
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  backgroundColor: '#000000',
  icon: './src/assets/app/icon.png',
  locales: { ar: { ios: ARABIC, android: { app_name: ARABIC.CFBundleDisplayName } } },
  updates: updateServer
    ? {
        url: `${updateServer}/functions/v1/update-server`,
        // Expo takes none but a path from here.
        codeSigningCertificate: path.relative('', UPDATE_CERTIFICATE!),
        codeSigningMetadata: { keyid: UPDATE_KEY_ID, alg: 'rsa-v1_5-sha256' },
        // The app asks for updates itself, since a forced one has to run at once.
        checkAutomatically: 'NEVER',
      }
    : { enabled: false },
  ios: {
    bundleIdentifier: packageName,
    // The screens are drawn for phones.
    supportsTablet: false,
    buildNumber: BUILD_NUMBER,
    appleTeamId: APPLE_TEAM_ID,
    googleServicesFile: GOOGLE_SERVICE_INFO_PLIST,
    associatedDomains: [...linkHosts, ...attributionHosts].map(host => `applinks:${host}`),
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      ITSAppUsesNonExemptEncryption: false,
      NSAppTransportSecurity: {
        NSAllowsLocalNetworking: true,
        // Pictures in the fans' app may come by plain http.
        NSAllowsArbitraryLoadsInWebContent: true,
      },
      NSPhotoLibraryAddUsageDescription: REASONS.savedPhotos,
      // Or the app can't tell which of these are installed.
      LSApplicationQueriesSchemes: ['comgooglemaps', 'waze'],
    },
  },
  android: {
    package: packageName,
    googleServicesFile: GOOGLE_SERVICES_JSON,
    versionCode: Number(BUILD_NUMBER),
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      // Only a developer's build ever draws above other apps.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      backgroundColor: '#FDD72F',
    },
    intentFilters: [
      linksTo(linkHosts.map(host => ({ scheme: 'https', host, pathPrefix: '/linking' }))),
      ...(attributionHosts.length
        ? [linksTo(attributionHosts.map(host => ({ scheme: 'https', host })))]
        : []),
    ],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-splash-screen',
      {
        image: './src/assets/app/splash.png',
        imageWidth: 260,
        backgroundColor: '#000000',
        // Android cuts a circle of 192 out of it, and the name's ends with a wider one.
        android: { imageWidth: 190 },
      },
    ],
    // Android finds bold letters only in families that are known before the start.
    [
      'expo-font',
      {
        android: {
          fonts: [
            {
              fontFamily: 'OpenSans-Regular',
              fontDefinitions: [
                { path: `${OPEN_SANS}/400Regular/OpenSans_400Regular.ttf`, weight: 400 },
                { path: `${OPEN_SANS}/700Bold/OpenSans_700Bold.ttf`, weight: 700 },
              ],
            },
          ],
        },
      },
    ],
    // Nothing on direction here: it would undo the person's choice at every start.
    ['expo-localization', { supportedLocales: ['en', 'ar'] }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-camera', { cameraPermission: REASONS.camera, microphonePermission: false }],
    [
      'expo-image-picker',
      {
        photosPermission: REASONS.photos,
        cameraPermission: REASONS.camera,
        microphonePermission: false,
      },
    ],
    ['expo-contacts', { contactsPermission: REASONS.contacts }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: REASONS.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-notifications',
      {
        icon: './src/assets/app/notification.png',
        color: '#FDD72F',
        enableBackgroundRemoteNotifications: true,
      },
    ],
    './scripts/withQrPages',
    './scripts/withStoreBuilds',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-system-ui',
    'expo-video',
    'expo-web-browser',
    '@react-native-community/datetimepicker',
    // The push service's libraries for iPhones come as static frameworks only.
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          // From Xcode 27 on an app without it ends at its start.
          enableSceneSupport: true,
          // As frameworks they would not compile with React Native's headers.
          forceStaticLinking: [
            'RNFBApp',
            'RNFBAnalytics',
            'RNFBCrashlytics',
            'RNFBInAppMessaging',
            'RNFBMessaging',
            'react-native-appsflyer',
            'RNFreshchatSDK',
          ],
        },
        android: {
          // The same two as for iPhones: pictures by plain http, and which apps are installed.
          usesCleartextTraffic: true,
          manifestQueries: {
            package: ['com.google.android.apps.maps', 'com.waze'],
            // Web pages in the app ask before they hand over a number or an e-mail address.
            intent: ['tel', 'mailto'].map(scheme => ({ action: 'VIEW', data: { scheme } })),
          },
        },
      },
    ],
    // An iPhone starts this service's kit at once, and the kit insists on an id.
    [
      'react-native-fbsdk-next',
      {
        appID: APP_EVENTS_ID,
        clientToken: APP_EVENTS_CLIENT_TOKEN,
        displayName: 'Tavrosa',
        scheme: `fb${APP_EVENTS_ID}`,
      },
    ],
    ...services,
  ],
};

export default config;

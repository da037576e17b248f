import type { ExpoConfig } from 'expo/config';

import * as app from './src/platform/app.json';

/**
 * What the phones need to know of the app before its scripts run. The keys of outside services and the
 * files that they hand out come from the environment (paths count from this folder); a service
 * without them stays out of the build.
 */
const env: Record<string, string | undefined> = process.env;

// Files of the push, analytics and crash-reporting service.
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST } = env;
// The social app-events service.
const { APP_EVENTS_ID = '0', APP_EVENTS_CLIENT_TOKEN = '0' } = env;
// Script updates are taken only when signed with the key that belongs to this certificate.
const { UPDATE_CERTIFICATE, UPDATE_KEY_ID = 'main' } = env;

// These the scripts know too.
const updateServer = env.EXPO_PUBLIC_HOT_UPDATER_SUPABASE_URL;
const attributionKey = env.EXPO_PUBLIC_ATTRIBUTION_KEY;
const packageName = env.EXPO_PUBLIC_ANDROID_PACKAGE ?? app.packageName;
const linkHosts = (env.EXPO_PUBLIC_LINK_HOSTS ?? app.linkHosts).split(',').filter(Boolean);

if (updateServer && !UPDATE_CERTIFICATE) {
  throw new Error('UPDATE_CERTIFICATE is missing: the app would run updates from anybody.');
}

const OPEN_SANS = 'node_modules/@expo-google-fonts/open-sans';

const REASONS = {
  camera: 'Tavrosa uses the camera to scan codes and to take your profile picture.',
  photos: 'Tavrosa lets you choose pictures from your library for your profile and your requests.',
  contacts: 'Tavrosa lets you pick the people whom you invite or book for from your contacts.',
  location: 'Tavrosa uses your location to show the clubs near you.',
  tracking: 'Tavrosa uses this to learn which of its invitations brought you here.',
};

const ARABIC = {
  CFBundleDisplayName: 'تافروسا',
  NSCameraUsageDescription: 'يستخدم تافروسا الكاميرا لمسح الرموز والتقاط صورة ملفك الشخصي.',
  NSPhotoLibraryUsageDescription: 'يتيح لك تافروسا اختيار الصور من مكتبتك لملفك الشخصي وطلباتك.',
  NSContactsUsageDescription: 'يتيح لك تافروسا اختيار من تدعوهم أو تحجز لهم من جهات اتصالك.',
  NSLocationWhenInUseUsageDescription: 'يستخدم تافروسا موقعك لعرض الأندية القريبة منك.',
  NSLocationAlwaysAndWhenInUseUsageDescription: 'يستخدم تافروسا موقعك لعرض الأندية القريبة منك.',
  NSUserTrackingUsageDescription: 'يستخدم تافروسا ذلك لمعرفة الدعوة التي أوصلتك إلينا.',
};

const services: ExpoConfig['plugins'] = [];
if (GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST) {
  services.push('@react-native-firebase/app', '@react-native-firebase/crashlytics');
}
if (attributionKey) services.push('react-native-appsflyer');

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
        codeSigningCertificate: UPDATE_CERTIFICATE,
        codeSigningMetadata: { keyid: UPDATE_KEY_ID, alg: 'rsa-v1_5-sha256' },
        // The app asks for updates itself, since a forced one has to run at once.
        checkAutomatically: 'NEVER',
      }
    : { enabled: false },
  ios: {
    bundleIdentifier: packageName,
    supportsTablet: true,
    googleServicesFile: GOOGLE_SERVICE_INFO_PLIST,
    associatedDomains: linkHosts.map(host => `applinks:${host}`),
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      ITSAppUsesNonExemptEncryption: false,
      NSUserTrackingUsageDescription: REASONS.tracking,
      // Or the app can't tell which of these are installed.
      LSApplicationQueriesSchemes: ['comgooglemaps', 'waze'],
    },
  },
  android: {
    package: packageName,
    googleServicesFile: GOOGLE_SERVICES_JSON,
    blockedPermissions: ['android.permission.WRITE_CONTACTS'],
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      backgroundColor: '#FDD72F',
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts.map(host => ({ scheme: 'https', host, pathPrefix: '/linking' })),
      },
    ],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './src/assets/app/splash.png', imageWidth: 260, backgroundColor: '#000000' },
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
        locationAlwaysPermission: REASONS.location,
        locationAlwaysAndWhenInUsePermission: REASONS.location,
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
          forceStaticLinking: [
            'RNFBApp',
            'RNFBAnalytics',
            'RNFBCrashlytics',
            'RNFBInAppMessaging',
            'RNFBMessaging',
          ],
        },
        android: {
          // The same for Android.
          manifestQueries: {
            package: ['com.google.android.apps.maps', 'com.waze'],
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

/**
 * Lets the phones' code run in Node: stand-ins for the native parts under it, and only for those that
 * the platform truly has. The packages' own scripts run as they do on a phone.
 */
const NativeModules = require('react-native/Libraries/BatchedBridge/NativeModules').default;
const { Platform } = require('react-native');

const isAndroid = Platform.OS === 'android';
process.env.PHONE_LANG = process.env[`LANG_${Platform.OS}`] ?? 'en';
const nothing = () => {};
const later = value => async () => value;

/** What the tests look into. */
const phone = { secrets: new Map(), told: [], refusesCamera: false, awaitsMessage: false };
globalThis.phone = phone;

// --- The engine --------------------------------------------------------------------------------------

// Node reads dates in many more forms than the phones' engine, which is sure of the ISO form only.
const ISO = /^[+-]?\d{4,6}(-\d\d(-\d\d(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?)?)?$/;
function checkDate(text) {
  if (typeof text !== 'string' || !text || ISO.test(text)) return;
  const caller = new Error().stack
    .split('\n')
    .find(line => /^(?!.*node_modules).*\/src\//.test(line));
  if (caller) console.error(`A date in a form of its own: "${text}" ${caller.trim()}`);
}
globalThis.Date = new Proxy(Date, {
  construct(target, given, made) {
    if (given.length === 1) checkDate(given[0]);
    return Reflect.construct(target, given, made);
  },
});

// The phone's own classes instead of Node's, once somebody needs them.
for (const [name, load] of Object.entries({
  XMLHttpRequest: () => require('react-native/Libraries/Network/XMLHttpRequest').default,
  FormData: () => require('react-native/Libraries/Network/FormData').default,
  Blob: () => require('react-native/Libraries/Blob/Blob').default,
})) {
  let loaded;
  Object.defineProperty(globalThis, name, {
    configurable: true,
    get: () => (loaded ??= load()),
    set: value => (loaded = value),
  });
}

// Expo's `fetch` has a native part of its own; Node's does for it. The one address outside is that by
// which an iPhone finds out whether the internet can be reached.
const nodeFetch = globalThis.originalfetch;
Object.defineProperty(globalThis, 'fetch', {
  configurable: true,
  writable: true,
  value: (address, options) =>
    String(address).endsWith('/generate_204')
      ? new Promise(resolve => setTimeout(resolve, 150, { status: 204 }))
      : nodeFetch(address, options),
});
for (const name of ['crypto', 'BroadcastChannel', 'Crypto', 'CryptoKey', 'SubtleCrypto']) {
  delete globalThis[name];
}

// --- Native modules of React Native and of packages --------------------------------------------------

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const silent = { addListener: nothing, removeListeners: nothing };
const picker = { open: later({ action: 'dismissedAction' }), dismiss: later(true) };

// The chat remembers its user, since the app waits on iPhones until the kit knows them.
let chatUser = {};
const chat = {
  FilterType: { ARTICLE: 'article', CATEGORY: 'category' },
  NotificationImportance: {},
  NotificationPriority: {},
  ACTION_USER_RESTORE_ID_GENERATED: 'restoreId',
  ACTION_UNREAD_MESSAGE_COUNT_CHANGED: 'unread',
  setUser: user => (chatUser = { ...user }),
  resetUser: () => (chatUser = {}),
  getUser: callback => callback({ ...chatUser }),
  setPushRegistrationToken: address => phone.told.push(`replies go to ${address}`),
  isFreshchatNotification(message, callback) {
    const isOwn = message.source === 'freshchat_user';
    callback(isAndroid ? Number(isOwn) : isOwn);
  },
  handlePushNotification: ({ body }) => phone.told.push(`reply: ${body}`),
};

const nativeModules = {
  DeviceInfo: { getConstants: () => ({ Dimensions: { window: screen, screen } }) },
  I18nManager: {
    allowRTL: nothing,
    forceRTL: nothing,
    swapLeftAndRightInRTL: nothing,
    getConstants: () => ({
      isRTL: process.env.PHONE_LANG === 'ar',
      doLeftAndRightSwapInRTL: true,
    }),
  },
  Networking: require('./networking'),
  RNCWebViewModule: {
    isFileUploadSupported: later(true),
    shouldStartLoadWithLockIdentifier: nothing,
  },
  RNCNetInfo: {
    ...silent,
    configure: nothing,
    getCurrentState: later({
      type: 'wifi',
      isConnected: true,
      // An iPhone's native part doesn't know: the package asks a server, and says null meanwhile.
      ...(isAndroid && { isInternetReachable: true }),
      isWifiEnabled: true,
      details: { isConnectionExpensive: false },
    }),
  },
  // The preset's calls back, where a phone's gives a promise.
  ImageLoader: {
    prefetchImage: later(true),
    getSize: later(isAndroid ? { width: 320, height: 240 } : [320, 240]),
  },
  // Its other methods answer nothing.
  RNFreshchatSdk: new Proxy(chat, {
    get: (_, name) => chat[name] ?? (/^[a-z]/.test(String(name)) ? nothing : undefined),
  }),
  ...(isAndroid && {
    RNCDatePicker: picker,
    RNCTimePicker: picker,
    RNCMaterialDatePicker: picker,
    RNCMaterialTimePicker: picker,
    OtpVerify: { ...silent, getOtp: async () => (phone.awaitsMessage = true) },
  }),
};
for (const [name, value] of Object.entries(nativeModules)) {
  Object.defineProperty(NativeModules, name, { configurable: true, enumerable: true, value });
}
// The preset's answers nothing, where a phone's gives a promise.
require('react-native/Libraries/Linking/Linking').default.openURL.mockResolvedValue(true);

// --- Native modules of Expo --------------------------------------------------------------------------

const { EventEmitter, NativeModule, SharedObject } = globalThis.expo;
const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
const refused = { status: 'denied', granted: false, canAskAgain: isAndroid, expires: 'never' };
const camera = async () => (phone.refusesCamera ? refused : granted);
const picture = {
  uri: 'file:///me.jpg',
  mimeType: 'image/jpeg',
  base64: 'AAAA',
  width: 9,
  height: 9,
};

class VideoPlayer extends SharedObject {
  replace() {}
  async replaceAsync() {}
  play() {}
  pause() {}
}

const expoModules = {
  // The preset brings these, and no build of this app has them.
  ExpoGo: null,
  ExpoAppMetrics: null,
  ExpoObserve: null,
  ExpoSecureStore: {
    getValueWithKeyAsync: async key => phone.secrets.get(key) ?? null,
    AFTER_FIRST_UNLOCK: 'also while locked',
    async setValueWithKeyAsync(value, key, { keychainAccessible }) {
      if (keychainAccessible === 'also while locked') phone.secrets.set(key, value);
    },
    deleteValueWithKeyAsync: async key => void phone.secrets.delete(key),
  },
  ExpoLocation: {
    getForegroundPermissionsAsync: later(granted),
    requestForegroundPermissionsAsync: later(granted),
    hasServicesEnabledAsync: later(true),
  },
  ExpoCamera: {
    getCameraPermissionsAsync: camera,
    requestCameraPermissionsAsync: camera,
  },
  ExpoVideo: { VideoPlayer },
  ...(!isAndroid && {
    ExpoTrackingTransparency: {
      async requestPermissionsAsync() {
        phone.told.push('may the app track?');
        return granted;
      },
    },
  }),
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: later(refused),
    async requestPermissionsAsync() {
      phone.told.push('may the app notify?');
      return refused;
    },
  },
  ExpoScreenOrientation: {
    lockAsync: async lock => void phone.told.push(`the screen is locked to ${lock}`),
  },
  ExpoUpdates: { isEnabled: false, checkAutomatically: 'NEVER' },
  ExpoApplication: {
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    applicationId: 'club.tavrosa.members',
    applicationName: 'Tavrosa',
    ...(isAndroid ? { androidId: 'phone' } : { getIosIdForVendorAsync: later('phone') }),
  },
  ExponentConstants: { executionEnvironment: 'bare', manifest: null },
  ExpoSplashScreen: { preventAutoHideAsync: later(true), hide: nothing },
  ExpoLocalization: {
    getLocales: () => {
      const languageCode = process.env.PHONE_LANG;
      return [{ languageTag: `${languageCode}-EG`, languageCode, regionCode: 'EG' }];
    },
    getCalendars: () => [{ calendar: 'gregory', timeZone: 'Africa/Cairo', firstWeekday: 1 }],
  },
  ExponentImagePicker: {
    launchImageLibraryAsync: later({ canceled: false, assets: [picture] }),
    getMediaLibraryPermissionsAsync: later(granted),
    requestMediaLibraryPermissionsAsync: later(granted),
  },
  ExpoImageManipulator: {
    Context: class {},
    manipulate: () => ({
      resize: nothing,
      renderAsync: later({ width: 9, height: 9, saveAsync: later(picture) }),
    }),
  },
  ExpoClipboard: { setStringAsync: later(true), getStringAsync: later('') },
  ...(isAndroid && {
    ExpoNavigationBar: { setHidden: later() },
    ExpoNotificationChannelManager: { setNotificationChannelAsync: later(null) },
    ExpoNotificationChannelGroupManager: {},
  }),
};

jest.doMock('expo-modules-core', () => {
  const core = jest.requireActual('expo-modules-core');
  const made = {};
  const find = name => {
    const known = name in expoModules ? expoModules[name] : core.requireOptionalNativeModule(name);
    return known && Object.assign(new NativeModule(), known);
  };
  const requireOptionalNativeModule = name => (made[name] ??= find(name));
  return {
    ...core,
    EventEmitter,
    NativeModule,
    SharedObject,
    requireOptionalNativeModule,
    requireNativeModule(name) {
      const found = requireOptionalNativeModule(name);
      if (!found) throw new Error(`Cannot find native module '${name}'`);
      return found;
    },
  };
});

// --- Packages that bring a stand-in of their own -----------------------------------------------------

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
require('react-native-gesture-handler/jestSetup');

// --- The club's services -----------------------------------------------------------------------------

/** The app's settings read their address when they load, so they start before it. */
module.exports = async () => {
  const { startBackend } = require('../../backend/server');
  phone.backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = phone.backend.url;
};

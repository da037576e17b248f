// Stops a build for members that lacks a setting, or whose native projects were written with others.
// Gradle and Xcode ask whenever they build for release: `node scripts/releaseSettings.js android MARK`
const crypto = require('node:crypto');
const path = require('node:path');

const env = require('./settings');

const OF_BOTH = [
  'BUILD_NUMBER',
  'GOOGLE_SERVICES_JSON',
  'GOOGLE_SERVICE_INFO_PLIST',
  'APP_EVENTS_ID',
  'APP_EVENTS_CLIENT_TOKEN',
  'QR_PAGES',
];
const OF_PHONE = {
  android: [
    'ANDROID_KEYSTORE',
    'ANDROID_KEYSTORE_PASSWORD',
    'ANDROID_KEY_ALIAS',
    'ANDROID_KEY_PASSWORD',
  ],
  ios: ['APPLE_TEAM_ID'],
};

/** What the scripts do with where a setting is missing, and members' phones can't. */
const STAND_IN = /^$|^https?:\/\/localhost\b|^local\b|^app$|^development$|\.example\b/;
/** What only the club knows, and ours is a guess of. */
const GUESSED =
  /^LIMITED_USER_DAYS|^GRID_|_BRANCHES$|^BRANCH_TOPICS$|^GALLERY_|_PRODUCT_ID$|^BRELIO_APP_ID$/;
/** Features, which are off wherever nobody has said that they are on. */
const SWITCH = /_FEATURE$|^SWITCH_THEME$|^ON_BOARDING_SCREEN$/;
const OF_BROWSER = 'FRESH_CHAT_SERVER';

/** The settings of the scripts, read as on a phone. */
function readConfig() {
  const reactNative = require.resolve('react-native');
  require.cache[reactNative] = { loaded: true, exports: { Platform: { OS: 'android' } } };
  process.env.TSX_TSCONFIG_PATH = path.join(__dirname, '../tsconfig.json');
  delete env.EXPO_PUBLIC_BACKEND_URL;
  require('tsx/cjs');
  return require('../src/core/config');
}

/** Phones' own requests go by https only; web pages may do without. */
const unsafeIn = config =>
  Object.keys(config)
    .filter(name => /SERVER_URL$/.test(name) && /^http:/.test(config[name]))
    .map(name => `EXPO_PUBLIC_${name} has to begin with https:`);

/** Any other word would turn the feature off without telling. */
const unclearIn = config =>
  Object.keys(config)
    .filter(name => SWITCH.test(name) && !['enabled', 'disabled', ''].includes(config[name]))
    .map(name => `EXPO_PUBLIC_${name} has to say enabled or disabled`);

/** Without columns the home would lie in a heap. */
const uncountableIn = ({ GRID_COLUMN_COUNT: columns }) =>
  Number(columns) > 0 ? [] : ['EXPO_PUBLIC_GRID_COLUMN_COUNT has to be a number above 0'];

const missingOf = names =>
  names.filter(name => env[name] === undefined).map(name => `${name} is missing`);

/** One sentence for each fault. A setting that is there and empty is left out on purpose. */
function faultsOfScripts() {
  const { config, configurationFaults } = readConfig();
  const names = Object.keys(config).filter(
    name =>
      name !== OF_BROWSER &&
      (STAND_IN.test(config[name]) || GUESSED.test(name) || SWITCH.test(name)),
  );
  const missing = missingOf(names.map(name => `EXPO_PUBLIC_${name}`));
  if (missing.length) return missing;
  return [
    ...unsafeIn(config),
    ...unclearIn(config),
    ...uncountableIn(config),
    ...configurationFaults({ ...config, ENV_TYPE: 'production' }),
  ];
}

function faultsOfBuild(phone, mark) {
  const faults = [...missingOf([...OF_BOTH, ...OF_PHONE[phone]]), ...faultsOfScripts()];
  if (faults.length || !mark || mark === markOfSettings()) return faults;
  return ['The settings have changed since the native projects were written: run `npm run native`'];
}

/** Stops unless members can use what is built. */
function stopAt(faults) {
  if (!faults.length || env.EXPO_PUBLIC_ENV_TYPE === 'development') return;
  faults.push(
    'This builds the app for members, as docs/release.md tells. EXPO_PUBLIC_ENV_TYPE=development allows a trial without its settings.',
  );
  // Xcode lists the lines that begin like this.
  console.error(faults.map(fault => `error: ${fault}`).join('\n'));
  process.exit(1);
}

/** Differs wherever the native projects or the scripts would. */
function markOfSettings() {
  const shaping = Object.entries(env).filter(
    ([name]) =>
      /^(EXPO_PUBLIC_(?!PROJECT_ROOT|BACKEND_URL)|UPDATE_|APPLE_TEAM_ID$)/.test(name) ||
      OF_BOTH.includes(name),
  );
  return crypto
    .createHash('sha256')
    .update(JSON.stringify(shaping.sort()))
    .digest('hex')
    .slice(0, 12);
}

module.exports = { faultsOfScripts, markOfSettings, stopAt };

if (require.main === module) stopAt(faultsOfBuild(...process.argv.slice(2)));

/** @jest-environment node */
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import sharp from 'sharp';

import { packageName } from '@/platform/app.json';

type Settings = Record<string, string>;

const ROOT = path.join(__dirname, '..');
const folder = fs.mkdtempSync(path.join(tmpdir(), 'tavrosa-native-'));

afterAll(() => fs.rmSync(folder, { recursive: true }));

/** Runs a script with these settings only: a developer has some in a file. */
function run(script: string, args: string[], settings: Settings, cwd = ROOT) {
  const machine = { PATH: process.env.PATH, HOME: process.env.HOME, EXPO_NO_DOTENV: '1' };
  return spawnSync(process.execPath, [path.join(ROOT, script), ...args], {
    cwd,
    encoding: 'utf8',
    env: { ...machine, ...settings } as unknown as NodeJS.ProcessEnv,
  });
}

/** Writes the native projects beside the developer's own; the answer reads their files. */
function writeProjects(settings: Settings) {
  const project = fs.mkdtempSync(path.join(folder, 'project-'));
  for (const name of fs.readdirSync(ROOT)) {
    if (/^(\..*|android|ios|dist|package\.json)$/.test(name)) continue;
    fs.symlinkSync(path.join(ROOT, name), path.join(project, name));
  }
  fs.copyFileSync(path.join(ROOT, 'package.json'), path.join(project, 'package.json'));
  const { status, stdout, stderr } = run('scripts/native.js', [], settings, project);
  if (status !== 0) throw new Error(stdout + stderr);
  return (file: string, encoding: BufferEncoding = 'utf8') =>
    fs.readFileSync(path.join(project, file), encoding);
}

function keep(name: string, text: string): string {
  fs.writeFileSync(path.join(folder, name), text);
  return path.join(folder, name);
}

const missingIn = (settings: Settings) =>
  ['android', 'ios'].flatMap(phone =>
    [
      ...run('scripts/releaseSettings.js', [phone], settings).stderr.matchAll(/(\w+) is missing/g),
    ].map(([, name]) => name),
  );

const PUSH_FILES = {
  GOOGLE_SERVICES_JSON: keep(
    'google-services.json',
    JSON.stringify({
      client: [{ client_info: { android_client_info: { package_name: packageName } } }],
    }),
  ),
  GOOGLE_SERVICE_INFO_PLIST: keep(
    'GoogleService-Info.plist',
    `<plist version="1.0"><dict><key>BUNDLE_ID</key><string>${packageName}</string></dict></plist>`,
  ),
};

/** A value that could stand in a release's settings. */
const valueOf = (name: string): string => {
  if (name.endsWith('_URL')) return 'https://club.example';
  return /_FEATURE$|_SWITCH_THEME$|_ON_BOARDING_SCREEN$/.test(name) ? 'enabled' : '42';
};

/** Whatever a release asks for. */
const RELEASE: Settings = {
  ...Object.fromEntries(missingIn({}).map(name => [name, valueOf(name)])),
  ...PUSH_FILES,
  QR_PAGES: 'public/qr.bundle',
  EXPO_PUBLIC_ENV_TYPE: 'production',
  EXPO_PUBLIC_HOT_UPDATER_SUPABASE_URL: '',
  EXPO_PUBLIC_LINK_HOSTS: 'club.example,staging.club.example',
  EXPO_PUBLIC_ATTRIBUTION_DOMAINS: 'invite.example,club.example,club.example/linking',
};

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const BACKUPS = 'android/app/src/main/res/xml/secure_store_data_extraction_rules.xml';
const STRINGS = 'android/app/src/main/res/values/strings.xml';
const APP_GRADLE = 'android/app/build.gradle';
const ROOT_GRADLE = 'android/build.gradle';
const ACTIVITY = `android/app/src/main/java/${packageName.replaceAll('.', '/')}/MainActivity.kt`;
const PODFILE = 'ios/Podfile';
const PODS = 'ios/Podfile.properties.json';
const DELEGATE = 'ios/Tavrosa/AppDelegate.swift';
const INFO = 'ios/Tavrosa/Info.plist';
const ARABIC = 'ios/Tavrosa/Supporting/ar.lproj/InfoPlist.strings';
const ENTITLEMENTS = 'ios/Tavrosa/Tavrosa.entitlements';
const XCODE = 'ios/Tavrosa.xcodeproj/project.pbxproj';

type Rules = [why: string, file: string, holds: RegExp, lacks?: RegExp][];

/** Each has kept an app from building, from starting or from a store. */
const ALWAYS: Rules = [
  [
    'backup rules of libraries give way',
    MANIFEST,
    /tools:replace="[^"]*fullBackupContent,[^"]*dataExtractionRules"/,
  ],
  ['backups hold no tokens and no installation', BACKUPS, /"SecureStore"[^]*"appsflyer-data"/],
  ['a camera in the chat', MANIFEST, /authorities="club\.tavrosa\.members\.chat"/],
  ['a camera in the chat', STRINGS, /provider_authority"[^>]*>club\.tavrosa\.members\.chat</],
  ['no window above other apps', MANIFEST, /SYSTEM_ALERT_WINDOW" tools:node="remove"/],
  ['a new link reaches a running app', ACTIVITY, /setIntent\(intent\)/],
  [
    'no library that is built for too old an Android',
    ROOT_GRADLE,
    /expo-root-project"\next\.OtpVerify_compileSdkVersion = ext\.compileSdkVersion/,
  ],
  [
    'web pages with numbers to call and addresses to write to',
    MANIFEST,
    /<queries>[^]*scheme="tel"[^]*scheme="mailto"[^]*<\/queries>/,
  ],
  ['web pages with pictures by plain http', MANIFEST, /usesCleartextTraffic="true"/],
  ['web pages with pictures by plain http', INFO, /ArbitraryLoadsInWebContent<\/key>\s*<true/],
  ['no library of an old push service', ROOT_GRADLE, /exclude .*'play-services-gcm'/],
  [
    'the store’s key signs a release',
    APP_GRADLE,
    /release \{[^}]*signingConfig \S+ANDROID_KEYSTORE \?/,
  ],
  ['push libraries that link statically', PODFILE, /^\$RNFirebaseDisableSPM = true$[^]*^target /m],
  [
    'libraries that don’t compile as frameworks',
    PODS,
    /forceStaticLinking.*RNFBApp.*react-native-appsflyer.*RNFreshchatSDK/,
  ],
  ['a start that Xcode 27 allows', INFO, /UIApplicationSceneManifest/],
  [
    'reasons for all that is asked',
    INFO,
    /NSLocationWhenInUse[^]*NSPhotoLibraryAdd/,
    /NSLocationAlways/,
  ],
  [
    'the same in Arabic',
    ARABIC,
    /NSPhotoLibraryAdd[^]*NSLocationWhenInUse[^]*NSUserTracking/,
    /NSLocationAlways/,
  ],
  ['an app for phones', XCODE, /TARGETED_DEVICE_FAMILY = "?1"?;/, /TARGETED_DEVICE_FAMILY = "1,2"/],
  ['symbols for crash reports', XCODE, /DEBUG_INFORMATION_FORMAT = "dwarf-with-dsym"/],
  ['source maps for crash reports', 'ios/.xcode.env', /^export SOURCEMAP_FILE=/m],
];

const OF_RELEASE: Rules = [
  [
    'one colour of notifications',
    MANIFEST,
    /messaging\.default_notification_color"[^>]* tools:replace="android:resource"/,
  ],
  [
    'attribution links open the app',
    MANIFEST,
    /android:host="invite\.example"\/>/,
    /android:host="club\.example"\/>/,
  ],
  [
    'attribution links open the app',
    ENTITLEMENTS,
    /applinks:club\.example<[^]*applinks:invite\.example</,
  ],
  ['a number that the store has not had', APP_GRADLE, /versionCode 42\b/],
  ['a number that the store has not had', INFO, /CFBundleVersion<\/key>\s*<string>42</],
  ['a reason for the question about tracking', INFO, /NSUserTracking/],
  ['a team that signs', XCODE, /DEVELOPMENT_TEAM = "?42"?;/],
  ['push, which starts with the app', DELEGATE, /FirebaseApp\.configure\(\)/],
];

const bare = writeProjects({});
const release = writeProjects(RELEASE);

describe.each([
  ['without any settings', bare, ALWAYS],
  ['with those of a release', release, [...ALWAYS, ...OF_RELEASE]],
])('native projects %s', (_, read, rules) => {
  test.each(rules)('%s (%s)', (_why, file, holds, ...[lacks]) => {
    const text = read(file);
    expect(text).toMatch(holds);
    if (lacks) expect(text).not.toMatch(lacks);
  });
});

test('Android shows the whole name at the start, where it cuts a circle out of the picture', async () => {
  const picture = bare('android/app/src/main/res/drawable-mdpi/splashscreen_logo.png', 'latin1');
  const { data, info } = await sharp(Buffer.from(picture, 'latin1'))
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true });
  const middle = info.width / 2;
  const distances = [...data].map((alpha, index) =>
    alpha ? Math.hypot((index % info.width) - middle, Math.floor(index / info.width) - middle) : 0,
  );
  expect(Math.max(...new Set(distances))).toBeLessThan(info.width / 3);
});

test('only services that have their settings are built in, with what makes crash reports readable', () => {
  const libraries = (settings: Settings) =>
    run(
      'node_modules/expo/bin/autolinking',
      ['react-native-config', '--json', '--platform', 'ios'],
      settings,
    ).stdout;
  expect(libraries({})).toMatch(/react-native-svg/);
  expect(libraries({})).not.toMatch(/RNFB|fbsdk/);
  expect(libraries(RELEASE)).toMatch(/fbsdk/);
  expect(libraries(RELEASE)).toMatch(/\[RNFB\] Crashlytics Configuration/);
});

test('a release stops without its settings, and with others than its projects were written for', () => {
  expect(missingIn({})).toEqual(
    expect.arrayContaining([
      'EXPO_PUBLIC_SERVER_URL',
      'EXPO_PUBLIC_SRS_FEATURE',
      'EXPO_PUBLIC_BRELIO_APP_ID',
      'EXPO_PUBLIC_FAWRY_MARIVEL_PRODUCT_ID',
      'GOOGLE_SERVICES_JSON',
      'APPLE_TEAM_ID',
      'ANDROID_KEYSTORE',
    ]),
  );
  const check = (file: string, command: RegExp, settings: Settings) =>
    run('scripts/releaseSettings.js', release(file).match(command)!.slice(1), settings);
  const gradle = /'scripts\/releaseSettings\.js', '(android)', '(\w+)'/;
  const xcode = /scripts\/releaseSettings\.js (ios) (\w+)/;
  expect(check(APP_GRADLE, gradle, RELEASE)).toMatchObject({ status: 0, stderr: '' });
  expect(check(XCODE, xcode, RELEASE)).toMatchObject({ status: 0, stderr: '' });
  expect(check(XCODE, xcode, { ...RELEASE, BUILD_NUMBER: '43' }).stderr).toMatch(/npm run native/);
  expect(run('scripts/releaseSettings.js', ['ios'], RELEASE)).toMatchObject({ status: 0 });
  const faulty = {
    ...RELEASE,
    EXPO_PUBLIC_SERVER_URL: 'http://club.example',
    EXPO_PUBLIC_SRS_FEATURE: 'true',
    EXPO_PUBLIC_GRID_COLUMN_COUNT: '',
  };
  expect(run('scripts/releaseSettings.js', ['ios'], faulty).stderr).toMatch(
    /SERVER_URL has to begin[^]*SRS_FEATURE has to say[^]*GRID_COLUMN_COUNT has to be a number/,
  );
});

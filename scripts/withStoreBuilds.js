// What libraries and stores ask of the native projects, and no setting of theirs gives.
const fs = require('node:fs');
const path = require('node:path');

const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withMainActivity,
  withPodfile,
  withProjectBuildGradle,
  withStringsXml,
  withXcodeProject,
} = require('expo/config-plugins');

const { markOfSettings } = require('./releaseSettings');

/** Puts text in place of another, which a new version of the template or library may no longer have. */
function replace(text, anchor, replacement) {
  if (text.split(anchor).length !== 2) {
    throw new Error(`scripts/withStoreBuilds.js finds this not once any more:\n${anchor}`);
  }
  return text.replace(anchor, () => replacement);
}

const edit = (withFile, change) => config =>
  withFile(config, file => {
    file.modResults.contents = change(file.modResults.contents);
    return file;
  });

const after = (text, anchor, addition) => replace(text, anchor, `${anchor}\n${addition}`);

// --- Android -----------------------------------------------------------------------------------------

const BACKUP_RULES = ['secure_store_backup_rules.xml', 'secure_store_data_extraction_rules.xml'];
const TOKENS = /^( *<exclude domain="sharedpref" path=")SecureStore("\/>)$/gm;

/** The attribution library has rules for backups too. Ours win, and leave its record out as well. */
function withBackupRules(config) {
  const withAttributes = withAndroidManifest(config, file => {
    const { $: attributes } = file.modResults.manifest.application[0];
    const replaced = new Set(attributes['tools:replace']?.split(','));
    replaced.add('android:allowBackup');
    replaced.add('android:fullBackupContent');
    replaced.add('android:dataExtractionRules');
    attributes['tools:replace'] = [...replaced].join(',');
    return file;
  });
  return withDangerousMod(withAttributes, [
    'android',
    project => {
      const library = path.dirname(require.resolve('expo-secure-store/package.json'));
      const rules = 'src/main/res/xml';
      const folder = path.join(project.modRequest.platformProjectRoot, 'app', rules);
      fs.mkdirSync(folder, { recursive: true });
      for (const name of BACKUP_RULES) {
        const text = fs.readFileSync(path.join(library, 'android', rules, name), 'utf8');
        if (!text.match(TOKENS)) throw new Error(`${name} no longer keeps the tokens`);
        // An app's own file counts for a library's of the same name.
        fs.writeFileSync(path.join(folder, name), text.replace(TOKENS, '$&\n$1appsflyer-data$2'));
      }
      return project;
    },
  ]);
}

/** The attribution library reads the link that brought a running app to the front from its activity. */
const withNewIntents = edit(withMainActivity, text =>
  after(
    after(text, 'import android.os.Build', 'import android.content.Intent'),
    'class MainActivity : ReactActivity() {',
    `  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`,
  ),
);

/** The chat offers its camera only where the app lets the camera write into the chat's folder. */
function withChatCamera(config) {
  const authority = `${config.android.package}.chat`;
  const withAuthority = withStringsXml(config, file => {
    AndroidConfig.Strings.setStringItem(
      [
        {
          $: { name: 'freshchat_file_provider_authority', translatable: 'false' },
          _: authority,
        },
      ],
      file.modResults,
    );
    return file;
  });
  return withAndroidManifest(withAuthority, file => {
    const [application] = file.modResults.manifest.application;
    application.provider ??= [];
    application.provider.push({
      $: {
        'android:name': 'androidx.core.content.FileProvider',
        'android:authorities': authority,
        'android:exported': 'false',
        'android:grantUriPermissions': 'true',
      },
      'meta-data': [
        {
          $: {
            'android:name': 'android.support.FILE_PROVIDER_PATHS',
            'android:resource': '@xml/freshchat_file_provider_paths',
          },
        },
      ],
    });
    return file;
  });
}

/** The chat's package still names it, for push messages of a kind that has ended. */
const withoutOldPushLibrary = edit(withProjectBuildGradle, text =>
  after(
    text,
    'allprojects {',
    `  configurations.configureEach {
    exclude group: 'com.google.android.gms', module: 'play-services-gcm'
  }`,
  ),
);

/** The library for codes by text message is built for an older Android than those that it uses allow. */
const withNewestAndroid = edit(withProjectBuildGradle, text =>
  after(
    text,
    'apply plugin: "expo-root-project"',
    'ext.OtpVerify_compileSdkVersion = ext.compileSdkVersion',
  ),
);

const withSignedRelease = edit(withAppBuildGradle, text => {
  const withSettings = after(
    text,
    'def projectRoot = rootDir.getAbsoluteFile().getParentFile().getAbsolutePath()',
    `def buildSettings = new groovy.json.JsonSlurper().parseText(["node", "--print", "JSON.stringify(require('./scripts/settings'))"].execute(null, new File(projectRoot)).text)`,
  );
  const withKey = after(
    withSettings,
    '    signingConfigs {',
    `        release {
            if (buildSettings.ANDROID_KEYSTORE) {
                storeFile new File(projectRoot).toPath().resolve(buildSettings.ANDROID_KEYSTORE).toFile()
                storePassword buildSettings.ANDROID_KEYSTORE_PASSWORD
                keyAlias buildSettings.ANDROID_KEY_ALIAS
                keyPassword buildSettings.ANDROID_KEY_PASSWORD
            }
        }`,
  );
  const signed = replace(
    withKey,
    `            // see https://reactnative.dev/docs/signed-apk-android.
            signingConfig signingConfigs.debug`,
    `            // see https://reactnative.dev/docs/signed-apk-android.
            signingConfig buildSettings.ANDROID_KEYSTORE ? signingConfigs.release : signingConfigs.debug`,
  );
  return `${signed}
// Whoever gets a release can't reach the computer that built it.
def checkReleaseSettings = tasks.register('checkReleaseSettings', Exec) {
    workingDir projectRoot
    commandLine 'node', 'scripts/releaseSettings.js', 'android', '${markOfSettings()}'
}
tasks.matching { it.name == 'preReleaseBuild' }.configureEach { dependsOn checkReleaseSettings }
`;
});

// --- iPhone ------------------------------------------------------------------------------------------

/** The push service's packages would fetch libraries that can't be linked statically. */
const withPodsOnly = edit(withPodfile, text =>
  after(text, 'prepare_react_native_project!', '$RNFirebaseDisableSPM = true'),
);

const GONE_LIBRARY = '#import <AssetsLibrary/AssetsLibrary.h>';
const NOTE = '// AssetsLibrary is gone from Xcode, and nothing here uses it.';

/** The chat's package names a library that Xcode no longer has. */
function withoutGoneLibrary(config) {
  return withDangerousMod(config, [
    'ios',
    project => {
      const library = path.dirname(require.resolve('react-native-freshchat-sdk/package.json'));
      const file = path.join(library, 'ios/RNFreshchatSdk.m');
      const text = fs.readFileSync(file, 'utf8');
      if (text.includes(NOTE)) return project;
      const mended = replace(text, GONE_LIBRARY, NOTE);
      // A new file: package managers may share the old one between projects.
      fs.rmSync(file);
      fs.writeFileSync(file, mended);
      return project;
    },
  ]);
}

/** Crash reports name places in the packed scripts, which only their source map can lead back. */
function withSourceMap(config) {
  return withDangerousMod(config, [
    'ios',
    project => {
      const file = path.join(project.modRequest.platformProjectRoot, '.xcode.env');
      fs.appendFileSync(file, 'export SOURCEMAP_FILE="$SRCROOT/main.jsbundle.map"\n');
      return project;
    },
  ]);
}

/** The same for the native parts, whose symbols the crash-reporting service gets with each release. */
const withSymbols = config =>
  withXcodeProject(config, file => {
    file.modResults.updateBuildProperty('DEBUG_INFORMATION_FORMAT', '"dwarf-with-dsym"', 'Release');
    return file;
  });

function withCheckedRelease(config) {
  return withXcodeProject(config, file => {
    const project = file.modResults;
    const { uuid, firstTarget } = project.getFirstTarget();
    const { buildPhase } = project.addBuildPhase(
      [],
      'PBXShellScriptBuildPhase',
      'Check the settings of a release',
      uuid,
      {
        shellPath: '/bin/bash',
        shellScript: `[ "$CONFIGURATION" = Release ] || exit 0; cd "$SRCROOT"; source ./.xcode.env; [ ! -f .xcode.env.local ] || source ./.xcode.env.local; "$NODE_BINARY" ../scripts/releaseSettings.js ios ${markOfSettings()}`,
      },
    );
    buildPhase.alwaysOutOfDate = 1;
    // Before anything is compiled.
    firstTarget.buildPhases.unshift(firstTarget.buildPhases.pop());
    return file;
  });
}

module.exports = config =>
  [
    withBackupRules,
    withNewIntents,
    withChatCamera,
    withoutOldPushLibrary,
    withNewestAndroid,
    withSignedRelease,
    withPodsOnly,
    withoutGoneLibrary,
    withSourceMap,
    withSymbols,
    withCheckedRelease,
  ].reduce((changed, withChange) => withChange(changed), config);

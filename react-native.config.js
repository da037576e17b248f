// Outside services whose keys are missing (see app.config.ts) stay out of the phone builds: their
// native parts would end the app at its start.
const {
  GOOGLE_SERVICES_JSON,
  GOOGLE_SERVICE_INFO_PLIST,
  APP_EVENTS_ID,
} = require('./scripts/settings');

const PUSH_AND_ANALYTICS = ['app', 'analytics', 'crashlytics', 'in-app-messaging', 'messaging'].map(
  part => `@react-native-firebase/${part}`,
);

const leftOut = [
  ...(GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST ? [] : PUSH_AND_ANALYTICS),
  ...(APP_EVENTS_ID ? [] : ['react-native-fbsdk-next']),
];

/** Sends what makes crash reports readable; the package has it, and forgets to ask for it. */
const symbols = {
  name: '[RNFB] Crashlytics Configuration',
  path: './ios_config.sh',
  execution_position: 'after_compile',
  input_files: [
    '${DWARF_DSYM_FOLDER_PATH}/${DWARF_DSYM_FILE_NAME}/Contents/Resources/DWARF/${TARGET_NAME}',
    '$(BUILT_PRODUCTS_DIR)/$(INFOPLIST_PATH)',
  ],
};

module.exports = {
  dependencies: {
    '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [symbols] } } },
    // Has nothing for iPhones but its description.
    'react-native-otp-verify': { platforms: { ios: null } },
    ...Object.fromEntries(leftOut.map(name => [name, { platforms: { android: null, ios: null } }])),
  },
};

// Outside services whose keys are missing (see app.config.ts) stay out of the phone builds: their
// native parts would end the app at its start.
const env = process.env;
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST, APP_EVENTS_ID } = env;

const PUSH_AND_ANALYTICS = ['app', 'analytics', 'crashlytics', 'in-app-messaging', 'messaging'].map(
  part => `@react-native-firebase/${part}`,
);

const leftOut = [
  ...(GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST ? [] : PUSH_AND_ANALYTICS),
  ...(APP_EVENTS_ID ? [] : ['react-native-fbsdk-next']),
];

module.exports = {
  dependencies: Object.fromEntries(
    leftOut.map(name => [name, { platforms: { android: null, ios: null } }]),
  ),
};

const path = require('node:path');

module.exports = {
  preset: 'jest-expo/web',
  testTimeout: 30_000,
  roots: ['<rootDir>/src', '<rootDir>/backend', '<rootDir>/scripts'],
  // Runs the tests, and is named like one.
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/scripts/test.js'],
  setupFiles: ['<rootDir>/backend/testing/setup.ts'],
  moduleNameMapper: {
    // npm may put it inside the folder of `expo`, where other packages don't find it.
    '^expo-modules-core$': path.dirname(
      require.resolve('expo-modules-core/package.json', { paths: [require.resolve('expo')] }),
    ),
  },
  transform: { '\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js' },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|(jest-)?react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|@fontsource|react-navigation|@react-navigation|@gorhom|mobx|mobx-react-lite|date-fns|country-flag-icons|react-native-svg|libphonenumber-js))',
  ],
};

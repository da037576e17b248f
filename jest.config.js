module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  setupFiles: ['<rootDir>/backend/testing/setup.ts'],
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|(jest-)?react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@gorhom|mobx|mobx-react-lite|date-fns|i18n-js|react-native-svg|libphonenumber-js))',
  ],
};

// The whole app as iPhones and Android phones get it: React Native's own scripts, run in Node.
const path = require('node:path');

const base = require('../../jest.config');

const core = base.moduleNameMapper['^expo-modules-core$'];

const project = platform => ({
  preset: `jest-expo/${platform}`,
  rootDir: path.join(__dirname, '../..'),
  roots: [__dirname],
  setupFiles: [path.join(__dirname, 'setup.js')],
  // Under these presets some packages come as modules that Node's `require` can't read.
  transformIgnorePatterns: base.transformIgnorePatterns.map(pattern =>
    pattern.replace('mobx|', 'mobx|stringify-entities|character-entities|'),
  ),
  moduleNameMapper: {
    '^expo-modules-core$': core,
    '^expo-modules-core/(.*)$': `${core}/$1`,
    // The bundler takes the sources too; the built file hands the whole of React Native to worklets.
    '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src',
  },
});

module.exports = {
  projects: [project('ios'), project('android')],
  // The first run reads every script anew.
  testTimeout: 300_000,
  // The app's own timers go on for ever.
  forceExit: true,
};

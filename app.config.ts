import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Tavrosa',
  slug: 'tavrosa',
  scheme: 'tavrosa',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  ios: { bundleIdentifier: 'club.tavrosa.members', supportsTablet: true },
  android: { package: 'club.tavrosa.members' },
  web: { bundler: 'metro', output: 'single' },
  plugins: [],
};

export default config;

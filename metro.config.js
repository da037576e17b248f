const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build's settings are written into the code, so each set of them needs a cache of its own.
const settings = Object.entries(process.env).filter(([key]) => key.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Of the store library the builds for people take the smaller edition, which its entry leaves aside.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    name === 'mobx' && !context.dev ? 'mobx/dist/mobx.esm.production.min.js' : name,
    platform,
  );

module.exports = config;

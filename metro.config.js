const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build's settings are written into the code, so each set of them needs a cache of its own.
const settings = Object.entries(process.env).filter(([key]) => key.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// The browser's fonts.
config.resolver.assetExts.push('woff2');

config.resolver.resolveRequest = (context, name, platform) => {
  // The phones' own screens; in a browser the navigators ask for them and then do without.
  if (name === 'react-native-screens' && platform === 'web') return { type: 'empty' };
  // This package's main list of exports has its single flags, that of their own folder leaves them out.
  if (name.startsWith('country-flag-icons/string/3x2/')) {
    return { type: 'sourceFile', filePath: require.resolve(name) };
  }
  // Of the store library the builds for people take the smaller edition, which its entry leaves aside.
  const wanted = name === 'mobx' && !context.dev ? 'mobx/dist/mobx.esm.production.min.js' : name;
  return context.resolveRequest(context, wanted, platform);
};

// A module runs when it is first used, so that the first screen doesn't wait for all the others. Those
// named here run in their place: the kit prepares the loading of scripts, and every drawing uses the rest.
config.transformer.getTransformOptions = async () => ({
  transform: {
    inlineRequires: true,
    nonInlinedRequires: ['expo', 'react', 'react/jsx-runtime', 'react-native'],
  },
});

module.exports = config;

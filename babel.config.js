module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The tests run without the bundler, which otherwise loads the parts that come late.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};

// The settings of a build: those of the environment, and those of `.env.local`. The configuration, the
// choice of libraries, Gradle and Xcode read them one after the other, so all of them read them here.
const path = require('node:path');

const loader = require.resolve('@expo/env', { paths: [require.resolve('expo/package.json')] });
require(loader).load(path.join(__dirname, '..'), { silent: true });

module.exports = process.env;

// Writes the native projects from the app's configuration, for the phone makers' tools.
const { expo } = require('./build');

const isWritten = expo(['prebuild', '--clean', '--no-install', ...process.argv.slice(2)]);
process.exit(isWritten ? 0 : 1);

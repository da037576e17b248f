// Writes the native projects from the app's configuration, for the phone makers' tools.
const { spawnSync } = require('node:child_process');

const { EXPO } = require('./build');

const { status } = spawnSync(
  process.execPath,
  [
    require.resolve('expo/bin/cli'),
    'prebuild',
    '--clean',
    '--no-install',
    ...process.argv.slice(2),
  ],
  { stdio: 'inherit', env: EXPO },
);
process.exit(status ?? 1);

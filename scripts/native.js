// Writes the native projects from the app's configuration, for the phone makers' tools.
const { execFileSync } = require('node:child_process');
const fs = require('node:fs');
const os = require('node:os');
const path = require('node:path');

const { version } = require('expo/package.json');
const { EXPO } = require('./build');

const TEMPLATE = `expo-template-bare-minimum@${version.split('.')[0]}`;

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'tavrosa-native-'));
try {
  execFileSync('npm', ['pack', '--silent', '--pack-destination', folder, TEMPLATE]);
  const [template] = fs.readdirSync(folder);
  execFileSync(
    process.execPath,
    [
      require.resolve('expo/bin/cli'),
      'prebuild',
      '--clean',
      '--no-install',
      '--template',
      path.join(folder, template),
    ],
    { stdio: 'inherit', env: EXPO },
  );
} finally {
  fs.rmSync(folder, { recursive: true });
}

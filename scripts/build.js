const { spawnSync } = require('node:child_process');
const crypto = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const { spreadSharedCode } = require('./spreadSharedCode');

const ROOT = path.join(__dirname, '..');
const DIST = path.join(ROOT, 'dist');
const MARK = path.join(DIST, '.built-from');
const SOURCES = [
  'src',
  'public',
  'package-lock.json',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/spreadSharedCode.js',
];

/** Runs Expo's command line, which asks nobody and stays off the network; tells whether it succeeded. */
function expo(args, options) {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const command = [require.resolve('expo/bin/cli'), ...args];
  return spawnSync(process.execPath, command, { stdio: 'inherit', env, ...options }).status === 0;
}

/** Changes whenever a source file or a setting of the build does. */
function fingerprint() {
  const hash = crypto.createHash('sha256');
  const add = file => {
    if (!fs.existsSync(file)) return;
    const stat = fs.statSync(file);
    if (stat.isDirectory()) {
      for (const name of fs.readdirSync(file).sort()) add(path.join(file, name));
    } else {
      hash.update(path.relative(ROOT, file)).update(`${stat.size} ${stat.mtimeMs}`);
    }
  };
  for (const source of SOURCES) add(path.join(ROOT, source));
  const settings = Object.entries(process.env).filter(([key]) => key.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

/** Builds the browser app into `dist`, unless it is there already; says whether it is. */
function build() {
  const sources = fingerprint();
  if (fs.existsSync(MARK) && fs.readFileSync(MARK, 'utf8') === sources) return true;
  console.log('Building the app …');
  const isBuilt = expo(['export', '--platform=web', '--output-dir=dist'], {
    cwd: ROOT,
    stdio: ['inherit', 'ignore', 'inherit'],
  });
  if (!isBuilt) {
    console.error('The app could not be built; the lines above say why.');
    return false;
  }
  spreadSharedCode(DIST);
  fs.writeFileSync(MARK, sources);
  return true;
}

module.exports = { build, expo };

if (require.main === module) process.exit(build() ? 0 : 1);

// Makes an update of the app's scripts that phones accept, ready to be put on the update server:
// `npm run update -- ADDRESS PRIVATE_KEY [forced]`, with the address where its files will lie.
const { spawnSync } = require('node:child_process');
const crypto = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const { getConfig } = require('expo/config');

const { EXPO } = require('./build');
const { faultsOfScripts, stopAt } = require('./releaseSettings');
const { UPDATE_CERTIFICATE, UPDATE_KEY_ID = 'main' } = require('./settings');

const ROOT = path.join(__dirname, '..');
const FOLDER = path.join(ROOT, 'dist/update');

/** What a phone is told of an update: its scripts and pictures, each with its address and its hash. */
function describe({ bundle, assets }, { folder, address, isForced }) {
  const asset = (file, fileExtension) => ({
    key: path.basename(file),
    url: `${address}/${file}`,
    hash: crypto
      .createHash('sha256')
      .update(fs.readFileSync(path.join(folder, file)))
      .digest('base64url'),
    fileExtension,
    contentType: 'application/octet-stream',
  });
  const { exp } = getConfig(ROOT, { isPublicConfig: true });
  return {
    id: crypto.randomUUID(),
    createdAt: new Date().toISOString(),
    runtimeVersion: exp.version,
    launchAsset: asset(bundle, '.bundle'),
    assets: assets.map(({ path: file, ext }) => asset(file, `.${ext}`)),
    metadata: isForced ? { forced: 'true' } : {},
    extra: { expoClient: exp },
  };
}

/** The text for the header `expo-signature`; fails with any key but that of the app's certificate. */
function sign(text, key, certificate) {
  const signature = crypto.sign('sha256', text, key);
  const { publicKey } = new crypto.X509Certificate(certificate);
  if (!crypto.verify('sha256', text, publicKey, signature)) {
    throw new Error('The private key is not that of UPDATE_CERTIFICATE');
  }
  return `sig="${signature.toString('base64')}", keyid="${UPDATE_KEY_ID}", alg="rsa-v1_5-sha256"`;
}

function makeUpdate(address, keyFile, mode) {
  const key = fs.readFileSync(keyFile);
  const certificate = fs.readFileSync(path.resolve(ROOT, UPDATE_CERTIFICATE));
  stopAt(faultsOfScripts());
  const { status } = spawnSync(
    process.execPath,
    [
      require.resolve('expo/bin/cli'),
      'export',
      '-p',
      'android',
      '-p',
      'ios',
      '--source-maps',
      '--output-dir',
      FOLDER,
    ],
    { cwd: ROOT, env: EXPO, stdio: 'inherit' },
  );
  if (status !== 0) process.exit(1);
  const { fileMetadata } = JSON.parse(fs.readFileSync(path.join(FOLDER, 'metadata.json'), 'utf8'));
  for (const [phone, files] of Object.entries(fileMetadata)) {
    const text = Buffer.from(
      JSON.stringify(describe(files, { folder: FOLDER, address, isForced: mode === 'forced' })),
    );
    fs.writeFileSync(path.join(FOLDER, `${phone}.json`), text);
    fs.writeFileSync(path.join(FOLDER, `${phone}.signature`), sign(text, key, certificate));
  }
  console.log(
    `The update lies in ${path.relative(ROOT, FOLDER)}; docs/release.md tells what the server answers with.`,
  );
}

makeUpdate(...process.argv.slice(2));

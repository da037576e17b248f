// Makes an update of the app's scripts that phones accept, ready to be put on the update server:
// `npm run update -- ADDRESS PRIVATE_KEY [forced]`, with the address where its files will lie.
const crypto = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const { getConfig } = require('expo/config');

const { expo } = require('./build');
const { faultsOfScripts, stopAt } = require('./releaseSettings');
const { UPDATE_CERTIFICATE, UPDATE_KEY_ID = 'main' } = require('./settings');

const ROOT = path.join(__dirname, '..');
const FOLDER = path.join(ROOT, 'dist/update');

/** What a phone is told of an update: its scripts and pictures, each with its address and its hash. */
function describeUpdate({ bundle, assets }, { folder, address, isForced }) {
  const asset = (file, fileExtension) => {
    const content = fs.readFileSync(path.join(folder, file));
    return {
      key: path.basename(file),
      url: `${address}/${file}`,
      hash: crypto.createHash('sha256').update(content).digest('base64url'),
      fileExtension,
      contentType: 'application/octet-stream',
    };
  };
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
function sign(text, { key, certificate }) {
  const signature = crypto.sign('sha256', text, key);
  const { publicKey } = new crypto.X509Certificate(certificate);
  if (!crypto.verify('sha256', text, publicKey, signature)) {
    throw new Error('The private key is not that of the certificate in the app');
  }
  return `sig="${signature.toString('base64')}", keyid="${UPDATE_KEY_ID}", alg="rsa-v1_5-sha256"`;
}

/** Writes beside the files what the server answers each kind of phone with. */
function writeAnswers(update) {
  const write = (name, text) => fs.writeFileSync(path.join(update.folder, name), text);
  const { fileMetadata } = JSON.parse(
    fs.readFileSync(path.join(update.folder, 'metadata.json'), 'utf8'),
  );
  for (const [phone, files] of Object.entries(fileMetadata)) {
    const text = Buffer.from(JSON.stringify(describeUpdate(files, update)));
    write(`${phone}.signature`, sign(text, update));
    write(`${phone}.json`, text);
  }
}

function makeUpdate(address, keyFile, mode) {
  const key = fs.readFileSync(keyFile);
  const certificate = fs.readFileSync(path.resolve(ROOT, UPDATE_CERTIFICATE));
  stopAt(faultsOfScripts());
  const phones = ['--platform=android', '--platform=ios'];
  const options = ['--source-maps', `--output-dir=${FOLDER}`];
  if (!expo(['export', ...phones, ...options], { cwd: ROOT })) process.exit(1);
  // The export adds what only browsers ask for, the sample pages of the membership card among it.
  for (const name of fs.readdirSync(path.join(ROOT, 'public'))) {
    fs.rmSync(path.join(FOLDER, name), { recursive: true, force: true });
  }
  writeAnswers({ folder: FOLDER, address, key, certificate, isForced: mode === 'forced' });
  console.log(`The update lies in ${path.relative(ROOT, FOLDER)}; see docs/release.md.`);
}

module.exports = { writeAnswers };

if (require.main === module) makeUpdate(...process.argv.slice(2));

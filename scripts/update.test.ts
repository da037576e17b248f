/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import { createHash, createVerify, generateKeyPairSync, X509Certificate } from 'node:crypto';
import fs from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { writeAnswers } from './update';

const folder = fs.mkdtempSync(path.join(tmpdir(), 'tavrosa-update-'));
const write = (name: string, text: string) => fs.writeFileSync(path.join(folder, name), text);
const read = (name: string) => fs.readFileSync(path.join(folder, name), 'utf8');

afterAll(() => fs.rmSync(folder, { recursive: true }));

test('phones can tell that an update is the club’s, and that its files are whole', () => {
  execFileSync(process.execPath, [
    'node_modules/expo-updates/bin/cli.js',
    'codesigning:generate',
    ...['--key-output-directory', folder, '--certificate-output-directory', folder],
    ...['--certificate-validity-duration-years', '1', '--certificate-common-name', 'Tavrosa'],
  ]);
  write('scripts.hbc', 'scripts');
  write('picture', 'a picture');
  write(
    'metadata.json',
    JSON.stringify({
      fileMetadata: { ios: { bundle: 'scripts.hbc', assets: [{ path: 'picture', ext: 'webp' }] } },
    }),
  );
  const certificate = read('certificate.pem');
  const update = { folder, address: 'https://files.example/7', certificate, isForced: false };

  writeAnswers({ ...update, key: read('private-key.pem') });
  const { launchAsset, assets } = JSON.parse(read('ios.json'));
  expect(launchAsset.url).toBe('https://files.example/7/scripts.hbc');
  expect(assets[0].hash).toBe(createHash('sha256').update('a picture').digest('base64url'));
  const [, signature] = read('ios.signature').match(/^sig="(.+?)", keyid="main"/)!;
  const { publicKey } = new X509Certificate(certificate);
  expect(
    createVerify('sha256').update(read('ios.json')).verify(publicKey, signature, 'base64'),
  ).toBe(true);

  const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const key = privateKey.export({ type: 'pkcs8', format: 'pem' });
  expect(() => writeAnswers({ ...update, key })).toThrow('not that of the certificate');
});

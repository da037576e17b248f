// Everything that must hold before a change lands: types, lint, tests of stores, phones and the browser.
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const os = require('node:os');
const path = require('node:path');

const results = fs.mkdtempSync(path.join(os.tmpdir(), 'tavrosa-tests-'));
const browserResults = path.join(results, 'browser.json');

const jest = name => ['jest', '--json', `--outputFile=${path.join(results, `${name}.json`)}`];

const STEPS = [
  ['Types, lint and format', 'npm', ['run', '--silent', 'check']],
  ['Store tests', 'npx', jest('stores')],
  ['Phone tests', 'npx', [...jest('phones'), '--config=e2e/phones/jest.config.js']],
  ['Browser tests', 'npx', ['playwright', 'test', '--reporter=list,json']],
];

const failed = [];
for (const [title, command, args] of STEPS) {
  console.log(`\n— ${title}`);
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, PLAYWRIGHT_JSON_OUTPUT_NAME: browserResults },
  });
  if (status !== 0) failed.push(title);
}

let passed = 0;
let broken = 0;
for (const file of fs.readdirSync(results)) {
  const result = JSON.parse(fs.readFileSync(path.join(results, file), 'utf8'));
  const { expected = 0, flaky = 0, unexpected = 0 } = result.stats ?? {};
  passed += (result.numPassedTests ?? 0) + expected + flaky;
  broken += (result.numFailedTests ?? 0) + unexpected;
}
fs.rmSync(results, { recursive: true });

if (failed.length) console.log(`\nFailed: ${failed.join(', ')}`);
console.log(`\n${passed} passed, ${broken} failed`);
process.exit(failed.length ? 1 : 0);

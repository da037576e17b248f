// Everything that must hold before a change lands: types, lint, store tests, browser tests.
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const os = require('node:os');
const path = require('node:path');

const results = fs.mkdtempSync(path.join(os.tmpdir(), 'tavrosa-tests-'));
const storeResults = path.join(results, 'stores.json');
const browserResults = path.join(results, 'browser.json');

const STEPS = [
  ['Types, lint and format', 'npm', ['run', '--silent', 'check']],
  ['Store tests', 'npx', ['jest', '--json', `--outputFile=${storeResults}`]],
  ['Browser build', 'npm', ['run', '--silent', 'build']],
  ['Browser tests', 'npx', ['playwright', 'test', '--reporter=list,json']],
];

const failed = [];
for (const [title, command, args] of STEPS) {
  // Without a build the browser would test nothing, or an old one.
  if (failed.includes('Browser build')) break;
  console.log(`\n— ${title}`);
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, PLAYWRIGHT_JSON_OUTPUT_NAME: browserResults },
  });
  if (status !== 0) failed.push(title);
}

const read = file => (fs.existsSync(file) ? JSON.parse(fs.readFileSync(file, 'utf8')) : {});
const { numPassedTests = 0, numFailedTests = 0 } = read(storeResults);
const { stats: { expected = 0, flaky = 0, unexpected = 0 } = {} } = read(browserResults);
fs.rmSync(results, { recursive: true });

if (failed.length) console.log(`\nFailed: ${failed.join(', ')}`);
console.log(`\n${numPassedTests + expected + flaky} passed, ${numFailedTests + unexpected} failed`);
process.exit(failed.length ? 1 : 0);

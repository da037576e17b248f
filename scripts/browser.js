const { spawnSync } = require('node:child_process');
const fs = require('node:fs');

const INSTALLED = [
  process.env.CHROME_PATH,
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
  '/usr/bin/google-chrome',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/** An installed Chromium or Chrome, else the one that a package brings for Linux. */
function findBrowser() {
  const installed = INSTALLED.find(file => file && fs.existsSync(file));
  if (installed) return installed;
  // Unpacking is asynchronous, and the test configuration can't wait.
  const { stdout, stderr, status } = spawnSync(process.execPath, [__filename], {
    env: { ...process.env, AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`No Chromium or Chrome was found. ${stderr}`);
  const { executable, libraries } = JSON.parse(stdout.trim().split('\n').pop());
  process.env.LD_LIBRARY_PATH = [libraries, process.env.LD_LIBRARY_PATH].filter(Boolean).join(':');
  return executable;
}

module.exports = { findBrowser };

if (require.main === module) {
  import('@sparticuz/chromium').then(async ({ default: chromium }) => {
    const executable = await chromium.executablePath();
    console.log(JSON.stringify({ executable, libraries: process.env.LD_LIBRARY_PATH ?? '' }));
  });
}

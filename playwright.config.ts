import { defineConfig } from '@playwright/test';

import { findBrowser } from './scripts/browser';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.spec.ts',
  globalSetup: './e2e/build.ts',
  fullyParallel: true,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  forbidOnly: !!process.env.CI,
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  use: {
    viewport: { width: 414, height: 896 },
    hasTouch: true,
    locale: 'en-GB',
    trace: 'on-first-retry',
    launchOptions: { executablePath: findBrowser(), args: ['--disable-gpu'] },
  },
});

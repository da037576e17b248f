import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

const PICKER = /where are you|country/i;

test.describe('the first start, while the club answers', () => {
  const TROUBLE = [
    { how: 'with an error', fault: { status: 500 }, offline: false, note: /can’t reach the club/ },
    {
      how: 'not at all',
      fault: { disconnect: true },
      offline: false,
      note: /can’t reach the club/,
    },
    { how: 'nobody, offline', fault: { disconnect: true }, offline: true, note: /You are offline/ },
    {
      how: 'with something else',
      fault: { status: 200, body: { data: 'soon' } },
      offline: false,
      note: /can’t reach the club/,
    },
  ];
  for (const { how, fault, offline, note } of TROUBLE) {
    test(`${how}, says so and goes on by itself`, async ({ app, page, backend }) => {
      if (offline) {
        await page.addInitScript(() => {
          Object.defineProperty(navigator, 'onLine', { get: () => false });
        });
      }
      backend.desk.faults.push({ path: '/staticText', ...fault });
      await app.start({ fresh: true });
      await expect(page.getByRole('status').getByText(note)).toBeVisible();
      await expect(page.getByText(PICKER)).toBeHidden();
      await expect(page.getByText('ERROR')).toBeHidden();

      backend.desk.faults = [];
      await expect(page.getByText(PICKER).first()).toBeVisible({ timeout: 15_000 });
    });
  }
});

test('a club that never answers is waited for, then asked again', async ({
  app,
  page,
  backend,
}) => {
  await page.clock.install();
  backend.desk.faults.push({ path: '/staticText', noAnswer: true, times: 1 });
  await app.start({ fresh: true });
  await expect.poll(() => backend.desk.requests.length).toBeGreaterThan(0);
  await page.clock.runFor(10_000);
  await expect(page.getByRole('status').getByText(/longer than usual/)).toBeVisible();
  await page.clock.runFor(100_000);
  await expect(page.getByText(PICKER).first()).toBeVisible();
});

const hasOpened = (page: Page) => () =>
  page.evaluate(
    () =>
      (globalThis as { tavrosa?: { navigation?: { isReady: boolean } } }).tavrosa?.navigation
        ?.isReady,
  );

test('stored texts open the app without the club', async ({ app, page, backend }) => {
  await app.start({ language: 'ar' });
  await expect.poll(() => page.evaluate(() => localStorage.getItem('home'))).toContain('SUCCESS');
  backend.desk.faults.push({ status: 500 });
  await page.reload();
  await expect.poll(hasOpened(page)).toBe(true);
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
});

test('texts that an update of the app has brought show at its first start', async ({
  app,
  page,
  backend,
}) => {
  const answer = await fetch(`${backend.url}/main/api/v1/staticText`);
  const { data } = (await answer.json()) as { data: { textKey: string }[] };
  const StaticText = data.filter(({ textKey }) => textKey !== 'DARK_MODE');
  await app.start({ stored: { home: JSON.stringify({ StaticText }) } });
  await app.open('Settings');
  await expect(page.getByText('Dark mode')).toBeVisible();
});

test('a record that can’t be read leaves the start alone', async ({ app, page }) => {
  await app.start();
  await page.evaluate(() => {
    localStorage.setItem('home', '{"StaticText":[{');
    localStorage.setItem('settings', '7');
  });
  await page.reload();
  await expect.poll(hasOpened(page)).toBe(true);
});

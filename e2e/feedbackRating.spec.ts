import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import type { Page } from '@playwright/test';
import { toQR } from 'toqr';

import { findBrowser } from '../scripts/browser';
import { expect, test } from './fixtures';

const WIDTH = 640;
const HEIGHT = 480;
const LINK = 'https://www.tavrosa.example/linking/redirectScannedQRScreen';

/** A film of one second in which somebody holds up the code. */
function film(text: string): string {
  const modules = toQR(text);
  const side = Math.sqrt(modules.length);
  const scale = Math.floor((HEIGHT * 0.7) / side);
  const [left, top] = [(WIDTH - side * scale) / 2, (HEIGHT - side * scale) / 2];
  const frame = Buffer.alloc(WIDTH * HEIGHT * 1.5, 128);
  for (let y = 0; y < HEIGHT; y++) {
    for (let x = 0; x < WIDTH; x++) {
      const [column, row] = [Math.floor((x - left) / scale), Math.floor((y - top) / scale)];
      const isInside = column >= 0 && column < side && row >= 0 && row < side;
      frame[y * WIDTH + x] = isInside && modules[row * side + column] ? 16 : 235;
    }
  }
  const folder = path.join(__dirname, '../node_modules/.cache/films');
  mkdirSync(folder, { recursive: true });
  const file = path.join(folder, 'code.y4m');
  const frames = Array.from({ length: 10 }, () => [Buffer.from('FRAME\n'), frame]).flat();
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  writeFileSync(file, Buffer.concat([head, ...frames]));
  return file;
}

test.use({
  launchOptions: {
    executablePath: findBrowser(),
    args: [
      '--disable-gpu',
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${film(`${LINK}?id=102`)}`,
    ],
  },
});

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Follows a link as the phone's own camera would. */
const follow = (page: Page, id: string) =>
  page.evaluate(
    link =>
      (
        globalThis as unknown as { tavrosa: { links: { open(link: string): void } } }
      ).tavrosa.links.open(link),
    `${LINK}?id=${id}`,
  );

test('a member holds a facility’s code before the camera, rates it, and changes that later', async ({
  app,
  page,
}) => {
  test.setTimeout(180_000);
  await app.start({ member: '1001_1' });
  await app.open('Menu');
  await press(page, 'Rate our facilities');
  await press(page, 'Scan a code');
  await expect(page.getByRole('heading', { name: 'Olympic pool' })).toBeVisible();
  const send = page.getByRole('button', { name: 'Send my rating' });
  await expect(send).toBeDisabled();

  await page.getByRole('radio', { name: 'Bad', exact: true }).click();
  await send.click();
  await expect(page.getByText('Please answer everything that has a star.')).toBeVisible();
  await page.getByRole('checkbox', { name: 'What is it about?' }).click();
  // The phone's back key closes the options only.
  await page.getByRole('checkbox', { name: 'Cleanliness', exact: true }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('checkbox', { name: 'What is it about?' }).click();
  await page.getByRole('checkbox', { name: 'Cleanliness', exact: true }).click();
  await press(page, 'Save');
  await page.getByRole('checkbox', { name: 'Something else' }).click();
  await page.getByLabel('Your note').fill('Cold showers');

  app.backend.desk.faults.push({
    path: '/facilities/questions-forms/102/responses',
    method: 'POST',
    disconnect: true,
  });
  await send.click();
  await expect(page.getByRole('alert').last()).toContainText('Something went wrong.');
  await expect.poll(() => app.route()).toBe('ratingFacility');
  app.backend.desk.faults.pop();
  await send.click();
  await expect(page.getByText('Thank you!')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect.poll(() => app.route()).toBe('qrScanning');
  await app.leaveAll();

  await follow(page, '102');
  await expect(page.getByText('You have rated this before')).toBeVisible();
  await press(page, 'Change my rating');
  await expect(page.getByRole('radio', { name: 'Bad', exact: true })).toBeChecked();
  await expect(page.getByLabel('Your note')).toHaveValue('Cold showers');
  await page.getByRole('radio', { name: 'Good', exact: true }).click();
  await press(page, 'Change my rating');
  await press(page, 'Back to the club');
  await expect.poll(() => app.route()).toBe('Home');
});

test('a code opens a group or a screen, or leads back', async ({ app, page }) => {
  test.setTimeout(120_000);
  await app.start({ member: '1001_1' });
  await app.open('Home');
  await follow(page, 'group_1');
  await press(page, 'Gym');
  await expect(page.getByRole('heading', { name: 'Gym' })).toBeVisible();
  await press(page, 'Back');
  await expect.poll(() => app.route()).toBe('facilitiesGroupScreen');

  await follow(page, 'navigation_NotificationsList');
  await expect.poll(() => app.route()).toBe('NotificationsList');
  await press(page, 'Back');
  await expect.poll(() => app.route()).toBe('Home');

  await follow(page, '999');
  await expect(page.getByRole('alert')).toContainText('We don’t know this code.');
  await expect.poll(() => app.route()).toBe('Home');

  await app.open('ratingFacility');
  await expect(page.getByText('Something went wrong.')).toBeVisible();
  await press(page, 'Back');
  await expect.poll(() => app.route()).toBe('Home');
});

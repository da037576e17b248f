import type { Locator, Page } from '@playwright/test';

import { expect, test, type AppDriver } from './fixtures';

/** Opens the developers' page with the samples of one name. */
async function show(app: AppDriver, sample: string, options = {}): Promise<void> {
  await app.start(options);
  await app.page.goto(`${app.backend.url}/widgets#${sample}`);
}

async function drag(page: Page, handle: Locator, x: number, y: number): Promise<void> {
  const box = (await handle.boundingBox())!;
  const [startX, startY] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(startX, startY);
  await page.mouse.down();
  await page.mouse.move(startX + x, startY + y, { steps: 12 });
  await page.mouse.up();
}

test.describe('the code field', () => {
  const box = (page: Page, number: number) => page.getByLabel(`Digit ${number} of 6`);
  const code = async (page: Page) =>
    (
      await page
        .locator('input')
        .evaluateAll(boxes => boxes.map(input => (input as HTMLInputElement).value))
    ).join();

  test('takes a typed code, corrections and the return key', async ({ app, page }) => {
    await show(app, 'code');
    const confirm = page.getByRole('button', { name: 'Confirm' });
    await expect(box(page, 1)).toBeFocused();
    await page.keyboard.type('12a3 ');
    expect(await code(page)).toBe('1,2,3,,,');
    await page.keyboard.press('Backspace');
    expect(await code(page)).toBe('1,2,,,,');
    await expect(box(page, 3)).toBeFocused();
    await page.keyboard.type('999');
    await expect(confirm).toBeDisabled();
    await page.keyboard.type('9');
    await expect(confirm).toBeEnabled();
    await page.keyboard.press('Enter');
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('checks')).toHaveText('129999');
    // The refused code shows by the colour of the boxes.
    await expect(confirm).toBeEnabled();
    const border = box(page, 1).locator('..');
    await expect(border).toHaveCSS('border-color', 'rgb(238, 98, 98)');
    await expect(border).toHaveCSS('border-width', '1px');
  });

  for (const [way, text, filled] of [
    ['pasted or filled in by the phone', '123456', '1,2,3,4,5,6'],
    ['too long', '1234567', '1,2,3,4,5,6'],
    ['in Arabic digits', '١٢٣٤٥٦', '1,2,3,4,5,6'],
    ['blank', ' ', ',,,,,'],
  ]) {
    test(`takes a code that is ${way}`, async ({ app, page }) => {
      await show(app, 'code');
      await box(page, 1).fill(text);
      expect(await code(page)).toBe(filled);
      if (text.trim()) await expect(box(page, 6)).toBeFocused();
    });
  }

  test('reads a message, but starts no second check', async ({ app, page }) => {
    await show(app, 'code');
    await expect(box(page, 1)).toBeFocused();
    const receive = (text: string) =>
      page.evaluate(message => {
        const { tavrosa } = globalThis as unknown as {
          tavrosa: { sms: { deliver(text: string): void } };
        };
        tavrosa.sms.deliver(message);
      }, text);
    await receive('Call us on 19-19');
    await receive('Your Tavrosa code is 123456.');
    await receive('Your Tavrosa code is 654321.');
    expect(await code(page)).toBe('6,5,4,3,2,1');
    await expect(page.getByTestId('checks')).toHaveText('123456');
  });

  test('sends a new code once the countdown is over', async ({ app, page }) => {
    await page.clock.install();
    await show(app, 'code');
    const resend = page.getByRole('button', { name: 'Resend' });
    await expect(resend).toContainText('00:5');
    await page.clock.runFor(59_000);
    await expect(resend).toBeDisabled();
    await page.clock.runFor(3000);
    await expect(resend).toContainText('+201001234567');
    await resend.click();
    await expect(resend).toBeDisabled();
    await expect(page.getByTestId('checks')).toHaveText('resend');
  });

  test('runs from left to right in Arabic too', async ({ app, page }) => {
    await show(app, 'code', { language: 'ar' });
    const first = await page.locator('input').first().boundingBox();
    const last = await page.locator('input').last().boundingBox();
    expect(first!.x).toBeLessThan(last!.x);
  });
});

test.describe('a sheet', () => {
  test('opens by keyboard and takes the focus until it closes', async ({ app, page }) => {
    await show(app, 'sheet');
    const opener = page.getByRole('button', { name: 'BackBottomSheet' });
    await opener.press('Enter');
    await expect(page.getByRole('dialog')).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(page.getByRole('button', { name: 'Stay' })).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(opener).toBeFocused();
  });

  test('closes by a drag or a press beside it, unless it is fixed', async ({ app, page }) => {
    await show(app, 'sheets');
    const sheet = page.getByRole('dialog');
    const open = page.getByRole('button', { name: 'Open', exact: true });

    await open.click();
    await expect(page.getByText('Drag me down')).toBeInViewport();
    await page.getByText('Drag me down').hover(); // waits until it has come to rest
    await drag(page, page.getByText('Drag me down'), 0, 250);
    await expect(sheet).toHaveCount(0);

    await open.click();
    await page.getByRole('button', { name: 'Close' }).click({ position: { x: 200, y: 100 } });
    await expect(sheet).toHaveCount(0);
    await expect(page.getByTestId('closings')).toHaveText('2');

    await page.getByRole('button', { name: 'Open the fixed one' }).click();
    await expect(sheet).toBeInViewport();
    await page.mouse.click(200, 100);
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await expect(sheet).toHaveCount(0);
  });
});

for (const [sample, opener, parts] of [
  ['sheets', 'Open', '**/SheetDrawer*'],
  ['formKit', 'Country, EG', '**/CountryList*'],
]) {
  test(`a poor line keeps ${sample} closed, and the next press tries again`, async ({
    app,
    page,
  }) => {
    await page.route(parts, route => route.abort());
    await show(app, sample);
    const button = page.getByRole('button', { name: opener, exact: true });
    await button.click();
    await expect(page.getByText('could not be loaded')).toBeVisible();
    await page.unroute(parts);
    await button.click();
    await expect(page.getByRole('dialog')).toBeInViewport();
  });
}

test('a details page keeps its tabs in view and turns to another tab', async ({ app, page }) => {
  await show(app, 'parallax');
  // The hint over a new phone's first details page.
  await page.getByRole('button', { name: 'Close' }).click();
  const tab = page.getByRole('tab', { name: 'Clubs' });
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 4000);
  await expect.poll(async () => (await tab.boundingBox())!.y).toBeLessThan(60);
  await expect(page.getByText('About 30')).toBeInViewport();
  await tab.click();
  // The other tab begins at its top.
  await expect(page.getByText('Clubs 2', { exact: true })).toBeInViewport();

  await page.reload();
  await expect(tab).toBeVisible();
  await expect(page.getByRole('button', { name: 'Close' })).toHaveCount(0);
});

for (const language of ['en', 'ar'] as const) {
  test(`the slider turns by itself until it is touched (${language})`, async ({ app, page }) => {
    await page.clock.install();
    await show(app, 'pictures', { language });
    const picture = (number: number) =>
      page.getByRole('button', { name: `Picture ${number}` }).first();
    await expect(picture(1)).toBeInViewport({ ratio: 0.9 });
    await page.clock.runFor(15_000);
    await expect(picture(2)).toBeInViewport({ ratio: 0.9 });
    await drag(page, picture(2), language === 'ar' ? 250 : -250, 0);
    await page.clock.runFor(1000);
    await expect(picture(3)).toBeInViewport({ ratio: 0.9 });
    await page.clock.runFor(30_000);
    await expect(picture(3)).toBeInViewport({ ratio: 0.9 });
    await picture(3).click();
    await expect(page.getByTestId('pressed')).toHaveText('Picture 3');
  });
}

test('a news card without a picture is as high as the others', async ({ app, page }) => {
  await show(app, 'pictures');
  const height = async (title: string) =>
    (await page.getByRole('link', { name: title }).boundingBox())!.height;
  await expect(page.getByText('An article without a picture')).toBeVisible();
  expect(await height('An article without')).toBeLessThanOrEqual(await height('The pool opens'));
});

test('the frame shows its body only while the phone is online', async ({ app, page, context }) => {
  await show(app, 'frame');
  const body = page.getByRole('button', { name: 'Press' });
  await expect(body).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('You are offline')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await context.setOffline(false);
  await expect(body).toBeVisible();
});

test('a video starts when it has loaded, and keeps its picture when it cannot', async ({
  app,
  page,
}) => {
  await show(app, 'media');
  const film = page.locator('video').first();
  await expect(page.getByRole('progressbar')).toHaveCount(0, { timeout: 15_000 });
  await expect
    .poll(() => film.evaluate(video => (video as HTMLVideoElement).currentTime))
    .toBeGreaterThan(0);
  await expect(page.locator('img[src*="8f4a2f"]')).toBeAttached();
});

test('everything that can be pressed has a name', async ({ app, page }) => {
  await app.start();
  await page.goto(`${app.backend.url}/widgets`);
  await expect(page.getByText('formKit')).toBeAttached();
  await expect(page.getByRole('tab').first()).toBeAttached();
  const nameless = await page
    .locator('button, a, input:not([aria-hidden]), [role=button], [role=link], [role=tab]')
    .evaluateAll(controls =>
      controls
        .filter(control => !control.getAttribute('aria-label') && !control.textContent?.trim())
        .map(control => control.outerHTML.slice(0, 200)),
    );
  expect(nameless).toEqual([]);
});

test('the screens of choices report the choice and go back', async ({ app, page }) => {
  await app.start();
  await app.open('changeCountry');
  await page.evaluate(() => {
    const { navigation } = (globalThis as unknown as Tavrosa).tavrosa;
    navigation.openRoute('dropdownOptions', {
      title: 'Branch',
      labelProp: 'name',
      selectProp: 'id',
      options: [{ id: 1, name: 'Heliopolis', description: 'Open until 11 pm' }],
      onSelect: (option: object) => Object.assign(globalThis, { chosen: option }),
    });
  });
  await page.getByRole('radio', { name: 'Heliopolis' }).click();
  await expect(page.getByRole('radio')).toHaveCount(0);
  expect(
    await page.evaluate(() => (globalThis as unknown as { chosen: object }).chosen),
  ).toMatchObject({ id: 1 });
});

interface Tavrosa {
  tavrosa: { navigation: { openRoute(name: string, params: object): void } };
}

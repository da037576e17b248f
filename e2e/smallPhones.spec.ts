import { expect, test } from './fixtures';

// The notes of a new version would open above the screens.
test.beforeEach(({ app }) => {
  app.backend.desk.faults.push({ path: '/app/release-notes', status: 503 });
});

test.describe('at 360 by 640', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  for (const language of ['en', 'ar'] as const) {
    test(`the entry code is whole below the notice (${language})`, async ({ app, page }) => {
      await app.start({ member: '1002_1', language });
      await app.open('qrModalScreen');
      await expect(page.frameLocator('iframe').getByRole('img')).toBeInViewport({ ratio: 1 });
      await expect(page.locator('iframe')).toBeInViewport({ ratio: 1 });
    });
  }
});

test.describe('at 320 by 568', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the tiles of the home keep their distance', async ({ app, page }) => {
    await app.start({ member: '1001_1' });
    const tile = (name: string) => page.getByRole('button', { name }).locator('> div').first();
    await expect(tile('Sports')).toBeVisible();
    const [left, right] = [await tile('My card').boundingBox(), await tile('Sports').boundingBox()];
    expect(right!.x - left!.x - left!.width).toBeGreaterThanOrEqual(8);
  });

  test('each question of the survey begins at its top', async ({ app, page }) => {
    await app.start({ member: '1001_1' });
    await app.open('survey');
    await page.getByRole('button', { name: 'Start' }).click();
    await page.getByRole('radio', { name: 'Very good' }).click();
    const next = page.getByRole('button', { name: 'Next' });
    await next.click();
    await page.getByRole('radio', { name: '5' }).click();
    await next.click();
    await page.getByRole('radio').first().click();
    await next.click();
    const heading = page.getByText('What should we add next?');
    await expect(heading).toBeVisible();
    await expect(heading).toBeInViewport({ ratio: 1 });
  });
});

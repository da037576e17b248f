import { expect, test } from './fixtures';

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

  test('a suspended member reaches the club while a message shows', async ({ app, page }) => {
    await app.start({ member: '1003_1' });
    const { y, height } = (await page.getByRole('button', { name: 'Chat with us' }).boundingBox())!;
    expect(y + height).toBeLessThan(640 - 80 - 52);
  });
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

  test('a member invites a friend, reads a menu, writes to the club and rates the pool', async ({
    app,
    page,
  }) => {
    test.slow();
    const press = (name: string | RegExp) =>
      page.getByRole('button', { name }).filter({ visible: true }).last().click();

    await app.start({ member: '1001_1' });
    await page.getByRole('tab', { name: 'Menu' }).click();
    await press('Invite friends');
    await press('Choose from my contacts');
    await page.getByText('Amr Nagy').click();
    await press('Send');
    await expect(page.getByText('+20 122 345 6789')).toBeInViewport({ ratio: 1 });
    await press('Send');
    await expect(page.getByText('Thank you!')).toBeInViewport({ ratio: 1 });
    await press('Go back');

    await press('Restaurants');
    await press('Garden Kitchen');
    await press(/^Pancakes with berries/);
    await expect(page.getByText(/^Four pancakes/)).toBeInViewport({ ratio: 1 });
    for (let steps = 0; steps < 3; steps++) await press('Back');

    await press('Contact the club');
    await press('Chat with us');
    await page.getByPlaceholder('Write a message').fill('When does the pool open?');
    await press(/^Send/);
    await expect(page.getByText(/^Thank you for writing/)).toBeInViewport({ ratio: 1 });

    await page.goto(`${app.backend.url}/linking/redirectScannedQRScreen?id=102`);
    await page.getByRole('radio', { name: 'Fair' }).click();
    await page.getByRole('checkbox', { name: 'What is it about?' }).click();
    await page.getByRole('checkbox', { name: 'Nothing in particular' }).click();
    await press('Save');
    await press('Send my rating');
    await expect(page.getByText(/^Your rating goes straight/)).toBeInViewport({ ratio: 1 });
  });
});

import { expect, test } from './fixtures';

test('the app opens', async ({ app, page }) => {
  await app.start();
  await expect(page.getByText('Welcome to Tavrosa')).toBeVisible();
});

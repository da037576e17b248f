import { expect, test } from './fixtures';

test('an error that ends the app is reported and offers a fresh start', async ({ app, page }) => {
  await app.start();
  await page.waitForFunction(() => 'tavrosa' in globalThis);
  await page.evaluate(() => {
    void Promise.reject(new Error('not fatal'));
    setTimeout(() => {
      throw new TypeError('All is lost');
    });
  });
  const alert = page.getByRole('dialog', { name: 'Unexpected error occurred' });
  await expect(alert).toContainText('Error: Fatal: TypeError All is lost');
  const reports = await page.evaluate(() =>
    (globalThis as unknown as { tavrosa: { calls: { service: string }[] } }).tavrosa.calls.filter(
      ({ service }) => service === 'telemetry',
    ),
  );
  expect(JSON.stringify(reports)).toContain('All is lost');
  expect(reports).toHaveLength(1);

  const restarted = page.waitForEvent('load');
  await alert.getByRole('button', { name: 'Ok' }).click();
  await restarted;
  await expect(alert).toBeHidden();
});

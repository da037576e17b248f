import { expect, test } from './fixtures';

test('from a fresh phone to the member’s home, into Arabic and out again', async ({
  app,
  page,
}) => {
  test.slow();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await app.start({ fresh: true });
  await page.getByText('Choose a country').click();
  await page.getByText('Egypt', { exact: true }).click();
  await press('Continue');

  await press('Next');
  await press('Confirm');
  await expect(page.getByRole('heading', { name: 'What’s new' })).toBeVisible();
  await press('Back');
  await page.getByText('Welcome to Tavrosa').click();

  await press('Sign in as a member');
  await page.getByLabel('Membership number').fill('1001');
  await page.getByLabel('Sequence').fill('1');
  await page.getByLabel('Password', { exact: true }).fill('Club1234');
  await press('Sign in');
  await expect(page.getByText('Karim')).toBeVisible();
  await expect(page.getByRole('button', { name: 'My card' })).toBeVisible();

  await press('Settings');
  await press('العربية');
  await expect(page.getByText('كريم')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');

  await press('الإعدادات');
  await press('تسجيل الخروج');
  await page.getByRole('dialog').getByRole('button', { name: 'تسجيل الخروج' }).click();
  await expect(page.getByRole('button', { name: 'دخول الأعضاء' })).toBeVisible();
  expect(await page.evaluate(() => Object.keys(localStorage))).not.toContain('accessToken');
});

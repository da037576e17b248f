import type { Page } from '@playwright/test';

import { CODE, PASSWORD } from '../backend/people';
import { expect, test, type AppDriver } from './fixtures';

const NEW_PASSWORD = 'Fresh1234';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const passwords = (page: Page) => page.locator('input[type=password]:visible');

async function typeMembership(page: Page, number: string, sequence = '1') {
  await field(page, 'Membership number').fill(number);
  await field(page, 'Sequence').fill(sequence);
}

async function typeCode(page: Page, code = CODE) {
  // As one-time-code autofill and a paste do it.
  await page.getByLabel('Digit 1 of 6').fill(code);
  await button(page, 'Confirm').click();
}

const requests = ({ backend }: AppDriver, path: string) =>
  backend.desk.requests.filter(seen => seen.path.endsWith(path));

const route = (page: Page) =>
  page.evaluate(
    () =>
      (globalThis as unknown as { tavrosa: { navigation: { currentRoute?: string } } }).tavrosa
        .navigation.currentRoute,
  );

/** The tabs are open: the home, or in Kenya the points. */
const expectHome = (page: Page) =>
  expect.poll(() => route(page)).toMatch(/^(Home|kenyaPointsMain)$/);

// The notes of a new version would open above the screens of these tests.
test.beforeEach(({ app }) => {
  app.backend.desk.faults.push({ path: '/app/release-notes', status: 503 });
});

test.describe('signing in', () => {
  test('from the welcome screen to the home tab', async ({ app, page }) => {
    await app.start();
    await app.open('welcomeScreen');
    await button(page, 'Sign in as a member').click();

    // Arabic digits become ASCII ones; a sequence that isn't a number is named before sending.
    await typeMembership(page, '١٠٠١', '1a');
    await expect(page.getByText('The sequence number is written in digits only.')).toBeVisible();
    await field(page, 'Password').fill(PASSWORD);
    await expect(button(page, 'Sign in')).toBeDisabled();
    await field(page, 'Sequence').fill('1');
    await field(page, 'Password').press('Enter');
    await expectHome(page);
    expect(requests(app, '/auth/login')[0].body).toEqual({
      membershipId: '1001_1',
      password: PASSWORD,
    });
    expect(await page.evaluate(() => localStorage.getItem('memberShipID'))).toBe('1001_1');
  });

  test('a refusal leaves the form as it was, and one press sends one request', async ({
    app,
    page,
  }) => {
    await app.start();
    await app.open('login');
    app.backend.desk.faults.push({ path: '/auth/login', delay: 3000, times: 1 });
    await typeMembership(page, '1001');
    await field(page, 'Password').fill('wrong-password');
    await button(page, 'Sign in').click();
    await expect(button(page, 'Sign in')).toBeDisabled();
    await field(page, 'Password').press('Enter');
    await expect(
      page.getByText('The membership number or the password is not right.'),
    ).toBeVisible();
    expect(requests(app, '/auth/login')).toHaveLength(1);
    expect(await route(page)).toBe('login');
    await expect(field(page, 'Membership number')).toHaveValue('1001');
    await expect(field(page, 'Password')).toHaveValue('wrong-password');
    await expect(button(page, 'Sign in')).toBeEnabled();
  });

  test('password managers find the fields', async ({ app, page }) => {
    await app.start();
    await app.open('login');
    const form = page.locator('form');
    await expect(form.getByRole('textbox', { name: 'Membership number' })).toHaveAttribute(
      'autocomplete',
      'username',
    );
    await expect(form.locator('input[type=password]')).toHaveAttribute(
      'autocomplete',
      'current-password',
    );
  });

  test('a Kenyan member who must change the password does so first', async ({ app, page }) => {
    await app.start({ country: 'KE' });
    Object.assign(app.backend.club.person('KEN2001_1')!, { mustChangePassword: true });
    await app.open('login');
    await typeMembership(page, '2001');
    await field(page, 'Password').fill(PASSWORD);
    await button(page, 'Sign in').click();
    await field(page, 'Current password or code').fill(PASSWORD);
    await changePassword(page);
    await expectHome(page);
    expect(app.backend.club.person('KEN2001_1')!.password).toBe(NEW_PASSWORD);
  });
});

async function changePassword(page: Page) {
  const change = button(page, 'Change password').last();
  await field(page, 'New password').fill('short');
  await expect(change).toBeDisabled();
  await field(page, 'New password').fill(NEW_PASSWORD);
  await field(page, 'New password again').fill(`${NEW_PASSWORD}x`);
  await expect(page.getByText('The passwords do not match.')).toBeVisible();
  await field(page, 'New password again').fill(NEW_PASSWORD);
  await change.click();
}

test.describe('registering', () => {
  test('with a phone on file, from the welcome screen to the home tab', async ({ app, page }) => {
    await app.start();
    await app.open('welcomeScreen');
    await button(page, 'Register').click();
    await typeMembership(page, '1005');
    await button(page, 'Register').click();

    await page.getByRole('radio').nth(1).click();
    await button(page, 'Send the code').click();
    await typeCode(page, '999999');
    await expect(page.getByText('This code is not right.')).toBeVisible();
    await typeCode(page);

    await expect(page.getByText('Welcome Tarek')).toBeVisible();
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      button(page, 'Add a profile picture').click(),
    ]);
    await chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer: PIXEL });
    await field(page, 'E-mail').fill('tarek@example.com');
    await passwords(page).first().fill(NEW_PASSWORD);
    await passwords(page).last().fill(NEW_PASSWORD);
    await button(page, 'Register').click();
    await expectHome(page);

    const person = app.backend.club.person('1005_1')!;
    expect(person).toMatchObject({ registered: true, email: 'tarek@example.com' });
    expect(person.profilePicture).toMatch(/^http/);
    expect(requests(app, '/registrationMethodSelection')[0].body).toEqual({
      membershipId: '1005',
      sequenceNumber: '1',
      phoneType: 'second',
      availableCountries: ['EG'],
    });
  });
});

test.describe('a forgotten password', () => {
  for (const [way, path] of [
    ['By SMS to my phone', '/SMS'],
    ['k****@example.com', '/email'],
  ]) {
    test(`is replaced with a code that comes ${path}`, async ({ app, page }) => {
      await app.start();
      await app.open('login');
      await page.getByText('Forgot your password?').click();
      await typeMembership(page, '1001');
      await field(page, 'Sequence').press('Enter');
      await page.getByRole('radio', { name: way }).click();
      await button(page, 'Next').click();
      await typeCode(page);
      await passwords(page).first().fill('abc');
      await passwords(page).last().fill('abc');
      await expect(button(page, 'Change password')).toBeDisabled();
      await passwords(page).first().fill(NEW_PASSWORD);
      await passwords(page).last().fill(NEW_PASSWORD);
      await passwords(page).last().press('Enter');
      await expectHome(page);
      expect(app.backend.club.person('1001_1')!.password).toBe(NEW_PASSWORD);
      expect(requests(app, `/forgotPasswordMethods${path}`)).toHaveLength(1);
    });
  }

  test('in Kenya is replaced with a code that comes by e-mail', async ({ app, page }) => {
    await app.start({ country: 'KE' });
    await app.open('login');
    await page.getByText('Forgot your password?').click();
    await typeMembership(page, '2001');
    await expect(button(page, 'Change password')).toBeDisabled();
    await field(page, 'E-mail').fill('nobody@example.com');
    await button(page, 'Change password').click();
    await expect(page.getByText('This is not the e-mail address on file.')).toBeVisible();
    await field(page, 'E-mail').fill('wanjiru.kamau@example.com');
    await button(page, 'Change password').click();
    await page.getByLabel('Current password or code').fill(CODE);
    await changePassword(page);
    await expectHome(page);
    expect(app.backend.club.person('KEN2001_1')!.password).toBe(NEW_PASSWORD);
  });
});

/** The smallest picture there is. */
const PIXEL = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

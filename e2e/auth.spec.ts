import type { Page } from '@playwright/test';
import sharp from 'sharp';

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

/** The tabs are open: the home, or in Kenya the points. */
const expectHome = (app: AppDriver) =>
  expect.poll(() => app.route()).toMatch(/^(Home|kenyaPointsMain)$/);

test.describe('signing in', () => {
  test('from the welcome screen to the home tab', async ({ app, page }) => {
    await app.start();
    // Whoever has given up signing in for tickets doesn't want them later.
    await page.getByRole('tab', { name: 'E-tickets' }).click();
    for (const name of ['Buy tickets', 'Back', 'Leave', 'Cancel']) await button(page, name).click();
    await app.open('welcomeScreen');
    await button(page, 'Sign in as a member').click();

    // Arabic digits become ASCII ones; a sequence that isn't a number is named before sending.
    await typeMembership(page, '١٠٠١', '1a');
    await expect(page.getByText('The sequence number is written in digits only.')).toBeVisible();
    await field(page, 'Password').fill(PASSWORD);
    await expect(button(page, 'Sign in')).toBeDisabled();
    // As suggestions and pasted numbers end.
    await field(page, 'Sequence').fill('1 ');
    await field(page, 'Password').press('Enter');
    await expectHome(app);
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
    expect(await app.route()).toBe('login');
    await expect(field(page, 'Membership number')).toHaveValue('1001');
    await expect(field(page, 'Password')).toHaveValue('wrong-password');

    // The message slides over the button, and lets the next press through.
    await field(page, 'Password').fill(PASSWORD);
    const { y, height } = (await button(page, 'Sign in').boundingBox())!;
    const top = async () => (await page.getByRole('alert').boundingBox())?.y;
    await expect.poll(top).toBeLessThan(y + height / 2);
    await button(page, 'Sign in').click({ timeout: 2000 });
    await expectHome(app);
  });

  test('a line that falls silent doesn’t hold the form for ever', async ({ app, page }) => {
    await page.clock.install();
    await app.start();
    await app.open('login');
    await typeMembership(page, '1001');
    await field(page, 'Password').fill(PASSWORD);
    app.backend.desk.faults.push({ path: '/auth/login', noAnswer: true, times: 1 });
    await button(page, 'Sign in').click();
    await expect.poll(() => requests(app, '/auth/login')).toHaveLength(1);
    await page.clock.runFor(101_000);
    await expect(button(page, 'Sign in')).toBeEnabled();
    await button(page, 'Sign in').click();
    await expectHome(app);
  });

  test('what was typed is gone once the form is left', async ({ app, page }) => {
    await app.start();
    await expectHome(app);
    await app.open('welcomeScreen');
    await button(page, 'Sign in as a member').click();
    await field(page, 'Password').fill(PASSWORD);
    await button(page, 'Back').last().click();
    await button(page, 'Leave').click();
    await expect.poll(() => app.route()).toBe('welcomeScreen');
    await button(page, 'Back').last().click();
    await expectHome(app);
  });

  test('password managers find the fields', async ({ app, page }) => {
    await app.start();
    await app.open('login');
    const form = page.locator('form');
    // With more than one, managers go by the order of the fields.
    await expect(form.locator('input[autocomplete=username]')).toHaveAccessibleName(
      'Membership number',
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
    await expectHome(app);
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
  // Whole roads, in which the app also sends each refused request three times.
  test.describe.configure({ timeout: 120_000 });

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
    await chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer: await photo() });
    await expect(button(page, 'Add a profile picture').locator('img')).toBeVisible();
    await field(page, 'E-mail').fill('tarek@example.com');
    await choosePassword(page);
    await expectHome(app);

    const person = app.backend.club.person('1005_1')!;
    expect(person).toMatchObject({ registered: true, email: 'tarek@example.com' });
    const picture = await page.request.get(person.profilePicture!);
    const { width, height } = await sharp(await picture.body()).metadata();
    expect({ width, height }).toEqual({ width: 300, height: 400 });
    expect(requests(app, '/registrationMethodSelection')[0].body).toEqual({
      membershipId: '1005',
      sequenceNumber: '1',
      phoneType: 'second',
      availableCountries: ['EG'],
    });
  });

  test('with a new number and the national id gives limited access', async ({ app, page }) => {
    await page.clock.install();
    await app.start();
    await beginRegistration(app, page);
    await page.getByRole('radio', { name: 'Use a new mobile number' }).click();
    await button(page, 'Next').click();
    const person = app.backend.club.person('1005_1')!;
    await field(page, 'New mobile number').fill('01012345678');
    await field(page, 'National ID number').fill(person.documentId);
    await button(page, 'Register').click();

    // A minute later another code can be asked for, on the same terms.
    const resend = page.getByRole('button', { name: 'Resend code' });
    await expect(resend).toBeDisabled();
    await page.clock.runFor(61_000);
    await expect(resend).toContainText('+201012345678');
    await resend.click();
    await expect.poll(() => requests(app, '/registrationMethodSelection').length).toBe(2);
    expect(requests(app, '/registrationMethodSelection')[1].body).toEqual({
      membershipId: '1005',
      sequenceNumber: '1',
      phoneType: 'other',
      newPhoneNumber: '+201012345678',
      nationalId: person.documentId,
    });
    await typeCode(page);
    await choosePassword(page);
    await expect.poll(() => app.route()).toBe('LimitedUserKYCApplicationError');
    expect(person).toMatchObject({ phoneNumber: '+201012345678', accessLevel: 'limited' });
  });

  test('ends in the app at a club that says little, though its last answer gets lost', async ({
    app,
    page,
  }) => {
    app.backend.club.answersBarely = true;
    await app.start();
    await beginRegistration(app, page);
    await button(page, 'Send the code').click();
    await typeCode(page);
    app.loseAnswers('/phoneRegistration');
    await choosePassword(page);
    await expectHome(app);
    await expect(page.getByText('Tarek').first()).toBeVisible();
  });

  test('the code of a message that arrives counts once, and never an outdated one', async ({
    app,
    page,
  }) => {
    await app.start();
    await beginRegistration(app, page);
    await button(page, 'Send the code').click();
    await expect(page.getByText('Resend code')).toBeVisible();

    app.backend.desk.faults.push({ path: '/smsPhoneCodeVerification', delay: 1500, times: 1 });
    await deliver(page, 'Your Tavrosa code is 999999.');
    await deliver(page, 'Your Tavrosa code is 123456.');
    await expect(button(page, 'Confirm')).toBeEnabled({ timeout: 15_000 });
    expect(requests(app, '/smsPhoneCodeVerification').map(({ body }) => body)).toEqual([
      expect.objectContaining({ code: '999999', phoneType: 'first' }),
    ]);
    await button(page, 'Confirm').click();
    await expect(page.getByText('Welcome Tarek')).toBeVisible();
  });

  test('a code is marked as wrong only when the club says so', async ({ app, page }) => {
    await app.start();
    await beginRegistration(app, page);
    await button(page, 'Send the code').click();
    const box = page.getByLabel('Digit 1 of 6').locator('..');
    await typeCode(page, '123457');
    await expect(box).toHaveCSS('border-width', '1px');
    app.backend.desk.faults.push({ path: '/smsPhoneCodeVerification', disconnect: true });
    // Over the wrong one, with which it shares most digits.
    await page.getByLabel('Digit 1 of 6').click();
    await page.keyboard.type(CODE, { delay: 30 });
    await button(page, 'Confirm').click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await expect(box).toHaveCSS('border-width', '0px');
    expect(requests(app, '/smsPhoneCodeVerification').at(-1)?.body).toMatchObject({ code: CODE });
  });

  test('a code that was accepted while something else was in front still leads on', async ({
    app,
    page,
  }) => {
    await app.start();
    await beginRegistration(app, page);
    await button(page, 'Send the code').click();
    app.backend.desk.faults.push({ path: '/smsPhoneCodeVerification', delay: 1500, times: 1 });
    await typeCode(page);
    await app.open('NotificationsList');
    const checked = () => requests(app, '/smsPhoneCodeVerification')[0]?.status;
    await expect.poll(checked).toBe(200);
    await page.goBack();
    await expect(page.getByText('Welcome Tarek')).toBeVisible();
  });

  test('with an identity document and a new phone', async ({ app, page }) => {
    await app.start();
    await beginRegistration(app, page);
    await app.open('documentId');
    const person = app.backend.club.person('1005_1')!;
    await field(page, 'National ID number').fill(person.documentId);
    await button(page, 'Register').click();

    await field(page, 'New mobile number').fill('12');
    await button(page, 'Register').click();
    await page.getByRole('dialog').getByRole('button').click();
    expect(requests(app, '/sendDocumentIdSMS')).toHaveLength(0);
    await field(page, 'New mobile number').fill('01012345678');
    await button(page, 'Register').click();
    await typeCode(page);
    await choosePassword(page);
    await expectHome(app);
    expect(person).toMatchObject({ registered: true, phoneNumber: '+201012345678' });
  });

  test('left half-way, it asks first and starts clean the next time', async ({ app, page }) => {
    await app.start();
    await beginRegistration(app, page);
    await app.open('documentId');
    await field(page, 'National ID number').fill(app.backend.club.person('1005_1')!.documentId);
    await button(page, 'Register').click();
    await expect(field(page, 'New mobile number')).toBeVisible();
    await button(page, 'Back').last().click();
    await button(page, 'Leave').click();
    await expect.poll(() => app.route()).toBe('welcomeScreen');

    await button(page, 'Register').click();
    await expect(field(page, 'Membership number')).toHaveValue('');
    await typeMembership(page, '1005');
    await button(page, 'Register').click();
    await button(page, 'Send the code').click();
    await expect(page.getByText(/^Resend code/)).toBeVisible();
    await button(page, 'Back').last().click();
    await button(page, 'Stay').click();
    await typeCode(page);
    await choosePassword(page);
    await expectHome(app);
    // The document of the road that was left plays no part any more.
    expect(requests(app, '/phoneRegistration')).toHaveLength(1);
  });
});

/** A text message reaches the phone. */
const deliver = (page: Page, text: string) =>
  page.evaluate(
    message =>
      (
        globalThis as unknown as { tavrosa: { sms: { deliver(text: string): void } } }
      ).tavrosa.sms.deliver(message),
    text,
  );

async function beginRegistration(app: AppDriver, page: Page) {
  await app.open('addMembership');
  await typeMembership(page, '1005');
  await button(page, 'Register').click();
  await expect(page.getByRole('radio').first()).toBeVisible();
}

async function choosePassword(page: Page) {
  await passwords(page).first().fill(NEW_PASSWORD);
  await passwords(page).last().fill(NEW_PASSWORD);
  await button(page, 'Register').click();
}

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
      app.backend.desk.faults.push({ path: '/auth/login', status: 409, times: 1 });
      await passwords(page).last().press('Enter');
      // The password is set, and only the sign-in has failed.
      await expect(page.getByText('Made to fail')).toBeVisible();
      await button(page, 'Change password').click();
      await expectHome(app);
      expect(app.backend.club.person('1001_1')!.password).toBe(NEW_PASSWORD);
      expect(requests(app, `/forgotPasswordMethods${path}`)).toHaveLength(1);
    });
  }

  test('of somebody who can get no code is a matter for customer service', async ({
    app,
    page,
  }) => {
    Object.assign(app.backend.club.person('1001_1')!, { phoneNumber: '', email: '' });
    await app.start();
    await app.open('forgotpassword');
    await typeMembership(page, '1001');
    await button(page, 'Change password').click();
    await expect(page.getByText(/neither a mobile number nor an e-mail address/)).toBeVisible();
    await button(page, 'Customer service').last().click();
    await expect.poll(() => app.route()).toBe('freshChatScreen');
  });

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
    await expect(page.getByText('A code is on its way to your e-mail address.')).toBeVisible();
    await page.getByLabel('Current password or code').fill(CODE);
    app.backend.desk.faults.push({ path: '/auth/login-kenya', status: 409, times: 1 });
    await changePassword(page);
    // The code is used up, and only the sign-in has failed.
    await expect(page.getByText('Made to fail')).toBeVisible();
    await button(page, 'Change password').click();
    await expectHome(app);
    expect(app.backend.club.person('KEN2001_1')!.password).toBe(NEW_PASSWORD);
  });
});

/** The smallest picture there is. */
/** As large as a phone takes them. */
const photo = () =>
  sharp({ create: { width: 3000, height: 2000, channels: 3, background: 'teal' } })
    .png()
    .toBuffer();

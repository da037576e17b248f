import type { Page } from '@playwright/test';

import { CODE, PASSWORD } from '../backend/people';
import type { TwinCall } from '../src/platform/twin';
import { expect, test, type AppDriver } from './fixtures';

const MEMBER = '1001_1';
const PICTURE = {
  name: 'me.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==',
    'base64',
  ),
};

interface Twins {
  tavrosa: { calls: TwinCall[] };
}

const activations = ({ backend }: AppDriver) =>
  backend.desk.requests.filter(({ path }) => path === '/users/email-activation').length;

test('a member changes picture, e-mail address and phone number', async ({ app, page }) => {
  await app.start({ member: MEMBER });
  await app.open('profileScreen');
  await expect(page.getByText('Confirmed')).toBeVisible();

  const picker = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Change picture' }).click();
  await (await picker).setFiles(PICTURE);
  await expect(page.getByText('Confirmed')).toBeVisible();
  expect(app.backend.club.person(MEMBER)?.profilePicture).toMatch(/members\/1\.jpg$/);

  const email = page.getByLabel('E-mail');
  await email.fill('karim@example.com ');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Please follow the link we e-mailed you')).toBeVisible();
  await expect.poll(() => activations(app)).toBe(1);

  await page.getByRole('button', { name: 'Change', exact: true }).click();
  await page.getByLabel('New mobile number').fill('01301234567');
  await page.getByRole('button', { name: 'Change number' }).click();
  await expect(page.getByText('Please enter a valid mobile number.')).toBeVisible();
  await changePhoneNumber(page);
});

test('whose record hasn’t come reads so, rather than “Anonymous”', async ({ app, page }) => {
  app.backend.desk.faults.push({ path: '/users/me', disconnect: true });
  await app.start({ member: MEMBER });
  await app.open('profileScreen');
  const retry = page.getByRole('button', { name: 'Try again' }).last();
  await expect(retry).toBeVisible();
  await expect(page.getByText('Anonymous')).toBeHidden();
  app.backend.desk.faults = [];
  // The record may come with another request first.
  const name = page.getByRole('heading', { name: 'Karim' });
  await retry.or(name).click();
  await expect(name).toBeVisible();
});

async function changePhoneNumber(page: Page) {
  await page.getByLabel('New mobile number').fill('01009999999');
  await page.getByRole('button', { name: 'Change number' }).click();
  await page.getByLabel('Digit 1 of 6').fill(CODE);
  await page.getByRole('button', { name: 'Change number' }).last().click();
  await page.getByRole('button', { name: 'Back to my profile' }).click();
  await expect(page.getByLabel('Mobile number')).toHaveValue('+201009999999');
}

test('after a change of the number that began elsewhere, back leads there', async ({
  app,
  page,
}) => {
  await app.start({ member: MEMBER });
  await app.open('validateNumber');
  await changePhoneNumber(page);
  await page.goBack();
  await expect.poll(() => app.route()).toBe('Home');
});

test('a number that was changed while something else was in front is not asked for again', async ({
  app,
  page,
}) => {
  await app.start({ member: MEMBER });
  await app.open('validateNumber');
  await page.getByLabel('New mobile number').fill('01009999999');
  await page.getByRole('button', { name: 'Change number' }).click();
  await page.getByLabel('Digit 1 of 6').fill(CODE);
  app.backend.desk.faults.push({ path: '/users/me/phoneNumber', delay: 1500, times: 1 });
  await page.getByRole('button', { name: 'Change number' }).last().click();
  await app.open('NotificationsList');
  await expect.poll(() => app.backend.club.person(MEMBER)?.phoneNumber).toBe('+201009999999');
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Back to my profile' })).toBeVisible();
});

test('a member changes the password, and goes on with the new one', async ({ app, page }) => {
  await app.start({ member: MEMBER });
  await app.open('profileScreen');
  await page.getByRole('button', { name: 'Change password' }).click();
  const fill = (name: string, text: string) =>
    page.getByRole('textbox', { name, exact: true }).fill(text);
  await fill('New password', 'Fresh1234');
  await fill('New password again', 'Fresh1234');
  await fill('Current password or code', 'wrong');
  await page.getByRole('button', { name: 'Change password' }).last().click();
  await expect(page.getByText('The membership number or the password is not right.')).toBeVisible();
  await fill('Current password or code', PASSWORD);
  await page.getByRole('button', { name: 'Change password' }).last().click();
  await expect(page.getByText('Your password has been changed.')).toBeVisible();
  expect(app.backend.club.person(MEMBER)?.password).toBe('Fresh1234');
});

test('the membership code runs out after a minute and is drawn anew', async ({ app, page }) => {
  await page.clock.install();
  await app.start({ member: MEMBER });
  await app.open('qrModalScreen');
  const code = page.frameLocator('iframe').getByRole('img');
  await expect(page.getByRole('timer')).toHaveText('01:00');
  await page.clock.runFor(1000);
  await expect(code).toBeVisible();
  const first = await code.getAttribute('src');

  const reload = page.getByRole('button', { name: 'Show a new code' });
  await expect(reload).toBeHidden();
  // A locked phone stops the timers, not the clock.
  await page.clock.fastForward(61_000);
  await reload.click();
  await expect(reload).toBeHidden();
  await page.clock.runFor(1000);
  await expect(code).not.toHaveAttribute('src', first ?? '');
});

test('closing the membership code leaves nothing to go back to', async ({ app, page }) => {
  await app.start({ member: MEMBER });
  await app.open('qrModalScreen');
  await expect(page.frameLocator('iframe').getByRole('img')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => app.route()).toBe('Home');
  await page.goBack();
  // What the browser showed before the app.
  await expect(page).toHaveURL(/control/);
});

test('a lead signs in by phone and code, and out when the token is refused', async ({
  app,
  page,
}) => {
  await app.start();
  await app.open('LoginLeadScreen');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('alert')).toHaveCount(3);
  await page.getByLabel('Name').fill('Mona');
  await page.getByLabel('Mobile number').fill('01000000001');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Sign in' }).click();
  const code = page.getByLabel('Code', { exact: true });
  await code.fill('0000');
  await page.getByRole('button', { name: 'Confirm' }).click();
  // Phones leave the field in front, where a full one takes no further digit.
  await expect(code).toHaveValue('');
  await code.fill(CODE.slice(0, 4));
  app.backend.desk.faults.push({ path: '/verifiy-otp', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Made to fail')).toBeVisible();
  await expect(code).toHaveValue(CODE.slice(0, 4));
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Mona Adel')).toBeVisible();

  app.backend.club.expireTokens('lead');
  await page.reload();
  await expect(page.getByRole('button', { name: /Sign in/ }).first()).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('LEAD_TOKEN'))).toBeNull();
});

test('a member with limited access sees the days left, the locked places and the way out', async ({
  app,
  page,
}) => {
  await app.start({ member: '1002_1' });
  await expect(page.getByText('days of limited access left')).toBeVisible();
  await expect(page.getByText('12', { exact: true })).toBeVisible();
  await app.open('SportsReservations');
  await expect(page.getByText('You have 12 days left')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await app.open('Offers');
  await expect(page.getByText('You have 12 days left')).toBeVisible();

  const form = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Get full access' }).click();
  await expect((await form).getByText('Confirm who you are')).toBeVisible();
});

test('a member whose limited access ends learns what helps, and comes back afterwards', async ({
  app,
  page,
}) => {
  await app.start({ member: '1002_1' });
  await expect(page.getByText('Omar')).toBeVisible();
  app.backend.club.person('1002_1')!.remainingDays = 0;
  await page.reload();
  const notice = page.getByText('Your access has ended');
  await expect(notice).toBeVisible();
  await expect(page.getByText('0', { exact: true })).toBeVisible();

  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Update my details' }).click();
  const form = await opened;
  await expect(form.getByLabel('Membership number')).toHaveValue('1002_1');
  await form.getByLabel('National id').fill('29001010101005');
  await form.getByRole('button').click();
  await expect(form.getByText('Thank you')).toBeVisible();
  await app.returnToFront();
  await expect(page.getByText('Omar')).toBeVisible();
  await expect(page.getByText('30', { exact: true })).toBeVisible();
  await expect(notice).toBeHidden();
});

test('whoever signs in next isn’t told of an access that has ended', async ({ app, page }) => {
  app.backend.club.person('1002_1')!.remainingDays = 0;
  await app.start({ member: '1002_1' });
  await expect(page.getByText('Your access has ended')).toBeVisible();
  await app.open('Settings');
  await page.getByText('Sign out').click();
  await page.getByRole('button', { name: 'Sign out' }).last().click();
  await expect(page.getByRole('button', { name: 'Sign in as a member' })).toBeVisible();
});

test('a member who signs in over the end of another one’s access gets to the home', async ({
  app,
  page,
}) => {
  app.backend.club.person('1002_1')!.remainingDays = 0;
  await app.start({ member: '1002_1' });
  await expect(page.getByText('Your access has ended')).toBeVisible();
  await app.open('login');
  const fill = (name: string, text: string) =>
    page.getByRole('textbox', { name, exact: true }).fill(text);
  await fill('Membership number', '1001');
  await fill('Sequence', '1');
  await fill('Password', PASSWORD);
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await expect(page.getByText('Karim').first()).toBeVisible();
  await expect(page.getByText('Your access has ended')).toBeHidden();
});

test('a suspended member can only reach the club', async ({ app, page }) => {
  await app.start({ member: '1003_1' });
  await expect(page.getByRole('heading', { name: 'Account suspended' })).toBeVisible();
  await page.getByRole('button', { name: 'Call customer service' }).click();
  const opened = await page.evaluate(() =>
    (globalThis as unknown as Twins).tavrosa.calls.filter(({ service }) => service === 'links'),
  );
  expect(opened).toEqual([{ service: 'links', call: 'open', args: ['tel:19190'] }]);
});

test('the head of a family sets the number of a child without an account', async ({
  app,
  page,
}) => {
  await app.start({ member: MEMBER });
  await app.open('Menu');
  app.backend.desk.faults.push({ path: '/users/me/members', status: 404, times: 1 });
  await page.getByText('Family mobile numbers').click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: /Salma/ }).click();
  await expect(page.getByText('and can only be changed there.')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();

  await page.getByRole('button', { name: /Youssef/ }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  const number = page.getByLabel('Mobile number');
  await number.fill('01001234562');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Somebody in your family has this number already.')).toBeVisible();
  await page.getByRole('button', { name: 'Choose from contacts' }).click();
  // Kept with the country's code.
  await page.getByRole('button', { name: /Amr/ }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('button', { name: /Youssef/ })).toContainText('01223456789');
  expect(app.backend.club.person('1001_3')?.phoneNumber).toBe('+201223456789');
});

test('a member whose phone number the club refuses updates it and signs in', async ({
  app,
  page,
}) => {
  Object.assign(app.backend.club.person(MEMBER)!, { mustUpdatePhoneNumber: true });
  await app.start({ member: MEMBER });
  await page.getByLabel('New mobile number').fill('01009999999');
  await page.getByLabel('National ID number').fill('29001010101001');
  await page.getByRole('button', { name: 'Send the code' }).click();
  await page.getByLabel('Code', { exact: true }).fill(CODE.slice(0, 4));
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByLabel('Membership number')).toBeVisible();
  expect(app.backend.club.person(MEMBER)?.phoneNumber).toBe('+201009999999');
});

test('a request to delete the account leads back to the settings', async ({ app, page }) => {
  await app.start({ member: MEMBER });
  await app.open('deleteAccountWebView');
  const form = page.frameLocator('iframe');
  await form.getByLabel('Membership number').fill('1001');
  await form.getByLabel('Mobile number').fill('01001234561');
  await form.getByRole('button').click();
  await expect(form.getByText('We have your request')).toBeVisible();
  await expect.poll(() => app.route()).toBe('Settings');
});

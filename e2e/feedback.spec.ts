import type { Page } from '@playwright/test';

import { createChat } from '../backend/areas/feedback/chat';
import { expect, test, type AppDriver } from './fixtures';

const CLOSED = {
  path: '/chat/working-hours',
  status: 200,
  body: { data: { startTime: '00:00', endTime: '00:00' } },
};
const NOTICE = 'Our chat is closed right now';

const panel = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Inbox' });

async function write(page: Page, text: string): Promise<void> {
  await panel(page).getByLabel('Write a message').fill(text);
  await panel(page).getByRole('button', { name: 'Send' }).click();
  await expect(panel(page).getByText(text)).toBeVisible();
}

const requests = ({ backend }: AppDriver, path: string) =>
  backend.desk.requests.filter(seen => seen.path === path);

test('a member chats with the club', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('Menu');
  await page.getByRole('button', { name: 'Contact the club' }).click();
  await page.getByRole('button', { name: 'Chat with us' }).click();
  await expect(panel(page).getByText('Hello Karim! How can we help you?')).toBeVisible();
  await write(page, 'My locker is stuck');
  await expect(panel(page).getByText('I am looking into it.', { exact: false })).toBeVisible();
  await expect.poll(() => app.route()).toBe('Home');
  await page.keyboard.press('Escape');
  await expect(panel(page)).toBeHidden();
  expect(app.backend.club.part(createChat).users).toMatchObject([{ externalId: '1001_1' }]);
});

test('a message that arrives without its answer was sent', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('freshChatScreen');
  await expect(panel(page).getByText('How can we help you?', { exact: false })).toBeVisible();
  app.loseAnswers('/conversations/', 'POST');
  const field = panel(page).getByLabel('Write a message');
  await field.fill('My locker is stuck');
  await panel(page).getByRole('button', { name: 'Send' }).click();
  await expect(field).toHaveValue('');
  await expect(panel(page).getByRole('alert')).toBeHidden();
});

test('whoever can’t sign in asks the club, and comes back to the form', async ({ app, page }) => {
  await app.start();
  await app.open('login');
  await page.getByRole('button', { name: 'Customer service' }).click();
  await expect(panel(page).getByText('Hello! How can we help you?')).toBeVisible();
  await panel(page).getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => app.route()).toBe('login');
});

test('a suspended member reaches the club by chat, and by other ways after hours', async ({
  app,
  page,
}) => {
  await app.start({ member: '1003_1' });
  const chat = page.getByRole('button', { name: 'Chat with us' });
  await chat.click();
  await write(page, 'Why am I suspended?');
  await panel(page).getByRole('button', { name: 'Close' }).click();

  app.backend.desk.faults.push(CLOSED);
  await chat.click();
  await expect(page.getByText(NOTICE)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(chat).toBeVisible();
  await expect(page.getByText(NOTICE)).toBeHidden();
});

test('the page at the end of limited access leads to the chat', async ({ app, page }) => {
  Object.assign(app.backend.club.person('1002_1')!, { remainingDays: 0 });
  await app.start({ member: '1002_1' });
  await page.getByRole('button', { name: 'Talk to customer service' }).click();
  await expect(panel(page)).toBeVisible();
});

test('whoever signs in after hours comes back from the notice to the form', async ({
  app,
  page,
}) => {
  app.backend.desk.faults.push(CLOSED);
  await app.start();
  await app.open('login');
  await page.getByRole('button', { name: 'Customer service' }).click();
  await expect(page.getByText(NOTICE)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => app.route()).toBe('login');
});

test('a chat that can’t open leaves nobody on an empty screen', async ({ app, page }) => {
  await app.start({ country: 'KE' });
  await app.open('addMembership');
  const pill = page.getByRole('button', { name: 'Customer service' });
  app.backend.desk.faults.push({ ...CLOSED, times: 1 });
  await pill.click();
  await expect(page.getByRole('alert')).toContainText('can’t answer the chat');
  await expect.poll(() => app.route()).toBe('addMembership');
  app.backend.desk.faults.push({ path: '/chat/working-hours', status: 500 });
  await pill.click();
  await page.getByRole('dialog', { name: 'The chat did not open' }).getByRole('button').click();
  await expect.poll(() => app.route()).toBe('addMembership');
});

test('somebody whom the club doesn’t know asks for a call', async ({ app, page }) => {
  await app.start();
  await app.open('LoginLeadScreen');
  await page.getByLabel('Name').fill('Farida');
  await page.getByLabel('Mobile number').fill('01111111111');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Sign in' }).click();

  await page.getByLabel('Your name').fill('Farida');
  await page.getByLabel('Your name').fill('');
  await expect(page.getByText('Please enter your name.')).toBeVisible();
  await page.getByLabel('Your name').fill('Farida');
  const phone = page.getByLabel('Mobile number').last();
  await phone.fill('0100');
  await expect(page.getByText('Please enter a valid mobile number.')).toBeVisible();
  await page.getByRole('button', { name: 'Call me' }).click();
  await expect(page.getByRole('alert').last()).toContainText('Your request was not sent.');
  await phone.fill('01001234567');
  await page.getByRole('button', { name: 'Branch' }).click();
  await page.getByText('Tavrosa New Cairo').click();
  await page.getByRole('button', { name: 'Call me' }).click();
  await expect.poll(() => app.route()).toBe('LoginLeadScreen');
  expect(requests(app, '/tvk/call').at(-1)?.body).toEqual({
    name: 'Farida',
    tvkBranchId: 5,
    phoneNumber: '+201001234567',
  });
});

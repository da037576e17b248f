import type { Page } from '@playwright/test';

import { createWallets } from '../backend/areas/loyalty/wallets';
import { PASSWORD } from '../backend/people';
import { expect, test, type AppDriver, type Start } from './fixtures';

async function openTab(app: AppDriver, options: Start = {}) {
  await app.start(options);
  await app.open('Offers');
}

const views: [who: string, options: Start, text: string][] = [
  ['a visitor', {}, 'Welcome to Velkora'],
  ['a lead', { lead: '+201000000001' }, 'Welcome to Velkora'],
  ['a member with limited access', { member: '1002_1' }, 'You have 12 days left'],
  ['a relative outside the wallet', { member: '1001_2' }, 'Picked for you'],
  ['a member without a wallet', { member: '1005_1' }, 'You have no wallet yet'],
  ['a member without points', { member: '1004_1' }, 'Your first points are waiting'],
  ['a member with points', { member: '1001_1' }, '12.48K'],
];

for (const [who, options, text] of views) {
  test(`the loyalty tab of ${who}`, async ({ app, page }) => {
    await openTab(app, options);
    await expect(page.getByText(text).last()).toBeVisible();
  });
}

test('home, menu and tab bar tell the member’s points and requests', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await expect(page.getByRole('button', { name: 'Velkora points' })).toContainText('12.48K');
  await expect(page.getByRole('tab', { name: 'Velkora' })).toContainText('1');
  await page.getByRole('tab', { name: 'Menu' }).click();
  await expect(page.getByRole('button', { name: /^Points/ })).toContainText('12.48K');
});

test('after signing in the requests show at the tab, and the points at home', async ({
  app,
  page,
}) => {
  await app.start();
  await app.open('login');
  await page.getByLabel('Membership number').fill('1001');
  await page.getByLabel('Sequence').fill('1');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await page.getByLabel('Password', { exact: true }).press('Enter');
  await expect(page.getByRole('tab', { name: 'Velkora' })).toContainText('1');
  await expect(page.getByRole('button', { name: 'Velkora points' })).toContainText('12.48K');
});

test('points that could not be loaded come with the internet', async ({ app, page, context }) => {
  const { desk } = app.backend;
  desk.faults.push({ path: '/velkora/users/me', status: 400, times: 9 });
  await app.start({ member: '1001_1' });
  await expect(page.getByText('Made to fail')).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('Network Connection Error')).toBeVisible();
  desk.clear();
  await context.setOffline(false);
  await page.getByRole('tab', { name: 'Menu' }).click();
  await expect(page.getByRole('button', { name: /^Points/ })).toContainText('12.48K');
});

test('a foreign phone number can be changed, which opens the wallet', async ({ app, page }) => {
  await openTab(app, { member: 'TVQ3001_1', country: 'MU' });
  await expect(page.getByText('+23052512345')).toBeVisible();
  await page.getByRole('button', { name: 'Change my number' }).click();
  await expect(page.getByLabel('New mobile number')).toBeVisible();

  app.backend.club.person('TVQ3001_1')!.phoneNumber = '+201001112233';
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Leave' }).click();
  await expect(page.getByText('2.15K')).toBeVisible();
});

test('the head of the family answers who asks to join the wallet', async ({ app, page }) => {
  const { club } = app.backend;
  const wallet = club.part(createWallets).get('1001')!;
  Object.assign(club.person('1001_3')!, { phoneNumber: '+201001234569' });
  wallet.requests.push('1001_3');
  await openTab(app, { member: '1001_1' });
  const tab = page.getByRole('tab', { name: 'Velkora' });
  await expect(tab).toContainText('2');

  await page.getByRole('button', { name: 'Approve' }).first().click();
  await expect(page.getByText('Salma Mansour')).toBeHidden();
  await expect(page.getByText('Youssef Mansour')).toBeVisible();
  await expect(tab).toContainText('1');

  await page.getByRole('button', { name: 'Decline' }).click();
  await expect(page.getByText('Your family would like to join')).toBeHidden();
  await expect(tab).not.toContainText('1');
  expect(wallet).toMatchObject({ members: ['1001_1', '1001_2'], requests: [] });
});

const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

test('a member gets the code of an offer and copies it', async ({ app, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openTab(app, { member: '1001_1' });
  // The home has such links too.
  const heading = page.getByRole('heading', { name: 'For your points' });
  await heading.locator('..').getByText('See all').click();
  await page.getByRole('button', { name: 'See the offer' }).nth(1).click();

  await page.getByRole('button', { name: 'Show my code' }).click();
  await page.getByRole('button', { name: 'BEAN-4601' }).click();
  await expect(page.getByRole('button', { name: 'Copied' })).toBeVisible();
  expect(await copied(page)).toBe('BEAN-4601');
  await expect(page.getByRole('button', { name: 'BEAN-4601' })).toBeVisible();

  // From now on the phone holds it, and a silent line keeps nobody at a counter waiting.
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('button', { name: 'BEAN-4601' })).toBeHidden();
  app.backend.desk.faults.push({ path: '/subscribe', noAnswer: true });
  await page.getByRole('button', { name: 'Show my code' }).click();
  await expect(page.getByRole('button', { name: 'BEAN-4601' })).toBeVisible();
});

test('an offer that somebody shares opens from its link', async ({ app, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.start({ member: '1001_1' });
  await app.open('velkoraOfferDetailsScreen', { id: 2 });
  await page.getByRole('button', { name: 'Share the offer' }).click();
  await expect
    .poll(() => copied(page))
    .toContain('/linking/velkoraOfferDetailsScreen?id=2&offerType=DSQUARES');
  const [link] = (await copied(page)).match(/http\S+/)!;
  await page.goto(link);
  await expect(page.getByText('Your second coffee is on us')).toBeVisible();
});

test('the steps of an offer lead to where it is redeemed', async ({ app, page }) => {
  await openTab(app, { member: '1001_1' });
  await page.getByRole('button', { name: '20% off at the club’s restaurants' }).click();
  await page.getByRole('button', { name: 'How to use it' }).click();
  await expect(page.getByText('Show your membership card in the app.')).toBeVisible();
  await page.getByRole('button', { name: 'Take me there' }).click();
  await expect.poll(() => app.route()).toBe('qrModalScreen');
  await expect(page.getByText('Show your membership card in the app.')).toBeHidden();
});

test('an offer that fails shows no other in its place, and no code that it lacks', async ({
  app,
  page,
}) => {
  const { desk } = app.backend;
  await app.start({ member: '1001_1' });
  await app.open('velkoraOfferDetailsScreen', { id: 2 });
  await expect(page.getByText('Your second coffee is on us')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  desk.faults.push({ path: '/offers/3', status: 400 });
  await app.open('velkoraOfferDetailsScreen', { id: 3 });
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await expect(page.getByText('Your second coffee is on us')).toBeHidden();
  desk.clear();
  await retry.click();

  desk.faults.push({ path: '/subscribe', status: 400 });
  await page.getByRole('button', { name: 'Show my code' }).click();
  await expect(page.getByRole('dialog').getByText('Made to fail').first()).toBeVisible();
});

import type { Page } from '@playwright/test';

import { createWallets } from '../backend/areas/loyalty/wallets';
import { expect, test, type AppDriver, type Start } from './fixtures';

const homes: [who: string, options: Start, texts: string[]][] = [
  ['a member in Egypt', { member: '1001_1' }, ['Karim', 'Trips and camps', 'Your branch']],
  ['a guest in Egypt', {}, ['Already a member?', 'Have a look around']],
  ['a lead', { lead: '+201000000001' }, ['Your gift: a trial class', 'Classes that you can try']],
  ['a member in Kenya', { member: 'KEN2001_1', country: 'KE' }, ['Renew with M-Pesa']],
  ['a guest in Kenya', { country: 'KE' }, ['Your club in the heart of Nairobi']],
  ['a member in Mauritius', { member: 'TVQ3001_1', country: 'MU' }, ['Out on the island']],
  [
    'a lead in Mauritius',
    { lead: '+201000000001', country: 'MU' },
    ['Your gift: a day by the sea', 'The club by the sea'],
  ],
  ['a guest in Mauritius', { country: 'MU' }, ['The club by the sea']],
  ['a guest who reads Arabic', { language: 'ar' }, ['هل أنت عضو؟', 'أكاديمياتنا']],
];

for (const [who, options, texts] of homes) {
  test(`the home of ${who}`, async ({ app, page }) => {
    await app.start(options);
    for (const text of texts) await expect(page.getByText(text)).toBeVisible();
  });
}

const screensAsked = ({ backend }: AppDriver) =>
  backend.desk.requests.filter(({ path }) => path.includes('/custom-screens/')).length;

async function pullWithMouse(page: Page, distance: number) {
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 300 + distance, { steps: 5 });
  await page.mouse.up();
}

async function pullWithFinger(page: Page, distance: number) {
  const fingers = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    fingers.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  await touch('touchStart', 300);
  for (let step = 1; step <= 5; step += 1) await touch('touchMove', 300 + (distance * step) / 5);
  await touch('touchEnd');
}

for (const [what, pull] of [
  ['the mouse', pullWithMouse],
  ['a finger', pullWithFinger],
] as const) {
  test(`pulling down with ${what} loads the home anew`, async ({ app, page }) => {
    await app.start({ country: 'KE' });
    await expect(page.getByText('Already a member?')).toBeVisible();
    const before = screensAsked(app);

    await pull(page, 60);
    await pull(page, 200);
    await expect.poll(() => screensAsked(app)).toBe(before + 1);
    await expect(page.getByText('Already a member?')).toBeVisible();
    expect(await app.route()).toBe('Home');
  });
}

test('pulling down renews what the home shows of the member, and says so', async ({
  app,
  page,
}) => {
  const { club, desk } = app.backend;
  await app.start({ member: '1001_1' });
  const isThere = (text: string) => expect(page.getByText(text).first()).toBeAttached();
  await isThere('Tavrosa Zamalek');
  await isThere('12.48K');
  club.person('1001_1')!.favoriteBranchId = 2;
  club.part(createWallets).get('1001')!.points = 99_000;
  desk.faults.push({ path: '/custom-screens/HOME', delay: 1500, times: 1 });
  const work = page.getByTestId('home').locator('[role=progressbar]:not([style*="opacity: 0"] *)');
  await expect(work).toHaveCount(0);
  await pullWithFinger(page, 200);
  await expect(work).toBeVisible();
  await isThere('Tavrosa New Cairo');
  await isThere('99K');
  await expect(work).toHaveCount(0);
});

test('without internet the home is the one that the phone kept', async ({ app, page, context }) => {
  await app.start({});
  await expect(page.getByText('Already a member?')).toBeVisible();
  await context.setOffline(true);
  await expect(page.getByText('You are offline')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('Already a member?')).toBeVisible();
});

test('the membership card opens without internet, though it never did before', async ({
  app,
  page,
  context,
}) => {
  await app.start({ member: '1001_1' });
  await expect(page.getByText('Karim')).toBeVisible();
  // What the card needs comes after the home.
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Show my membership card' }).click();
  await expect(page.frameLocator('iframe').getByRole('img')).toBeVisible();
});

test('a home that failed to load comes with the internet', async ({ app, page, context }) => {
  const { desk } = app.backend;
  desk.faults.push({ path: '/custom-screens/HOME', status: 400 });
  await app.start({});
  await expect(page.getByTestId('home')).toBeVisible();
  await expect(page.getByText('Already a member?')).toBeHidden();
  await context.setOffline(true);
  await expect(page.getByText('You are offline')).toBeVisible();
  desk.clear();
  await context.setOffline(false);
  await expect(page.getByText('Already a member?')).toBeVisible();
});

test('a home that failed to load offers another try', async ({ app, page }) => {
  const { desk } = app.backend;
  desk.faults.push({ path: '/custom-screens/HOME', status: 400 });
  await app.start({});
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  desk.clear();
  await retry.click();
  await expect(page.getByText('Already a member?')).toBeVisible();
});

test('a lead who is signed out above the home finds that of guests below', async ({
  app,
  page,
}) => {
  await app.start({ lead: '+201000000001' });
  await expect(page.getByText('One turn on the house')).toBeVisible();
  app.backend.club.expireTokens('lead');
  await app.open('leadWheelOfFortuneScreen');
  await expect.poll(() => app.route()).toBe('welcomeScreen');
  await app.open('Home');
  await expect(page.getByText('Already a member?')).toBeVisible();
});

test('the name of a lead who started without internet comes with it', async ({
  app,
  page,
  context,
}) => {
  app.backend.desk.faults.push({ path: '/leads/me', disconnect: true });
  await app.start({ lead: '+201000000001' });
  await expect(page.getByText('One turn on the house')).toBeVisible();
  app.backend.desk.clear();
  await context.setOffline(true);
  await expect(page.getByText('You are offline')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('Mona Adel')).toBeVisible();
});

test('whoever comes back to the home finds it where it was', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  const benefits = page.getByRole('button', { name: 'More benefits for members' });
  await benefits.click();
  await expect(page.getByText('Your second coffee is on us')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(benefits).toBeInViewport();
});

test('a guest is shown the notes of a version once', async ({ app, page }) => {
  app.backend.desk.clear();
  await app.start();
  await expect.poll(() => app.route()).toBe('releaseNotesScreen');
  await page.waitForFunction(() => 'SEEN_RELEASE_NOTES_1.0.0' in localStorage);
  await page.reload();
  await expect(page.getByText('Already a member?')).toBeVisible();
  await expect
    .poll(() => app.backend.desk.requests.filter(({ path }) => path.includes('notes')).length)
    .toBeGreaterThan(1);
  expect(await app.route()).toBe('Home');
});

test('the notes of a version wait for the home, if need be until the next start', async ({
  app,
  page,
}) => {
  const { desk } = app.backend;
  desk.faults = [{ path: '/release-notes', delay: 1500, times: 1 }];
  await app.start();
  await app.open('Settings');
  await expect
    .poll(() => desk.requests.some(({ path, status }) => path.endsWith('-notes') && status))
    .toBe(true);
  await page.waitForTimeout(500);
  expect(await app.route()).toBe('Settings');
  await page.reload();
  await expect.poll(() => app.route()).toBe('releaseNotesScreen');
});

test('the mouse turns the pages of a carousel, in both directions', async ({ app, page }) => {
  for (const language of ['en', 'ar'] as const) {
    await app.start({ language, country: 'KE' });
    const bullet = page.getByTestId('active-bullet').first();
    const place = async () => (await bullet.boundingBox())?.x ?? 0;
    await expect(bullet).toBeVisible();
    const start = await place();

    const towards = language === 'ar' ? 1 : -1;
    await page.mouse.move(200, 300);
    await page.mouse.down();
    await page.mouse.move(200 + towards * 190, 300, { steps: 5 });
    await page.mouse.move(200 + towards * 260, 300, { steps: 5 });
    await page.mouse.up();
    await expect.poll(async () => Math.sign((await place()) - start)).toBe(-towards);
    expect(await app.route()).toBe('Home');
  }
});

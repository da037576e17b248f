import type { Page } from '@playwright/test';

import { PASSWORD } from '../backend/people';
import { expect, test, type AppDriver } from './fixtures';

const SLOW = { timeout: 20_000 };

/** What the phone remembers, as one text. */
const storage = (page: Page) => page.evaluate(() => JSON.stringify({ ...localStorage }));

const openLink = (page: Page, link: string) =>
  page.evaluate(
    address =>
      (
        globalThis as unknown as { tavrosa: { links: { open(link: string): void } } }
      ).tavrosa.links.open(address),
    link,
  );

async function signIn(page: Page): Promise<void> {
  await page.getByRole('textbox', { name: 'Membership number' }).fill('1001');
  await page.getByRole('textbox', { name: 'Sequence' }).fill('1');
  await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD);
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
}

const endsOn = (app: AppDriver, route: string) => expect.poll(() => app.route(), SLOW).toBe(route);

test('the theme changes at once and for good', async ({ app, page }) => {
  const background = () =>
    page
      .getByText('Settings', { exact: true })
      .last()
      .evaluate(title => getComputedStyle(title).color);
  await app.start();
  await app.open('Settings');
  const darkInk = await background();
  await page.getByRole('switch', { name: 'Dark mode' }).click();
  await expect.poll(background).not.toBe(darkInk);
  const lightInk = await background();
  await page.reload();
  await app.open('Settings');
  expect(await background()).toBe(lightInk);
});

test('the language changes for good, and with it the direction', async ({ app, page }) => {
  await app.start();
  await app.open('Settings');
  await page.getByRole('button', { name: 'العربية' }).click();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl', SLOW);
  await app.open('Settings');
  await page.getByRole('button', { name: 'English' }).click();
  await expect(page.locator('html')).toHaveAttribute('dir', 'ltr', SLOW);
});

test('without internet the language and the country stay, and with them the app', async ({
  app,
  page,
  context,
}) => {
  await app.start({ member: '1001_1' });
  await app.open('changeCountry');
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'Kenya' }).click();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('You need to be online')).toBeVisible();
  await expect(page.getByText('You need to be online')).toBeHidden();
  await context.setOffline(false);

  await app.open('Settings');
  const language = page.getByRole('button', { name: 'العربية' });
  await expect(language).toBeVisible();
  await context.setOffline(true);
  await language.click();
  await expect(page.getByText('You need to be online')).toBeVisible();
  expect(JSON.parse(await storage(page))).toMatchObject({ country: 'EG', languageCode: 'en' });
  await endsOn(app, 'Settings');
});

test('another country signs the member out and starts in English', async ({ app, page }) => {
  await app.start({ member: '1001_1', language: 'ar' });
  await app.open('changeCountry');
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'كينيا' }).click();
  await page.getByRole('button', { name: 'متابعة' }).click();
  await expect(page.getByText('Welcome to Tavrosa')).toBeVisible(SLOW);
  expect(JSON.parse(await storage(page))).toMatchObject({ country: 'KE', languageCode: 'en' });
});

test('signing out leaves nothing of the member on the phone', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('Settings');
  await expect.poll(() => storage(page)).toContain('Karim');
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await endsOn(app, 'welcomeScreen');
  await expect.poll(() => storage(page)).not.toMatch(/Karim|1001|access-|refresh-/);
  await page.reload();
  await endsOn(app, 'onBoardingScreen');
});

test('a refused deletion keeps the member signed in', async ({ app, page, backend }) => {
  backend.desk.faults.push({
    path: '/auth/delete',
    status: 409,
    body: { code: 409, message: 'You still have a booking.' },
  });
  await app.start({ member: '1001_1' });
  await app.open('Settings');
  await page.getByRole('button', { name: 'Delete account' }).click();
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Delete' });
  await confirm.click();
  await expect(page.getByText('You still have a booking.')).toBeVisible(SLOW);
  backend.desk.faults = [];
  await confirm.click();
  await endsOn(app, 'welcomeScreen');
});

test('the browser’s back button is the phone’s back key', async ({ app, page }) => {
  await app.start();
  await app.open('Menu');
  await page.getByRole('button', { name: 'Settings' }).last().click();
  await endsOn(app, 'Settings');
  await page.goBack();
  await endsOn(app, 'menu');
  await page.goBack();
  await endsOn(app, 'Home');
});

test('the back key closes an open sheet, not the screen under it', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('Settings');
  await page.getByRole('button', { name: 'Delete account' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByRole('button', { name: 'Cancel' })).toBeInViewport();
  await page.goBack();
  await expect(sheet).toBeHidden();
  expect(await app.route()).toBe('Settings');
});

test('a link opens the app on its screen, with the home beneath', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await page.goto(`${app.backend.url}/linking/profileScreen`);
  await endsOn(app, 'profileScreen');
  expect(new URL(page.url()).pathname).toBe('/');
  await page.goBack();
  await endsOn(app, 'Home');
});

test('a link that leads to the very first start waits for the country', async ({ app, page }) => {
  await app.start({ fresh: true });
  await page.goto(`${app.backend.url}/linking/Settings`);
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'Egypt' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await endsOn(app, 'Settings');
});

test('a link for members opens once a guest has signed in', async ({ app, page }) => {
  // What a phone that was set up from a backup still has of a member.
  const record = JSON.stringify({ user: { membershipId: '1002_1', firstName: 'Hana' } });
  await app.start({ stored: { memberStore: record } });
  await endsOn(app, 'Home');
  await openLink(page, 'Tavrosa://clubs');
  await endsOn(app, 'login');
  await signIn(page);
  // Where members get to.
  await endsOn(app, 'srsNewAcademiesScreen');
});

test('a link to the middle of a road leads to its start, one into a tab there after the sign-in', async ({
  app,
  page,
}) => {
  await app.start();
  await endsOn(app, 'Home');
  await openLink(page, 'Tavrosa://resetPassword');
  await endsOn(app, 'forgotpassword');
  await openLink(page, 'Tavrosa://MemberSeparation');
  await endsOn(app, 'login');
  await signIn(page);
  await endsOn(app, 'MemberSeparation');
  await page.goBack();
  await endsOn(app, 'menu');
  await page.goBack();
  await endsOn(app, 'Home');
});

test('a link whose sign-in was put off leads to the list, since its number is lost', async ({
  app,
  page,
}) => {
  await app.start();
  await endsOn(app, 'Home');
  await openLink(page, 'Tavrosa://velkoraOfferDetailsScreen?id=1');
  await endsOn(app, 'login');
  await app.leaveAll();
  await app.open('login');
  await signIn(page);
  await endsOn(app, 'velkoraOffersScreen');
});

test('an attribution link waits for the start to end', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await page.waitForFunction(
    () => 'attribution' in ((globalThis as { tavrosa?: object }).tavrosa ?? {}),
  );
  await page.evaluate(() =>
    (
      globalThis as unknown as { tavrosa: { attribution: { deliver(link: object): void } } }
    ).tavrosa.attribution.deliver({ data: { deep_link_value: 'Settings' } }),
  );
  await endsOn(app, 'Settings');
  await page.goBack();
  await endsOn(app, 'Home');
});

test('the menu is whole once the club answers, though it didn’t during the start', async ({
  app,
  page,
  backend,
}) => {
  backend.desk.faults.push({ path: '/SystemSettings', status: 503 });
  await app.start({ member: '1001_1' });
  await endsOn(app, 'Home');
  backend.desk.faults = [];
  await app.open('Menu');
  await expect(page.getByRole('button', { name: 'Trips' })).toBeVisible(SLOW);
});

test('the menu loads the trips ahead as soon as there is internet', async ({ app, page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => 'isOnline' in globalThis });
  });
  await app.start({ member: '1001_1' });
  await app.open('Menu');
  await expect(page.getByText('Renew membership')).toBeVisible();
  const asked = () => app.backend.desk.requests.filter(({ path }) => /ActiveTrip/i.test(path));
  expect(asked()).toHaveLength(0);
  await page.evaluate(() => {
    Object.assign(globalThis, { isOnline: true });
    globalThis.dispatchEvent(new Event('online'));
  });
  await expect.poll(asked).toHaveLength(1);
});

test('another language brings its texts along, for the line may be gone by then', async ({
  app,
  page,
}) => {
  await app.start({ member: '1001_1' });
  await app.open('Settings');
  const arabic = page.getByRole('button', { name: 'العربية' });
  await expect(arabic).toBeVisible(SLOW);
  let answers = 0;
  await page.route(/staticText/, route => (answers-- > 0 ? route.continue() : route.abort()));
  await arabic.click();
  await expect(page.getByText('You need to be online to change this.')).toBeVisible(SLOW);
  answers = 1;
  await arabic.click();
  await expect(page.getByText('صباح الخير').or(page.getByText('كريم')).first()).toBeVisible(SLOW);
});

test('a tab whose scripts don’t come leads back home', async ({ app, page }) => {
  await page.route('**/VelkoraScreen-*', route => route.abort());
  await app.start();
  await app.open('Offers');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await endsOn(app, 'Home');
});

test('a session that the server ends is said to have ended', async ({ app, page, backend }) => {
  await app.start({ member: '1001_1' });
  backend.club.expireTokens('refresh');
  // The home asks too, and could end the session before the list opens.
  backend.desk.faults.push({ path: '/notification-counter-reset-time', expired: true });
  await app.open('NotificationsList');
  await endsOn(app, 'welcomeScreen');
  await expect(page.getByText('Your session has expired.')).toBeVisible(SLOW);
});

test('a link opens though the session has ended since the last start', async ({
  app,
  page,
  backend,
}) => {
  await app.start({ member: '1001_1' });
  await endsOn(app, 'Home');
  backend.club.expireTokens('access');
  backend.club.expireTokens('refresh');
  await page.goto(`${backend.url}/linking/newsList`);
  await endsOn(app, 'newsList');
});

test('numbers and bullets stand beside their lines', async ({ app, page }) => {
  await app.start({ language: 'ar' });
  await app.open('termsAndConditionsScreen');
  const top = async (text: string) =>
    (await page.getByText(text, { exact: true }).first().boundingBox())!.y;
  await expect(page.getByText('4.', { exact: true })).toBeVisible(SLOW);
  expect(Math.abs((await top('4.')) - (await top('التنازل')))).toBeLessThan(8);
});

test('the terms can be read though their looks don’t come', async ({ app, page }) => {
  const looks = '**/HtmlDocument*';
  await app.start();
  await page.route(looks, route => route.abort());
  await app.open('termsAndConditionsScreen');
  await expect(page.getByText('your provider’s charges')).toContainText('Trademarks', SLOW);
  await page.goBack();
  await page.unroute(looks);
  await app.open('termsAndConditionsScreen');
  await expect(page.getByText('Trademarks and intellectual property:')).toHaveText(/:$/);
});

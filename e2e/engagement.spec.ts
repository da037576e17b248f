import { CODE } from '../backend/people';
import { expect, test } from './fixtures';

// The wheel turns for as long as it does for members.
test.slow();

test('the wheel stops at the prize that the club has drawn, once', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('leadWheelOfFortuneScreen', { id: 1 });
  const spin = page.getByRole('button', { name: 'Spin the wheel' });
  await expect(spin).toBeDisabled();
  await page.getByRole('checkbox').click();
  await spin.click();
  await expect(page.getByText('Congratulations!')).toBeVisible({ timeout: 30_000 });
  const prizes = await page.getByText(/^(50|100|150|200|250|500)$/).allTextContents();
  const won = app.backend.desk.requests.filter(({ path }) => path.endsWith('/winners'));
  expect(won).toHaveLength(1);

  await page.reload();
  await app.open('leadWheelOfFortuneScreen', { id: 1 });
  await expect(page.getByText(prizes[0], { exact: true })).toBeVisible();
  await expect(spin).toBeHidden();
});

test('the wheel shows the prize at once to those who want less motion', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.start({ member: '1001_1' });
  await app.open('leadWheelOfFortuneScreen', { id: 1 });
  await page.getByRole('checkbox').click();
  const places = await page.evaluateHandle(() => {
    const face = document.querySelector('img[src*="Content.png"]')!.parentElement!;
    const seen = new Set<string>();
    const look = () => {
      if (!face.isConnected) return;
      seen.add(getComputedStyle(face).transform);
      requestAnimationFrame(look);
    };
    look();
    return seen;
  });
  await page.getByRole('button', { name: 'Spin the wheel' }).click();
  await expect(page.getByText('Congratulations!')).toBeVisible();
  expect(await places.evaluate(seen => seen.size)).toBe(2);
});

for (const route of ['leadWheelOfFortuneScreen', 'wheelOfFortuneScreen']) {
  test(`the points won on ${route} show on the home beneath`, async ({ app, page }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await app.start({ member: '1001_1' });
    const points = page.getByRole('button', { name: 'Velkora points' });
    await expect(points).toContainText('12.48K');
    await app.open(route, { id: 1 });
    const isPage = route === 'wheelOfFortuneScreen';
    const wheel = isPage ? page.frameLocator('iframe') : page;
    if (!isPage) await page.getByRole('checkbox').click();
    const drawn = page.waitForResponse(/winners/);
    await wheel.getByRole('button', { name: 'Spin the wheel' }).click();
    await (await drawn).finished();
    await page.goBack();
    if (!isPage) await page.getByRole('button', { name: 'OK' }).click();
    await expect(points).not.toContainText('12.48K');
  });
}

test('the prize is the player’s, though the club’s word of it gets lost', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  app.loseAnswers('/winners');
  await app.start({ member: '1001_1' });
  await app.open('leadWheelOfFortuneScreen', { id: 1 });
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Spin the wheel' }).click();
  await expect(page.getByText('Congratulations!')).toBeVisible();
});

test('a visitor asks for a call, signs in with the same number, and spins', async ({
  app,
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.start();
  await app.open('contactUs');
  await page.getByLabel('Your name').fill('Nour Samir');
  await page.getByLabel('Mobile number').fill('01012345678');
  await page.getByRole('button', { name: 'Call me', exact: true }).click();
  await expect.poll(() => app.route()).toBe('Home');

  await app.open('LoginLeadScreen');
  await page.getByLabel('Name').fill('Nour Samir');
  await page.getByLabel('Mobile number').fill('01012345678');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByLabel('Code', { exact: true }).fill(CODE.slice(0, 4));
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByText('One turn on the house').click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Spin the wheel' }).click();
  await expect(page.getByText('These points wait for you:')).toBeVisible();
});

test('a lead spins too, from the home', async ({ app, page }) => {
  await app.start({ lead: '+201000000001' });
  await page.getByText('One turn on the house').click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Spin the wheel' }).click();
  await expect(page.getByText('These points wait for you:')).toBeVisible({ timeout: 30_000 });
});

test('a lead whose session has ended finds the sign-in, and no wheel behind it', async ({
  app,
  page,
}) => {
  await app.start({ lead: '+201000000001' });
  await expect(page.getByText('One turn on the house')).toBeVisible();
  app.backend.club.expireTokens('lead');
  await page.getByText('One turn on the house').click();
  await expect.poll(() => app.route()).toBe('welcomeScreen');
  await expect(page.getByText(/^Your session has expired/)).toBeVisible();
  await page.goBack();
  await expect.poll(() => app.route()).toBe('Home');
  await expect(page.getByText(/went wrong/)).toBeHidden();
});

test('a wifi package is redeemed for one phone, once', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('leadWheelOfFortuneScreen', { id: 2 });
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Spin the wheel' }).click();
  await page.getByRole('button', { name: 'Make something of it' }).click({ timeout: 30_000 });
  await page.getByRole('radio', { name: 'Another number' }).click();
  const redeem = page.getByRole('button', { name: 'Get the package' });
  await page.getByLabel('New mobile number').fill('0100');
  await expect(redeem).toBeDisabled();
  await page.getByLabel('New mobile number').fill('01001234567');
  await redeem.dblclick();
  const asked = () => app.backend.desk.requests.filter(({ path }) => path.endsWith('/wifi-redeem'));
  await expect.poll(() => asked().map(({ status }) => status)).toEqual([200]);
  expect(asked()[0].body).toEqual({ phoneNumber: '01001234567' });
  await expect.poll(() => app.route()).toBe('wifiTutorialScreen');
});

test('who may not play is told what helps', async ({ app, page }) => {
  await app.start();
  await app.open('leadWheelOfFortuneScreen', { id: 1 });
  await expect(page.getByText('Main members only')).toBeVisible();
  await app.start({ member: '1004_1' });
  await app.open('leadWheelOfFortuneScreen', { id: 1 });
  await page.getByRole('button', { name: 'Renew now' }).click();
  await expect.poll(() => app.route()).toBe('renewalScreen');
});

test('a wheel that is gone leads home with one message', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('leadWheelOfFortuneScreen', { id: 9 });
  const message = page.getByText('This wheel has stopped for good.');
  await expect(message).toBeVisible();
  await expect.poll(() => app.route()).not.toBe('leadWheelOfFortuneScreen');
  await expect(message).toBeHidden();
  await expect(page.getByText('Something went wrong')).toHaveCount(0);
});

test('friends whose referral got lost are referred already', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('referralEdit', { isEditing: true });
  await page.getByLabel('Name').fill('Amr');
  await page.getByLabel('Mobile number').fill('01001112222');
  app.loseAnswers('/referrals/tvk');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('We don’t know whether this has reached the club.')).toBeVisible();
  app.backend.desk.clear();
  await page.getByRole('button', { name: 'Send' }).click();
  await expect.poll(() => app.route()).toBe('referralGift');
});

test('friends are picked, corrected, typed and referred together', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('referalIntro');
  await page.getByRole('button', { name: 'Choose from my contacts' }).click();
  await page.getByRole('checkbox', { name: 'Amr Nagy' }).click();
  await page.getByPlaceholder('Search').fill('din');
  await page.getByRole('checkbox', { name: 'Dina Shawky' }).click();
  await page.getByRole('button', { name: 'Send' }).click();

  await page.getByRole('button', { name: /^Dina/ }).click();
  await page.getByLabel('Mobile number').fill('0100 111 2222');
  await page.getByRole('button', { name: 'Save' }).click();
  // Whoever thinks better of it finds the list as it was.
  await page.getByRole('button', { name: 'Add from my contacts' }).click();
  await page.getByRole('checkbox', { name: 'Hala' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Type another one' }).click();
  await page.getByLabel('Name', { exact: true }).fill('Sara');
  await page.getByLabel('Mobile number').fill('01222222222');
  // Not saved first: whoever has typed a friend means to send that one too.
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('Thank you!')).toBeVisible();
  const { body } = app.backend.desk.requests.find(({ path }) => path === '/referrals/tvk')!;
  expect(body).toEqual({
    referralContacts: [
      { name: 'Amr Nagy', phoneNumber: '+201223456789' },
      { name: 'Dina Shawky', phoneNumber: '+201001112222' },
      { name: 'Sara', phoneNumber: '+201222222222' },
    ],
  });
  // Back leads to the menu, not to those who were just invited.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Invite friends' })).toBeVisible();
});

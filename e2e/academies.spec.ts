import { expect, test } from './fixtures';

// The notes of a new version would open above the home.
test.beforeEach(({ app }) => {
  app.backend.desk.faults.push({ path: '/app/release-notes', status: 503 });
});

test('the head of a family cancels the reservation of a child', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await page.getByRole('button', { name: 'Sports', exact: true }).click();
  await page.getByRole('button', { name: /^My academies/ }).click();

  await expect(page.getByText('Choose a player to see their academies.')).toBeVisible();
  await page.getByRole('button', { name: /^Choose a player/ }).click();
  await page.getByRole('menuitem', { name: 'Youssef Mansour' }).click();
  const cancel = page.getByRole('button', { name: 'Cancel', exact: true });
  await expect(cancel).toHaveCount(2);

  await cancel.first().click();
  await page.getByRole('button', { name: 'Keep it' }).click();
  await expect(page.getByRole('button', { name: 'Keep it' })).toBeHidden();
  await expect(cancel).toHaveCount(2);

  await cancel.first().click();
  await page.getByRole('button', { name: 'Yes, cancel it' }).click();
  await expect(cancel).toHaveCount(1);

  const message = 'The season has begun.';
  const refusal = { path: 'CancelReservation', status: 200, body: { code: 400, message } };
  app.backend.desk.faults.push(refusal);
  await cancel.click();
  await page.getByRole('button', { name: 'Yes, cancel it' }).click();
  await expect(page.getByText(message)).toBeVisible();
  await expect(cancel).toHaveCount(1);
});

test('the academies are locked for a member with limited access', async ({ app, page }) => {
  await app.start({ member: '1002_1' });
  await app.open('SportsReservations');
  await expect(page.getByText('Your access is limited for now.')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => app.route()).toBe('Home');
});

test('a guest finds the way to sign in on the page of the academies', async ({ app, page }) => {
  await app.start();
  await page.getByRole('button', { name: 'Sports', exact: true }).click();
  await page.getByRole('button', { name: /^My academies/ }).click();
  await expect.poll(() => app.route()).toBe('SportsReservations');
  await page
    .getByRole('button', { name: /Sign in or register/ })
    .last()
    .click();
  await expect.poll(() => app.route()).toBe('welcomeScreen');
});

test('the film about the sports plays, and can fill the window', async ({ app, page }) => {
  await app.start({ member: 'TVQ3001_1', country: 'MU' });
  await page.getByText('Sports academies').click();
  const film = page.locator('video');
  const seconds = () => film.evaluate(video => (video as HTMLVideoElement).currentTime);
  await expect.poll(() => film.evaluate(video => (video as HTMLVideoElement).readyState)).toBe(4);
  expect(await seconds()).toBe(0);
  await film.evaluate(video => (video as HTMLVideoElement).play());
  await expect.poll(seconds).toBeGreaterThan(0);

  const height = async () => (await film.boundingBox())?.height;
  const before = await height();
  await page.getByRole('button', { name: 'Enlarge the video' }).click();
  await expect.poll(height).toBe(796);
  await page.getByRole('button', { name: 'Shrink the video' }).click();
  await expect.poll(height).toBe(before);
});

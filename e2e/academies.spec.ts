import { expect, test } from './fixtures';

test('the head of a family cancels the reservation of a child', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await page.getByRole('button', { name: /^My academies/ }).click();

  await expect(page.getByText('Choose a player to see their academies.')).toBeVisible();
  await page.getByRole('button', { name: /^Choose a player/ }).click();
  await page.getByRole('menuitem', { name: 'Youssef Mansour' }).click();
  const cancel = page.getByRole('button', { name: 'Cancel booking' });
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
  await app.open('clubs');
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

  // It isn't heard on the next screen.
  await film.evaluate(video => (video as HTMLVideoElement).play());
  await page.getByRole('button', { name: /^Academies/ }).click();
  await expect
    .poll(() => film.evaluate(video => (video as HTMLVideoElement).paused), { timeout: 3000 })
    .toBe(true);
});

test('a member reads about an academy, from the club’s home', async ({ app, page }) => {
  await app.start({ member: '1001_1', stored: { hasSeenTabTooltip: 'true' } });
  await page.getByRole('button', { name: 'Swimming' }).first().click();
  await page.getByRole('button', { name: 'Swimming' }).last().click();
  await expect(page.getByText('Ages 4 and up')).toBeVisible();
  await page.getByRole('tab', { name: 'Branches' }).click();
  await expect(page.getByRole('link', { name: 'Tavrosa Alexandria' })).toBeVisible();
  await page.getByRole('tab', { name: 'News' }).click();
  await expect(page.getByText('Our swimmers bring home eleven medals')).toBeVisible();
  await expect(page.getByText('Three clay courts are as good as new')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Gallery' }).click();
  await expect(page.getByLabel('Picture 3')).toBeVisible();
});

test('a member adds a child to the account, and registers it in an academy', async ({
  app,
  page,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const choose = async (field: string | RegExp, name: string) => {
    await press(field);
    await page.getByRole('menuitem', { name }).click();
  };
  await app.start({ member: '1001_1' });
  await app.open('AddPlayerScreen');
  await page.getByRole('radio', { name: 'Somebody of my family' }).click();
  await page.getByLabel('Sequence').fill('٥');
  await press('Add');
  await expect(page.getByText('You can now register them in an academy.')).toBeVisible();

  await app.open('AddSportScreen');
  await choose('Who will play?', 'Mariam Mansour');
  await choose('Branch', 'Tavrosa Zamalek');
  await press('Sport');
  await page.getByLabel('Search').fill('gym');
  await page.getByRole('menuitem').click();
  await choose('Academy', 'Gymnastics school');
  await press('Next');

  await page.getByLabel('Name').fill('Salma Mansour');
  await choose('Relationship to the player', 'Mother');
  await page.getByLabel('Mobile number').fill('01001234562');
  await press('Add a sport');
  await expect(page.getByText('Welcome to the academy')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  await app.open('SportsReservations');
  await choose(/^Choose a player/, 'Mariam Mansour');
  await expect(page.getByRole('button', { name: 'Book now' })).toBeVisible();
});

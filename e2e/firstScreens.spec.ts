import { expect, test, type AppDriver, type Start } from './fixtures';

/** Waits until the start has led to the screen. */
const endsOn = (app: AppDriver, route: string) =>
  expect.poll(() => app.route(), { timeout: 20_000 }).toBe(route);

/**
 * Opens the app on a phone that has its texts from an earlier start, and so asks the server before it
 * has drawn any screen.
 */
async function startAgain(app: AppDriver, { stored, ...start }: Start): Promise<void> {
  const answer = await fetch(`${app.backend.url}/main/api/v1/staticText`);
  const { data } = (await answer.json()) as { data: object[] };
  await app.start({ ...start, stored: { home: JSON.stringify({ StaticText: data }), ...stored } });
}

const FIRST_RUN = { UI: JSON.stringify({ isFirstTime: true, mode: 0 }) };
const KENYAN = { country: 'KE', member: 'KEN2001_1' } as const;
const LEAD = '+201000000001';

/** Where a start ends, by what the phone remembers. */
const STARTS: [who: string, start: Start, route: string][] = [
  ['a guest', {}, 'Home'],
  ['a member', { member: '1001_1' }, 'Home'],
  ['a member on the first run', { member: '1001_1', stored: FIRST_RUN }, 'Home'],
  ['a lead', { lead: LEAD }, 'Home'],
  [
    'a member who was a lead before',
    { country: 'MU', member: 'TVQ3001_1', stored: { LEAD_TOKEN: 'old' } },
    'Home',
  ],
  ['a guest on the first run', { stored: FIRST_RUN }, 'onBoardingScreen'],
  ['a suspended member', { member: '1003_1' }, 'suspendedUser'],
  [
    'a member whose session has ended',
    { member: '1001_1', stored: { accessToken: 'old', refreshToken: 'old' } },
    'Home',
  ],
  ['a Kenyan member', KENYAN, 'Home'],
  [
    'a Kenyan member with a password to change',
    { ...KENYAN, stored: { ...FIRST_RUN, kenyaUser: 'true', changePassword: 'false' } },
    'changePassword',
  ],
];

for (const [who, start, route] of STARTS) {
  test(`the first screen of ${who}`, async ({ app }) => {
    await startAgain(app, start);
    await endsOn(app, route);
  });
}

test('no screen’s code loads at every start', async ({ app, request }) => {
  const page = await (await request.get(app.backend.url)).text();
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, src]) => src);
  const sizes = await Promise.all(
    scripts.map(async src => (await (await request.get(app.backend.url + src)).body()).length),
  );
  // The packages and stores that every screen needs take 1025 kB of it.
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(1_040_000);
});

test('the home at rest moves nothing, which would use up the battery', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await expect(page.getByTestId('home')).toBeVisible();
  const moving = () =>
    page.evaluate(
      () => document.getAnimations().filter(({ playState }) => playState === 'running').length,
    );
  await expect.poll(moving).toBe(0);
});

test('a member whose phone number is refused keeps what is typed into the form', async ({
  app,
  page,
}) => {
  Object.assign(app.backend.club.person('1001_1')!, { mustUpdatePhoneNumber: true });
  // The last of the start's refusals comes when the form is open already.
  app.backend.desk.faults.push({ path: '/users/me', method: 'PATCH', delay: 3000 });
  const refused = page.waitForResponse(answer => answer.request().method() === 'PATCH');
  await startAgain(app, { member: '1001_1' });
  const number = page.getByLabel('New mobile number');
  await number.fill('01009999999');
  await refused;
  await page.waitForTimeout(500);
  await expect(number).toHaveValue('01009999999');
});

test('a version that is too old has to be updated, whoever is signed in', async ({ app, page }) => {
  app.backend.desk.faults.push({
    path: 'mobile-app/version',
    status: 200,
    body: { data: { minimumVersion: '1.0.1' } },
  });
  // The server goes on refusing a suspended member, which must not lead away.
  await startAgain(app, { member: '1003_1' });
  await endsOn(app, 'forceUpdateScreen');
  const store = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Update now' }).click();
  await expect((await store).getByRole('heading', { name: 'Tavrosa' })).toBeVisible();
});

test('a lead whose token is refused starts on the welcome screen, with nothing beneath', async ({
  app,
}) => {
  await app.start({ stored: { LEAD_TOKEN: 'unknown' } });
  await endsOn(app, 'welcomeScreen');
});

const HELD_HOME = { widgetInstances: [{ id: 1 }] };

for (const [phone, homeMembersScreen, limit] of [
  ['a phone without a home', {}, 20_000],
  ['one that holds its home, as at a gate,', HELD_HOME, 9000],
] as const) {
  test(`servers that never answer don’t keep ${phone} from starting`, async ({ app, page }) => {
    const from = Date.now();
    await page.clock.install({ time: from });
    for (const path of ['/configuration/', '/SystemSettings', '/users/me', '/custom-screens']) {
      app.backend.desk.faults.push({ path, noAnswer: true });
    }
    const stored = { customScreenStore: JSON.stringify({ homeMembersScreen }) };
    await app.start({ member: '1001_1', stored });
    await expect
      .poll(
        async () => {
          await page.clock.runFor(500);
          return app.route();
        },
        { timeout: 30_000, intervals: [50] },
      )
      .toBe('Home');
    expect(await page.evaluate(() => Date.now())).toBeLessThan(from + limit);
  });
}

test('the app version is reported until the server has taken it', async ({ app, page }) => {
  const stored = () => page.evaluate(() => localStorage.getItem('APP_VERSION'));
  app.backend.desk.faults.push({ path: '/users/me', method: 'PATCH', status: 500 });
  await app.start({ member: '1001_1' });
  await endsOn(app, 'Home');
  expect(await stored()).toBeNull();
  app.backend.desk.faults = [];
  await page.reload();
  await expect.poll(stored).toBe('1.0.0');
});

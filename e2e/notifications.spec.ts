import { inboxOf, notify } from '../backend/areas/notifications/inbox';
import { padel } from '../backend/areas/notifications/stories';
import { expect, test, type AppDriver, type Start } from './fixtures';

const MEMBER = '1001_1';
const A_START = { timeout: 20_000 };

interface Page {
  tavrosa: {
    calls: { service: string; call: string; args: unknown[] }[];
    push: Record<'deliver' | 'tap' | 'start', (message: object) => void>;
  };
}

/** What the push service was told so far: the arguments of each such call. */
const told = ({ page }: AppDriver, call: string) =>
  page.evaluate(
    wanted =>
      (globalThis as unknown as Page).tavrosa.calls
        .filter(({ service, call }) => service === 'push' && call === wanted)
        .map(({ args }) => args),
    call,
  );

async function start(app: AppDriver, options: Start): Promise<void> {
  await app.start(options);
  await expect.poll(() => told(app, 'createChannels'), A_START).toHaveLength(1);
}

/** The club writes to the member, and the phone gets the push message. */
async function send(app: AppDriver, how: 'deliver' | 'tap' | 'start'): Promise<void> {
  const { club } = app.backend;
  const { notificationId } = notify(club, club.person(MEMBER)!, padel);
  const [title, body] = ['The padel league is back', 'Sign up until Thursday.'];
  await app.page.evaluate(
    ([how, data]) => (globalThis as unknown as Page).tavrosa.push[how]({ data }),
    [
      how,
      { notificationId: String(notificationId), title, body, type: 'ad', seen: 'false' },
    ] as const,
  );
}

const isNewestSeen = ({ backend: { club } }: AppDriver) =>
  inboxOf(club, club.person(MEMBER)!).notices[0].seen;

/** The message's page is in front, and only once in the history. */
async function expectOpenedOnce(app: AppDriver): Promise<void> {
  const { page } = app;
  await expect(page.getByRole('heading', { name: 'The padel league is back' })).toBeVisible(
    A_START,
  );
  await expect.poll(() => isNewestSeen(app)).toBe(true);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => app.route()).toBe('Home');
}

test('a message to the open app counts, shows and opens its page', async ({ app, page }) => {
  await start(app, { member: MEMBER });
  await expect.poll(async () => (await told(app, 'setBadge')).at(-1)).toEqual([4]);
  // Main tabs that are built anew must not listen twice.
  await page.evaluate(() => {
    const { navigation } = (globalThis as unknown as { tavrosa: { navigation: Navigation } })
      .tavrosa;
    navigation.resetTo('main');
  });
  await expect.poll(() => told(app, 'createChannels')).toHaveLength(2);

  await send(app, 'deliver');
  await expect.poll(async () => (await told(app, 'setBadge')).at(-1)).toEqual([5]);
  expect(await told(app, 'present')).toHaveLength(1);
  await page.getByRole('button', { name: 'The padel league is back' }).click();
  await expectOpenedOnce(app);
  await expect.poll(async () => (await told(app, 'setBadge')).at(-1)).toEqual([4]);
});

interface Navigation {
  resetTo(route: string): void;
}

test('a message that is tapped elsewhere opens its page', async ({ app }) => {
  await start(app, { member: MEMBER });
  await send(app, 'tap');
  await expectOpenedOnce(app);
});

test('a message that is tapped over the chat opens its page in place of it', async ({
  app,
  page,
}) => {
  await start(app, { member: MEMBER });
  await page.getByRole('button', { name: 'Chat', exact: true }).click();
  await expect(page.getByText('Hello Karim!')).toBeVisible();
  await expect.poll(() => app.route()).toBe('Home');
  await send(app, 'tap');
  await expectOpenedOnce(app);
});

test('no message leads away from the page of a suspended member', async ({ app, page }) => {
  await start(app, { member: MEMBER });
  // A late answer to the home would be the first to tell, and the list would open over the notice.
  await page.waitForLoadState('networkidle');
  app.backend.club.person(MEMBER)!.isSuspended = true;
  await app.open('NotificationsList');
  await expect.poll(() => app.route()).toBe('suspendedUser');
  await send(app, 'tap');
  await page.waitForTimeout(500);
  expect(await app.route()).toBe('suspendedUser');
});

test('a message that starts the app opens its page, but not at the next start', async ({
  app,
  page,
}) => {
  await start(app, { member: MEMBER });
  await send(app, 'start');
  await expectOpenedOnce(app);
  await page.reload();
  await expect.poll(() => told(app, 'createChannels'), A_START).toHaveLength(1);
  expect(await app.route()).toBe('Home');
});

test('whoever has looked into the list has nothing new left', async ({ app, page }) => {
  // Guests are told of nothing older than the app on their phone.
  const settings = JSON.stringify({ fisrtOPenAppDate: '2020-01-01T00:00:00.000Z' });
  for (const member of [MEMBER, undefined]) {
    await start(app, { member, stored: { settings } });
    await expect.poll(async () => (await told(app, 'setBadge')).at(-1)?.[0]).toBeGreaterThan(0);
    await page.getByRole('button', { name: 'Notifications' }).click();
    await expect(page.getByRole('button', { name: 'Today' }).first()).toBeVisible();
    await expect.poll(async () => (await told(app, 'setBadge')).at(-1)).toEqual([0]);
  }
});

test('a list that could not be loaded says so, and loads at a second try', async ({
  app,
  page,
}) => {
  const { desk } = app.backend;
  desk.faults.push({ path: '/users/me/notifications', status: 400 });
  await start(app, { member: MEMBER });
  await app.open('NotificationsList');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  desk.clear();
  await retry.click();
  await expect(page.getByRole('button', { name: 'Today' }).first()).toBeVisible();
});

test('the list goes on for as long as somebody scrolls', async ({ app, page }) => {
  await start(app, { member: MEMBER });
  await app.open('NotificationsList');
  const rows = page.getByRole('button', { name: /Today|Yesterday|ago|\d/ });
  await expect(rows.first()).toBeVisible();
  await page.mouse.move(200, 500);
  const pages = () =>
    app.backend.desk.requests.filter(
      ({ path, query }) => path === '/users/me/notifications' && Number(query.pageNumber) > 1,
    ).length;
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 20_000);
      return pages();
    })
    .toBeGreaterThan(4);
  // Only what is near the screen is drawn.
  expect(await rows.count()).toBeLessThan(200);
});

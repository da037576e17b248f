import type { Page } from '@playwright/test';

import { createChat } from '../backend/areas/feedback/chat';
import { PASSWORD } from '../backend/people';
import type { TwinCall } from '../src/platform/twin';
import { expect, test } from './fixtures';

const MEMBER = '1001_1';

test('a member whose token has expired goes on without noticing', async ({ app, page }) => {
  await app.start({ member: MEMBER });
  await expect(page.getByText('Karim')).toBeVisible();
  app.backend.club.expireTokens('access');
  await page.reload();
  await expect(page.getByText('Karim')).toBeVisible();
  const { requests } = app.backend.desk;
  expect(requests.filter(({ path }) => path === '/auth/refresh')).not.toHaveLength(0);
});

test('a member whose session the club has ended is asked to sign in', async ({ app, page }) => {
  await app.start({ member: MEMBER });
  await expect(page.getByText('Karim')).toBeVisible();
  app.backend.club.expireTokens('access');
  app.backend.club.expireTokens('refresh');
  await page.reload();
  await expect(page.getByText('Already a member?')).toBeVisible();
  // Or the next member's account would never learn it.
  expect(await page.evaluate(() => localStorage.getItem('APP_VERSION'))).toBeNull();
});

const PAIRS = [
  ['EG', '1001_1', '1004_1', ['LANGUAGE_EN', 'all', 'members', 'EG']],
  ['KE', 'KEN2001_1', 'KEN2002_1', ['LANGUAGE_EN', 'nonmembers', 'kenya']],
  ['MU', 'TVQ3001_1', 'TVQ3002_1', ['LANGUAGE_EN', 'all', 'members', 'MU']],
] as const;

for (const [country, first, second, topics] of PAIRS) {
  test(`nothing of a member is left for the next one in ${country}`, async ({ app, page }) => {
    test.slow();
    const { club, desk } = app.backend;
    const member = club.person(first)!;
    Object.assign(club.person('1004_1')!, { country, membershipId: second });
    const signIn = async (membershipId: string) => {
      const [, number, sequence] = /(\d+)_(\d)/.exec(membershipId)!;
      await app.open('login');
      const fill = (name: string, text: string) =>
        page.getByRole('textbox', { name, exact: true }).fill(text);
      await fill('Membership number', number);
      await fill('Sequence', sequence);
      await fill('Password', PASSWORD);
      await page.getByRole('button', { name: 'Sign in', exact: true }).click();
      await expect.poll(() => app.route()).toBe('Home');
    };
    const chatters = () => club.part(createChat).users;
    const traces = new RegExp(`${member.firstName}|${first}|${member.email}|access-|refresh-`);
    const stored = () => page.evaluate(() => JSON.stringify(localStorage));

    await app.start({ country });
    await signIn(first);
    await app.open('profileScreen');
    await expect(page.getByRole('heading', { name: member.firstName })).toBeVisible();
    await expect.poll(() => chatters().at(-1)?.externalId).toBe(first);
    expect(await stored()).toMatch(traces);

    await app.open('Settings');
    await page.getByText('Sign out').click();
    await page.getByRole('button', { name: 'Sign out' }).last().click();
    await expect.poll(() => app.route()).toBe('welcomeScreen');
    await expect.poll(stored).not.toMatch(traces);
    const asked = desk.requests.length;

    await signIn(second);
    await app.open('profileScreen');
    await expect(page.getByRole('heading', { name: 'Nadia' })).toBeVisible();
    await expect.poll(() => chatters().at(-1)?.externalId).toBe(second);
    expect(await stored()).not.toContain(member.firstName);
    const tokens = desk.requests.slice(asked).map(({ headers }) => String(headers.authorization));
    const owners = tokens.map(token => club.ownerOf('access', token.replace('Bearer ', '')));
    expect(new Set(owners.filter(Boolean))).toEqual(new Set([second]));
    await expect.poll(() => joinedTopics(page)).toEqual([...topics].sort());
  });
}

test('whoever signs in after a sign-out gets to the card without internet', async ({
  app,
  page,
}) => {
  await app.start({ member: MEMBER, language: 'ar' });
  await app.open('Settings');
  await page.getByText('تسجيل الخروج').click();
  await page.getByRole('button', { name: 'تسجيل الخروج' }).last().click();
  const stored = () => page.evaluate(() => Object.keys(localStorage));
  await expect.poll(stored).toEqual(['country']);

  await app.open('login');
  for (const [index, text] of ['1004', '1', PASSWORD].entries()) {
    await page.getByRole('textbox').nth(index).fill(text);
  }
  await page.getByRole('textbox').last().press('Enter');
  await expect.poll(() => app.route()).toBe('Home');
  await page.waitForLoadState('networkidle');

  app.backend.desk.faults.push({ disconnect: true });
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => false });
  });
  await page.reload();
  await page.getByRole('button', { name: 'عرض بطاقة عضويتي' }).click();
  await expect(page.frameLocator('iframe').getByRole('img')).toBeVisible();
});

/** What the push service would send to this phone. */
async function joinedTopics(page: Page): Promise<unknown[]> {
  const calls = await page.evaluate(
    () => (globalThis as unknown as { tavrosa: { calls: TwinCall[] } }).tavrosa.calls,
  );
  const joined = new Set<unknown>();
  for (const { service, call, args } of calls) {
    if (service !== 'push') continue;
    if (call === 'deleteToken') joined.clear();
    if (call === 'subscribe') joined.add(args[0]);
    if (call === 'unsubscribe') joined.delete(args[0]);
  }
  return [...joined].sort();
}

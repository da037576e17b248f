import { expect, test } from './fixtures';

const MEMBER = '1001_1';

// The notes of a new version would open above the screens of these tests.
test.beforeEach(({ app }) => {
  app.backend.desk.faults.push({ path: '/app/release-notes', status: 503 });
});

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
});

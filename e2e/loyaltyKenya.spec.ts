import { expect, test, type AppDriver } from './fixtures';

const MEMBER = { country: 'KE', member: 'KEN2001_1' } as const;

async function openWallet(app: AppDriver) {
  await app.start(MEMBER);
  await app.page.getByRole('tab', { name: 'Points' }).click();
}

test('a member approves a request for points once, and rejects another', async ({ app, page }) => {
  const { desk } = app.backend;
  await openWallet(app);
  await expect(page.getByText('1490')).toBeVisible();

  const approve = page.getByRole('button', { name: 'Approve' });
  await approve.first().click();
  await approve.last().dblclick();
  await expect(page.getByText('KP-7031')).toBeVisible();
  await expect(approve).toHaveCount(1);
  const sent = desk.requests.filter(({ path }) => path.endsWith('/UpdateRedemptionRequests'));
  expect(sent.map(({ query }) => query)).toMatchObject([{ requestId: '31', status: '2' }]);

  await page.getByRole('button', { name: 'Reject' }).click();
  await page.getByRole('button', { name: 'Reject' }).last().click();
  await expect(page.getByText('Rejected')).toBeVisible();
  await page.getByRole('tab', { name: 'Pending' }).click();
  await expect(page.getByText('No requests')).toBeVisible();
});

test('a member without points reads so, and answers requests without words', async ({
  app,
  page,
}) => {
  app.backend.club.answersBarely = true;
  await openWallet(app);
  await expect(page.getByText('0', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Approve' }).first().click();
  await page.getByRole('button', { name: 'Approve' }).last().click();
  await expect(page.getByRole('button', { name: 'Approve' })).toHaveCount(1);
});

test('points that were taken while the answer got lost are taken once', async ({ app, page }) => {
  app.loseAnswers('/UpdateRedemptionRequests');
  await openWallet(app);
  await page.getByRole('button', { name: 'Approve' }).first().click();
  await page.getByRole('button', { name: 'Approve' }).last().click();
  await expect(page.getByText('KP-7031')).toBeVisible();
  await expect(page.getByText('1010')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('the question closes while the club is silent, and nobody answers twice', async ({
  app,
  page,
}) => {
  app.backend.desk.faults.push({ path: '/UpdateRedemptionRequests', noAnswer: true });
  await openWallet(app);
  await page.getByRole('button', { name: 'Approve' }).first().click();
  await page.getByRole('button', { name: 'Approve' }).last().click();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Are you sure')).toBeHidden();
  for (const button of await page.getByRole('button', { name: /Approve|Reject/ }).all()) {
    await expect(button).toBeDisabled();
  }
});

test('a refused answer is no quiet success', async ({ app, page }) => {
  app.backend.desk.faults.push({ path: '/UpdateRedemptionRequests', status: 400 });
  await openWallet(app);
  await page.getByRole('button', { name: 'Approve' }).first().click();
  await page.getByRole('button', { name: 'Approve' }).last().click();
  await expect(page.getByText('Made to fail').first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Approve' })).toHaveCount(2);
});

test('transactions load by themselves when a link opens them', async ({ app, page }) => {
  await app.start(MEMBER);
  await app.open('walletTransactions');
  await expect(page.getByText('1200 Points')).toBeVisible();
  await page.getByRole('tab', { name: 'Spent' }).click();
  await expect(page.getByText('1200 Points')).toBeHidden();
  await expect(page.getByText('350 Points', { exact: true })).toBeVisible();
});

test('what could not be loaded is neither zero nor empty', async ({ app, page }) => {
  app.backend.desk.faults.push({ path: '/Points/', status: 400 });
  await openWallet(app);
  await expect(page.getByText('Something went wrong. Please try again.')).toHaveCount(2);
  await expect(page.getByText('No requests')).toBeHidden();
});

test('the offers of Kenya lead to their steps', async ({ app, page }) => {
  await app.start(MEMBER);
  await app.open('KenyaOffersScreen');
  await page.getByRole('button', { name: 'See the offer' }).last().click();
  await page.getByRole('button', { name: 'How to use it' }).click();
  await expect(page.getByText('Book your morning on the page of Acacia Drives.')).toBeVisible();
});

test('guests are asked to sign in for their points', async ({ app, page }) => {
  await app.start({ country: 'KE' });
  await page.getByRole('tab', { name: 'Points' }).click();
  await expect(page.getByText('Sign in to see your points.')).toBeVisible();
});

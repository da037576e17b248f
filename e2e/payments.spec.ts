import type { Frame, Page } from '@playwright/test';

import { createWallets } from '../backend/areas/loyalty/wallets';
import { createPayments, METHODS, type Payment } from '../backend/areas/payments/history';
import { payRenewal } from '../backend/areas/payments/renewals';
import { expect, test, type AppDriver, type Start } from './fixtures';
import { orderOnPreviousRoad, pay, paymentPage, paymentsOf, payUnheard } from './payment';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
const pressThere = (page: Page, name: string | RegExp) =>
  paymentPage(page).getByRole('button', { name }).click();

/** Goes to the ways to pay the member's renewal. */
async function openOptions(app: AppDriver, page: Page, start: Start = {}) {
  await app.start({ member: '1004_1', ...start });
  await app.open('renewalScreen');
  await expect(page.getByRole('button', { name: /Renew/ }).last()).toBeVisible();
  await app.open('paymentServiceERP');
  await expect(page.getByText('Paymob (card)', { exact: true })).toBeVisible();
}

/** The same, and on to the page of the way with that name. */
async function openPage(app: AppDriver, page: Page, method: string, start: Start = {}) {
  await openOptions(app, page, start);
  await press(page, method);
  await expect(paymentPage(page).getByText('Membership renewal')).toBeVisible();
}

const KENYA: Start = { member: 'KEN2001_1', country: 'KE' };

for (const [method, start, button] of [
  ['Fawry (card or outlet)', {}, /^Pay \w+ \d/],
  ['Paymob (card)', {}, /^Pay \w+ \d/],
  ['Paymob (card or mobile wallet)', {}, /^Pay \w+ \d/],
  ['Points', {}, 'Use my points'],
  ['Paymob (card)', KENYA, /^Pay \w+ \d/],
] as const) {
  test(`a renewal is paid by "${method}" in ${start.country ?? 'EG'}`, async ({ app, page }) => {
    app.backend.club.part(createWallets).get('1004')!.points = 500_000;
    await openPage(app, page, method, start);
    await pressThere(page, button);
    await expect(page.getByText('Payment successful')).toBeVisible();
    const [payment, ...more] = paymentsOf(app, start.member ?? '1004_1');
    expect(more).toEqual([]);
    // Otherwise the history would call it cash.
    expect(METHODS.map(({ id }) => id)).toContain(payment.method);
    await page.evaluate('tavrosa.pressBackKey()');
    await expect.poll(() => app.route()).toBe('Home');
  });
}

for (const [how, status, word] of [
  ['is thanked at home a while later', 200, /^Thank you. We have received/],
  ['looks before paying again when the club can’t tell', 500, /^If you have paid already/],
] as const) {
  test(`who confirms on the phone ${how}`, async ({ app, page }) => {
    await openPage(app, page, 'M-Pesa', KENYA);
    await expect(paymentPage(page).getByText('This bill is paid')).toBeVisible();
    if (status !== 200) app.backend.desk.faults.push({ path: '/RenewalAmount', status });
    await expect.poll(() => app.route(), { timeout: 15_000 }).toBe('Home');
    await expect(page.getByText(word)).toBeVisible();
    expect(paymentsOf(app, 'KEN2001_1')).toHaveLength(1);
  });
}

test('a refusal says why, and the bill can be paid in another way', async ({ app, page }) => {
  await openPage(app, page, 'Paymob (card)');
  await paymentPage(page).getByText('Is refused by the bank').click();
  await pay(page);
  await expect(page.getByText('The bank has refused the card.')).toBeVisible();
  // The provider's pages have gone, and take no press.
  await page.goBack();
  await expect.poll(() => app.route()).toBe('paymentServiceERP');
  expect(paymentsOf(app, '1004_1')).toHaveLength(0);
});

test('who pays at an outlet hears what comes next, and nothing counts as paid', async ({
  app,
  page,
}) => {
  await openPage(app, page, 'Fawry (card or outlet)');
  await pressThere(page, 'Pay at an outlet');
  await paymentPage(page).getByRole('link', { name: 'Back to the club' }).click();
  await expect(page.getByText(/^Nothing is paid yet/)).toBeVisible();
  await press(page, 'Continue');
  await expect.poll(() => app.route()).toBe('Home');
  expect(paymentsOf(app, '1004_1')).toHaveLength(0);
});

test('while the bank is silent, the member leaves only on purpose', async ({ app, page }) => {
  await openPage(app, page, 'Paymob (card)');
  await paymentPage(page).getByText('The bank doesn’t answer').click();
  await pay(page);
  await press(page, 'Back');
  await press(page, 'Cancel');
  expect(await app.route()).toBe('paymentServiceIframeERP');
  await page.evaluate('tavrosa.pressBackKey()');
  await press(page, 'OK');
  await expect.poll(() => app.route()).toBe('paymentServiceERP');
});

test('who has paid without an answer finds the payment received, and no way to pay again', async ({
  app,
  page,
}) => {
  await openPage(app, page, 'Paymob (card)');
  await payUnheard(page);
  await expect.poll(() => paymentsOf(app, '1004_1').length).toBe(1);
  await press(page, 'Back');
  await press(page, 'OK');
  await expect(page.getByText(/^We have received your payment/)).toBeVisible();
  expect(await app.route()).toBe('renewalScreen');
  await press(page, 'Back');
  await expect(page.getByText(/^Member until 31 December/)).toBeVisible();
});

test('who wants to pay what the family has just paid on another phone hears of it', async ({
  app,
  page,
}) => {
  const { club } = app.backend;
  await openOptions(app, page);
  payRenewal(club, club.person('1004_1')!);
  await press(page, 'Paymob (card)');
  await expect(page.getByText(/^We have received your payment/)).toBeVisible();
});

test('a bill that has changed since the member has seen it is shown anew', async ({
  app,
  page,
}) => {
  await openOptions(app, page);
  const { club, desk } = app.backend;
  club.person('1004_1')!.relation = 'spouse';
  await press(page, 'Paymob (card)');
  await expect(page.getByText('2100.50')).toBeVisible();
  expect(await app.route()).toBe('renewalScreen');
  expect(desk.requests.some(({ path }) => path.endsWith('/StartMultiPayment'))).toBe(false);
});

test('what failed before isn’t said above a payment that has begun', async ({ app, page }) => {
  await openOptions(app, page);
  app.backend.desk.faults.push({ path: '/Payment/Pay', times: 1, status: 400 });
  await press(page, 'Paymob (card)');
  const failure = page.getByText('The payment could not be started.');
  await expect(failure).toBeVisible();
  await press(page, 'Paymob (card)');
  await expect(paymentPage(page).getByText('Membership renewal')).toBeVisible();
  expect(await failure.isVisible()).toBe(false);
});

test('a page that can’t be reached says so, and loads once it can', async ({
  app,
  page,
  context,
}) => {
  await context.route('**/pages/payment/**', route => route.abort());
  await openOptions(app, page);
  await press(page, 'Paymob (card)');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await context.unroute('**/pages/payment/**');
  await retry.click();
  await expect(paymentPage(page).getByText('Membership renewal')).toBeVisible();
  await expect(retry).toBeHidden();
});

test.describe('on the previous road', () => {
  test.beforeEach(() => test.slow());

  test('the provider’s plug-in takes the card', async ({ app, page }) => {
    await orderOnPreviousRoad(app, 'Fawry (card or outlet)');
    await pressThere(page, 'Pay now');
    await pay(page);
    const isEnd = (frame: Frame) => frame.url().includes('?message=success');
    await expect.poll(() => page.frames().some(isEnd)).toBe(true);
    await page.frames().find(isEnd)!.waitForLoadState();
    // Beneath lies the bill, which must not be paid again.
    await press(page, 'Back');
    await expect.poll(() => app.route()).toBe('Home');
    expect(paymentsOf(app, '1004_1')).toHaveLength(1);
  });

  test('the back key doesn’t lead back to a paid bill', async ({ app, page }) => {
    await orderOnPreviousRoad(app, 'Paymob (card)');
    await pay(page);
    await expect(paymentPage(page).getByText('This bill is paid')).toBeVisible();
    await page.evaluate('tavrosa.pressBackKey()');
    await expect.poll(() => app.route()).toBe('Home');
  });

  test('a bill that has changed since it was ordered is shown anew', async ({ app, page }) => {
    await orderOnPreviousRoad(app, 'Fawry (card or outlet)');
    await expect(paymentPage(page).getByText('6500 EGP')).toBeVisible();
    const { club } = app.backend;
    club.person('1004_1')!.relation = 'spouse';
    await press(page, 'Back');
    await expect.poll(() => app.route()).toBe('oldRenewalScreen');
    await expect(page.getByText('2100.50')).toBeVisible();
  });

  test('a paid bill is not offered again', async ({ app, page }) => {
    await orderOnPreviousRoad(app, 'Paymob (card)');
    await pay(page);
    await expect.poll(() => app.route()).toBe('oldRenewalScreen');
    await expect(page.getByText('We have received your payment')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Renew now' })).toBeHidden();
    expect(paymentsOf(app, '1004_1')).toHaveLength(1);
  });
});

test('only a Kenyan number can be asked to pay by M-Pesa', async ({ app, page }) => {
  test.slow();
  await app.start(KENYA);
  await app.open('mPesaPaymentScreen');
  const pay = page.getByRole('button', { name: 'Pay now' });
  await expect(pay).toBeEnabled();
  await page.getByRole('radio', { name: 'Another number' }).click();
  await expect(pay).toBeDisabled();
  for (const [number, isRight] of [
    ['0712345678', true],
    ['+254712345678', false],
    ['712345678', true],
    ['712 345 678', true],
    ['0712', false],
  ] as const) {
    await page.getByLabel('Mobile number').fill(number);
    await expect(pay).toBeEnabled({ enabled: isRight });
  }
  await page.getByLabel('Mobile number').fill('0712345678');
  // A link that opens the page brings no bill: the page finds it.
  await pay.click();
  await expect.poll(() => app.route()).toBe('mPesaPaymentSuccessScreen');
  const { body } = app.backend.desk.requests.find(({ path }) => path === '/m-pesa/pay')!;
  expect(body).toMatchObject({ phoneNumber: '254712345678', amount: 48_000 });
  await press(page, 'Back to home');
  await expect(page.getByText(/^Member until 31 December/)).toBeVisible();
  expect(paymentsOf(app, 'KEN2001_1')).toHaveLength(1);

  await app.open('mPesaPaymentScreen');
  await pay.click();
  await expect(page.getByText('We have received your payment')).toBeVisible();
  expect(app.backend.desk.requests.filter(({ path }) => path === '/m-pesa/pay')).toHaveLength(1);
});

test('a link to no payment leads nowhere', async ({ app, page }) => {
  await app.start({ member: '1004_1' });
  await app.open('paymentServiceIframeERP');
  await expect(page.getByText('The payment could not be started.')).toBeVisible();
  expect(await app.route()).toBe('Home');
});

test('a link into the middle of a payment begins its road', async ({ app }) => {
  for (const [country, names, first] of [
    ['EG', ['newPaymentCheckoutScreen', 'paymentServiceERP'], 'renewalScreen'],
    ['EG', ['paymentCheckoutScreen', 'fawryPaymentScreen', 'pointsPayment'], 'oldRenewalScreen'],
    ['KE', ['paymentServiceERP'], 'renewalScreen'],
  ] as const) {
    await app.start({ member: country === 'KE' ? 'KEN2001_1' : '1004_1', country });
    for (const name of names) {
      await app.leaveAll();
      await app.follow(name);
      await expect.poll(() => app.route()).toBe(first);
    }
  }
});

test('the oldest card page, which only links open, takes the whole bill and once', async ({
  app,
  page,
}) => {
  await app.start({ member: '1004_1' });
  await app.follow('payMobPaymentScreen');
  const card = paymentPage(page).frameLocator('iframe');
  await card.getByRole('button', { name: 'Pay EGP 6,500' }).click();
  await expect(card.getByText('This bill is paid')).toBeVisible();
  expect(paymentsOf(app, '1004_1')).toMatchObject([{ amount: 6500 }]);
  await app.leaveAll();
  await app.follow('payMobPaymentScreen');
  await expect(page.getByText(/^We have received your payment/)).toBeVisible();
});

test.describe('the history', () => {
  const many = (count: number): Payment[] =>
    Array.from({ length: count }, (_, index) => ({
      id: 20_000 + index,
      owner: '1001_1',
      paidOn: '2026-05-01T12:00:00',
      amount: 100 + index,
      method: index % 2 ? 2 : 3,
      system: index % 5 ? 'SRS' : 'Renewal',
      description: `Payment ${index}`,
    }));

  const row = (page: Page, index: number) =>
    page.getByRole('button', { name: new RegExp(`Payment ${index}\\b`) });

  test('of thousands of payments is sorted at once', async ({ app, page }) => {
    app.backend.club.part(createPayments).splice(0, Infinity, ...many(5000));
    await app.start({ member: '1001_1' });
    await app.open('MyPaymentsScreen');
    await expect(row(page, 0)).toBeVisible();
    // Only what is near the screen is drawn.
    expect(await page.getByRole('button', { name: /Payment \d/ }).count()).toBeLessThan(100);

    await press(page, 'Payment');
    await page.getByRole('menuitem', { name: 'Membership renewal' }).click();
    await press(page, 'Method');
    await page.getByRole('menuitem', { name: 'Fawry' }).click();
    await expect(row(page, 5)).toBeVisible();
    await expect(row(page, 0)).toBeHidden();
    const queries = app.backend.desk.requests.filter(({ path }) => path.endsWith('Payments'));
    expect(queries.at(-1)?.query).toMatchObject({ transactionSystem: '7', paymentMethod: '2' });
  });

  test('shows the code of a receipt, and closes it when there is none', async ({ app, page }) => {
    await app.start({ member: '1001_1' });
    await app.open('MyPaymentsScreen');
    const receipt = page.getByRole('button', { name: /Padel, court 2/ });
    await receipt.click();
    const code = page.getByRole('img', { name: 'Your receipt' });
    await expect(code).toBeVisible();
    await page.evaluate('tavrosa.pressBackKey()');
    await expect(code).toBeHidden();

    const path = '/GenerateQrCodeFromTransactionRequestId';
    app.backend.desk.faults.push({ path, status: 500, body: { message: 'No receipt today' } });
    await receipt.click();
    await expect(page.getByText('No receipt today')).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Your receipt' })).toBeHidden();
    expect(await app.route()).toBe('MyPaymentsScreen');
  });
});

import type { Page } from '@playwright/test';

import { addUnits } from '../backend/areas/eticketing/units';
import { expect, test, testBarelyToo, type AppDriver } from './fixtures';
import { pay, paymentPage, payUnheard } from './payment';

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

const nextFriday = (): Date => {
  const day = new Date();
  day.setDate(day.getDate() + ((5 - day.getDay() + 7) % 7 || 7));
  return day;
};

async function chooseDay(page: Page, day: Date): Promise<void> {
  if (day.getMonth() !== new Date().getMonth()) await press(page, 'Next month');
  const month = day.toLocaleString('en', { month: 'long' });
  await press(page, `${day.getDate()} ${month}`);
}

async function pickContact(page: Page, name: string): Promise<void> {
  await press(page, 'Choose from contacts');
  await page.getByText(name).click();
}

testBarelyToo('three visitors come on Friday, and each gets a code', async ({ app, page }) => {
  test.slow();
  await app.start({ member: '1001_1' });
  await page.getByRole('tab', { name: 'E-tickets' }).click();
  await expect(page.getByText('You have 16 units')).toBeVisible();
  await press(page, 'Buy tickets');
  await chooseDay(page, nextFriday());
  await press(page, 'One ticket more');
  await press(page, 'One ticket more');
  await expect(page.getByText('9 units', { exact: true })).toBeVisible();
  await press(page, 'Continue');

  await pickContact(page, 'Dina Shawky');
  await pickContact(page, 'Amr Nagy');
  await press(page, 'Enter name and number');
  await page.getByLabel('Name', { exact: true }).fill('Mona Sabry');
  // The window keeps the browser's back button from the page beneath.
  await page.goBack();
  await page.getByLabel('Mobile number').fill('+20 100-111 2223');
  await press(page, 'Save');
  await expect(page.getByText('You have added 3 of 3')).toBeVisible();
  await press(page, 'Continue');
  await press(page, 'Proceed');

  // The terms lead back to the step that has opened them.
  await page.getByRole('link', { name: 'I accept the terms' }).click();
  await expect(page.getByText('A ticket is valid on its day')).toBeVisible();
  await press(page, 'Back');
  await page.getByRole('link', { name: 'I accept the terms' }).click();
  await page.keyboard.press('Escape');
  await page.getByRole('checkbox').click();
  await press(page, 'Proceed');
  const refusal = {
    path: 'CreateReservation',
    status: 200,
    body: { message: 'Try again later.' },
  };
  app.backend.desk.faults.push({ ...refusal, times: 1 });
  await press(page, 'Confirm');
  // Not below the question, which stays.
  await expect(page.getByRole('dialog').getByText('Try again later.')).toBeVisible();
  await press(page, 'Confirm');

  await expect(page.getByText('Your purchase is complete.')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText('You have 7 units').last()).toBeVisible();
  await press(page, 'Show the code Mona Sabry');
  await expect(page.getByRole('img', { name: 'Show the code' })).toBeVisible();
  await press(page, 'Share');
  const shared = await page.evaluate(() => {
    const { calls } = (globalThis as unknown as { tavrosa: { calls: { args: string[] }[] } })
      .tavrosa;
    return calls.at(-1)?.args[0];
  });
  expect(shared).toMatch(/^data:image\/png;base64,iVBOR/);
});

/** A ticket for today, up to the page of the payment provider. */
async function buyForToday(page: Page, app: AppDriver, method: string): Promise<void> {
  await app.start({ member: '1001_1' });
  await app.open('ETicketingHomeScreen');
  await press(page, 'You have 2 upcoming tickets');
  await page.getByRole('tab', { name: 'Buy tickets' }).last().click();
  await press(page, 'Continue');
  await pickContact(page, 'Dina Shawky');
  await press(page, 'Continue');
  await page.getByRole('radio', { name: method }).click();
  await page.getByText('Branch', { exact: true }).click();
  await page.getByRole('menuitem', { name: 'Tavrosa Zamalek' }).click();
  await press(page, 'Proceed');
  await page.getByRole('checkbox').click();
  await press(page, 'Proceed');
}

test('a member in Mauritius invites somebody there', async ({ app, page }) => {
  await app.start({ member: 'TVQ3001_1', country: 'MU' });
  app.backend.desk.faults.push({ path: 'GetBranchesByBranchType', status: 503, times: 1 });
  await app.open('ETicketingDailyTicketsScreen');
  await press(page, 'Continue');
  await press(page, 'Enter name and number');
  await page.getByLabel('Name', { exact: true }).fill('Anil Doorgakant');
  const mobile = page.getByLabel('Mobile number');
  await mobile.fill('5251234');
  await expect(page.getByText('Please enter the whole mobile number.')).toBeVisible();
  await mobile.fill('52512345');
  await press(page, 'Save');
  await press(page, 'Continue');
  await page.getByRole('radio', { name: 'Paymob (card)' }).click();
  // The branches have failed to load before.
  await press(page, 'Try again');
  await page.getByText('Branch', { exact: true }).click();
  await page.getByRole('menuitem', { name: 'Tavrosa Port Louis' }).click();
  await press(page, 'Proceed');
  await expect(page.getByText('Tavrosa Port Louis').last()).toBeVisible();
});

test('tickets for today are paid by card, once, and then have codes', async ({ app, page }) => {
  app.backend.desk.faults.push({ path: 'CreateReservation', delay: 2000 });
  await buyForToday(page, app, 'Paymob (card)');
  // Whoever goes back before it is sent buys nothing.
  const isSent = () =>
    app.backend.desk.requests.some(({ path }) => path.endsWith('CreateReservation'));
  await expect.poll(isSent).toBe(true);
  await page.keyboard.press('Escape');
  await press(page, 'Proceed');
  await expect(page.getByRole('button', { name: 'Proceed' })).toBeDisabled();
  await pay(page);
  await expect(page.getByText('Your purchase is complete.')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: 'Show the code Dina Shawky' })).toBeVisible();
});

test('a payment that was given up is made later, for the same tickets', async ({ app, page }) => {
  test.slow();
  await buyForToday(page, app, 'Paymob (card)');
  await paymentPage(page).getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('You have cancelled the payment.')).toBeVisible();
  await press(page, 'Something went wrong. Please try again.');
  await page.getByRole('radio', { name: 'Paymob (card)' }).click();
  await press(page, 'Proceed');
  await press(page, 'Proceed');
  await paymentPage(page).getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('You have cancelled the payment.')).toBeVisible();
  await page.getByRole('tab', { name: 'My requests' }).last().click();
  await page.getByRole('button', { name: 'Pay the request' }).first().click();
  await page.getByRole('radio', { name: 'Paymob (card)' }).click();
  await press(page, 'Proceed');
  await page.getByRole('checkbox').click();
  await press(page, 'Proceed');
  await pay(page);
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: 'Show the code Dina Shawky' })).toBeVisible();
  const { requests } = app.backend.desk;
  expect(requests.filter(({ path }) => path.endsWith('CreateReservation'))).toHaveLength(1);
});

test('a provider that names the tickets leads to their visitors', async ({ app, page }) => {
  await buyForToday(page, app, 'Fawry (card or outlet)');
  await pay(page);
  await expect(page.getByText('Your purchase is complete.')).toBeVisible();
  await press(page, 'Continue');
  await expect.poll(() => app.route()).toBe('ETicketingAddVisitorsOptionsScreen');
  await press(page, 'Remove Dina Shawky');
  await pickContact(page, 'Amr Nagy');
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: 'Show the code Amr Nagy' })).toBeVisible();

  // The next payment has a page of its own.
  await page.getByRole('tab', { name: 'Buy units' }).last().click();
  await buyUnits(page);
  await pay(page, '650');
  await expect(page.getByText('Your purchase is complete.')).toBeVisible();
});

async function buyUnits(page: Page): Promise<void> {
  await page.getByRole('button', { name: '10 units' }).click();
  await page.getByRole('checkbox').click();
  await press(page, 'Buy');
  await press(page, 'Paymob (card)');
}

/** The provider takes the money, nobody hears of it, and the member comes back while the line is down. */
async function payAndComeBack(page: Page): Promise<void> {
  await payUnheard(page);
  await page.context().setOffline(true);
  await press(page, 'Back');
  await expect(page.getByText('Network Connection Error')).toBeVisible();
  await page.context().setOffline(false);
}

test('tickets whose payment was never confirmed show as paid', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('ETicketingReservationsScreen');
  await expect(page.getByText('Not paid yet')).toHaveCount(2);
  await buyForToday(page, app, 'Paymob (card)');
  await payAndComeBack(page);
  await expect(page.getByRole('button', { name: 'Open the request' })).toHaveCount(6);
  // As many as before.
  await expect(page.getByText('Not paid yet')).toHaveCount(2);
});

test('tickets that were paid while the line was down are counted once it is back', async ({
  app,
  page,
}) => {
  await buyForToday(page, app, 'Paymob (card)');
  await payUnheard(page);
  await page.context().setOffline(true);
  await press(page, 'Home');
  await app.open('ETicketingHomeScreen');
  await expect(page.getByText('You have 2 upcoming tickets')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByText('You have 3 upcoming tickets')).toBeVisible();
});

test('units whose payment was never confirmed are there to be seen', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('PurchasedBundlesScreen');
  await expect(page.getByText('You have 16 units').last()).toBeVisible();
  await page.getByRole('tab', { name: 'Buy units' }).last().click();
  await buyUnits(page);
  await payAndComeBack(page);
  await expect(page.getByText('Units bought : 10')).toBeVisible();
  await expect(page.getByText('You have 26 units').last()).toBeVisible();
  await page.goBack();
  await expect.poll(() => app.route()).toBe('ETicketingHomeScreen');
});

test('units that are paid for at an outlet show to whoever comes back', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('ETicketingHomeScreen');
  await expect(page.getByText('You have 16 units')).toBeVisible();
  await press(page, 'Buy units');
  addUnits(app.backend.club, '1001', 10);
  await press(page, 'Back');
  await expect(page.getByText('You have 26 units')).toBeVisible();

  addUnits(app.backend.club, '1001', 10);
  await app.returnToFront();
  await expect(page.getByText('You have 36 units')).toBeVisible();

  addUnits(app.backend.club, '1001', 10);
  await press(page, 'Details');
  await expect(page.getByText('You have 46 units').last()).toBeVisible();
  const refusal = { status: 200, body: { code: 500, message: 'Made to fail' } };
  const { faults, requests } = app.backend.desk;
  faults.push({ path: '/balance/total', ...refusal });
  requests.length = 0;
  await press(page, 'Back');
  const answers = () => requests.filter(({ path, status }) => status && /total$/.test(path));
  await expect.poll(answers).not.toHaveLength(0);
  await page.waitForTimeout(300);
  await expect(page.getByText('You have 46 units')).toBeVisible({ timeout: 1000 });
  await expect(page.getByText('Made to fail')).toBeHidden();
});

test('units are bought online, after a card that was refused', async ({ app, page }) => {
  test.slow();
  await app.start({ member: '1001_1' });
  await app.open('ETicketingBundlesListScreen');
  await buyUnits(page);
  await paymentPage(page).getByText('Card ending in 0002').click();
  await pay(page, '650');
  await expect(page.getByText('The bank has refused the card.')).toBeVisible();
  await page.getByRole('tab', { name: 'Buy units' }).last().click();
  await buyUnits(page);
  await pay(page, '650');
  await expect(page.getByText('Your purchase is complete.')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText('You have 26 units')).toBeVisible();
});

test('a request takes its units once, though the answer gets lost', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('ETicketingReservationsScreen');
  await press(page, 'Pay the request');
  await press(page, 'Proceed');
  await page.getByRole('checkbox').click();
  await press(page, 'Proceed');
  app.loseAnswers('CheckoutTicket');
  await press(page, 'Confirm');
  await expect(page.getByText('Your purchase is complete.')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText('You have 12 units').last()).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Pay the request' })).toHaveCount(0);
});

test('a request is changed, then cancelled', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('ETicketingReservationsScreen');
  await page.getByRole('button', { name: 'Open the request' }).first().click();
  await press(page, 'Remove Rania Lotfy');
  await press(page, 'Continue');
  await expect(page.getByText('Your request is changed.')).toBeVisible();
  await press(page, 'Cancel the request');
  await press(page, 'Confirm');
  await expect(page.getByText('Cancelled')).toHaveCount(2);
});

test('guests sign in before they buy, and no link claims a payment', async ({ app, page }) => {
  await app.start();
  await app.open('ETicketingHomeScreen');
  await expect(page.getByText('You have 0 units')).toBeVisible();
  await app.follow('ETicketingSuccessScreen', { message: 'Paid' });
  await press(page, 'Buy tickets');
  await expect.poll(() => app.route()).toBe('login');
  await expect(page.getByText('Paid')).toHaveCount(0);
});

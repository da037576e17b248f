import type { Page } from '@playwright/test';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

import { createWallets } from '../backend/areas/loyalty/wallets';
import { createBookings } from '../backend/areas/sports/bookings';
import { PASSWORD } from '../backend/people';
import { expect, test, type AppDriver, type Start } from './fixtures';
import { pay, paymentPage, payUnheard } from './payment';

const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const cart = (page: Page) => page.getByRole('button', { name: 'Cart', exact: true }).last();

async function openSports(page: Page, app: AppDriver, start: Start = {}) {
  await app.start({ member: '1001_1', ...start });
  await app.open('SrsNewHomeScreen');
  await button(page, 'Let’s play.').click();
  await button(page, 'I understand').click();
}

async function chooseGame(page: Page, branch = 'Tavrosa Zamalek') {
  await page.getByRole('tab', { name: 'Courts' }).click();
  await radio(page, 'Padel').click();
  await radio(page, branch).click();
  await radio(page, '60 minutes').click();
  await radio(page, 'Padel court 1').click();
  // The second day: today's hours may all be past.
  await radio(page, /^\w{3}\s*\d+$/)
    .nth(1)
    .click();
  await confirmGame(page);
}

async function confirmGame(page: Page) {
  // Without a number of games to choose, there is one.
  const games = page.getByRole('checkbox').or(radio(page, /[AP]M - /));
  await games.first().click();
  await page.getByRole('checkbox', { name: 'I accept the rules of the courts' }).click();
  await button(page, 'Add to cart').click();
}

async function bookPadel(page: Page, branch?: string) {
  await chooseGame(page, branch);
  await page.getByRole('dialog').getByRole('button', { name: 'Add to cart' }).click();
  await expect(page.getByText('Padel court 1, ')).toBeVisible();
}

test('the second half of a double press isn’t for what has opened', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('SrsNewHomeScreen');
  await page.getByRole('button', { name: 'Let’s play.' }).dblclick({ delay: 100 });
  await page.waitForTimeout(500);
  expect(await app.route()).toBe('srsNewAcademiesScreen');

  // Nor for a button of the same name there.
  await app.open('Settings');
  await app.open('contactUs');
  await page.getByRole('button', { name: 'Back' }).last().dblclick({ delay: 250 });
  await page.waitForTimeout(500);
  expect(await app.route()).toBe('Settings');
});

test('a member books a court, a locker and training for a child, and pays', async ({
  app,
  page,
}) => {
  test.slow();
  await openSports(page, app);
  await bookPadel(page);

  await button(page, 'Back').last().click();
  await page.getByRole('tab', { name: 'Lockers' }).click();
  await radio(page, 'Tavrosa Zamalek').click();
  await radio(page, 'Small locker').click();
  await radio(page, '6 months').click();
  await radio(page, 'S101').press(' ');
  await page.getByRole('checkbox', { name: 'I accept the rules of the lockers' }).press(' ');
  await button(page, 'Add to cart').click();
  await expect(page.getByText('with a notice of 2 days')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Add to cart' }).click();
  await expect(page.getByText('Locker S101, 6 months')).toBeVisible();

  await button(page, 'Back').last().click();
  await page.getByRole('tab', { name: 'Academies' }).click();
  await button(page, 'Swimming').click();
  await radio(page, 'Laila Mansour').click();
  await radio(page, 'Whole season').click();
  await radio(page, '6 months, in 3 instalments').click();
  await radio(page, /Friday: 9:30 AM/).click();
  await page.getByRole('checkbox', { name: /I accept the academy/ }).click();
  await button(page, 'Add to cart').click();
  await expect(page.getByText('Your place is booked')).toBeVisible();
  await expect(page.getByText('Instalment  2')).toBeVisible();

  await cart(page).click();
  await expect(page.getByText('(1 of 3)')).toBeVisible();
  await button(page, /Delete Locker/).click();
  await button(page, 'Delete').last().click();
  await expect(page.getByText('Locker S101')).toHaveCount(0);
  await button(page, /Pay later Swimming/).click();
  await button(page, 'Pay later').last().click();
  await expect(page.getByText('(1 of 3)')).toHaveCount(0);
  await expect(page.getByText('300.00 EGP')).toBeVisible();

  await button(page, 'Check out').click();
  await button(page, 'Paymob (card)').click();
  await pay(page);
  await expect.poll(() => app.route()).toBe('successedScreen');
  await button(page, 'Continue').click();

  await app.open('SrsNewHomeScreen');
  await button(page, 'My sports calendar').click();
  const { reservations } = app.backend.club.part(createBookings);
  const day = parseISO(reservations.find(({ title }) => title[0].startsWith('Padel'))!.from);
  if (day.getMonth() !== new Date().getMonth()) await button(page, 'Next month').click();
  await page.getByRole('button', { name: format(day, 'd LLLL'), exact: true }).click();
  await expect(page.getByText('Sport: Padel')).toBeVisible();
});

test('what is cancelled in “My academies” is gone from the sports tab', async ({ app, page }) => {
  await openSports(page, app);
  await button(page, 'Swimming').click();
  await radio(page, 'Laila Mansour').click();
  await radio(page, 'Month by month').click();
  await page.getByRole('checkbox', { name: 'First month' }).click();
  await radio(page, /4:00 PM/).click();
  await page.getByRole('checkbox', { name: /I accept the academy/ }).click();
  await button(page, 'Add to cart').click();
  const booked = page.getByText('Your place is booked');
  await expect(booked).toBeVisible();

  const tab = (name: string) => page.getByRole('tab', { name }).last().click();
  await tab('Home');
  await button(page, 'My academies').click();
  await button(page, 'Choose a player').click();
  await page.getByRole('menuitem', { name: /Laila/ }).click();
  const cancel = button(page, 'Cancel booking');
  await cancel.last().click();
  const before = await cancel.count();
  await button(page, 'Yes, cancel it').click();
  await expect(cancel).toHaveCount(before - 1);
  await button(page, 'Back').first().click();
  await tab('Sports');
  await expect(booked).toBeHidden();
});

test('back from the cart the next booking starts afresh; one entry is paid with points', async ({
  app,
  page,
}) => {
  test.slow();
  await openSports(page, app);
  await bookPadel(page);
  await button(page, 'Back').last().click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await radio(page, 'Padel').click();
  await radio(page, 'Tavrosa Zamalek').click();
  await expect(page.getByText('Waiting for payment')).toBeVisible();

  await button(page, 'View cart').click();
  await button(page, 'Pay with points').click();
  await expect(page.getByText('You have 12480 points. This costs 6000')).toBeVisible();
  await button(page, 'Pay with points').last().click();
  await paymentPage(page).getByRole('button', { name: 'Use my points' }).click();
  await expect.poll(() => app.route()).toBe('successedScreen');
  expect(app.backend.club.part(createWallets).get('1001')!.points).toBe(6480);
});

test('a court is booked and paid, however little the club tells', async ({ app, page }) => {
  app.backend.club.answersBarely = true;
  await openSports(page, app);
  await bookPadel(page);
  await button(page, 'Check out').click();
  await button(page, 'Paymob (card)').click();
  await pay(page);
  await expect.poll(() => app.route()).toBe('successedScreen');
});

test('who has paid the cart without an answer finds it empty, and pays once', async ({
  app,
  page,
}) => {
  await openSports(page, app);
  await chooseGame(page);
  app.loseAnswers('/Reservation/Add');
  await page.getByRole('dialog').getByRole('button', { name: 'Add to cart' }).click();
  await expect(page.getByText('Padel court 1, ')).toHaveCount(1);

  await button(page, 'Check out').click();
  await button(page, 'Paymob (card)').click();
  await payUnheard(page);
  await button(page, 'Back').last().click();
  await button(page, 'OK').click();
  await expect(page.getByText('Your cart is empty')).toBeVisible();
});

test('nobody pays for what another phone has put into the cart meanwhile', async ({
  app,
  page,
}) => {
  const { reservations } = app.backend.club.part(createBookings);
  await openSports(page, app);
  await bookPadel(page);
  await button(page, 'Check out').click();
  const football = reservations.find(({ title }) => title[0].startsWith('Football'))!;
  football.instalments[1].isInCart = true;
  await button(page, 'Paymob (card)').click();
  await expect(page.getByText('Your cart is up to date.')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('1500.00 EGP')).toBeVisible();

  // Nor more than is shown.
  await button(page, 'Check out').click();
  football.instalments[1].amount += 100;
  await button(page, 'Paymob (card)').click();
  await expect(page.getByText(/^The price has changed/)).toBeVisible();
  await expect(page.getByText('1590.00 EGP')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  // Nor for what nobody knows.
  app.backend.desk.faults.push({ path: '/Cart/GetCart', status: 500, times: 1 });
  await button(page, 'Check out').click();
  await button(page, 'Paymob (card)').click();
  await expect(button(page, 'Check out')).toBeHidden();
  await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
  await button(page, 'Try again').click();
  await expect(button(page, 'Check out')).toBeVisible();

  await button(page, /Delete Padel/).click();
  for (const { instalments } of reservations) {
    for (const instalment of instalments) Object.assign(instalment, { status: 3, isInCart: false });
  }
  await button(page, 'Delete').last().click();
  await expect(page.getByText('Your cart is empty')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a member in Mauritius books a court, pays, and finds the payment in the history', async ({
  app,
  page,
}) => {
  test.slow();
  await openSports(page, app, { member: 'TVQ3001_1', country: 'MU' });
  await bookPadel(page, 'Tavrosa Port Louis');
  await cart(page).click();
  await button(page, 'Check out').click();
  await button(page, 'Paymob (card)').click();
  await pay(page);
  await button(page, 'Continue').click();
  await app.open('MyPaymentsScreen');
  await expect(button(page, /^Sports and academies/)).toHaveCount(1);
});

test('a game that somebody else has booked meanwhile leaves the list', async ({ app, page }) => {
  await openSports(page, app);
  app.backend.desk.faults.push({ path: '/Reservation/Add', status: 409, times: 1 });
  await chooseGame(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Add to cart' }).click();
  await expect(page.getByText('Something went wrong').first()).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Total 0 EGP')).toBeVisible();
  // The next try is a booking like any other.
  await confirmGame(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Add to cart' }).click();
  await expect(page.getByText('Padel court 1, ')).toBeVisible();
});

test('what failed to load can be asked for again', async ({ app, page }) => {
  const { desk } = app.backend;
  desk.faults.push({ path: '/Academy', status: 500, times: 1 });
  await openSports(page, app);
  await expect(button(page, 'Swimming')).toBeHidden();
  await page.getByRole('tab', { name: 'Academies' }).click();
  await expect(button(page, 'Swimming')).toBeVisible();

  desk.faults.push({ path: '/Registration/Add', status: 500, times: 1 });
  await page.getByRole('tab', { name: 'Courts' }).click();
  await radio(page, 'Squash').click();
  await radio(page, 'Tavrosa Zamalek').click();
  await button(page, 'Try again').click();
  await expect(radio(page, '60 minutes')).toBeVisible();

  desk.faults.push({ path: '/Cart/GetCart', status: 500, times: 2 });
  await cart(page).click();
  await expect(page.getByText('Something went wrong.').last()).toBeVisible();
  await expect(page.getByText('Your cart is empty')).toBeHidden();
  desk.clear();
  await button(page, 'Back').last().click();
  await cart(page).click();
  await expect(page.getByText('Your cart is empty')).toBeVisible();

  desk.faults.push({ path: '/Reservation/Calendar', status: 500, times: 1 });
  await button(page, 'My sports calendar').last().click();
  await button(page, 'Next month').click();
  const day = button(page, /^7 /);
  await day.click();
  await expect(page.getByText('Nothing is booked for this day.')).toBeHidden();
  await button(page, 'Try again').click();
  await expect(button(page, 'Try again')).toBeHidden();
  await expect(day).toHaveAttribute('aria-current', 'true');
});

test('a guest who wants a locker signs in first', async ({ app, page }) => {
  await openSports(page, app, { member: undefined });
  await page.getByRole('tab', { name: 'Lockers' }).click();
  await radio(page, 'Tavrosa Zamalek').click();
  await expect.poll(() => app.route()).toBe('login');
  await page.getByLabel('Membership number').fill('1001');
  await page.getByLabel('Sequence').fill('1');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await button(page, 'Sign in').click();
  await radio(page, 'Tavrosa Zamalek').click();
  await expect(radio(page, 'Small locker')).toBeVisible();
});

test('a link to an academy’s page without an academy leads to the list', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('Settings');
  await page.evaluate(() =>
    (
      globalThis as unknown as { tavrosa: { links: { open(link: string): void } } }
    ).tavrosa.links.open('Tavrosa://srsNewAcademyDetailsScreen'),
  );
  await expect.poll(() => app.route()).toBe('srsNewAcademiesScreen');
  await expect(button(page, 'Let’s play.')).toBeVisible();
});

test('such a link leaves a court as it was chosen', async ({ app, page }) => {
  await openSports(page, app);
  await page.getByRole('tab', { name: 'Courts' }).click();
  await radio(page, 'Padel').click();
  await radio(page, 'Tavrosa Zamalek').click();
  await radio(page, '60 minutes').click();
  await app.follow('srsNewAcademyDetailsScreen');
  await expect.poll(() => app.route()).toBe('srsNewAcademiesScreen');
  await expect(radio(page, 'Padel court 1')).toBeVisible();
  await expect(radio(page, '60 minutes')).toBeChecked();
});

test('the mark of a new evaluation stays with its academy', async ({ app, page }) => {
  const mark = page.getByText('A new evaluation is waiting here');
  await openSports(page, app);
  await button(page, 'Tennis').click();
  await radio(page, 'Salma Mansour').click();
  await expect(mark).toBeVisible();
  await page.goBack();
  await button(page, 'Swimming').click();
  await expect(radio(page, 'Salma Mansour')).toBeVisible();
  await expect(mark).toBeHidden();
});

test('the cart shows a booking that was still on its way when it opened', async ({ app, page }) => {
  await openSports(page, app);
  await button(page, 'Swimming').click();
  await radio(page, 'Laila Mansour').click();
  await radio(page, 'Month by month').click();
  await page.getByRole('checkbox', { name: 'First month' }).click();
  await radio(page, /Friday: 9:30 AM/).click();
  await page.getByRole('checkbox', { name: /I accept the academy/ }).click();
  app.backend.desk.faults.push({ path: '/Reservation/Add', delay: 1500 });
  await button(page, 'Add to cart').click();
  await cart(page).click();
  await expect(page.getByText('Your cart is empty')).toBeVisible();
  await expect(page.getByText('Swimming, First month')).toBeVisible();
});

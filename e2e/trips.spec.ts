import type { Locator, Page } from '@playwright/test';

import { PAID, type Reservation } from '../backend/areas/trips/reservations';
import { bookADay } from '../backend/testing/bookings';
import { expect, test, testBarelyToo, type AppDriver, type Start } from './fixtures';
import { pay, paymentPage, payUnheard } from './payment';

// Whoever books a trip has a lot to fill in.
test.slow();

async function openTrips(app: AppDriver, options: Start = {}): Promise<void> {
  await app.start({ member: '1001_1', ...options });
  await app.open('travelMain');
}

const press = (place: Page | Locator, name: string) =>
  place.getByRole('button', { name, exact: true }).click();

/** Features say what they cost the traveller. */
const chip = (place: Locator, feature: string) =>
  place.getByRole('button', { name: `${feature} ·` });
const choose = (place: Locator, feature: string) => chip(place, feature).click();

const open = (page: Page, title: string) => page.getByRole('heading', { name: title }).click();

/** Opens a trip's form and chooses a branch. */
async function reserve(page: Page, title: string): Promise<void> {
  await open(page, title);
  await press(page, 'Book');
  await page.getByRole('button', { name: /^Branch/ }).click();
  await page.getByRole('menuitem', { name: 'Tavrosa Zamalek' }).click();
}

async function more(page: Page, what: string, times = 1): Promise<void> {
  for (let i = 0; i < times; i += 1) await press(page, `More: ${what}`);
}

/** One traveller's part of the form. */
const traveller = (page: Page, name: string): Locator =>
  page.getByRole('radiogroup', { name }).locator('..');

async function fillMember(form: Locator, sequence: string, name: string): Promise<void> {
  await form.getByRole('radio', { name: 'My family' }).click();
  await form.getByLabel('Sequence').fill(sequence);
  await expect(form.getByText(name)).toBeVisible();
}

async function send(page: Page): Promise<void> {
  await page.getByRole('checkbox').click();
  await press(page, 'Continue');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText('Your booking')).toBeVisible();
}

testBarelyToo('a family of four spends a day by the sea', async ({ app, page }) => {
  await openTrips(app);
  await reserve(page, 'Ain Sokhna');
  await press(page, 'Continue');
  await expect(page.getByText('At least one adult has to come along.')).toBeVisible();
  await more(page, 'Adults', 2);
  await more(page, 'Children (4–11)', 2);
  await press(page, 'Continue');

  const family = ['Adult 1', 'Adult 2', 'Child 3', 'Child 4'];
  const names = ['Karim', 'Salma', 'Youssef', 'Laila'];
  for (const [index, title] of family.entries()) {
    const form = traveller(page, title);
    await fillMember(form, String(index + 1), `${names[index]} Mansour`);
    await choose(form, 'Beach and lunch');
  }
  await chip(traveller(page, 'Adult 1'), 'Kayak').click({ clickCount: 3, delay: 50 });
  await choose(page.locator('body'), 'Bus from Zamalek');
  // 2 × 650.10 and 2 × 325.20 for the beach, 2 × 120.15 and 2 × 60.05 for the bus, 150.05 for the kayak.
  await expect(page.getByText('2461.05 EGP')).toBeVisible();
  await send(page);
  await expect(page.getByText('Total: 2461.05 EGP')).toBeVisible();

  await press(page, 'Pay 2461.05 EGP');
  await press(page, 'Pay with Paymob (card)');
  await pay(page, '2,461.05');
  await press(page, 'Continue');

  await expectPaid(page);
  await expect(page.getByRole('button', { name: 'Rate', exact: true })).toHaveCount(2);
});

test('two rooms in the oasis, each with its own view, cancelled before they are paid', async ({
  app,
  page,
}) => {
  await openTrips(app);
  await reserve(page, 'Siwa Oasis');
  await press(page, 'More: Single room');
  await expect(page.getByText('There is no Single room left.')).toBeVisible();
  await more(page, 'Double room', 2);
  await press(page, 'Continue');

  const rooms = page.getByText('For the whole room').locator('..');
  const salma = { sequence: '2', name: 'Salma Mansour' };
  const guests = [{ sequence: '1', name: 'Karim Mansour' }, salma];
  for (const [index, { sequence, name }] of guests.entries()) {
    const place = rooms.first().getByRole('radiogroup', { name: 'Adults' }).nth(index);
    await fillMember(place.locator('..'), sequence, name);
    await choose(place.locator('..'), 'Travel insurance');
  }
  await choose(rooms.first(), 'Salt lake');
  const place = rooms.nth(1).getByRole('radiogroup', { name: 'Adults' });
  await fillMember(place.first().locator('..'), '3', 'Youssef Mansour');
  const friend = place.nth(1).locator('..');
  await friend.getByRole('radio', { name: 'Visitor' }).click();
  await friend.getByLabel('Name').fill('Dina Shawky');
  await press(friend, 'Choose from contacts');
  await page.getByText('Dina Shawky').last().click();
  await expect(friend.getByLabel('Mobile number')).toHaveValue('01007654321');
  for (const each of [place.first().locator('..'), friend]) await choose(each, 'Travel insurance');
  await choose(rooms.nth(1), 'Old town');
  await expect(page.getByText('Fully booked: Old town')).toBeVisible();
  await press(rooms.nth(1), 'Palm grove');
  // 3 × 6450.10 and 7390.50 for the rooms, 2 × 310.30 for the lake, 4 × 85.35 for the insurance.
  await expect(page.getByText('27702.80 EGP')).toBeVisible();
  await send(page);
  await expect(page.getByText('Visitor (Dina Shawky)')).toBeVisible();
  await expect(page.getByText('Total: 27702.80 EGP')).toBeVisible();

  await press(page, 'Cancel');
  await page.keyboard.press('Escape');
  await press(page, 'Cancel');
  await press(page.getByRole('dialog'), 'OK');
  await expect(page.getByText('Your booking is cancelled.')).toBeVisible();
  await page.getByRole('tab', { name: 'My trips' }).click();
  await expect(page.getByText('Luxor')).toBeVisible();
  await expect(page.getByText('Siwa')).toBeHidden();
});

/** Whoever comes back from paying finds the trip among the member's own. */
async function expectPaid(page: Page): Promise<void> {
  await expect(page.getByRole('tab', { name: 'My trips' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect(page.getByText('Ain Sokhna')).toBeVisible();
}

test.describe('a reservation that waits for its payment', () => {
  let reservation: Reservation;
  test.beforeEach(async ({ app }) => {
    await app.start({ member: '1001_1' });
    reservation = bookADay(app.backend.club);
  });

  test('is paid once, though the answer of the payment gets lost', async ({ app, page }) => {
    await app.open('tripReservationDetails');
    await press(page, 'Pay 650.10 EGP');
    await press(page, 'Pay with Paymob (card)');
    await payUnheard(page);
    await press(page, 'Back');
    await press(page.getByRole('dialog'), 'OK');
    await expect(page.getByText('Please look before you pay again.')).toBeVisible();
    await expectPaid(page);
    await expect(page.getByRole('button', { name: /^Pay/ })).toHaveCount(0);
  });

  test('can be asked for again when it failed to load', async ({ app, page }) => {
    app.backend.desk.faults.push({ path: 'GetMemeberReseavation', status: 503, times: 1 });
    await app.open('tripReservationDetails');
    await press(page, 'Try again');
    await expect(page.getByText('Total: 650.10 EGP')).toBeVisible();
  });

  test('isn’t offered for payment again to whoever comes back from paying it', async ({
    app,
    page,
  }) => {
    await app.open('tripReservationDetails');
    await press(page, 'Pay 650.10 EGP');
    await press(page, 'Pay with Paymob (card)');
    await expect(paymentPage(page).getByText('EGP 650.10').first()).toBeVisible();
    reservation.reservationStatusId = PAID;
    await page.keyboard.press('Escape');
    await press(page.getByRole('dialog'), 'OK');
    await expectPaid(page);
  });

  test('is neither paid nor cancelled unseen when another phone has booked anew', async ({
    app,
    page,
  }) => {
    const bookAnew = () => {
      reservation.reservationId += 1;
      reservation.lines.push(reservation.lines[0]);
    };
    const hasChanged = page.getByText('Your booking has changed meanwhile.');
    await app.open('tripReservationDetails');
    await expect(page.getByText('Total: 650.10 EGP')).toBeVisible();
    bookAnew();
    await press(page, 'Pay 650.10 EGP');
    await press(page, 'Pay with Paymob (card)');
    await expect(hasChanged).toBeVisible();
    await expect(page.getByText('Total: 1300.20 EGP')).toBeVisible();
    bookAnew();
    await press(page, 'Cancel');
    await press(page.getByRole('dialog'), 'OK');
    await press(page, 'Pay 1950.30 EGP');
    await press(page, 'Pay with Paymob (card)');
    await expect(paymentPage(page).getByText('EGP 1,950.30').first()).toBeVisible();
  });

  test('moves nobody who has gone on when it is cancelled at last', async ({ app, page }) => {
    await app.open('travelMain');
    await open(page, 'Ain Sokhna');
    app.backend.desk.faults.push({ path: 'CancelReservation', delay: 1000 });
    await press(page, 'Cancel');
    await press(page.getByRole('dialog'), 'OK');
    await expect(page.getByRole('button', { name: /^Pay/ })).toBeDisabled();
    const pastTrips = page.getByRole('tab', { name: 'Past trips' });
    await pastTrips.click();
    await expect(page.getByText('Your booking is cancelled.')).toBeVisible();
    await (await page.waitForResponse(/GetMemeberReseavation/)).finished();
    await expect(page.getByText('Luxor')).toBeVisible();
    await expect(pastTrips).toHaveAttribute('aria-selected', 'true');
  });
});

test('the form asks again for what failed to load before', async ({ app, page }) => {
  app.backend.desk.faults.push({ path: 'Reserve/GetClubBranch', status: 503, times: 2 });
  await openTrips(app);
  await expect(page.getByText('Made to fail')).toBeVisible();
  await open(page, 'Siwa Oasis');
  await press(page, 'Book');
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await press(page, 'Book');
  await page.getByRole('button', { name: /^Branch/ }).click();
  await page.getByRole('menuitem', { name: 'Tavrosa Zamalek' }).click();
});

test('trips that can’t be drawn are let go of, and asked for again', async ({ app, page }) => {
  const odd = [{ tripId: 1, tripTitleEnglish: { text: 'Ain Sokhna' } }];
  app.backend.desk.faults.push({ path: 'GetALlActiveTrip', status: 200, body: odd });
  await openTrips(app);
  await expect(page.getByText('This page could not be loaded.')).toBeVisible();
  app.backend.desk.clear();
  await press(page, 'Try again');
  await expect(page.getByRole('heading', { name: 'Siwa Oasis' })).toBeVisible();
});

test('a full room takes nobody else', async ({ app, page }) => {
  await page.route('**/GetRoomTraveller', async route => {
    const response = await route.fetch();
    const rooms = (await response.json()) as { maxTravellerCount: number }[];
    await route.fulfill({ json: rooms.map(room => ({ ...room, maxTravellerCount: 3 })) });
  });
  await openTrips(app);
  await reserve(page, 'Siwa Oasis');
  await more(page, 'Family room');
  await press(page, 'More: Family room');
  await expect(page.getByText('There are no more rooms of this kind.')).toBeVisible();
  await press(page, 'Continue');
  const places = page.getByRole('radiogroup');
  for (const [index, name] of ['Karim', 'Salma', 'Youssef'].entries()) {
    await fillMember(places.nth(index).locator('..'), String(index + 1), `${name} Mansour`);
  }
  const child = places.nth(3).locator('..');
  await child.getByRole('radio', { name: 'My family' }).click();
  await child.getByLabel('Sequence').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('The room is full. Guests at most: 3');
  await press(dialog, 'OK');
  await expect(dialog).toBeHidden();
  // The last place that was taken can still be given to somebody else.
  await places.nth(2).locator('..').getByLabel('Sequence').fill('4');
  await expect(page.getByText('Laila Mansour')).toBeVisible();
});

test('a paid trip is rated, and the rating changed', async ({ app, page }) => {
  await openTrips(app);
  await page.getByRole('tab', { name: 'My trips' }).click();
  await press(page, 'Rate');
  const stars = (kind: string, count: number) =>
    page
      .getByRole('radiogroup', { name: kind })
      .getByRole('radio')
      .nth(count - 1)
      .click();
  await stars('Rate', 4);
  await press(page, 'Rate');
  await expect(page.getByText('Please rate the programme.')).toBeVisible();
  for (const kind of ['Programme', 'Team', 'Price']) await stars(kind, 5);
  await page.getByLabel('Your opinion').fill('More time in Karnak, please.');
  await press(page, 'Rate');
  await expect(page.getByText('Thank you for your rating.')).toBeVisible();
  await stars('Price', 3);
  app.backend.desk.faults.push({ path: 'UpdateRate', status: 503, times: 1 });
  await press(page, 'Change my rating');
  await expect(page.getByText('Made to fail')).toBeVisible();
  await press(page, 'Change my rating');
  await expect(page.getByText('Your rating is changed.')).toBeVisible();

  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'My rating' })).toHaveCount(2);
  await page.getByRole('button', { name: 'Details' }).first().click();
  await expect(page.getByText('More time in Karnak, please.')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Price: 3' })).toBeVisible();
});

test('the back key goes back one step at a time, also after the terms were read', async ({
  app,
  page,
}) => {
  const back = () => page.keyboard.press('Escape');
  await openTrips(app);
  await reserve(page, 'Ain Sokhna');
  await more(page, 'Adults');
  await press(page, 'Continue');
  await fillMember(traveller(page, 'Adult 1'), '2', 'Salma Mansour');
  await page.getByRole('link', { name: 'I accept the terms' }).click();
  await expect(page.frameLocator('iframe').getByText('Day trips')).toBeVisible();
  await back();
  await expect(page.getByText('Salma Mansour')).toBeVisible();
  await back();
  await expect(page.getByText('Choose the number of travellers')).toBeVisible();
  // Whoever was filled in is still there.
  await press(page, 'Continue');
  await expect(page.getByText('Salma Mansour')).toBeVisible();
  await back();
  await back();
  await expect(page.getByRole('searchbox')).toBeVisible();
  await back();
  await expect(page.getByText(/^Good (morning|afternoon|evening)/)).toBeVisible();
});

test('a full trip and one that fails to load lead back to the list', async ({ app, page }) => {
  await openTrips(app);
  await open(page, 'Felucca');
  await press(page, 'Book');
  await expect(page.getByText('This trip is full')).toBeVisible();
  await press(page, 'Back to the trips');
  app.backend.desk.faults.push({ path: '/Trips/2', status: 503 });
  await open(page, 'Siwa Oasis');
  await expect(page.getByText('Made to fail')).toBeVisible();
  await expect(page.getByRole('searchbox')).toBeVisible();
});

test('a step back and forth books no second trip', async ({ app, page }) => {
  await openTrips(app);
  await reserve(page, 'Ain Sokhna');
  await more(page, 'Adults');
  await press(page, 'Continue');
  await fillMember(traveller(page, 'Adult 1'), '2', 'Salma Mansour');
  await choose(traveller(page, 'Adult 1'), 'Beach and lunch');
  await page.getByRole('checkbox').click();
  app.backend.desk.faults.push({ path: 'StartReservation', delay: 3000 });
  await press(page, 'Continue');
  await page.keyboard.press('Escape');
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await expect(page.getByText('Thank you!')).toBeVisible();
});

test('what a trip loads late moves nobody who has gone on', async ({ app, page }) => {
  const { faults } = app.backend.desk;
  const myTrips = page.getByRole('tab', { name: 'My trips' });
  const search = page.getByRole('searchbox');
  await openTrips(app);
  faults.push({ path: 'GetGroupedPriceList', status: 503, times: 1 });
  await open(page, 'Siwa Oasis');
  await expect(page.getByText('Made to fail')).toBeVisible();
  faults.push({ path: 'GetGroupedPriceList', delay: 1000 });
  const prices = page.waitForResponse(/GetGroupedPriceList/);
  await press(page, 'Book');
  await myTrips.click();
  await (await prices).finished();
  await search.fill('Luxor');
  await expect(search).toHaveValue('Luxor');

  await page.getByRole('tab', { name: 'Trips', exact: true }).click();
  faults.push({ path: '/Trips/2', status: 503, delay: 1000 });
  const trip = page.waitForResponse(/Trips\/2$/);
  await open(page, 'Siwa Oasis');
  await myTrips.click();
  await (await trip).finished();
  await search.fill('Luxor');
  await expect(myTrips).toHaveAttribute('aria-selected', 'true');
});

test('the home, the menu and links lead to the trips', async ({ app, page }) => {
  const isOpen = () => expect.poll(() => app.route()).toBe('travelMain');
  await app.start({ member: '1001_1' });
  await page.getByRole('button', { name: /^Siwa Oasis, 4 days/ }).click();
  await isOpen();
  await press(page, 'Home');
  await page.getByRole('tab', { name: 'Menu' }).click();
  await press(page, 'Trips');
  await isOpen();
  await press(page, 'Home');
  // The details need a trip, which is chosen in the list.
  await app.open('tripDetails');
  await isOpen();
});

/*
 * Plays through booking a camp in a browser: choosing it, filling in the campers, paying, showing
 * the code and cancelling. The tests start at openCamps, which signs a member in, and mostly go on
 * through reserve and fill, with press and choose for the single controls. Where a case can't be
 * reached by pressing alone, a test changes the backend behind the app, with a ready booking or a
 * fault for a request to come. Order matters throughout: a check that something is absent proves
 * little until something else shows that the page has caught up.
 */
import type { Locator, Page } from '@playwright/test';

import { bookACamp } from '../backend/testing/bookings';
import { expect, test, testBarelyToo, type AppDriver, type Start } from './fixtures';
import { pay, payUnheard } from './payment';

// Whoever books a camp has a lot to fill in.
test.slow();

/**
 * Signs in as 1001_1 unless the options say otherwise. They are spread last, so a member given
 * there wins, as 'TVQ3001_1' does below; even an explicit undefined would replace the default.
 */
async function openCamps(app: AppDriver, options: Start = {}): Promise<void> {
  await app.start({ member: '1001_1', ...options });
  await app.open('campusMain');
}

/**
 * Matches the whole name, case included, so that “Pay” can't hit “Pay 3450.10 EGP”. The click
 * fails when two buttons share the name, which is why some tests narrow the place to a dialog or a
 * camper, or use first() and last() instead.
 */
const press = (place: Page | Locator, name: string) =>
  place.getByRole('button', { name, exact: true }).click();

/** Opens a camp's form and goes on to the campers. */
async function reserve(page: Page, title: string, children = 1): Promise<void> {
  // The last Continue doesn't lead equally far for each camp. Football week shows its campers at
  // once, while the desert and highland camps first ask for a mobile number and an e-mail, so
  // their tests fill those in and press Continue again.
  await page.getByRole('heading', { name: title }).click();
  await press(page, 'Book');
  for (let i = 0; i < children; i += 1) await press(page, 'More: Children (8–14)');
  await press(page, 'Continue');
}

/**
 * The locator is looked up anew at each use, so it survives redraws of the form. The name matches
 * as a part: “Child 1” would also find a “Child 10”.
 */
const camper = (page: Page, name: string): Locator => page.getByRole('group', { name });

/**
 * Only the start of the button's name is compared, so text after the field's name does no harm.
 * The field goes into a regular expression unescaped, so brackets or dots in it would count as
 * syntax. The menu is searched within the same place, which keeps one child's options apart from
 * another's.
 */
async function choose(place: Locator, field: string, option: string): Promise<void> {
  await place.getByRole('button', { name: new RegExp(`^${field}`) }).click();
  await place.getByRole('menuitem', { name: option }).click();
}

/**
 * Takes one camper from the sequence to a chosen team. The name has to appear before the team is
 * pressed, since it shows that the sequence was recognised. Pressing the team only opens a sheet;
 * the team counts as chosen once Choose is pressed there and its button reports aria-pressed.
 */
async function fill(page: Page, title: string, sequence: string, name: string, team: string) {
  const form = camper(page, title);
  await form.getByLabel('Sequence').fill(sequence);
  await expect(form.getByText(name)).toBeVisible();
  await press(form, team);
  await press(page.getByRole('dialog'), 'Choose');
  const chosen = form.getByRole('button', { name: team });
  await expect(chosen).toHaveAttribute('aria-pressed', 'true');
  // The page scrolls back to the team once the sheet has slid away, which could swallow a press.
  await expect(chosen).toBeFocused();
}

testBarelyToo(
  'two children go to the desert, and show their code at the bus',
  async ({ app, page }) => {
    await openCamps(app);
    await reserve(page, 'Desert sports camp', 2);
    // Pressed with the contact fields still empty, to see that the form holds the parent back. The
    // message may stand in more than one place, hence first().
    await press(page, 'Continue');
    await expect(page.getByText('Please enter a local mobile number').first()).toBeVisible();
    await page.getByLabel('Mobile number').fill('01001234567');
    await page.getByLabel('E-mail').fill('karim@example.com');
    await press(page, 'Continue');

    // Each child gets a different team, so a choice that leaked from one form into the other would
    // show.
    await fill(page, 'Child 1', '3', 'Youssef Mansour', 'Falcons');
    await fill(page, 'Child 2', '4', 'Laila Mansour', 'Gazelles');
    const [youssef, laila] = [camper(page, 'Child 1'), camper(page, 'Child 2')];
    await press(youssef, 'Tent for four · 3450.10 EGP');
    await press(youssef, 'Climbing · 320.30 EGP');
    await press(laila, 'Tent for four · 3450.10 EGP');
    await choose(youssef, 'School grade', 'Primary 4–6');
    await choose(youssef, 'Health', 'All well');
    await choose(laila, 'School grade', 'Primary 1–3');
    await choose(laila, 'Health', 'Allergy');
    await laila.getByLabel('Medical notes').fill('No nuts, please.');
    // With 85.35 of insurance for each.
    await expect(page.getByText('7391.20 EGP')).toBeVisible();
    // Found by role alone, so this works only while the page has a single checkbox.
    await page.getByRole('checkbox').click();
    await press(page, 'Continue');

    // The places are held before anything is paid, and the summary that follows has to repeat the
    // notes and the same total: 2 × (3450.10 + 85.35) + 320.30 = 7391.20.
    await expect(page.getByText('We keep the places for 24 hours.')).toBeVisible();
    await press(page, 'Continue');
    await expect(page.getByText('No nuts, please.')).toBeVisible();
    await expect(page.getByText('Total: 7391.20 EGP')).toBeVisible();
    await press(page, 'Pay 7391.20 EGP');
    await press(page, 'Pay with Paymob (card)');
    // The amount is written with a comma here, unlike on the app's own buttons.
    await pay(page, '7,391.20');
    await press(page, 'Continue');

    // The route changes some time after the press, so it is asked for repeatedly instead of once.
    await expect.poll(() => app.route()).toBe('campusMain');
    await page.getByRole('tab', { name: 'My camps' }).click();
    await expect(page.getByText('Desert sports camp')).toBeVisible();
    await page.getByRole('button', { name: 'QR code' }).first().click();
    const code = page.getByRole('img', { name: 'Show this code at the bus' });
    await expect(code).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).last().click();
    await expect(code).toBeHidden();
  },
);

// The number that passes in the other tests, 01001234567, is refused once the country is MU, and
// 52512345 is taken. So the check follows the country the app was started with.
test('a parent in Mauritius can be called there', async ({ app, page }) => {
  await openCamps(app, { member: 'TVQ3001_1', country: 'MU' });
  await reserve(page, 'Highland camp');
  await page.getByLabel('E-mail').fill('anil@example.com');
  await page.getByLabel('Mobile number').fill('01001234567');
  await press(page, 'Continue');
  await expect(page.getByText('Please enter a local mobile number').first()).toBeVisible();
  await page.getByLabel('Mobile number').fill('52512345');
  await press(page, 'Continue');
  await fill(page, 'Child 1', '2', 'Priya Ramgoolam', 'Kestrels');
});

test('what stands in the way is said at its field', async ({ app, page }) => {
  await openCamps(app);
  await reserve(page, 'Football week');
  const form = camper(page, 'Child 1');
  const dialog = page.getByRole('dialog');

  // Continue on an untouched form names the first obstacle in a dialog, and after OK the fields
  // carry their own messages: one to fill in and two to choose.
  await press(page, 'Continue');
  await expect(dialog).toContainText('Sequence within your membership');
  await press(dialog, 'OK');
  await expect(form.getByText('Please fill this in.')).toBeVisible();
  await expect(form.getByText('Please choose.')).toHaveCount(2);

  // Sequence 1 doesn't fit the age group of this camp. The field is emptied again, so the refused
  // member can't stay in the form, while the reason remains beside it.
  await form.getByLabel('Sequence').fill('1');
  await expect(dialog).toContainText('This camp is for: Children (8–14).');
  await press(dialog, 'OK');
  await expect(form.getByText('This camp is for: Children (8–14).')).toBeVisible();
  await expect(form.getByLabel('Sequence')).toHaveValue('');

  // A sold-out extra must not be added: the total stays at 1650.75 and doesn't become 1990.85 with
  // the ball's 340.10.
  await press(form, 'Ball · 340.10 EGP');
  await expect(page.getByText('Fully booked: Ball')).toBeVisible();
  // What everybody needs is chosen already, and stays so.
  await expect(form.getByRole('button', { name: /^Training and lunch/ })).toBeDisabled();
  await expect(page.getByText('1650.75 EGP').last()).toBeVisible();
});

test('a full team shows who is in it, and takes nobody else', async ({ app, page }) => {
  await openCamps(app);
  await reserve(page, 'Desert sports camp');
  await page.getByLabel('Mobile number').fill('01001234567');
  await page.getByLabel('E-mail').fill('karim@example.com');
  await press(page, 'Continue');
  const form = camper(page, 'Child 1');
  await form.getByLabel('Sequence').fill('4');
  await press(form, 'Foxes');
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('This team is full.');
  await expect(sheet).toContainText('Jana Hesham');
  // Looked at only after the sheet has shown its text, because a count of zero would also hold
  // before it had opened.
  await expect(sheet.getByRole('button', { name: 'Choose' })).toHaveCount(0);
  await press(sheet, 'Cancel');
  await expect(form.getByRole('button', { name: 'Foxes' })).toHaveAttribute(
    'aria-pressed',
    'false',
  );
});

test('a camp is paid once, though the answer of the payment gets lost', async ({ app, page }) => {
  await openCamps(app);
  // Put into the backend directly, without the form, and before the tab that lists it is opened.
  bookACamp(app.backend.club);
  await page.getByRole('tab', { name: 'My camps' }).click();
  await press(page, 'Pay 3450.10 EGP');
  await press(page, 'Pay with Paymob (card)');
  await payUnheard(page);
  await press(page, 'Back');
  await press(page.getByRole('dialog'), 'OK');
  // This member already has one camp with a code, so the second code belongs to the one just paid.
  // With no Pay button left, whatever its amount, it can't be paid again.
  await expect(page.getByRole('button', { name: 'QR code' })).toHaveCount(2);
  await expect(page.getByRole('button', { name: /^Pay/ })).toHaveCount(0);
});

test('an unpaid camp keeps others away until it is cancelled', async ({ app, page }) => {
  await openCamps(app);
  await reserve(page, 'Football week');
  await fill(page, 'Child 1', '3', 'Youssef Mansour', 'Reds');
  const form = camper(page, 'Child 1');
  await choose(form, 'School grade', 'Primary 4–6');
  await choose(form, 'Health', 'All well');
  // The terms open over the form in a frame within a frame, and Escape has to close only them.
  await page.getByRole('link', { name: 'I accept the terms' }).click();
  await expect(page.frameLocator('iframe').frameLocator('iframe').getByText('Camps')).toBeVisible();
  await page.keyboard.press('Escape');
  // The form is still there.
  await expect(form.getByText('Youssef Mansour')).toBeVisible();
  await page.getByRole('checkbox').click();
  await press(page, 'Continue');
  await expect(page.getByText('Your places are booked.')).toBeVisible();
  // What has just been drawn takes the key once its effects have run.
  await page.evaluate('new Promise(done => requestIdleCallback(() => done()))');
  // Leaves the confirmation without paying, so the booking is still open when another camp is
  // tried.
  await page.keyboard.press('Escape');

  await page.getByRole('heading', { name: 'Desert sports camp' }).click();
  await press(page, 'Book');
  await expect(page.getByText('You have a booking that isn’t paid yet.')).toBeVisible();
  await page.getByRole('tab', { name: 'My camps' }).click();
  await expect(page.getByRole('button', { name: 'Pay 1650.75 EGP' })).toBeVisible();
  await page.getByRole('button', { name: 'Details' }).first().click();
  await press(page, 'Cancel');
  await press(page.getByRole('dialog'), 'OK');
  await expect(page.getByText('Your booking is cancelled.')).toBeVisible();
  // The search box belongs to the list of camps; waiting for it makes sure that the tab is pressed
  // after the app has gone back there.
  await expect(page.getByRole('searchbox')).toBeVisible();
  await page.getByRole('tab', { name: 'My camps' }).click();
  // The remaining camp is awaited first, so that the cancelled one is missed in a list that has
  // really loaded.
  await expect(page.getByText('Red Sea camp')).toBeVisible();
  await expect(page.getByText('Football week')).toBeHidden();
});

test('a search ends with its tab, and the back key goes through the tabs', async ({
  app,
  page,
}) => {
  // Four presses lead from the details to Past camps, My camps, the list of camps and the
  // greeting. My camps was never opened here, so back follows the order of the tabs and not the
  // visits. Football week is visible again on the way, which shows that “dolphins” was dropped.
  const back = () => page.keyboard.press('Escape');
  await openCamps(app);
  await page.getByRole('searchbox').fill('dolphins');
  await expect(page.getByText('Football week')).toBeHidden();
  await page.getByRole('tab', { name: 'Past camps' }).click();
  await page.getByRole('button', { name: 'Details' }).first().click();
  await expect(page.getByRole('button', { name: 'Back to past camps' })).toBeVisible();
  await back();
  await expect(page.getByText('Riding camp')).toBeVisible();
  await back();
  await expect(page.getByRole('button', { name: 'QR code' })).toBeVisible();
  await back();
  await expect(page.getByText('Football week')).toBeVisible();
  await back();
  await expect(page.getByText(/^Good (morning|afternoon|evening)/)).toBeVisible();
});

test('a camp that fails to load says so, and guests sign in first', async ({ app, page }) => {
  await openCamps(app);
  // Fails a single time, so that Try again gets the real answer.
  app.backend.desk.faults.push({ path: '/Camp/1', status: 503, times: 1 });
  await page.getByRole('heading', { name: 'Desert sports camp' }).click();
  await press(page, 'Try again');
  await expect(page.getByText('Bring a warm sleeping bag')).toBeVisible();
  // The form needs a camp, which is chosen in the list.
  await app.open('campReservationScreen');
  await expect.poll(() => app.route()).toBe('campusMain');

  // Started without a member this time, which makes the visitor a guest.
  await app.start();
  await app.follow('campusMain');
  await expect.poll(() => app.route()).toBe('login');
});

test('a reservation whose details come late or not at all opens nothing', async ({ app, page }) => {
  const { faults } = app.backend.desk;
  await openCamps(app);
  await page.getByRole('tab', { name: 'My camps' }).click();
  faults.push({ path: 'GetReservationDetails', status: 503, times: 1 });
  await press(page, 'QR code');
  await expect(page.getByText('Made to fail')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Show this code at the bus' })).toBeHidden();

  faults.push({ path: 'GetReservationDetails', delay: 1500 });
  // Waiting has to begin before the press, or a quick answer could be missed. The delay of 1500 ms
  // leaves time to change the tab; only when the late answer has fully arrived does it mean
  // anything that the booking stays hidden.
  const answer = page.waitForResponse(/GetReservationDetails/);
  await press(page, 'Details');
  await page.getByRole('tab', { name: 'Past camps' }).click();
  await (await answer).finished();
  await expect(page.getByText('Riding camp')).toBeVisible();
  await expect(page.getByText('Your booking')).toBeHidden();
});

import type { Page } from '@playwright/test';
import { format } from 'date-fns/format';

import { groupsOf } from '../backend/areas/academyReservation/groups';
import { reservations } from '../backend/areas/academyReservation/reservations';
import { createWallets } from '../backend/areas/loyalty/wallets';
import { bookingsOf, Payment, statusOf } from '../backend/areas/sports/bookings';
import { CODE } from '../backend/people';
import { expect, test, testBarelyToo, type AppDriver } from './fixtures';
import { pay, paymentPage, payUnheard } from './payment';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

async function choose(page: Page, field: string, item: string | RegExp) {
  await page.getByRole('button', { name: new RegExp(`^${field}`) }).click();
  await page.getByRole('menuitem', { name: item }).click();
}

/** The academies of one of Karim's children. */
async function openAcademies(page: Page, player: string) {
  await press(page, /^My academies/);
  await choose(page, 'Choose a player', player);
}

/** Those that train twice a week, for a month. */
async function openGroups(page: Page) {
  await press(page, 'Choose a group');
  await choose(page, 'Trainings', 'Two trainings a week');
  await choose(page, 'Duration', 'One month');
}

testBarelyToo(
  'a parent books a group, pays for it and sees the trainings',
  async ({ app, page }) => {
    await app.start({ member: '1001_1' });
    await openAcademies(page, 'Youssef Mansour');
    // The first card is the football school, where Youssef has a place that isn't paid.
    await page.getByRole('button', { name: 'Cancel booking' }).first().click();
    await press(page, 'Yes, cancel it');
    await page.getByRole('button', { name: 'Book now' }).first().click();
    await openGroups(page);
    await page.getByRole('button', { name: 'Choose', exact: true }).first().click();
    await expect(page.getByText('Months: 1')).toBeVisible();
    await press(page, 'Confirm');

    // The booking lies behind: the way back leads past the day on which it has to be paid.
    await expect(page.getByRole('button', { name: 'Pay now' })).toHaveCount(1);
    await page.goBack();
    await expect(page.getByText(/Please pay before the due date \d+ \w+ \d{4}/)).toBeVisible();
    await press(page, 'Close');

    await press(page, 'Pay now');
    await press(page, 'Fawry (card or outlet)');
    await pay(page);
    await expect(page.getByText('The instalment is paid')).toBeVisible();
    await press(page, 'Back to the club');
    // The sports tab sells the same places.
    expect(statusOf(bookingsOf(app.backend.club).reservations.at(-1)!)).toBe(Payment.PAID);

    await app.open('SportsReservations');
    await choose(page, 'Choose a player', 'Youssef Mansour');
    await page.getByRole('button', { name: 'Schedule' }).first().click();
    await expect(page.getByText(/^Coach: /).first()).toBeVisible();
    // The course starts with the next month.
    await expect(page.getByText(format(new Date(), 'LLLL yyyy'))).toHaveCount(0);
  },
);

test('one instalment is paid with points, the next by card', async ({ app, page }) => {
  const payNow = page.getByRole('button', { name: 'Pay now' });
  const reservation = { memberId: 70_503, reservationId: 9003 };
  await app.start({ member: '1001_1' });
  await app.open('SRSPaymentScreen', reservation);
  await payNow.first().click();
  await press(page, 'Points');
  await press(page, 'Pay with points');
  await page.getByLabel('Digit 1 of 6').fill(CODE);
  await press(page, 'Confirm');
  await expect.poll(() => app.route()).not.toBe('ReservationPointsSmsVerificationScreen');

  await app.open('SRSPaymentScreen', reservation);
  await expect(payNow.first()).toBeDisabled();
  await payNow.nth(1).click();
  await press(page, 'Paymob (card)');
  await pay(page);
  await expect(paymentPage(page).getByText('This bill is paid')).toBeVisible();
  // Nobody gets back to the ways to pay it, however fast.
  await press(page, 'Back');
  await expect.poll(() => app.route()).toBe('srsNewAcademiesScreen');

  await app.open('SRSPaymentScreen', reservation);
  await expect(payNow.nth(1)).toBeDisabled();
  await expect(payNow.nth(2)).toBeEnabled();
});

test.describe('when an answer gets lost', () => {
  const paid = (app: AppDriver) =>
    reservations(app.backend.club).find(({ reservationId }) => reservationId === 9003)!
      .instalments[0].paidAmount;

  test.beforeEach(async ({ app, page }) => {
    await app.start({ member: '1001_1' });
    await app.open('SRSPaymentScreen', { memberId: 70_503, reservationId: 9003 });
    await page.getByRole('button', { name: 'Pay now' }).first().click();
  });

  for (const method of ['Fawry (card or outlet)', 'Paymob (card)']) {
    test(`an instalment is paid once by ${method}`, async ({ app, page }) => {
      await press(page, method);
      const refused = paymentPage(page).getByText('Is refused by the bank');
      await refused.click();
      await pay(page);
      await expect(refused).toBeHidden();
      await press(page, 'Back');
      await expect(page.getByRole('button', { name: method })).toBeInViewport();
      // A refusal leaves no doubt.
      await expect(page.getByText('Please look before you pay again.')).toBeHidden({
        timeout: 1000,
      });
      await press(page, method);
      await payUnheard(page);
      await expect.poll(() => paid(app)).toBeGreaterThan(0);
      await press(page, 'Back');
      await expect(page.getByText('Please look before you pay again.')).toBeVisible();
      await expect(page.getByText('The instalment is paid')).toBeVisible();
      await expect(page.getByRole('button', { name: method })).toHaveCount(0);
      await page.getByRole('button', { name: 'Back' }).last().click();
      await expect(page.getByRole('button', { name: 'Pay now' }).first()).toBeDisabled();
    });
  }

  test('an instalment is paid once with points', async ({ app, page }) => {
    const wallet = app.backend.club.part(createWallets).get('1001')!;
    const before = wallet.points;
    await press(page, 'Points');
    await press(page, 'Pay with points');
    await page.getByLabel('Digit 1 of 6').fill(CODE);
    app.loseAnswers('/points-transactions');
    await press(page, 'Confirm');
    await expect.poll(() => app.route()).not.toBe('ReservationPointsSmsVerificationScreen');
    expect(paid(app)).toBeGreaterThan(0);
    const after = wallet.points;
    expect(after).toBeLessThan(before);

    await app.open('SRSPaymentScreen', { memberId: 70_503, reservationId: 9003 });
    await expect(page.getByRole('button', { name: 'Pay now' }).first()).toBeDisabled();
    expect(wallet.points).toBe(after);
  });

  test('a place is given back, and another one booked, once', async ({ app, page }) => {
    await app.open('SportsReservations');
    await choose(page, 'Choose a player', 'Youssef Mansour');
    app.loseAnswers('/CancelReservation');
    await page.getByRole('button', { name: 'Cancel booking' }).first().click();
    await press(page, 'Yes, cancel it');
    await page.getByRole('button', { name: 'Book now' }).first().click();
    await openGroups(page);
    await page.getByRole('button', { name: 'Choose', exact: true }).first().click();
    app.loseAnswers('/groups/101');
    await press(page, 'Confirm');
    await expect(page.getByRole('button', { name: 'Pay now' })).toHaveCount(1);
    const places = reservations(app.backend.club).filter(({ memberId }) => memberId === 70_503);
    expect(places.map(({ academyId }) => academyId).sort()).toEqual([1, 5]);
  });
});

test('who pays at an outlet finds the way home', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('SRSPaymentScreen', { memberId: 70_503, reservationId: 9003 });
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await press(page, 'Fawry (card or outlet)');
  await paymentPage(page).getByRole('button', { name: 'Pay at an outlet' }).click();
  await paymentPage(page).getByRole('link', { name: 'Back to the club' }).click();
  await expect(page.getByText(/^Your number: /)).toBeVisible();
  await press(page, 'Back to the club');
  await expect.poll(() => app.route()).toBe('clubs');
  await press(page, 'Back');
  await expect.poll(() => app.route()).toBe('Home');
});

test('a player waits for a place in a full group', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('AcademyReservationScreen', { membershipId: 70504, academyId: 6 });
  await openGroups(page);
  await press(page, 'Join the waiting list');
  await press(page, 'Join the list');
  await expect(page.getByRole('button', { name: 'On the waiting list' })).toBeDisabled();
});

test('a group whose last place goes while its terms are read is offered as full', async ({
  app,
  page,
}) => {
  await app.start({ member: '1001_1' });
  await app.open('AcademyReservationScreen', { membershipId: 70504, academyId: 6 });
  await openGroups(page);
  const free = page.getByRole('button', { name: 'Choose', exact: true });
  await free.first().click();
  await expect(page.getByText('Months: 1')).toBeVisible();
  for (const group of groupsOf(app.backend.club, 6)) group.others = group.places;
  await press(page, 'Confirm');
  await expect(page.getByText('The last place in this group has just been taken.')).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByRole('button', { name: 'Join the waiting list' }).first()).toBeVisible();
  await expect(free).toHaveCount(0);
});

test('a parent reads how a child does, period by period and skill by skill', async ({
  app,
  page,
}) => {
  await app.start({ member: '1001_1' });
  await app.open('SportsReservations');
  await choose(page, 'Choose a player', 'Youssef Mansour');
  await press(page, 'Skills');
  const scores = page.getByRole('img', { name: / of 90$/ });
  const best = await scores.first().getAttribute('aria-label');
  await press(page, 'Period of the evaluation');
  await page.getByRole('menuitem', { name: 'Spring' }).click();
  await expect(page.getByText('Spring - ')).toBeVisible();
  await expect(scores.first()).not.toHaveAttribute('aria-label', best!);

  await page.getByRole('button', { name: /Team spirit/ }).click();
  await expect(page.getByRole('heading', { name: 'Team spirit' })).toBeVisible();
  await press(page, 'Next');
  await expect(page.getByRole('heading', { name: 'Technique' })).toBeVisible();
});

import type { Page } from '@playwright/test';
import { createWallets } from '../backend/areas/loyalty/wallets';
import { createPayments } from '../backend/areas/payments/history';
import { isRenewalDue, payRenewal } from '../backend/areas/payments/renewals';
import { createShipments } from '../backend/areas/renewal/delivery';
import { CODE } from '../backend/people';
import { expect, test } from './fixtures';
import { orderOnPreviousRoad, pay, paymentPage, paymentsOf, payUnheard } from './payment';

test.beforeEach(({ app }) => {
  // Whole roads, from the home to the paid bill.
  test.slow();
});

const KEPT_ADDRESS = {
  USER_ADDRESS_1004_1: JSON.stringify({
    city: 'CAI',
    zone: 'CAI-MAA',
    street: 'Road 9',
    buildingNo: '14',
    apartmentNo: '3',
    floorNo: '0',
  }),
};

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();

async function choose(page: Page, field: string, option: string) {
  await press(page, new RegExp(`^${field}`));
  await page.getByRole('menuitem', { name: option }).click();
}

async function openBill(page: Page) {
  await press(page, 'Renew now');
  await press(page, 'Renew now');
  await expect(page.getByText('What you pay for')).toBeVisible();
}

/** From the checkout to the paid bill; the card waits at the branch. */
async function payAndCollect(page: Page) {
  await press(page, /^Pay now/);
  await press(page, 'Confirm');
  await press(page, 'Paymob (card)');
  await pay(page);
  await expect(page.getByText('Payment successful')).toBeVisible();
}

const expectRenewed = (page: Page) =>
  expect(page.getByText(`Member until 31 December ${new Date().getFullYear()}`)).toBeVisible();

test('a member renews, has the card sent, and is a member for another year', async ({
  app,
  page,
  browser,
}) => {
  await app.start({ member: '1004_1' });
  await expect(page.getByText('Your renewal is due')).toBeVisible();
  await openBill(page);

  await press(page, 'Send the card to me');
  await press(page, 'Confirm');
  await press(page, 'Save address');
  await expect(page.getByText('Please choose a city.')).toBeVisible();
  await choose(page, 'City', 'Cairo');
  await choose(page, 'District', 'Maadi');
  await choose(page, 'City', 'Giza');
  await expect(page.getByRole('button', { name: 'District, Choose' })).toBeVisible();
  await choose(page, 'District', 'Dokki');
  await page.getByLabel('Street').fill('Tahrir Street');
  await page.getByLabel('Building').fill('12');
  await page.getByLabel('Flat').fill('7');
  await page.getByLabel('Floor').fill('0');
  await press(page, 'Save address');
  await expect(page.getByText('Dokki - Giza')).toBeVisible();

  await press(page, /^Pay now 6575 EGP/);
  await press(page, 'Paymob (card)');
  await pay(page, '6,575');
  await expect(page.getByText('Payment successful')).toBeVisible();
  expect(app.backend.club.part(createShipments)).toMatchObject([{ City: 'GIZ' }]);

  // Nothing beneath the result leads to the bill again.
  await press(page, 'Spin the wheel');
  await expect.poll(() => app.route()).toBe('wofNewScreen');
  await press(page, 'Back');
  await expectRenewed(page);
  await app.open('renewalScreen');
  await expect(page.getByText(/^We have received your payment/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Renew now' })).toBeHidden();
  await app.open('cardsDeliveryScreen');
  await expect(page.getByText('We bring your card to you')).toBeVisible();
  await app.open('MyPaymentsScreen');
  await expect(page.getByRole('button', { name: /^Membership renewal.* 6575 EGP/ })).toBeVisible();

  const secondPhone = await browser.newContext();
  const there = await secondPhone.newPage();
  const { accessToken, refreshToken } = app.backend.club.signIn(app.backend.club.person('1004_1')!);
  await there.goto(`${app.backend.url}/control/requests`);
  await there.evaluate(
    entries => Object.entries(entries).forEach(([key, value]) => localStorage.setItem(key, value)),
    {
      country: 'EG',
      languageCode: 'en',
      UI: JSON.stringify({ isFirstTime: false }),
      accessToken,
      refreshToken,
    },
  );
  await there.goto(app.backend.url);
  await there.getByTestId('home').waitFor(); // it has none of the app's scripts yet
  await expectRenewed(there);
  await secondPhone.close();
});

test('who has renewed and collects the card isn’t asked to renew for it', async ({ app, page }) => {
  await app.start({ member: '1004_1' });
  await openBill(page);
  await payAndCollect(page);
  await app.open('cardsDeliveryScreen');
  await expect(page.getByText(/collect your card/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Renew now' })).toBeHidden();
});

test('both renewal roads hold while the services say no more than they promise', async ({
  app,
  page,
}) => {
  app.backend.club.answersBarely = true;
  await orderOnPreviousRoad(app, /^Fawry/);
  await expect(paymentPage(page).getByText(/6500 EGP/)).toBeVisible();

  await app.leaveAll();
  await app.open('renewalScreen');
  await press(page, 'Renew now');
  await payAndCollect(page);
  await app.open('MyPaymentsScreen');
  await expect(page.getByRole('button', { name: /^Membership renewal.* 6500 EGP/ })).toBeVisible();
});

test('a Kenyan member renews by M-Pesa', async ({ app, page }) => {
  await app.start({ member: 'KEN2001_1', country: 'KE' });
  await page.getByRole('tab', { name: 'Renewal' }).click();
  await expect(page.getByRole('button', { name: 'Renew now' })).toBeVisible();
  await expect(page.getByText(/Prime/)).toHaveCount(0);
  await press(page, 'Renew now');
  await press(page, /^Pay now/);
  await page.getByLabel('Mobile number').fill('254700000001');
  await page.getByLabel('The same number again').fill('254700000002');
  await press(page, 'Confirm');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await page.getByLabel('The same number again').fill('254700000001');
  await press(page, 'Confirm');
  await press(page, 'M-Pesa');
  await expect(paymentPage(page).getByText('This bill is paid')).toBeVisible();
  await expectRenewed(page);
});

test('a status that can’t be read shows the way to try again', async ({ app, page, context }) => {
  const { desk } = app.backend;
  desk.faults.push({ path: '/Members/GetMembershipMembers', status: 500 });
  await app.start({ member: '1004_1' });
  await app.open('renewalScreen');
  await expect(page.getByText('We could not find out whether a renewal is due.')).toBeVisible();
  desk.clear();
  await press(page, 'Try again');
  await expect(page.getByText(/^Your membership is due/)).toBeVisible();

  await context.setOffline(true);
  await app.leaveAll();
  await app.open('renewalScreen');
  await expect(page.getByText(/This page comes back by itself/)).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText(/^Your membership is due/)).toBeVisible();

  // The bill of somebody who may not renew isn't asked for, so an old failure to read it says nothing.
  desk.faults.push({ path: '/RenewalAmount', status: 500 });
  const open = async () => {
    await app.leaveAll();
    await app.open('renewalScreen');
  };
  await open();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  const member = { membershipNumber: '1004', sequenceNumber: '1', personStatusId: 102 };
  const body = { data: [member] };
  desk.faults.push({ path: '/Members/GetMembershipMembers', status: 200, body });
  await open();
  await expect(page.getByText(/^Your membership is suspended/)).toBeVisible();
});

test('what was paid at an outlet shows once the app is in front again', async ({ app, page }) => {
  await app.start({ member: '1004_1' });
  await expect(page.getByText('Your renewal is due')).toBeVisible();
  const { club } = app.backend;
  payRenewal(club, club.person('1004_1')!);
  await page.getByRole('tab', { name: 'Menu' }).click();
  await app.returnToFront();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expectRenewed(page);
  await app.open('MemberSeparation');
  await expect(page.getByText(/^We have received your payment/)).toBeVisible();
});

test('the home that had no internet when the app came back is read anew once it has', async ({
  app,
  page,
  context,
}) => {
  await app.start({ member: '1004_1' });
  await expect(page.getByText('Your renewal is due')).toBeVisible();
  const { club } = app.backend;
  payRenewal(club, club.person('1004_1')!);
  await context.setOffline(true);
  await app.returnToFront();
  await context.setOffline(false);
  await expectRenewed(page);
});

test('a family member is separated and paid for, once', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await page.getByRole('tab', { name: 'Menu' }).click();
  await press(page, /^Member separation/);
  await page.getByRole('checkbox', { name: 'Salma Mansour' }).click();
  await press(page, /^Pay\b/);
  await press(page, 'Paymob (card)');
  await expect(paymentPage(page).getByText('Choose a card')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'OK');
  await expect(page.getByRole('checkbox', { name: 'Salma Mansour' })).toBeChecked();
  await press(page, /^Pay\b/);
  await press(page, 'Paymob (card)');
  await pay(page, '2,500');
  await press(page, 'Continue');

  await page.getByRole('tab', { name: 'Menu' }).click();
  await press(page, /^Member separation/);
  await expect(page.getByText('Paid', { exact: true })).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Salma Mansour' })).toBeHidden();
});

test('the prime membership is bought beside the renewal, after a refusal has said why', async ({
  app,
  page,
}) => {
  const payments = app.backend.club.part(createPayments);
  payments.length = 0;
  await app.start({ member: '1001_1' });
  await app.open('renewalScreen');
  await press(page, 'Go prime');
  await paymentPage(page).getByText('Is refused by the bank').click();
  await pay(page, '3,000');
  await expect(page.getByText('The bank has refused the card.')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Go prime');
  await pay(page, '3,000');
  await expect(page.getByText('Welcome to Velkora Prime!')).toBeVisible();
  // Beneath lies no page on which the same is still for sale.
  await press(page, 'Continue');
  await expect.poll(() => app.route()).toBe('Home');
  await app.open('renewalScreen');
  await expect(page.getByText('You are a prime member.')).toBeVisible();
  expect(payments).toMatchObject([{ system: 'PrimeMembership' }]);
});

test('the previous road opens when the server names it, and takes points', async ({
  app,
  page,
}) => {
  const { club, desk } = app.backend;
  club.part(createWallets).get('1004')!.points = 200_000;
  const value = { data: { value: 'oldRenewalScreen' } };
  desk.faults.push({ path: '/RENEWAL_SCREEN_NAME', status: 200, body: value });
  await app.start({ member: '1004_1' });
  await page.getByRole('tab', { name: 'Menu' }).click();
  await press(page, /^Renew membership/);
  await press(page, 'Renew now');

  await press(page, 'Send the card to me');
  await press(page, 'Confirm');
  await choose(page, 'Kind of address', 'Home');
  await page.getByLabel('Address', { exact: true }).fill('Road 9, Maadi');
  await choose(page, 'Governorate', 'Cairo');
  await expect(page.getByText('60 EGP')).toBeVisible();
  await press(page, 'Save address');
  await expect(page.getByText('6560 EGP')).toBeVisible();
  await press(page, 'Pay now');
  await press(page, /^New: pay your renewal with your points/);
  await press(page, /^Points/);
  await expect(page.getByText('131.2K points')).toBeVisible();
  await press(page, 'Pay with points');
  await page.getByLabel('Digit 1 of 6').fill(CODE);
  await press(page, 'Confirm');
  await expect.poll(() => isRenewalDue(club, club.person('1004_1')!)).toBe(false);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expectRenewed(page);
});

test('no card is on its way to whoever only looks at the ways to pay', async ({ app, page }) => {
  await app.start({ member: '1004_1', stored: KEPT_ADDRESS });
  await app.open('renewalScreen');
  await press(page, 'Renew now');
  await press(page, 'Pay now 6575 EGP');
  await expect(page.getByText('Paymob (card)')).toBeVisible();
  await app.open('cardsDeliveryScreen');
  await expect(page.getByText('A new card with every renewal')).toBeVisible();
});

test('an address that the phone has kept outlives a form that is closed, and nobody pays for an unknown delivery', async ({
  app,
  page,
}) => {
  await app.start({ member: '1004_1', stored: KEPT_ADDRESS });
  await app.open('cardsDeliveryScreen');
  await press(page, 'Renew now');
  await press(page, 'Add an address');
  await press(page, 'No delivery');

  const { desk } = app.backend;
  desk.faults.push({ path: '/GetExpectedCharges', status: 500 });
  await page.reload();
  await app.open('renewalScreen');
  await press(page, 'Renew now');
  await expect(page.getByText('Maadi - Cairo')).toBeVisible();

  // A message opens a second form above the checkout and its sheet, which the back key leaves alone.
  await press(page, 'Change');
  await expect(page.getByText(/the courier will call you/)).toBeVisible();
  await app.open('cardsDeliveryScreen');
  await press(page, 'Renew now');
  await expect(page.getByText('No addresses yet')).toBeVisible();
  await page.evaluate('tavrosa.pressBackKey()');
  await expect(page.getByText('Maadi - Cairo')).toBeVisible();
  await page.evaluate('tavrosa.pressBackKey()');

  const isAnswered = ({ path, status }: (typeof desk.requests)[0]) =>
    path.endsWith('/GetExpectedCharges') && status === 500;
  const tries = desk.requests.filter(isAnswered).length;
  await press(page, 'Pay now 6500 EGP');
  await expect(page.getByText(/^We don’t know yet what the delivery costs/)).toBeVisible();
  await expect.poll(() => desk.requests.filter(isAnswered).length).toBe(tries + 1);
  desk.clear();
  await press(page, 'Pay now 6500 EGP');
  await press(page, 'Pay now 6575 EGP');
  await expect.poll(() => app.route()).toBe('paymentServiceERP');
});

test.describe('who is charged, though the answer is lost, pays once', () => {
  test('for the prime membership', async ({ app, page }) => {
    app.backend.club.part(createPayments).length = 0;
    await app.start({ member: '1001_1' });
    await app.open('renewalScreen');
    await press(page, 'Go prime');
    await payUnheard(page);
    await expect.poll(() => paymentsOf(app, '1001_1')).toHaveLength(1);
    await press(page, 'Back');
    await expect(page.getByText('You are a prime member.')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Go prime' })).toBeHidden();
  });

  test('for a separation', async ({ app, page }) => {
    const before = paymentsOf(app, '1001_1').length;
    await app.start({ member: '1001_1' });
    await app.open('MemberSeparation');
    await page.getByRole('checkbox', { name: 'Salma Mansour' }).click();
    await press(page, 'Pay');
    await press(page, /^Paymob/);
    await payUnheard(page);
    await expect.poll(() => paymentsOf(app, '1001_1')).toHaveLength(before + 1);
    await press(page, 'Back');
    await press(page, 'OK');
    await expect(page.getByText('Paid', { exact: true })).toBeVisible();
    await expect(page.getByRole('checkbox', { name: 'Salma Mansour' })).toBeHidden();
  });

  test('on the previous renewal road, through the plug-in', async ({ app, page }) => {
    await orderOnPreviousRoad(app, /^Fawry/);
    await paymentPage(page).getByRole('button', { name: 'Pay now' }).click();
    await payUnheard(page);
    await expect.poll(() => paymentsOf(app, '1004_1')).toHaveLength(1);
    await press(page, 'Back');
    await expect(page.getByText(/^We have received your payment/)).toBeVisible();
    expect(await app.route()).toBe('oldRenewalScreen');
  });

  test('on the previous renewal road, by card', async ({ app, page }) => {
    await orderOnPreviousRoad(app, /^Paymob/);
    await payUnheard(page);
    await expect.poll(() => paymentsOf(app, '1004_1')).toHaveLength(1);
    await press(page, 'Back');
    await app.open('oldRenewalScreen');
    await expect(page.getByText(/^We have received your payment/)).toBeVisible();
  });

  test('on the previous renewal road, with points', async ({ app, page }) => {
    const { club } = app.backend;
    club.part(createWallets).get('1004')!.points = 200_000;
    await orderOnPreviousRoad(app, /^New: pay your renewal with your points/);
    await press(page, /^Points/);
    await press(page, 'Pay with points');
    await expect(page.getByText('We have sent a code to your phone.')).toBeVisible();
    app.loseAnswers('/points-transactions');
    await page.getByLabel('Digit 1 of 6').fill(CODE);
    await press(page, 'Confirm');
    await expect(page.getByText('Paid with your points.')).toBeVisible();
    expect(paymentsOf(app, '1004_1')).toHaveLength(1);
  });

  test('by M-Pesa', async ({ app, page }) => {
    await app.start({ member: 'KEN2001_1', country: 'KE' });
    await app.open('mPesaPaymentScreen');
    app.loseAnswers('/m-pesa/pay');
    await press(page, 'Pay now');
    await expect.poll(() => app.route()).toBe('mPesaPaymentSuccessScreen');
    expect(paymentsOf(app, 'KEN2001_1')).toHaveLength(1);
  });

  test('when the courier’s answer is lost, and the card comes once', async ({ app, page }) => {
    await app.start({ member: '1004_1', stored: KEPT_ADDRESS });
    await app.open('renewalScreen');
    await press(page, 'Renew now');
    await press(page, 'Pay now 6575 EGP');
    app.loseAnswers('/ShippingRequest');
    await press(page, 'Paymob (card)');
    await expect(page.getByText('The payment could not be started.')).toBeVisible();
    app.backend.desk.clear();
    await press(page, 'Paymob (card)');
    await pay(page, '6,575');
    await expect(page.getByText('Payment successful')).toBeVisible();
    expect(paymentsOf(app, '1004_1')).toHaveLength(1);
  });
});

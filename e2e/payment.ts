import type { Page } from '@playwright/test';

import { createPayments } from '../backend/areas/payments/history';
import type { AppDriver } from './fixtures';

/** The provider's page, which the app shows within its own. */
export const paymentPage = (page: Page) => page.frameLocator('iframe').last();

/** Pays there by card, if the bill is about this amount. */
export const pay = (page: Page, amount = '') =>
  paymentPage(page)
    .getByRole('button', { name: new RegExp(`^(Pay [A-Z]{3}|ادفع) ${amount}`) })
    .click();

/** Pays there, and the app never hears of it. */
export async function payUnheard(page: Page): Promise<void> {
  await paymentPage(page).getByText('Is charged, but the answer is lost').click();
  await pay(page);
}

export const paymentsOf = ({ backend }: AppDriver, member: string) =>
  backend.club.part(createPayments).filter(({ owner }) => owner === member);

/** Takes the previous road of a renewal up to this way to pay; the card waits at the branch. */
export async function orderOnPreviousRoad(app: AppDriver, method: string | RegExp): Promise<void> {
  await app.start({ member: '1004_1' });
  await app.open('oldRenewalScreen');
  for (const name of ['Renew now', 'Pay now', 'Confirm', method]) {
    await app.page.getByRole('button', { name, exact: true }).click();
  }
}

import type { Locator, Page } from '@playwright/test';

import { expect, test, type AppDriver, type Start } from './fixtures';

// The notes of a new version would open above the screens.
test.beforeEach(({ app }) => {
  app.backend.desk.faults.push({ path: '/app/release-notes', status: 503 });
});

async function openTrips(app: AppDriver, options: Start = {}): Promise<void> {
  await app.start({ member: '1001_1', ...options });
  await app.open('travelMain');
}

const press = (place: Page | Locator, name: string) =>
  place.getByRole('button', { name, exact: true }).click();

/** Opens a trip's form and chooses a branch. */
async function reserve(page: Page, title: string): Promise<void> {
  await page.getByText(title).click();
  await press(page, 'Reserve');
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
  await expect(page.getByText('Your reservation')).toBeVisible();
}

test('a family of four spends a day by the sea', async ({ app, page }) => {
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
    await press(form, 'Beach and lunch');
  }
  await press(traveller(page, 'Adult 1'), 'Kayak');
  await press(page, 'Bus from Zamalek');
  // 2 × 650.10 and 2 × 325.20 for the beach, 2 × 120.15 and 2 × 60.05 for the bus, 150.05 for the kayak.
  await expect(page.getByText('2461.05 EGP')).toBeVisible();
  await send(page);
  await expect(page.getByText('Total: 2461.05 EGP')).toBeVisible();

  await press(page, 'Pay 2461.05 EGP');
  await press(page, 'Pay with Debit or credit card');
  const provider = page.frameLocator('iframe');
  await expect(provider.getByText('EGP 2,461.05').first()).toBeVisible();
  await provider.getByRole('button', { name: /^Pay/ }).first().click();
  await press(page, 'Continue');

  await expect(page.getByRole('tab', { name: 'My trips' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect(page.getByText('Ain Sokhna')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Rate', exact: true })).toHaveCount(2);
});

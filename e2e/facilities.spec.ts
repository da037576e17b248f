import { expect, test } from './fixtures';

const SEEN = { hasSeenTabTooltip: 'true' };

test('a guest finds a branch, its hours and the way to it', async ({ app, page }) => {
  await app.start({ stored: SEEN });
  await app.open('branchesList');
  await page.getByRole('button', { name: 'Tavrosa New Cairo', exact: true }).click();
  await page.getByRole('tab', { name: 'Location' }).click();
  await page.getByRole('link', { name: 'Tavrosa New Cairo' }).click();
  await expect(page.getByText('What app would you like to use?')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('tab', { name: 'Gates' }).click();
  await expect(page.getByText('06:00 AM').first()).toBeInViewport();
});

test('the chips of a long menu and its page keep in step', async ({ app, page }) => {
  await app.start({ stored: SEEN });
  await app.open('restaurantDetails', { id: 1 });
  const chip = (name: string) => page.getByRole('tab', { name });
  await chip('From the grill').click();
  await expect(page.getByRole('heading', { name: 'From the grill' })).toBeInViewport();
  await expect(page.getByText('Pancakes with berries')).not.toBeInViewport();
  await expect(chip('From the grill')).toHaveAttribute('aria-selected', 'true');

  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(chip('Desserts')).toHaveAttribute('aria-selected', 'true', { timeout: 300 });
  }).toPass();
  await expect(chip('Desserts')).toBeInViewport();
  await page.getByText('Three scoops of ice cream').click();
  await expect.poll(() => app.route()).toBe('menuItemsDetailsScreen');
});

test('in Kenya the branches are a tab, which loads again after a failure', async ({
  app,
  page,
}) => {
  app.backend.desk.faults.push({ path: '/branches', status: 404, times: 1 });
  await app.start({ country: 'KE', member: 'KEN2001_1' });
  await page.getByRole('tab', { name: 'Branches' }).click();
  await expect(page.getByText('Something went wrong').first()).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Branches' }).click();
  await expect(page.getByRole('button', { name: 'Tavrosa Nairobi', exact: true })).toBeVisible();
});

test('in Arabic too the chosen tab comes into view', async ({ app, page }) => {
  await app.start({ language: 'ar', stored: SEEN });
  await app.open('branchDetails', { id: 1 });
  const gates = page.getByRole('tab', { name: 'البوابات' });
  await expect(gates).not.toBeInViewport();
  await gates.dispatchEvent('click');
  await expect(gates).toBeInViewport({ ratio: 1 });
  await app.open('newsList');
  await expect(gates).toBeHidden();
  await page.goBack();
  // The bar scrolls once more when it has its size again.
  await page.waitForTimeout(500);
  await expect(gates).toBeInViewport();
});

test('a club that says no more than it must still leads from the home to a dish', async ({
  app,
  page,
}) => {
  app.backend.club.answersBarely = true;
  await app.start({ member: '1001_1' });
  await page.getByText('Restaurants and menus').click();
  await page.getByText('The Terrace').click();
  await page.getByText('Pancakes with berries').click();
  await expect(page.getByText('Ask at the counter')).toBeVisible();
  await expect(page.getByText(/null|undefined|NaN/)).toHaveCount(0);
});

import { createWallets } from '../backend/areas/loyalty/wallets';
import { expect, test } from './fixtures';

const ERROR = 'Something went wrong. Please try again.';

test('the main member takes somebody into the wallet, and both phones show it', async ({
  app,
  page,
}) => {
  await app.start({ member: '1001_1' });
  await app.open('AccountControl');
  await page.getByRole('button', { name: 'Family wallet' }).click();
  await page.getByRole('button', { name: 'Add somebody' }).click();
  await page.getByRole('checkbox', { name: 'Salma Mansour' }).click();
  await page.getByRole('button', { name: 'Add to the wallet' }).click();
  await expect(page.getByText('They share your wallet')).toBeVisible();

  await app.start({ member: '1001_2' });
  await app.open('Offers');
  await expect(page.getByText('12.48K').last()).toBeVisible();
});

test('a request to join is approved once, though the answer gets lost', async ({ app, page }) => {
  app.loseAnswers('/familyMembers', 'POST');
  await app.start({ member: '1001_1' });
  await app.open('Offers');
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page.getByText('Salma Mansour')).toBeHidden();
  await expect(page.getByRole('alert')).toHaveCount(0);
  const { members } = app.backend.club.part(createWallets).get('1001')!;
  expect(members).toEqual(['1001_1', '1001_2']);
});

test('the main member takes somebody out of the wallet, if the club agrees', async ({
  app,
  page,
}) => {
  const { club, desk } = app.backend;
  const wallet = club.part(createWallets).get('1001')!;
  wallet.members.push('1001_2');
  desk.faults.push({ path: '/familyMembers', method: 'PUT', status: 400 });
  await app.start({ member: '1001_1' });
  await app.open('velkoraFamilyMembersScreen');
  await page.getByRole('button', { name: 'Remove' }).click();
  const confirm = page.getByRole('button', { name: 'Remove' }).last();
  await confirm.click();
  await expect(page.getByText('Made to fail')).toBeVisible();
  desk.clear();
  await confirm.click();
  await expect(page.getByText('Points grow faster together')).toBeVisible();
  await expect(page.getByText('Take them out of your wallet?')).toBeHidden();
  expect(wallet.members).toEqual(['1001_1']);
});

test('partners show by category, each with its branches', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  await app.open('velkoraPartnersScreen');
  const partners = page.getByRole('button', { name: /Street|Terrace|Cross|Point|Wing/ });
  await expect(partners).toHaveText([/Terrace/, /Bean/, /Cross/, /Match/, /Wing/]);

  const filter = page.getByRole('button', { name: 'Choose a category' });
  await filter.click();
  await expect(page.getByRole('button', { name: 'Search' })).toBeDisabled();
  await page.getByRole('button', { name: 'Choose a category' }).last().click();
  await page.getByText('Health').click();
  await page.getByRole('button', { name: 'Search' }).click();
  await expect(partners).toHaveText([/Cross/]);

  await partners.click();
  await expect(page.getByText('Alexandria, Smouha')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(partners).toHaveCount(5);
});

test('a partner opens from a link, and never with the branches of another', async ({
  app,
  page,
}) => {
  const { desk } = app.backend;
  await app.start({ member: '1001_1' });
  await app.open('velkoraPartnerBranchesScreen', { id: '3' });
  await expect(page.getByText('Match Point')).toBeVisible();
  await expect(page.getByText('City Centre Almaza')).toBeVisible();
  desk.faults.push({ path: '/partners/5/branches', status: 400 });
  await app.open('velkoraPartnerBranchesScreen', { id: '5' });
  await expect(page.getByText(ERROR)).toBeVisible();
  await expect(page.getByText('City Centre Almaza')).toBeHidden();
  desk.clear();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Nasr City, Abbas El Akkad')).toBeVisible();
});

test('partners and family wallet are closed to those outside the wallet', async ({ app, page }) => {
  await app.start({ member: '1001_2' });
  await app.open('velkoraPartnersScreen');
  await expect.poll(() => app.route()).toBe('Offers');
  await expect(page.getByText('Picked for you')).toBeVisible();

  app.backend.club.part(createWallets).get('1001')!.members.push('1001_2');
  await app.start({ member: '1001_2' });
  await app.open('velkoraPartnersScreen');
  await expect(page.getByText('Bean Street')).toBeVisible();
  await app.open('velkoraFamilyMembersScreen');
  await expect.poll(() => app.route()).toBe('Offers');
});

test('the history tells what came and went, and what could not be loaded', async ({
  app,
  page,
}) => {
  const { desk } = app.backend;
  desk.faults.push({ path: '/points/collection', status: 400 });
  await app.start({ member: '1001_1' });
  await app.open('velkoraLogScreen');
  await expect(page.getByText('1.6K points')).toBeVisible();
  await page.getByRole('tab', { name: 'Collected' }).click();
  await expect(page.getByRole('alert').filter({ hasText: ERROR })).toBeVisible();
  desk.clear();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('5.16K points')).toBeVisible();

  await page.getByRole('tab', { name: 'Used offers' }).click();
  await expect(page.getByText('Hot deal')).toBeVisible();
  await page.getByRole('button', { name: /Match Point/ }).click();
  await page.getByRole('button', { name: 'Show my code' }).click();
  await expect(page.getByText('BALLS-4601')).toBeVisible();
});

test('an offer gives its code, however little the club says of it', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  app.backend.club.answersBarely = true;
  await app.open('Offers');
  await app.open('velkoraOffersScreen');
  await expect(page.getByText('Your second coffee is on us').last()).toBeVisible();
  await page.getByRole('button', { name: 'See the offer' }).nth(1).click();
  await page.getByRole('button', { name: 'Show my code' }).click();
  await expect(page.getByText('BEAN-4601')).toBeVisible();
});

test('guests see where points can be spent', async ({ app, page }) => {
  await app.start();
  await app.open('velkoraPartnersScreen');
  await page.getByRole('button', { name: 'Bean Street' }).click();
  await expect(page.getByText('Maadi, Road 9')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('the account page is that of the family member, even when a link opens it', async ({
  app,
  page,
}) => {
  app.backend.club.part(createWallets).get('1001')!.members.push('1001_2');
  app.backend.desk.faults.push({ path: '/velkora/users/me', delay: 800 });
  await app.start({ member: '1001_2' });
  await app.open('AccountControl');
  await expect(page.getByText('Points history')).toBeVisible();
  await expect(page.getByText('Family wallet')).toBeHidden();
});

test('a way to earn opens with its description', async ({ app, page }) => {
  await app.start({ member: '1004_1' });
  await app.open('Offers');
  await page.getByRole('button', { name: 'Start collecting' }).click();
  await page.getByRole('button', { name: 'Read more' }).nth(2).click();
  await expect(page.getByText('Every scan at the gate counts as a visit')).toBeVisible();
});

test('a film that can’t be loaded doesn’t load for ever', async ({ app, page }) => {
  const media = [
    { type: 'PICTURE', url: 'https://example.com/picture' },
    { type: 'VIDEO', url: `${app.backend.url}/content/media/missing.mp4` },
  ];
  app.backend.desk.faults.push({ path: '/velkora/about', status: 200, body: { data: { media } } });
  await app.start();
  await app.open('velkoraAboutScreen');
  await page.getByRole('button', { name: 'Play' }).click();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(page.getByLabel('Video')).toHaveCount(1);
});

test('a guest signs in before inviting friends', async ({ app, page }) => {
  await app.start();
  await app.open('VelkoraFeaturedScreen');
  await page.getByRole('button', { name: 'Invite friends' }).click();
  await expect.poll(() => app.route()).toBe('login');
});

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { velkoraPartnersStore } from './partners/VelkoraPartnersStore';
import { velkoraTrophiesStore } from './trophies/VelkoraTrophiesStore';
import type { VelkoraPartner } from './velkoraTypes';
import { velkoraLogStore } from './wallet/VelkoraLogStore';

const backend = testBackend();
account.start?.();

beforeEach(async () => {
  await authStore.logout();
  notificationBannerStore.notificationBannerQueue = [];
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
});

describe('partners', () => {
  const partner = (name: string, title: string, categoryId = 1): VelkoraPartner => ({
    velkoraPartnerId: name.charCodeAt(0),
    name,
    image: '',
    category: { velkoraPartnerCategoryId: categoryId, title },
  });

  test('stand by the letters of their categories, and else as the server sent them', async () => {
    const data = [
      partner('A', 'cafes'),
      partner('B', 'Food', 2),
      partner('C', 'مقاهٍ'),
      partner('D', 'Cafes'),
      partner('E', 'Food', 3),
    ];
    backend().desk.faults.push({ path: '/velkora/partners', status: 200, body: { data } });
    await velkoraPartnersStore.getVelkoraPartners();
    const names = velkoraPartnersStore.velkoraPartners.map(({ name }) => name);
    expect(names.join('')).toBe('DBEAC');
  });

  test('of one category don’t stay when those of another can’t be loaded', async () => {
    await velkoraPartnersStore.getVelkoraPartners(1);
    expect(velkoraPartnersStore.velkoraPartners).toHaveLength(1);
    backend().desk.faults.push({ path: '/velkora/partners', status: 400 });
    await velkoraPartnersStore.getVelkoraPartners(0);
    expect(backend().desk.requests.at(-1)?.query).toMatchObject({ categoryId: '0' });
    expect(velkoraPartnersStore).toMatchObject({
      velkoraPartners: [],
      partnersState: LoadingState.ERROR,
    });
  });
});

test('the log adds up to the balance', async () => {
  await velkoraLogStore.getVelkoraUserPointsCollectionLog();
  await velkoraLogStore.getVelkoraUserPointsExchangeLog();
  const { velkoraUserPointsCollectionLog: won, velkoraUserPointsExchangeLog: spent } =
    velkoraLogStore;
  const points =
    won.reduce((sum, { wonPoints }) => sum + wonPoints, 0) -
    spent.reduce((sum, { spentPoints }) => sum + spentPoints, 0);
  expect(points).toBe(12_480);
});

describe('trophies', () => {
  const won = () =>
    velkoraTrophiesStore.trophiesList.map(trophy => velkoraTrophiesStore.isWon(trophy));

  test('are won by all points that there ever were', async () => {
    await velkoraTrophiesStore.getTrophies();
    expect(won()).toEqual([false, true, true, true]);
  });

  test('may not exist yet', async () => {
    backend().desk.faults.push({ path: '/velkora/trophies', status: 200, body: { data: null } });
    await velkoraTrophiesStore.getTrophies();
    expect(velkoraTrophiesStore.trophiesState).toBe(LoadingState.SUCCESS);
    expect(won()).toEqual([]);
  });

  test('are won with the last point that they take', async () => {
    const points = { lifetimePoints: 5_000 };
    backend().desk.faults.push({ path: '/lifetimePoints', status: 200, body: { data: points } });
    await velkoraTrophiesStore.getTrophies();
    expect(won()).toEqual([false, false, true, true]);
  });

  test('show without the points, which the next member doesn’t inherit', async () => {
    await velkoraTrophiesStore.getTrophies();
    await authStore.logout();
    await authStore.login({ membershipId: '1004_1', password: PASSWORD });
    backend().desk.faults.push({ path: '/lifetimePoints', status: 400 });
    await velkoraTrophiesStore.getTrophies();
    expect(won()).toEqual([false, false, false, false]);
    expect(notificationBannerStore.notificationBannerQueue).toHaveLength(1);
  });
});

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { storage } from '@/platform/storage';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { facilities } from '..';
import { clubStore } from '../ClubStore';
import { facilityRatingStore } from '../FacilityRatingStore';
import { restaurantStore } from '../restaurants/RestaurantStore';
import { branchStore } from './BranchStore';
import { cardBranchStore } from './CardBranchStore';

const backend = testBackend();
account.start?.();
facilities.start?.();

const banner = () => notificationBannerStore.currentBanner?.text;
const signIn = () => authStore.login({ membershipId: '1001_1', password: PASSWORD });
const titles = () => branchStore.allBranchesList.map(({ title }) => title);

beforeEach(() => {
  notificationBannerStore.notificationBannerQueue = [];
});

test('lists the branches of the chosen country, and keeps them when the server fails', async () => {
  await branchStore.getAllBranches();
  expect(backend().desk.requests.at(-1)?.query).toEqual({ status: 'active' });

  await storage.setItem('country', 'KE');
  await branchStore.getAllBranches();
  expect(titles()).toEqual(['Tavrosa Nairobi']);

  await storage.setItem('country', 'EG');
  backend().desk.faults.push({ path: '/branches', status: 500, body: { message: 'Closed' } });
  await branchStore.getAllBranches();
  expect(titles()).toEqual(['Tavrosa Nairobi']);
  expect(branchStore.isLoading).toBe(false);
  expect(banner()).toBe('Closed');
});

test('of two branches, restaurants or meals only the one asked for last is kept', async () => {
  backend().desk.faults = ['/branches/1', '/restaurants/1', '/restaurants/categories/meals/10101']
    // Slow, but not wrong.
    .map(path => ({ path, delay: 150 }));
  await Promise.all([
    branchStore.getBranchById(1),
    branchStore.getAcademiesByBranchId(1),
    branchStore.getFacilitiesByBranchId(1),
    restaurantStore.getRestaurantById(1),
    restaurantStore.getMenuItemById(10101),
    branchStore.getBranchById(4),
    branchStore.getAcademiesByBranchId(4),
    branchStore.getFacilitiesByBranchId(4),
    restaurantStore.getRestaurantById(3),
    restaurantStore.getMenuItemById(30101),
  ]);
  expect(branchStore.selectedBranch).toMatchObject({ branchId: 4, title: 'Tavrosa Nairobi' });
  expect(branchStore.academies.map(({ title }) => title)).toEqual([
    'Football',
    'Swimming',
    'Tennis',
  ]);
  expect(branchStore.facilities[0].branch).toEqual({ title: 'Tavrosa Nairobi' });
  expect(restaurantStore.selectedRestaurant).toMatchObject({ title: 'Corner Coffee' });
  expect(restaurantStore.selectedRestaurantMeal).toMatchObject({ name: 'Turkish coffee' });
});

test('an academy may lie in the branch’s own record of it', async () => {
  const data = [{ academyId: 70, academy: { academyId: 7, title: 'Judo' } }];
  backend().desk.faults.push({ path: '/branches/1/academies', status: 200, body: { data } });
  await branchStore.getAcademiesByBranchId(1);
  expect(branchStore.academies).toEqual([{ academyId: 7, title: 'Judo' }]);
});

test('announcements are articles of their own kind', async () => {
  await clubStore.getAnnouncements();
  expect(backend().desk.requests.at(-1)).toMatchObject({
    path: '/articles',
    query: { status: 'published', type: 'announcement' },
  });
  backend().desk.faults.push({ path: '/articles', status: 404 });
  await clubStore.getAnnouncements();
  expect(banner()).toBe('GET_ADS_ERROR');
});

test('a restaurant without its menu is none', async () => {
  await restaurantStore.getRestaurantById(3);
  backend().desk.faults.push({ path: '/restaurants/1/categories', status: 500 });
  await restaurantStore.getRestaurantById(1);
  expect(restaurantStore.selectedRestaurant).toMatchObject({ title: 'Corner Coffee' });
  expect(banner()).toBe('GET_RESTAURANT_BY_ID_ERROR');
});

test('without an id nothing is asked', async () => {
  const before = backend().desk.requests.length;
  await Promise.all([
    branchStore.getBranchById(Number('abc')),
    restaurantStore.getRestaurantById(undefined),
    restaurantStore.getMenuItemById(''),
    facilityRatingStore.getFacilityById(0),
  ]);
  expect(backend().desk.requests).toHaveLength(before);
});

test('the branch of a member’s card is not shown to the next member', async () => {
  await signIn();
  const load = () =>
    Promise.all([
      cardBranchStore.getBranchName('1001_1'),
      cardBranchStore.getCardBranchNameByMembershipID('1001_1'),
    ]);
  await load();
  expect(cardBranchStore.cardBranch).toBe('Tavrosa Zamalek');
  backend().desk.faults.push({ path: '/cards', disconnect: true, times: 1 });
  await cardBranchStore.getBranchName('1001_1');
  expect(banner()).toBeUndefined();
  expect(cardBranchStore.cardBranchMessage).toContain('Tavrosa Zamalek');
  const late = load();
  await authStore.logout();
  await late;
  expect(cardBranchStore.cardBranch).toBe('');
  expect(cardBranchStore.cardBranchMessage).toBe('');
});

describe('a rating', () => {
  const RATING = [
    { questionId: 1, type: 'RATING', value: 4 },
    { questionId: 2, type: 'MCQ', value: [21, 23] },
  ];

  test('arrives, is found again, and is gone with the member', async () => {
    await signIn();
    await facilityRatingStore.getFacilityForm(102);
    await facilityRatingStore.getFacilityById('102');
    expect(facilityRatingStore.selectedFacility?.name).toBe('Olympic pool');
    expect(await facilityRatingStore.getUserFormResponse(102)).toBeUndefined();
    expect(await facilityRatingStore.submitFacilityRating(RATING)).toBe(true);
    expect(await facilityRatingStore.getUserFormResponse(102)).toMatchObject({
      ratingQuestion: { value: 4 },
      mcqQuestions: [{ value: 21 }, { value: 23 }],
    });
    await authStore.logout();
    expect(facilityRatingStore).toMatchObject({
      selectedFacility: undefined,
      selectedFacilityForm: undefined,
      userFormResponse: undefined,
    });
  });

  test('that the server refuses, or that has no form, is said to have failed', async () => {
    await signIn();
    await facilityRatingStore.getFacilityForm(102);
    expect(await facilityRatingStore.submitFacilityRating([])).toBe(false);
    expect(banner()).toBe('Choose one of the five faces.');
    notificationBannerStore.notificationBannerQueue = [];
    facilityRatingStore.clearRatingStore();
    expect(await facilityRatingStore.submitFacilityRating(RATING)).toBe(false);
    expect(banner()).toBeTruthy();
  });

  test('begins afresh with each facility, whatever is still under way', async () => {
    const late = [
      facilityRatingStore.getFacilityById(102),
      facilityRatingStore.getFacilityForm(102),
    ];
    await facilityRatingStore.getFacilitiesGroup(1);
    await Promise.all(late);
    expect(facilityRatingStore.selectedFacility).toBeUndefined();
    expect(facilityRatingStore.selectedFacilityForm).toBeUndefined();
    expect(facilityRatingStore.selectedFacilitiesGroup?.facilities).toHaveLength(10);
  });
});

import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { recordedCalls } from '@/platform/twin';
import { ui } from '@/ui';
import { testBackend } from '~backend/testing';
import { banners, history, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { facilities } from '.';
import { branchStore } from './branches/BranchStore';
import { clubsCapacityStore } from './occupancy/ClubsCapacity';
import { restaurantStore } from './restaurants/RestaurantStore';

const backend = testBackend();
// Each screen's code loads when it is first opened.
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);
account.start?.();

const title = (name: string) => screen.findByRole('heading', { name });
const fail = (path: string, more = {}) =>
  backend().desk.faults.push({ path, status: 404, body: { message: 'Closed' }, ...more });

beforeEach(() => startArea({ routes: { ...ui.routes, ...facilities.routes } }, ['imageView']));

test('a page shows what it was opened for, also when a message comes back to it', async () => {
  open('branchDetails', { id: '1' });
  await title('Tavrosa Zamalek');
  open('imageView');
  open('branchDetails', { id: 3 });
  expect(screen.queryByRole('heading', { name: 'Tavrosa Zamalek' })).toBeNull();
  await title('Tavrosa Alexandria');
  expect(history()).toEqual(['main', 'branchDetails']);

  open('restaurantDetails', { id: 1 });
  await title('The Terrace');
  open('restaurantDetails', { id: '3' });
  await title('Corner Coffee');
  open('menuItemsDetailsScreen', { itemId: 30101 });
  await title('Turkish coffee');
});

test('a page that can’t load closes once, however much of it fails', async () => {
  open('branchesList');
  await screen.findByText('Tavrosa Zamalek');
  fail('/branches/1');
  open('branchDetails', { id: 1 });
  await waitFor(() => expect(inFront()[0]).toBe('branchesList'));
  expect(banners().sort()).toEqual(['Closed', 'GET_BRANCH_BY_ID_ERROR']);

  // Nothing is asked without an id that can be one.
  open('branchDetails', { id: 'abc' });
  await waitFor(() => expect(inFront()[0]).toBe('branchesList'));
  open('menuItemsDetailsScreen');
  await waitFor(() => expect(inFront()[0]).toBe('branchesList'));
});

test('a branch is shown before its restaurants, and keeps them when a list of others closes', async () => {
  backend().desk.faults.push({ path: '/branches/1/restaurants', delay: 5000 });
  open('branchDetails', { id: 1 });
  await title('Tavrosa Zamalek');
  expect(branchStore.branchRestaurantsState).toBe(LoadingState.LOADING);
  await waitFor(() => expect(branchStore.branchRestaurants).not.toEqual([]));
  open('restaurantsList', { id: 2, isSearching: true });
  await screen.findByText('Corner Coffee');
  act(() => navigationStore.back());
  await title('Tavrosa Zamalek');
  expect(branchStore.branchRestaurants).toContainEqual(
    expect.objectContaining({ title: 'The Terrace' }),
  );
});

test('a covered page closes when it is in front again, and the only one leads home', async () => {
  fail('/restaurants/1', { delay: 100 });
  act(() => navigationStore.resetTo('restaurantDetails', { id: 1 }));
  await waitFor(() => expect(restaurantStore.newIsLoading).toBe(LoadingState.LOADING));
  open('imageView');
  await waitFor(() => expect(banners()).toEqual(['GET_RESTAURANT_BY_ID_ERROR']));
  expect(history()).toEqual(['restaurantDetails', 'imageView']);
  act(() => navigationStore.back());
  await waitFor(() => expect(history()).toEqual(['main']));
  expect(banners()).toHaveLength(1);
});

test('the restaurants of a branch are found, and all of them again', async () => {
  open('restaurantsList', { id: 2 });
  await screen.findByText('The Terrace');
  fireEvent.click(screen.getByRole('button', { name: 'GALLERY_FILTER' }));
  fireEvent.click(await screen.findByRole('button', { name: 'PICK_BRANCH, Tavrosa Zamalek' }));
  fireEvent.click(screen.getByText('Tavrosa New Cairo'));
  fireEvent.click(screen.getByRole('button', { name: 'SEARCH' }));
  await waitFor(() => expect(inFront()).toEqual(['restaurantsList', { id: 2, isSearching: true }]));
  await screen.findByText('Corner Coffee');
  expect(history()).toEqual(['main', 'restaurantsList']);
  expect(restaurantStore.filteredRestaurants).toHaveLength(2);
  expect(screen.queryByText('The Terrace')).toBeNull();
  expect(branchStore.allBranchesList).toEqual([]);

  // Without an answer the rows stay.
  fail('/branches/2/restaurants');
  open('imageView');
  act(() => navigationStore.back());
  await waitFor(() => expect(banners()).toContain('GET_BRANCH_BY_ID_ERROR'));
  await screen.findByText('Corner Coffee');

  fireEvent.click(screen.getByRole('button', { name: 'CANCEL_FILTER' }));
  await screen.findByText('The Terrace');

  // What failed of an earlier search closes no later one.
  backend().desk.faults.length = 0;
  open('restaurantsList', { id: 1, isSearching: true });
  await screen.findByText('The Terrace');
  fail('/branches/1/restaurants');
  open('imageView');
  act(() => navigationStore.back());
  await waitFor(() => expect(restaurantStore.filteredState).toBe(LoadingState.ERROR));
  open('restaurantsList', { id: 2, isSearching: true });
  await screen.findByText('Corner Coffee');

  open('restaurantsList', { id: 1, isSearching: true });
  await waitFor(() => expect(inFront()[0]).toBe('main'));
  expect(banners()).toContain('GET_BRANCH_BY_ID_ERROR');
});

test('a member chooses another branch, and only from the settings in front does it lead on', async () => {
  await signIn(backend());
  open('clubCapacityScreen');
  fireEvent.click(await screen.findByRole('button', { name: 'SETTINGS' }));
  const field = await screen.findByRole('button', { name: /CLUBS_OCCUPANCY_CHOOSE_CLUB/ });
  const save = screen.getByRole('button', { name: 'CLUBS_OCCUPANCY_SAVE' });
  expect(save.getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(field);
  fireEvent.click(await screen.findByRole('radio', { name: 'Tavrosa Alexandria' }));

  fail('/users/me', { times: 1 });
  fireEvent.click(screen.getByRole('button', { name: 'CLUBS_OCCUPANCY_SAVE' }));
  await waitFor(() => expect(banners()).toEqual(['Closed']));
  expect(inFront()[0]).toBe('clubCapacitySettingsScreen');

  const again = () => screen.getByRole('button', { name: 'CLUBS_OCCUPANCY_SAVE' });
  await waitFor(() => expect(again().getAttribute('aria-busy')).not.toBe('true'));
  // The choice holds with its name and figures, though the record doesn't come anew.
  backend().desk.faults.push({ path: '/users/me', method: 'GET', disconnect: true });
  fireEvent.click(again());
  await waitFor(() => expect(memberStore.user?.favoriteBranch?.tvkBranchId).toBe(0));
  await waitFor(() => expect(history()).toEqual(['main', 'clubCapacityScreen']));
  await waitFor(() => expect(clubsCapacityStore.userFavoriteBranch?.tvkBranchId).toBe(0));
  expect(screen.getAllByText('Tavrosa Alexandria')).toHaveLength(2);

  // Whoever leaves before the answer is told.
  fireEvent.click(screen.getByRole('button', { name: 'SETTINGS' }));
  await screen.findByRole('button', { name: 'CLUBS_OCCUPANCY_SAVE' });
  act(() => clubsCapacityStore.setSelectedFavoriteBranchId(clubsCapacityStore.branchCapacity[0]));
  fireEvent.click(again());
  act(() => navigationStore.back());
  await waitFor(() => expect(banners()).toEqual(['DATA_SAVED_SUCCESSFULLY']));
});

test('a branch that is saved while its member signs out sends the next one no news', async () => {
  await signIn(backend());
  open('clubCapacitySettingsScreen');
  await screen.findByRole('button', { name: 'CLUBS_OCCUPANCY_SAVE' });
  act(() => clubsCapacityStore.setSelectedFavoriteBranchId(clubsCapacityStore.branchCapacity[0]));
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('true');
  backend().desk.faults.push({ path: '/users/me', method: 'GET', delay: 300 });
  const from = recordedCalls('push').length;
  const asked = () =>
    backend()
      .desk.requests.filter(({ path }) => path === '/users/me')
      .map(({ method }) => method)
      .join();
  fireEvent.click(screen.getByRole('button', { name: 'CLUBS_OCCUPANCY_SAVE' }));
  // The choice is saved, and the member's record asked for anew.
  await waitFor(() => expect(asked()).toContain('PUT,GET'));
  await act(() => authStore.logout());
  await waitFor(() => expect(memberStore.isLoadingUpdateUserData).toBe(false));
  await act(() => new Promise(resolve => setTimeout(resolve, 400)));
  const joined = recordedCalls('push')
    .slice(from)
    .filter(({ call }) => call === 'subscribe');
  expect(joined).toEqual([]);
});

test('without any packages the wifi form is there all the same', async () => {
  fail('/wifi-packages');
  open('wifiServices');
  const next = await screen.findByRole('button', { name: 'WIFI_SERVICES_PAY_NOW' });
  expect(next.getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(screen.getByRole('radio', { name: 'WIFI_SERVICES_ANOTHER_NUMBER' }));
  const field = screen.getByRole('textbox');
  for (const [typed, isDisabled] of [
    ['1001234567', 'true'],
    ['01001234567', null],
  ] as const) {
    fireEvent.change(field, { target: { value: typed } });
    expect(next.getAttribute('aria-disabled')).toBe(isDisabled);
  }
  fireEvent.click(next);
  await waitFor(() =>
    expect(inFront()).toEqual([
      'wifiPackageListScreen',
      { mobileNumber: '01001234567', selectedMethod: 'Other Number' },
    ]),
  );
});

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { resending } from '@/core/api/mainClient';
import { notificationBannerStore } from '@/core/banner';
import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { routeTable } from '@/core/services';
import { TABS } from '@/core/tabs';
import { storage } from '@/platform/storage';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';
import { standInNavigator } from '~backend/testing/navigator';

import { changePassword, signInAnew } from '../password/changePassword';
import { signIn } from './signIn';

jest.mock('@/platform/pictures', () => ({}));

const backend = testBackend();
account.start?.();
resending.pause = 1;

routeTable.fill({ getScreenCountries: () => [], openFromOutside: navigationStore.openRoute });

/** The moves that the navigator was asked for: the route, its parameters, the tab in front. */
let moves: unknown[][];
let place: string;
beforeEach(async () => {
  await authStore.logout();
  await storage.clear();
  navigationStore.resetRedirectRoute();
  navigationStore.resetRedirectParams();
  moves = [];
  place = 'login';
  const dispatch = ({ payload }: { payload: Record<string, never> }) => {
    const { name, params, state } = payload.name ? payload : payload.routes[0];
    moves.push([name, params, state?.['routes'][0]['name']].filter(Boolean));
  };
  navigationStore.tabs = [TABS.HOME, TABS.kenyaPointsMain];
  standInNavigator({
    getCurrentRoute: () => ({ key: place, name: place }),
    addListener: (_event: 'state', listener: () => void) => {
      queueMicrotask(listener);
      return () => {};
    },
    dispatch,
  });
});

const member = (membershipNumber: string) => ({
  membershipNumber,
  sequenceNumber: '1',
  password: PASSWORD,
});

test.each([
  [Countries.EGYPT, '1001', '1001_1', '/auth/login'],
  [Countries.MAURITIUS, '3001', 'TVQ3001_1', '/auth/login'],
  [Countries.KENYA, '2001', 'KEN2001_1', '/auth/login-kenya'],
])('signs in to %s', async (country, number, membershipId, path) => {
  await storage.setItem('kenyaUser', 'true');
  await signIn(member(number), country, {});

  const request = backend().desk.requests.find(seen => seen.path === path);
  expect(request?.body).toEqual({ membershipId, password: PASSWORD });
  expect(await storage.getItem('memberShipID')).toBe(
    country === Countries.KENYA ? null : `${number}_1`,
  );
  expect(await storage.getItem('kenyaUser')).toBeNull();
  expect(moves).toEqual([['main']]);
});

test('goes on to the screen that asked for a member, with the home beneath', async () => {
  navigationStore.setRedirectRoute('clubs', { from: 'saved', branch: 2 });
  await signIn(member('1001'), Countries.EGYPT, { from: 'link', id: 7 });
  expect(moves).toEqual([['main'], ['clubs', { from: 'saved', branch: 2, id: 7 }]]);
  expect(navigationStore.redirectRouteAfterSuccess).toBeUndefined();
});

test('a refused sign-in moves nowhere', async () => {
  const wrong = { ...member('1001'), password: 'wrong-password' };
  await expect(signIn(wrong, Countries.EGYPT, {})).rejects.toBeTruthy();
  expect(moves).toEqual([]);
});

test.each([
  ['newsList', [], 'HEADER_WELCOME_MESSAGE'],
  // Whoever has gone one step back still wants to get in.
  ['welcomeScreen', [['main'], ['clubs', {}]], undefined],
])('a late answer finds somebody at %s, and moves to %j', async (opened, expected, greeting) => {
  notificationBannerStore.notificationBannerQueue = [];
  navigationStore.setRedirectRoute('clubs');
  const answer = signIn(member('1001'), Countries.EGYPT, {});
  place = opened;
  await answer;
  expect(moves).toEqual(expected);
  expect(notificationBannerStore.currentBanner?.text).toBe(greeting);
  expect(navigationStore.redirectRouteAfterSuccess).toBeUndefined();
});

const NEW = { oldPassword: PASSWORD, newPassword: 'Fresh1234' };

test('a forced change in Kenya ends on the points tab', async () => {
  Object.assign(backend().club.person('KEN2001_1')!, { mustChangePassword: true });
  await signIn(member('2001'), Countries.KENYA, {});
  expect(moves).toEqual([['changePassword']]);
  place = 'changePassword';
  expect(await storage.getItem('changePassword')).toBe('false');

  const setCountry = jest.fn();
  const road = { country: Countries.KENYA, setCountry };
  expect(await changePassword(NEW, road)).toBe(true);
  await signInAnew(NEW.newPassword, road);
  expect(moves.at(-1)).toEqual(['main', 'kenyaPointsMain']);
  expect(await storage.getItem('changePassword')).toBe('true');
  expect(setCountry).not.toHaveBeenCalled();
});

test('a phone whose storage is full keeps nobody from a forced change', async () => {
  Object.assign(backend().club.person('KEN2001_1')!, { mustChangePassword: true });
  const full = () => Promise.reject(new Error('Full'));
  const writes = (['setItem', 'multiSet'] as const).map(write =>
    jest.spyOn(storage, write).mockImplementation(full),
  );
  jest.spyOn(console, 'warn').mockImplementation();
  await signIn(member('2001'), Countries.KENYA, {});
  expect(moves).toEqual([['changePassword']]);
  const road = { country: Countries.KENYA, setCountry: jest.fn() };
  expect(await changePassword(NEW, road)).toBe(true);
  for (const write of writes) write.mockRestore();
});

test('the app follows an account to its country', async () => {
  await signIn(member('1001'), Countries.EGYPT, {});
  moves = [];
  const setCountry = jest.fn();
  const road = { country: Countries.MAURITIUS, setCountry };
  await changePassword(NEW, road);
  await signInAnew(NEW.newPassword, road);
  expect(setCountry).toHaveBeenCalledWith(Countries.EGYPT);
  expect(moves).toEqual([]);
});

test('a refused change, or one for nobody, changes nothing', async () => {
  const place = { country: Countries.KENYA, setCountry: jest.fn() };
  expect(await changePassword(NEW, place)).toBe(false);
  expect(backend().desk.requests).toEqual([]);

  const recovery = { ...place, membershipId: 'KEN2001_1' };
  expect(await changePassword({ ...NEW, oldPassword: '000000' }, recovery)).toBe(false);

  await signIn(member('1001'), Countries.EGYPT, {});
  moves = [];
  const body = { error: true, message: 'Too often' };
  backend().desk.faults.push({ path: '/auth/changePassword', status: 200, body });
  expect(await changePassword(NEW, { ...place, country: Countries.EGYPT })).toBe(false);
  expect(notificationBannerStore.currentBanner?.text).toBe('Too often');

  expect(moves).toEqual([]);
  expect(await storage.getItem('changePassword')).toBeNull();
});

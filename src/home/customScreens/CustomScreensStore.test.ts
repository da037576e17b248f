import { waitFor } from '@testing-library/react';

import { account } from '@/account';
import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { logout } from '@/account/signIn/logout';
import { Countries } from '@/core/enums';
import { storage } from '@/platform/storage';
import { testBackend } from '~backend/testing';

import { currentAudience, fetchHomeScreen, homeScreenOf } from '../audience';
import { widgetsOf } from './customScreen';
import { customScreens, customScreensRecord, outdateScreens, Status } from './CustomScreensStore';

const backend = testBackend();
account.start?.();

const lastScreen = () => backend().desk.requests.at(-1)?.path.split('/').at(-1);
const { EGYPT, KENYA, MAURITIUS } = Countries;

beforeEach(() => {
  memberStore.isLoggedIn = false;
  leadStore.accessToken = '';
});

test.each([
  ['member', EGYPT, 'HOME_SCREEN_MEMBER'],
  ['member', KENYA, 'KEN_HOME_SCREEN_MEMBER'],
  ['member', MAURITIUS, 'MAURITIUS_CUSTOM_SCREEN_MEMBERS'],
  ['lead', EGYPT, 'LEAD_CUSTOM_SCREEN'],
  ['lead', KENYA, 'LEAD_CUSTOM_SCREEN'],
  ['guest', EGYPT, 'HOME_SCREEN_NON_MEMBER'],
  ['guest', KENYA, 'KEN_HOME_SCREEN_NON_MEMBER'],
  ['guest', MAURITIUS, 'MAURITIUS_CUSTOM_SCREEN_NONMEMBERS'],
])('the home of a %s in %s is %s', async (who, country, name) => {
  if (who === 'member')
    await memberStore.setTokens(backend().club.signIn(backend().club.people[0]));
  if (who !== 'guest') leadStore.accessToken = 'token';

  await fetchHomeScreen(country);
  expect(lastScreen()).toBe(name);
  expect(widgetsOf(homeScreenOf(currentAudience(), true)).length).toBeGreaterThan(5);
});

test('a screen stays on the phone, and a failed fetch leaves it there', async () => {
  await storage.clear();
  await customScreensRecord.restore();
  await customScreens.getOfflineNonMembersScreen();
  const fetched = customScreens.offlineNonMembersScreen;
  expect(customScreens.requestStatus).toBe(Status.SUCCESS);

  backend().desk.faults.push({ path: '/custom-screens', status: 400 });
  await customScreens.getOfflineNonMembersScreen();
  expect(customScreens.requestStatus).toBe(Status.ERROR);

  customScreens.offlineNonMembersScreen = {};
  await storage.setItem(
    'customScreenStore',
    JSON.stringify({ offlineNonMembersScreen: fetched, customScreen: {}, requestStatus: 1 }),
  );
  await customScreensRecord.read();
  expect(customScreens.offlineNonMembersScreen).toEqual(fetched);
  expect(customScreens.requestStatus).toBe(Status.ERROR);
});

test('an answer without a screen draws as an empty one', async () => {
  backend().desk.faults.push({ path: '/custom-screens', status: 200, body: {} });
  await customScreens.getHomeNonMembersScreen(EGYPT);
  expect(customScreens.requestStatus).toBe(Status.SUCCESS);
  expect(widgetsOf(customScreens.homeNonMembersScreen)).toEqual([]);
});

test('what isn’t a screen leaves the last one on the phone', async () => {
  await customScreens.getOfflineNonMembersScreen();
  const held = customScreens.offlineNonMembersScreen;
  expect(widgetsOf(held).length).toBeGreaterThan(0);
  for (const odd of [{ text: 'Back soon' }, { body: [] }, { body: { data: 'Back soon' } }]) {
    backend().desk.faults.push({ path: '/custom-screens', status: 200, ...odd });
    expect(await customScreens.getOfflineNonMembersScreen()).toBe(false);
    expect(customScreens.offlineNonMembersScreen).toBe(held);
  }
});

test('the newest home stays, though the answer to an earlier question comes after it', async () => {
  await customScreens.getHomeNonMembersScreen(EGYPT);
  const newest = customScreens.homeNonMembersScreen;
  const { faults, requests } = backend().desk;
  const body = { data: { widgetInstances: [] } };
  faults.push({ path: '/custom-screens', status: 200, body, delay: 100, times: 1 });
  const { length } = requests;
  const early = customScreens.getHomeNonMembersScreen(EGYPT);
  await waitFor(() => expect(requests.length).toBeGreaterThan(length), { interval: 5 });
  await customScreens.getHomeNonMembersScreen(EGYPT);
  await early;
  expect(customScreens.homeNonMembersScreen).toEqual(newest);
});

test('the next member finds nothing of the last one’s home, however late it comes', async () => {
  await memberStore.setTokens(backend().club.signIn(backend().club.people[0]));
  await customScreens.getHomeMembersScreen(EGYPT);
  await outdateScreens();
  await customScreens.getHomeMembersScreen(EGYPT);
  const late = customScreens.getHomeMembersScreen(EGYPT);
  await logout();
  expect([customScreens.homeMembersScreen, customScreens.formerScreens]).toEqual([{}, {}]);
  expect(await late).toBe(false);
  expect(customScreens.homeMembersScreen).toEqual({});
});

test('after a move an old home shows only when the new one can’t be had', async () => {
  await customScreensRecord.restore();
  await customScreens.getHomeMembersScreen(EGYPT);
  const widgets = () => widgetsOf(homeScreenOf(currentAudience(), true));
  await fetchHomeScreen(EGYPT);
  const old = widgets();
  await outdateScreens();
  // The restart that follows finds it on the phone.
  expect(await storage.getItem('customScreenStore')).toContain('"homeMembersScreen":{}');
  expect(widgets()).toEqual([]);

  backend().desk.faults.push({ path: '/custom-screens', status: 400 });
  await fetchHomeScreen(KENYA);
  expect(widgets()).toEqual(old);
  expect(widgetsOf(customScreens.homeMembersScreen)).toEqual([]);
});

import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { leadStore } from '@/account/leads/LeadStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { CODE, PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { WOFReasons } from './WheelOfFortuneTypes';
import { wheelStore, WheelStore } from './WheelStore';

const backend = testBackend();
account.start?.();

const signIn = (membershipId: string) => authStore.login({ membershipId, password: PASSWORD });
const asked = (path: string) => backend().desk.requests.filter(seen => seen.path === path);

beforeEach(async () => {
  await authStore.logout();
  await leadStore.handleUnauthorized(false);
});

test('a late answer of the visit before takes nobody’s prize away', async () => {
  await signIn('1001_1');
  const path = '/wheel/users/501/prizes';
  backend().desk.faults.push({ path, delay: 300, times: 1 });
  const late = wheelStore.getUserWinningPrize(1);
  await waitFor(() => expect(asked(path)).toHaveLength(1));
  await wheelStore.getUserWinningPrize(1);
  await wheelStore.setWinner(1);
  const won = wheelStore.userPrize;
  await late;
  expect(won?.prizeId).toBeGreaterThan(0);
  expect(wheelStore.userPrize).toEqual(won);
});

test('nobody is congratulated on a prize that the club doesn’t name', async () => {
  await signIn('1001_1');
  backend().desk.faults.push({ path: '/winners', status: 200, body: { data: null } });
  await expect(wheelStore.setWinner(1)).rejects.toBeDefined();
  expect(wheelStore.userPrize).toBeUndefined();
});

test('the next member neither finds the prize nor gets it late', async () => {
  await signIn('1001_1');
  await wheelStore.setWinner(2);
  await wheelStore.redeemWifi(2, '0100');
  const path = '/wheel/users/501/prizes';
  backend().desk.faults.push({ path, delay: 300 });
  const late = wheelStore.getUserWinningPrize(2).catch(() => {});
  await waitFor(() => expect(asked(path)).toHaveLength(1));
  await authStore.logout();
  await signIn('1002_1');
  wheelStore.setEventId(2);
  await late;
  expect(wheelStore).toMatchObject({ userPrize: undefined, hasRedeemedWifiPackage: false });
});

test('a package that was used is still used after a restart', async () => {
  await signIn('1001_1');
  await wheelStore.setWinner(2);
  for (const isUsed of [false, true]) {
    const restarted = new WheelStore();
    await restarted.getUserWinningPrize(2);
    await restarted.getEvent(2).catch(() => {});
    expect(restarted.hasRedeemedWifiPackage).toBe(isUsed);
    if (!isUsed) await restarted.redeemWifi(2, '0100');
  }
});

test('a refusal of one event is forgotten when the next one begins to load', async () => {
  await signIn('1004_1');
  await expect(wheelStore.getEvent(1)).rejects.toBeDefined();
  expect(wheelStore.errorReason).toBe(WOFReasons.hasRenewals);
  backend().desk.faults.push({ path: '/wheel/users', status: 400 });
  await expect(wheelStore.getUserWinningPrize(1)).rejects.toBeDefined();
  expect(wheelStore).toMatchObject({ errorReason: null, isLoadingRenewalState: false });
});

test('a lead spins once, and not at all while the club’s record of the lead is missing', async () => {
  await leadStore.login('01000000001', 'Mona');
  await leadStore.verifyPhone('01000000001', 'Mona', CODE.slice(0, 4));
  await wheelStore.getUserWinningPrize(7);
  expect(wheelStore.userCanSpin).toBe(true);

  // A hotspot may answer in the club's place.
  backend().desk.faults.push({ path: '/lead-wheel-prize', status: 200, text: 'Sign in', times: 1 });
  await expect(wheelStore.setWinner(7)).rejects.toBeDefined();

  leadStore.leadDetails = null;
  backend().desk.faults.push({ path: '/leads/me', status: 400 });
  await expect(wheelStore.getUserWinningPrize(7)).rejects.toBeDefined();
  backend().desk.clear();

  await wheelStore.setWinner(7);
  const won = wheelStore.userPrize;
  expect(won?.prizeId).toBeGreaterThan(0);
  await expect(wheelStore.setWinner(7)).rejects.toBeDefined();
  expect(wheelStore.userPrize).toEqual(won);
});

test('a lead whose session has ended isn’t told to spin later', async () => {
  await leadStore.login('01000000001', 'Mona');
  await leadStore.verifyPhone('01000000001', 'Mona', CODE.slice(0, 4));
  notificationBannerStore.notificationBannerQueue = [];
  backend().club.expireTokens('lead');
  await leadStore.spinTheWheel(1);
  const banners = notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
  expect(banners).toEqual(['TOKEN_SESSION_EXPIRED']);
});

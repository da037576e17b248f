import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { trips } from '@/trips';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { RequestStatus } from './kenyaPoints';
import { kenyaPointsStore as store } from './KenyaPointsStore';

const backend = testBackend();
account.start?.();
trips.start?.();

const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const statusOf = (id: number) =>
  store.redemptionRequests?.find(request => request.redemptionRequestId === id)
    ?.redemptionRequestStatusId;

beforeEach(async () => {
  await authStore.logout();
  notificationBannerStore.notificationBannerQueue = [];
  await authStore.login({ membershipId: 'KEN2001_1', password: PASSWORD });
  await Promise.all([store.getWalletSummary(), store.getRedemptionRequests()]);
});

test('an approved request takes its points, once', async () => {
  expect(store.walletSummary).toMatchObject({ pointBalance: 1_490, pointExpiryValue: 640 });
  await store.updateRedemptionRequests(31, RequestStatus.APPROVED);
  expect(statusOf(31)).toBe(RequestStatus.APPROVED);
  expect(store.walletSummary).toMatchObject({ pointBalance: 1_010, pointExpiryValue: 160 });
  await store.updateRedemptionRequests(31, RequestStatus.REJECTED);
  expect(banners()).toEqual(['This request has been answered already.']);
  expect(store.walletSummary?.pointBalance).toBe(1_010);
});

test('a rejected request costs nothing', async () => {
  await store.updateRedemptionRequests(30, RequestStatus.REJECTED);
  expect(statusOf(30)).toBe(RequestStatus.REJECTED);
  expect(store.walletSummary?.pointBalance).toBe(1_490);
});

test('a refusal that the travel client settles is told too', async () => {
  const body = { code: 500, message: 'The club is closed' };
  backend().desk.faults.push({ path: '/UpdateRedemptionRequests', status: 500, body });
  await store.updateRedemptionRequests(31, RequestStatus.APPROVED);
  expect(banners()).toEqual(['The club is closed']);
  expect(statusOf(31)).toBe(RequestStatus.PENDING);
});

test.each([{ text: '' }, { status: 404 }])('%j means a wallet without points', async fault => {
  backend().desk.faults.push({ path: '/Points/', ...fault });
  await Promise.all([store.getWalletSummary(), store.getRedemptionRequests()]);
  expect(store).toMatchObject({
    walletSummary: {},
    walletSummaryState: LoadingState.SUCCESS,
    redemptionRequests: [],
    redemptionRequestsState: LoadingState.SUCCESS,
  });
});

test('a refusal leaves what was there', async () => {
  backend().desk.faults.push({ path: '/Points/', times: 2, status: 400 });
  await Promise.all([store.getWalletSummary(), store.getRedemptionRequests()]);
  expect(store).toMatchObject({
    walletSummary: { pointBalance: 1_490 },
    walletSummaryState: LoadingState.ERROR,
    redemptionRequestsState: LoadingState.ERROR,
  });
  expect(store.redemptionRequests).toHaveLength(4);
  expect(banners()).toEqual([]);
});

test('no log tells the token or a one-time code', async () => {
  const log = jest.spyOn(console, 'debug').mockImplementation(() => {});
  backend().desk.faults.push({ path: '/Points/', status: 400, times: 2 });
  await store.isValidCustomer('KEN2001_1', '987654');
  await store.getWalletSummary();
  const told = JSON.stringify(log.mock.calls);
  log.mockRestore();
  expect(told).toContain('Made to fail');
  expect(told).not.toMatch(/987654|Bearer|access-/);
});

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationStore } from '@/home/notifications/NotificationStore';
import { recordedCalls } from '@/platform/twin';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { facilities } from '..';
import { clubsCapacityStore, type BranchOccupancy } from './ClubsCapacity';

const backend = testBackend();
account.start?.();
facilities.start?.();

const row = (changes: object) => ({ branchId: 1, title: '', tvkBranchId: 3, ...changes });
const answer = (...data: object[]) => {
  backend().desk.faults = [{ path: '/branches/occupancy-rates', status: 200, body: { data } }];
  return clubsCapacityStore.getAllBranches();
};

test.each([
  [80, false, 'HIGH'],
  [75, false, 'HIGH'],
  [74.9, true, 'MEDIUM'],
  [65.5, false, 'MEDIUM'],
  [65, false, 'LOW'],
  [0, false, undefined],
  [null, false, undefined],
])('a favourite branch at %s, closed: %s', async (occupancyRate, closed, level) => {
  memberStore.user = { favoriteBranch: { tvkBranchId: 3 } };
  await answer(row({ tvkBranchId: 0, occupancyRate: 10 }), row({ occupancyRate, closed }));
  expect(clubsCapacityStore.branchCapacity).toHaveLength(occupancyRate === null ? 1 : 2);
  const { percentage, text, closed: isClosed } = clubsCapacityStore.getOccupancyData('full');
  expect(percentage).toBe(level && occupancyRate);
  expect(text).toBe(level && `CLUBS_OCCUPANCY_LEVEL_${level}`);
  expect(isClosed).toBe(closed);
});

test('branch number 0 is a branch, and somebody without a favourite has none', async () => {
  memberStore.user = { favoriteBranch: { tvkBranchId: 0 } };
  await answer(row({ occupancyRate: 10 }), row({ tvkBranchId: 0, occupancyRate: 20 }));
  expect(clubsCapacityStore.userFavoriteBranch?.occupancyRate).toBe(20);
  memberStore.user = {};
  expect(clubsCapacityStore.userFavoriteBranch).toBeUndefined();
});

test('a failure changes nothing and says nothing', async () => {
  await answer(row({ occupancyRate: 10 }));
  backend().desk.faults = [{ path: '/branches/occupancy-rates', status: 404 }];
  const loading = clubsCapacityStore.getAllBranches();
  expect(clubsCapacityStore.isLoadingBranches).toBe(false);
  await loading;
  expect(clubsCapacityStore.branchCapacity).toHaveLength(1);
});

/** What the push service was told since. */
const topics = (from: number) => {
  const calls = recordedCalls('push').slice(from);
  const of = (name: string) =>
    calls.filter(({ call }) => call === name).flatMap(({ args }) => args as string[]);
  return { joined: of('subscribe'), left: of('unsubscribe') };
};

test.each([
  [3, true, ['FAVORITE_BRANCH_ZAMALEK']],
  [0, true, ['FAVORITE_BRANCH_ALEXANDRIA']],
  [3, false, []],
  [8, true, []],
  [undefined, false, []],
])('the phone hears of branch %s, wanted: %s', async (branch, isEnabled, joined) => {
  const from = recordedCalls('push').length;
  await clubsCapacityStore.subscribeToBranchTopic(branch, isEnabled);
  expect(topics(from).joined).toEqual(joined);
  expect(topics(from).left).toHaveLength(9 - joined.length);
});

test('every home joins the news of the member’s branch anew', async () => {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  const from = recordedCalls('push').length;
  notificationStore.subscribeInCountry('EG');
  expect(topics(from).joined).toContain('FAVORITE_BRANCH_ZAMALEK');
});

test('a sign-out leaves neither the branch nor its news', async () => {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  await clubsCapacityStore.getAllBranches();
  expect(clubsCapacityStore.getOccupancyData('full').percentage).toBe(38);
  clubsCapacityStore.setSelectedFavoriteBranchId({} as BranchOccupancy);
  const from = recordedCalls('push').length;
  const late = clubsCapacityStore.getAllBranches();
  await authStore.logout();
  await late;
  expect(clubsCapacityStore).toMatchObject({
    userFavoriteBranch: undefined,
    selectedFavoriteBranch: undefined,
  });
  expect(topics(from).left).toContain('FAVORITE_BRANCH_ZAMALEK');
});

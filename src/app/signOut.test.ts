import { waitFor } from '@testing-library/dom';

import { academyStore } from '@/academies/stores/AcademyStore';
import { srsStore } from '@/academies/stores/SRSstore';
import { loadFamily } from '@/account/familyNumbers';
import { authStore } from '@/account/stores/AuthStore';
import { memberDataStore } from '@/account/stores/MemberDataStore';
import { memberStore } from '@/account/stores/MemberStore';
import { notificationBannerStore } from '@/core/banner';
import { branchStore } from '@/facilities/stores/BranchStore';
import { notificationStore } from '@/home/notifications/NotificationStore';
import { velkoraFamilyStore } from '@/loyalty/stores/VelkoraFamilyStore';
import { velkoraStore } from '@/loyalty/stores/VelkoraStore';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { areas } from './areas';

const backend = testBackend();
for (const area of areas) area.start?.();

/** Everything that the app loads for a member, all at once. */
const loadAll = () =>
  Promise.allSettled([
    memberStore.getCurrentUser(),
    memberStore.getUserAddresses(),
    loadFamily(),
    branchStore.getBranchName('1001_1'),
    notificationStore.notifications.initialLoad(),
    notificationStore.getFeaturedNotifications(),
    velkoraStore.getVelkoraUserData(),
    velkoraFamilyStore.getVelkoraFamilyMembersWithRequests(),
    academyStore.getAcademiesSubscription(),
    srsStore.players.getSportsFamilyMembers('1001_1'),
  ]);

const stores = {
  academyStore,
  authStore,
  branchStore,
  memberDataStore,
  memberStore,
  notificationStore,
  srsStore,
  velkoraFamilyStore,
  velkoraStore,
};

/** The stores that hold the family's name or membership. */
const storesWithTraces = () =>
  Object.entries(stores)
    .filter(([, store]) => /Mansour|"1001["_]/.test(JSON.stringify(store)))
    .map(([name]) => name);

test('no store keeps anything of a member who signs out, not even what comes late', async () => {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  await loadAll();
  expect(storesWithTraces()).toHaveLength(6);

  backend().desk.clear();
  // The family's list comes at once, so that the ERP is asked too.
  backend().desk.faults.push({ path: '/users/me/members' }, { delay: 200 });
  const late = loadAll();
  await waitFor(() => expect(backend().desk.requests.at(-1)?.path).toContain('/C4CIntegration'));
  await authStore.logout();
  expect(storesWithTraces()).toEqual([]);
  await late;
  expect(storesWithTraces()).toEqual([]);
  expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
});

test('nor of one whom the next member replaces', async () => {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  await loadAll();
  await authStore.login({ membershipId: '1004_1', password: PASSWORD });
  expect(storesWithTraces()).toEqual([]);
  expect(memberStore.user?.firstName).toBe('Nadia');
});

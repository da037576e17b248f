import { account } from '@/account';
import { authStore } from '@/account/stores/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { storage } from '@/platform/storage';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { facilities } from '..';
import { branchStore } from './BranchStore';

const backend = testBackend();
account.start?.();
facilities.start?.();

const titles = () => branchStore.allBranchesList.map(({ title }) => title);

test('lists the branches of the chosen country, and keeps them when the server fails', async () => {
  await storage.setItem('country', 'KE');
  await branchStore.getAllBranches();
  expect(titles()).toEqual(['Tavrosa Nairobi']);

  await storage.setItem('country', 'EG');
  backend().desk.faults.push({ path: '/branches', status: 500, body: { message: 'Closed' } });
  await branchStore.getAllBranches();
  expect(titles()).toEqual(['Tavrosa Nairobi']);
  expect(branchStore.isLoading).toBe(false);
  expect(notificationBannerStore.currentBanner?.text).toBe('Closed');
});

test('the branch of a member’s card is not shown to the next member', async () => {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  const load = () =>
    Promise.all([
      branchStore.getBranchName('1001_1'),
      branchStore.getCardBranchNameByMembershipID('1001_1'),
    ]);
  await load();
  expect(branchStore.cardBranch).toBe('Tavrosa Zamalek');
  expect(branchStore.cardBranchMessage).toContain('Tavrosa Zamalek');
  const late = load();
  await authStore.logout();
  await late;
  expect(branchStore.cardBranch).toBe('');
  expect(branchStore.cardBranchMessage).toBe('');
});

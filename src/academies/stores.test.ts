import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { notificationBannerStore } from '@/core/banner';
import { testBackend } from '~backend/testing';
import { signIn } from '~backend/testing/screens';

import { academyStore } from './AcademyStore';
import { srsStore } from './SRSstore';

const backend = testBackend();
account.start?.();

beforeEach(() => signIn(backend()));
afterEach(() => authStore.logout());

test('a subscription is chosen step by step, and shows among the family’s', async () => {
  const { picker } = academyStore;
  await picker.getBranches();
  await picker.branchSelect(1);
  await picker.getLevels(1, 101);
  await picker.levelSelect(1, 101, 1);
  expect([picker.sportsList, picker.levelsList, picker.agesList].map(list => list.length)).toEqual([
    8, 3, 3,
  ]);
  backend().desk.faults.push({ path: '/branches', delay: 100, times: 1 });
  const late = picker.getBranches();
  await picker.branchSelect(2);
  await late;
  expect(picker.sportsList).toHaveLength(6);

  const request = {
    familyMemberMembershipId: '1001_4',
    branchId: 1,
    academyId: 2,
    levelId: 1,
    ageBracketId: 1,
  };
  backend().desk.faults.push({ path: '/subscriptions', method: 'POST', status: 500, times: 1 });
  picker.modalState(true);
  await picker.subscribeToAcademy(request);
  expect([picker.modalVisibality, academyStore.subScribedAcademies]).toEqual([false, []]);
  expect(notificationBannerStore.currentBanner?.text).toBe('Made to fail');
  notificationBannerStore.shift();
  await picker.subscribeToAcademy(request);
  expect(academyStore.subScribedAcademies).toHaveLength(4);
});

test('the sports server’s academies of a player, and the page of one', async () => {
  const { memberAcademies } = srsStore;
  await memberAcademies.getAcademies(70_504);
  expect(memberAcademies.academies).toContainEqual(expect.objectContaining({ academyId: 4 }));
  await memberAcademies.getAcademyById(4);
  expect(memberAcademies.selectedAcademy).toMatchObject({ id: 4, title: 'Gymnastics' });
  expect(memberAcademies.selectedAcademyCategoryIds).toEqual([4]);

  backend().desk.faults.push({ path: '/sport-groups', status: 404, body: { message: 'Closed' } });
  await memberAcademies.getBranchesSports(1);
  expect(notificationBannerStore.currentBanner?.text).toBe('Closed');
});

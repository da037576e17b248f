import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { Countries, Languages } from '@/core/enums';
import { home } from '@/home';
import { startWithHome } from '@/home/firstShowing';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { signOut } from './signOut';

jest.mock('@/platform/pictures', () => ({}));

testBackend();
account.start?.();
home.start?.();

test('a phone that signs out without internet is forgotten later, and keeps nothing else', async () => {
  await storage.setItem('country', Countries.EGYPT);
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  const deleteToken = jest.spyOn(push, 'deleteToken').mockRejectedValueOnce(new Error('Offline'));
  await signOut();
  expect(await storage.getAllKeys()).toEqual(['country', 'isPhoneKnown']);

  for (const calls of [2, 2]) {
    await startWithHome(Countries.EGYPT, Languages.EN);
    expect(deleteToken).toHaveBeenCalledTimes(calls);
  }
});

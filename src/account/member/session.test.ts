import { waitFor } from '@testing-library/dom';

import { Connections } from '@/core/api/connections';
import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { fieldsOf } from '@/core/keptAnswers';
import { navigationStore } from '@/core/navigation';
import { patience } from '@/core/patience';
import { signedOut } from '@/core/session';
import { translate } from '@/core/texts';
import { uiStore } from '@/core/uiStore';
import { storage } from '@/platform/storage';
import { CODE, PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { account } from '..';
import { authStore } from '../signIn/AuthStore';
import { leadStore } from '../leads/LeadStore';
import { MemberSession } from './MemberSession';
import { memberStore } from './MemberStore';

// There is no canvas here to draw a picture anew on.
jest.mock('@/platform/pictures', () => ({ compressImage: async () => 'AAAA' }));

const backend = testBackend();
account.start?.();

const sessionOf = (store: MemberSession) =>
  Object.fromEntries(fieldsOf(new MemberSession()).map(field => [field, store[field]]));
const signIn = (membershipId: string) => authStore.login({ membershipId, password: PASSWORD });
const requests = (path: string, method = 'GET') =>
  backend().desk.requests.filter(seen => seen.path.endsWith(path) && seen.method === method);
const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);

/** Puts a navigator under the store and tells which screens it is sent to. */
function navigator(name = 'main') {
  const moves: string[] = [];
  const dispatch = ({ payload }: { payload: { name?: string; routes?: { name: string }[] } }) =>
    moves.push(payload.name ?? payload.routes?.[0].name ?? '');
  navigationStore.setRef({
    isReady: () => true,
    getRootState: () => ({ routes: [{ name }] }),
    dispatch,
  } as never);
  return { moves };
}

beforeEach(async () => {
  navigationStore.setRef(null);
  await authStore.logout();
  await storage.clear();
  notificationBannerStore.notificationBannerQueue = [];
  memberStore.localLanguage = 'en';
});

test('nothing of a member is left for the next one', async () => {
  await signIn('1001_1');
  await memberStore.services.getMemberFamily();
  await memberStore.addresses.getUserAddresses();
  await storage.setItem('memberShipID', '1001_1');
  expect(memberStore.user?.firstName).toBe('Karim');
  expect(memberStore.services.familyMembers).toHaveLength(2);
  expect(memberStore.addresses.userAddresses).not.toEqual([]);
  expect(await storage.getItem('membership_id')).toBe('1001_1');

  await authStore.logout();
  expect(sessionOf(memberStore)).toEqual({
    ...sessionOf(new MemberSession()),
    user: undefined,
    localLanguage: 'en',
    signOuts: expect.any(Number),
  });
  expect(memberStore.addresses.userAddresses).toEqual([]);
  expect(await storage.getAllKeys()).toEqual([]);
  await Connections.tavrosaAxios.httpGet('/staticText');
  expect(backend().desk.requests.at(-1)?.headers.authorization).toBeUndefined();

  await authStore.kenyalogin({ membershipId: 'KEN2001_1', password: PASSWORD });
  expect(memberStore.user).toMatchObject({ firstName: 'Wanjiru', membershipNumber: 'KEN2001' });
  expect(authStore.userCountry).toBe('KE');
  expect(memberStore.services.familyMembers).toEqual([]);
});

test('a member whose tokens didn’t come with the phone’s backup leaves nothing to the next one', async () => {
  const forget = jest.fn();
  const stopListening = signedOut.listen(forget);
  for (const [membershipId, times] of [
    ['1001_1', 0],
    ['1001_2', 1],
  ] as const) {
    await storage.setItem('membership_id', '1001_1');
    await signIn(membershipId);
    expect(forget).toHaveBeenCalledTimes(times);
    expect(memberStore.membership_id).toBe(membershipId);
    await memberStore.endSession();
  }
  stopListening();
});

test('answers to requests begun before the sign-out are dropped', async () => {
  await signIn('1001_1');
  backend().desk.faults.push({ path: '/users/me', delay: 100, times: 2 });
  const late = [memberStore.getCurrentUser(), memberStore.services.getMemberFamily()];
  await authStore.logout();
  await signIn('1001_2');
  await Promise.all(late);
  expect(memberStore.user?.firstName).toBe('Salma');
  expect(memberStore.services.familyMembers).toEqual([]);
});

test('a step of the sign-out that fails keeps none of the others from running', async () => {
  await signIn('1001_1');
  const stopListening = signedOut.listen(() => {
    throw new Error('Broken');
  });
  const removal = jest.spyOn(storage, 'multiRemove').mockRejectedValue(new Error('Full'));
  const warnings = jest.spyOn(console, 'warn').mockImplementation();
  const { moves } = navigator();
  await authStore.logout();
  expect(memberStore.accessToken).toBeUndefined();
  expect(memberStore.user).toBeUndefined();
  expect(moves).toEqual(['welcomeScreen']);
  stopListening();
  removal.mockRestore();
  warnings.mockRestore();
});

test('the end of a session opens no way past the forced update', async () => {
  await signIn('1001_1');
  const { moves } = navigator('forceUpdateScreen');
  await authStore.logout();
  await leadStore.handleUnauthorized();
  expect(moves).toEqual([]);
});

describe('a sign-in', () => {
  test('of the same member ends nothing, and of another one everything', async () => {
    await signIn('1001_1');
    const ended = jest.fn();
    const stopListening = signedOut.listen(ended);
    await signIn('1001_1');
    expect(ended).not.toHaveBeenCalled();
    await signIn('1001_2');
    expect(ended).toHaveBeenCalledTimes(1);
    stopListening();
  });

  test('replaces both tokens at once', async () => {
    await signIn('1001_1');
    const { club } = backend();
    const tokens = club.signIn(club.person('1001_1')!);
    const taken = memberStore.setTokens(tokens);
    expect(memberStore).toMatchObject(tokens);
    await taken;
  });

  test('that is refused is tried once, though a member is signed in', async () => {
    await signIn('1001_1');
    await expect(authStore.login({ membershipId: '1001_1', password: 'x' })).rejects.toBeDefined();
    expect(requests('/auth/login', 'POST')).toHaveLength(2);
  });

  test('with a wrong password says so and asks for no new token', async () => {
    await expect(authStore.login({ membershipId: '1001_1', password: 'x' })).rejects.toBeDefined();
    expect(banners()).toEqual(['The membership number or the password is not right.']);
    expect(requests('/auth/refresh', 'POST')).toEqual([]);
    expect(authStore.loginLoading).toBe(false);
  });

  test.each([
    ['without a connection', { disconnect: true }, ['ERROR']],
    [
      'that brings no refresh token',
      { status: 200, body: { data: { accessToken: 'a' } } },
      ['ERROR'],
    ],
    ['that brings nothing', { status: 200, body: {} }, ['ERROR']],
  ])('%s fails', async (_case, fault, shown) => {
    backend().desk.faults.push({ path: '/auth/login', ...fault });
    await expect(signIn('1001_1')).rejects.toBeDefined();
    expect(memberStore.isLoggedIn).toBe(false);
    expect(banners()).toEqual(shown);
  });

  test('stands when only the record can not be loaded', async () => {
    backend().desk.faults.push({ path: '/users/me', disconnect: true });
    await signIn('1001_1');
    expect(memberStore.isLoggedIn).toBe(true);
  });

  test('fails when the record load signs the member out again', async () => {
    Object.assign(backend().club.person('1001_1')!, { mustUpdatePhoneNumber: true });
    await expect(signIn('1001_1')).rejects.toBeDefined();
    expect(memberStore.isLoggedIn).toBe(false);
  });

  test('fails when the member turns out to be suspended, and keeps the mark', async () => {
    backend().desk.faults.push({
      path: '/users/me',
      status: 403,
      body: { code: 'SUSPENDED', message: 'Suspended' },
    });
    await expect(signIn('1001_1')).rejects.toBeDefined();
    expect(await storage.getItem('isSuspended')).toBe('1');
  });
});

describe('the member record', () => {
  test('tells the server the language once, even when it keeps another', async () => {
    backend().desk.faults.push({ path: '/users/me', method: 'PUT', status: 200, body: {} });
    memberStore.localLanguage = 'ar';
    await signIn('1001_1');
    await memberStore.getCurrentUser();
    await new Promise(resolve => setTimeout(resolve, 200));
    expect(requests('/users/me', 'PUT').map(({ body }) => body)).toEqual([{ appLanguage: 'ar' }]);
  });

  test('is the one that was asked for last, whichever answer comes first', async () => {
    await signIn('1001_1');
    const body = { data: { membershipId: '1001_1', firstName: 'Before' } };
    backend().desk.faults.push({ path: '/users/me', status: 200, body, delay: 200, times: 1 });
    const { length } = requests('/users/me');
    const early = memberStore.getCurrentUser();
    // Of two requests on their way the second may arrive first.
    await waitFor(() => expect(requests('/users/me').length).toBeGreaterThan(length));
    await memberStore.getCurrentUser();
    await early;
    expect(memberStore.user?.firstName).toBe('Karim');
    expect(memberStore.isLoadingUserData).toBe(false);
  });

  test.each([
    ['full access', { accessLevel: 'full' }, false],
    ['days left', { accessLevel: 'limited', remainingDays: 3 }, false],
    ['no days left', { accessLevel: 'limited', remainingDays: 0 }, true],
  ])('with %s, asked for after a refusal, says whether that holds', async (_, access, isOver) => {
    await signIn('1001_1');
    const { localLanguage: appLanguage } = memberStore;
    const body = { data: { membershipId: '1001_1', appLanguage, ...access } };
    backend().desk.faults.push({ path: '/users/me', method: 'GET', status: 200, body });
    const early = memberStore.getCurrentUser();
    uiStore.setLimitedUserEndAccessProperty(true);
    await early;
    expect(uiStore.limitedUserEndAccess).toBe(true);
    await memberStore.getCurrentUser();
    expect(uiStore.limitedUserEndAccess).toBe(isOver);
  });

  test('gives way to no record that is nobody’s, nor are saved changes lost without a new one', async () => {
    await signIn('1001_1');
    expect(memberStore.user?.isEmailVerified).toBe(true);
    const { faults } = backend().desk;
    faults.push({ path: '/users/me', method: 'GET', status: 200, body: { data: {} }, times: 2 });
    await expect(memberStore.getCurrentUser()).rejects.toBeDefined();
    expect(memberStore.user?.firstName).toBe('Karim');

    expect(await memberStore.updateCurrentUser({ email: 'new@example.com' })).toBeDefined();
    await memberStore.getCurrentUserFromStorage();
    const changed = { firstName: 'Karim', email: 'new@example.com', isEmailVerified: false };
    expect(memberStore.user).toMatchObject(changed);
    expect(banners()).toEqual([]);
  });

  test('counts though a newer request has failed, unless a change was saved meanwhile', async () => {
    await signIn('1001_1');
    const asked = { path: '/users/me', method: 'GET' };
    const late = (firstName: string) => {
      const body = { data: { membershipId: '1001_1', firstName } };
      const fault = { ...asked, status: 200, body, delay: 300, times: 1 };
      backend().desk.faults.push(fault, { ...asked, disconnect: true });
      return memberStore.getCurrentUser();
    };
    const first = late('Late');
    await waitFor(() => expect(requests('/users/me').length).toBeGreaterThan(1));
    await expect(memberStore.getCurrentUser()).rejects.toBeDefined();
    await first;
    expect(memberStore.user?.firstName).toBe('Late');

    backend().desk.faults = [];
    const { length } = requests('/users/me');
    const second = late('Later');
    await waitFor(() => expect(requests('/users/me').length).toBeGreaterThan(length));
    await memberStore.updateCurrentUser({ email: 'new@example.com' });
    await second;
    expect(memberStore.user).toMatchObject({ firstName: 'Late', email: 'new@example.com' });
  });

  test.each([
    ['a-b@example.com', 'ab@example.com', false],
    ['A@example.com', 'a@example.com', true],
    ['+20 100-1', '+201001', true],
  ])('that holds %s shows %s: %s', async (kept, sent, isShown) => {
    await signIn('1001_1');
    const body = { data: { membershipId: '1001_1', email: kept } };
    backend().desk.faults.push({ path: '/users/me', status: 200, body });
    expect(!!(await memberStore.recordShows({ email: sent }))).toBe(isShown);
  });

  test('keeps nobody waiting who has signed in, and counts when it comes', async () => {
    patience.answer = 50;
    backend().desk.faults.push({ path: '/users/me', delay: 500 });
    await signIn('1001_1');
    expect(memberStore.user?.firstName).toBeUndefined();
    patience.answer = 10_000;
    await waitFor(() => expect(memberStore.user?.firstName).toBe('Karim'));
  });

  test('names the member after a start without a network', async () => {
    await signIn('1001_1');
    memberStore.membership_id = '';
    await memberStore.restoreTokens();
    expect(memberStore.membership_id).toBe('1001_1');
  });

  test('is stored without the refresh token that the server puts into it', async () => {
    const body = { data: { membershipId: '7', appLanguage: 'en', refreshToken: 'secret' } };
    backend().desk.faults.push({ path: '/users/me', status: 200, body });
    await signIn('1001_1');
    expect(memberStore.user).toMatchObject({ membershipId: '7', membershipNumber: '' });
    expect(await storage.getItem('user')).not.toContain('secret');
  });

  test('keeps its picture when the upload brings no address', async () => {
    await signIn('1001_1');
    const picture = { uri: 'picked', imageData: { fileType: 'image/png', fileBase64: '' } };
    backend().desk.faults.push({ path: '/imageUpload', status: 200, body: { data: {} }, times: 1 });
    const saved = memberStore.updateCurrentUser({ profilePicture: 'picked' }, picture);
    await expect(saved).rejects.toBeDefined();
    expect(banners()).toEqual(['ERROR']);
    expect(requests('/users/me', 'PUT')).toEqual([]);

    await memberStore.updateCurrentUser({ profilePicture: 'picked' }, picture);
    expect(memberStore.user?.profilePicture).toMatch(/members\/1\.jpg$/);
  });

  test('reports a refusal, and leaves a lost connection to the caller', async () => {
    await signIn('1001_1');
    backend().desk.faults.push({ path: '/users/me', status: 500, times: 3 });
    await memberStore.getCurrentUser();
    expect(banners()).toEqual(['Made to fail']);
    expect(memberStore.newIsLoadingDate).toBe(LoadingState.ERROR);
    backend().desk.faults.push({ path: '/users/me', disconnect: true });
    await expect(memberStore.getCurrentUser()).rejects.toBeDefined();
  });
});

test('a new phone number is shown once its code is accepted', async () => {
  await signIn('1001_1');
  await memberStore.services.verifyPhoneNumber({ newPhoneNumber: '+201009999999' });
  const update = { newPhoneNumber: '+201009999999', code: 111111 };
  expect(await memberStore.services.updatePhoneNumber(update)).toBeUndefined();
  await memberStore.services.updatePhoneNumber({ ...update, code: Number(CODE) });
  await memberStore.getCurrentUser();
  expect(memberStore.user?.phoneNumber).toBe('+201009999999');
  // It is on file by now, and the code is wrong all the same.
  expect(await memberStore.services.updatePhoneNumber(update)).toBeUndefined();
});

test('a number that was changed unheard is found with any code', async () => {
  await signIn('1001_1');
  const newPhoneNumber = '+201009999999';
  await memberStore.services.verifyPhoneNumber({ newPhoneNumber });
  const update = (code: number) =>
    memberStore.services.updatePhoneNumber({ newPhoneNumber, code }).catch(() => undefined);
  backend().desk.faults.push(
    { path: '/users/me/phoneNumber', answerLost: true, times: 1 },
    { path: '/users/me', disconnect: true, times: 1 },
  );
  expect(await update(Number(CODE))).toBeUndefined();
  expect(await update(111111)).toBeDefined();
  expect(banners()).toEqual([]);
});

describe('a new password whose answer gets lost', () => {
  const newPassword = 'Fresh1234';
  const change = (oldPassword = PASSWORD) =>
    authStore.changePassword({ oldPassword, newPassword }).catch(() => undefined);

  test('is found to hold with the next press', async () => {
    await signIn('1001_1');
    backend().desk.faults.push({ path: '/auth/changePassword', answerLost: true, times: 1 });
    await change();
    expect(requests('/auth/login', 'POST')).toHaveLength(1);
    expect(banners()).toEqual([translate('PASSWORD_MAY_BE_CHANGED')]);
    expect(await change()).toBeDefined();
    expect(banners()).toEqual([]);
  });

  test('is refused for a wrong old one all the same', async () => {
    await signIn('1001_1');
    backend().desk.faults.push({ path: '/auth/changePassword', disconnect: true, times: 1 });
    await change('wrong');
    expect(await change('wrong')).toBeUndefined();
    expect(banners().at(-1)).toContain('The membership number or the password is not right.');
    expect(requests('/auth/login', 'POST')).toHaveLength(2);
    // The refusal was an answer: nothing costs another try.
    await change('wrong');
    expect(requests('/auth/login', 'POST')).toHaveLength(2);
  });
});

test.each([[['access', 'refresh']], [['refresh']]] as const)(
  'whose session has ended signs in again before the account can be deleted: %j',
  async ended => {
    await signIn('1001_1');
    for (const token of ended) backend().club.expireTokens(token);
    await expect(authStore.deleteAccount()).rejects.toBeDefined();
    expect(banners()).toEqual(['TOKEN_SESSION_EXPIRED']);
    expect(requests('/auth/delete', 'POST')).toEqual([]);
  },
);

test('a session that couldn’t be renewed at first isn’t taken for a deleted account', async () => {
  await signIn('1001_1');
  backend().club.expireTokens('refresh');
  backend().desk.faults.push({ path: '/auth/refresh', disconnect: true, times: 1 });
  await expect(authStore.deleteAccount()).rejects.toBeDefined();
});

test('whoever signs in while a deletion is under way keeps the account', async () => {
  await signIn('1001_1');
  backend().desk.faults.push({ path: '/auth/refresh', delay: 100 });
  const deletion = expect(authStore.deleteAccount()).rejects.toBeDefined();
  await waitFor(() => expect(requests('/auth/refresh', 'POST')).toHaveLength(1));
  await authStore.logout();
  await signIn('1001_2');
  await deletion;
  expect(backend().club.person('1001_2')?.registered).toBe(true);
});

test('an account that is still there isn’t taken for deleted', async () => {
  await signIn('1001_1');
  backend().desk.faults.push({ path: '/auth/delete', disconnect: true, times: 1 });
  backend().club.expireTokens('access');
  await expect(authStore.deleteAccount()).rejects.toBeDefined();
  const page = { status: 403, text: '<html>Blocked by the firewall</html>' };
  backend().desk.faults = [{ path: '/auth', ...page }];
  await expect(authStore.deleteAccount()).rejects.toBeDefined();
  backend().desk.faults = [];
  await memberStore.getCurrentUser();
  expect(memberStore.user?.firstName).toBe('Karim');
});

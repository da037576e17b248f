import { waitFor } from '@testing-library/react';

import { storage } from '@/platform/storage';
import { testBackend } from '~backend/testing';
import { TestSession } from '~backend/testing/session';

import { notificationBannerStore } from '../banner';
import { answerOf, errorBodyOf } from '../failure';
import { navigationStore } from '../navigation';
import { uiStore } from '../uiStore';
import { AuthStatus, authEvent } from './authStatus';
import { Endpoints } from './endpoints';
import { ONCE, tavrosaAxios } from './mainClient';

const backend = testBackend();
const session = new TestSession();

// The page's kit reports every broken connection by itself.
jest.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(() => {
  session.signOuts = 0;
  session.signIn(backend());
  notificationBannerStore.notificationBannerQueue = [];
});

const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
const getMe = () => tavrosaAxios.httpGet<{ data: { membershipId: string } }>(Endpoints.getMe);
const sent = (path: string) => backend().desk.requests.filter(seen => seen.path === path);
const fail = (...faults: ReturnType<typeof backend>['desk']['faults']) =>
  backend().desk.faults.push(...faults);
const expireAccess = () => backend().club.expireTokens('access');
const refreshing = () =>
  waitFor(() => expect(authEvent.status).toBe(AuthStatus.AUTHORIZING), { interval: 5 });

describe('an expired access token', () => {
  test('is refreshed once for all requests, those made meanwhile included', async () => {
    expireAccess();
    fail({ path: '/auth/refresh', delay: 50, times: 1 });
    const early = [getMe(), getMe(), getMe()];
    await refreshing();
    const held = getMe();
    expect((await Promise.all([...early, held])).map(({ data }) => data.membershipId)).toEqual(
      Array(4).fill('1001_1'),
    );
    expect(sent('/auth/refresh')).toHaveLength(1);
    expect(sent('/users/me')).toHaveLength(7);
    expect(authEvent.status).toBe(AuthStatus.AUTHORIZED);
  });

  test('is known by its status, whatever the server says of it', async () => {
    fail({ path: '/users/me', status: 401, body: { code: 401, reason: null }, times: 1 });
    expect((await getMe()).data.membershipId).toBe('1001_1');
  });

  test('signs the member out once when the refresh is refused, and says why', async () => {
    expireAccess();
    backend().club.expireTokens('refresh');
    const outcomes = await Promise.allSettled([getMe(), getMe()]);
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    expect(session.signOuts).toBe(1);
    expect(banners()).toEqual(['TOKEN_SESSION_EXPIRED']);
    expect(authEvent.status).toBe(AuthStatus.UNAUTHORIZED);

    await expect(getMe()).rejects.toMatchObject({ response: { status: 401 } });
    expect(sent('/auth/refresh')).toHaveLength(1);
    expect(sent('/users/me').at(-1)?.headers.authorization).toBeUndefined();
  });

  test('keeps the member signed in when another client has traded the refresh token first', async () => {
    const { club, desk } = backend();
    expireAccess();
    fail({ path: '/auth/refresh', status: 401, delay: 30, times: 1 });
    const asked = getMe();
    await waitFor(() => expect(desk.requests).toHaveLength(2), { interval: 5 });
    session.refreshToken = club.signIn(club.people[0]).refreshToken;
    expect((await asked).data.membershipId).toBe('1001_1');
    expect(session.signOuts).toBe(0);
  });

  test.each([
    ['is not answered', { disconnect: true }],
    ['is answered without tokens', { status: 200, body: {} }],
  ])('is refreshed again by the next request when the refresh %s', async (_how, fault) => {
    expireAccess();
    fail({ path: '/auth/refresh', times: 1, ...fault });
    await expect(getMe()).rejects.toBeDefined();
    expect(session.signOuts).toBe(0);
    expect((await getMe()).data.membershipId).toBe('1001_1');
  });

  test('leaves nobody signed in when the member signs out before the refresh is answered', async () => {
    expireAccess();
    fail({ path: '/auth/refresh', delay: 50, times: 1 });
    const asked = getMe();
    await refreshing();
    const held = getMe();
    await new Promise(resolve => setTimeout(resolve));
    await session.signOut();
    await expect(held).rejects.toThrow('UNAUTHORIZED');
    await expect(asked).rejects.toBeDefined();
    expect(session).toMatchObject({ accessToken: undefined, refreshToken: undefined });
    expect(authEvent.status).toBe(AuthStatus.UNAUTHORIZED);
  });
});

test('a request that the server fails to answer well is sent three times, body and query intact', async () => {
  fail({ path: '/address', status: 500 });
  const body = { street: 'Nile' };
  const request = tavrosaAxios.httpPost(Endpoints.shopAddresses, body, { params: { a: 1 } });
  await expect(request).rejects.toMatchObject({ response: { status: 500 } });
  const expected = { body, query: { a: '1' } };
  expect(sent('/address')).toMatchObject([expected, expected, expected]);
});

test('a request without an answer is sent once', async () => {
  fail({ path: '/users/me', disconnect: true });
  const failure: unknown = await getMe().catch(reason => reason);
  expect(answerOf(failure)).toBeUndefined();
  expect(sent('/users/me')).toHaveLength(1);
});

test('a wrong password is told to a guest as it is', async () => {
  await session.signOut();
  authEvent.emit(AuthStatus.AUTHORIZED);
  session.signOuts = 0;
  const failure: unknown = await tavrosaAxios
    .httpPost(Endpoints.login, { membershipId: '1001_1', password: 'wrong' })
    .catch(reason => reason);
  expect(errorBodyOf(failure)?.code).toBe('INVALID_CREDENTIALS');
  expect(session.signOuts).toBe(0);
  expect(backend().desk.requests).toHaveLength(1);
});

describe('answers that concern the whole app', () => {
  let routes: { name: string; params?: object }[] = [];
  const dispatch = jest.fn(({ payload }: { payload: { routes: typeof routes } }) => {
    routes = payload.routes;
  });
  beforeEach(() => {
    dispatch.mockClear();
    routes = [];
    const getRootState = () => ({ routes });
    navigationStore.setRef({ isReady: () => true, dispatch, getRootState } as never);
  });
  afterAll(() => navigationStore.setRef(null));

  test('the end of a limited access is announced once', async () => {
    const body = { code: 401, reason: 'LIMITED_USER_BLOCKED', message: 'Over' };
    fail({ path: '/users/me', status: 403, body });
    await expect(getMe()).rejects.toBeDefined();
    expect(uiStore.limitedUserEndAccess).toBe(true);
    expect(banners()).toEqual(['Over']);
  });

  test('a member whose number is out of date is signed out and asked for it once', async () => {
    const body = { code: 401, reason: 'SHOULD_UPDATE_PHONENUMBER_1001_1', message: 'Update' };
    fail({ path: '/users/me', status: 401, body });
    await Promise.all(
      [getMe(), getMe()].map(asked =>
        expect(asked).rejects.toMatchObject({ response: { data: body } }),
      ),
    );
    expect(session.signOuts).toBe(1);
    expect(sent('/auth/refresh')).toHaveLength(0);
    expect(banners()).toEqual(['Update']);
    // The sign-out leads to the welcome page first.
    expect(dispatch).toHaveBeenCalledTimes(2);
    expect(routes).toEqual([
      { name: 'updatePhoneNumberScreen', params: { membershipId: '1001_1' } },
    ]);
  });

  test('a suspended member is shown the door once, also after a restart', async () => {
    session.signIn(backend(), '1003_1');
    await expect(getMe()).rejects.toBeDefined();
    expect(sent('/users/me')).toHaveLength(1);
    expect(await storage.getItem('isSuspended')).toBe('1');
    expect(dispatch).toHaveBeenCalledTimes(1);
    expect(routes).toMatchObject([{ name: 'suspendedUser' }]);
  });

  test('a late refusal is neither held against the next member nor sent again for them', async () => {
    await storage.removeItem('isSuspended');
    session.signIn(backend(), '1003_1');
    fail({ path: '/users/me', delay: 50 });
    const asked = getMe();
    await waitFor(() => expect(sent('/users/me')).toHaveLength(1), { interval: 5 });
    await session.signOut();
    dispatch.mockClear();
    session.signIn(backend());
    await expect(asked).rejects.toBeDefined();
    expect(sent('/users/me')).toHaveLength(1);
    expect(await storage.getItem('isSuspended')).toBeNull();
    expect(dispatch).not.toHaveBeenCalled();
  });
});

describe('a failed request goes out again', () => {
  test.each([
    [500, {}, 3],
    [429, {}, 3],
    [422, {}, 1],
    [500, ONCE, 1],
    [429, ONCE, 1],
  ])('after %s with %o: sent %s times in all', async (status, settings, times) => {
    session.signIn(backend());
    fail({ path: '/users/me', status, times: 9 });
    await expect(tavrosaAxios.httpGet('/users/me', settings)).rejects.toBeDefined();
    expect(sent('/users/me')).toHaveLength(times);
  });

  test('one that takes money, after a token that had expired', async () => {
    session.signIn(backend());
    fail({ path: '/users/me', expired: true, times: 1 });
    await tavrosaAxios.httpGet('/users/me', ONCE);
    expect(sent('/users/me')).toHaveLength(2);
  });
});

test('whoever pays on a line that has fallen silent isn’t kept waiting for good', async () => {
  const { config } = await tavrosaAxios.instance.get('/users/me', ONCE);
  expect(config.timeout).toBeLessThan(120_000);
});

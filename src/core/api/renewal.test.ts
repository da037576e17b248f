import { waitFor } from '@testing-library/react';

import { storage } from '@/platform/storage';
import { testBackend } from '~backend/testing';
import { TestSession } from '~backend/testing/session';

import { notificationBannerStore } from '../banner';
import { answerOf } from '../failure';
import { patience } from '../patience';
import { SessionEnded } from '../session';
import { Connections } from './connections';

const { tavrosaAxios, tavrosaAPIC, ETicketingAxios } = Connections;

const backend = testBackend();
const session = new TestSession();

/** One request of each kind of client. */
const ask = [
  () => tavrosaAxios.instance.get('/users/me'),
  () => tavrosaAPIC.get('/AccessControl/Persons/GetBranchForReceiveCards'),
  () => ETicketingAxios.get('/AccessControl/Lookups/GetBranchesByBranchType'),
];
const askAll = () => Promise.allSettled(ask.map(send => send()));
const statuses = async () => (await askAll()).map(({ status }) => status);
const SERVED = ['fulfilled', 'fulfilled', 'fulfilled'];
const FAILED = ['rejected', 'rejected', 'rejected'];

const renewals = () => backend().desk.requests.filter(({ path }) => path === '/auth/refresh');
const fail = (...faults: ReturnType<typeof backend>['desk']['faults']) =>
  backend().desk.faults.push(...faults.map(fault => ({ path: '/auth/refresh', ...fault })));
const signInAnew = () => {
  const { club } = backend();
  return club.signIn(club.people[0]);
};

beforeEach(() => {
  session.signIn(backend());
  session.signOuts = 0;
  notificationBannerStore.notificationBannerQueue = [];
  patience.answer = 10_000;
  backend().club.expireTokens('access');
});

test('a server that replaces refresh tokens is sent each of them once', async () => {
  const renewed = signInAnew();
  fail({ status: 200, body: { data: renewed }, delay: 50, times: 1 }, { status: 401 });
  expect(await statuses()).toEqual(SERVED);
  expect(renewals()).toHaveLength(1);
  expect(session).toMatchObject(renewed);
});

test.each([
  [502, false],
  [503, false],
  [504, false],
  [429, false],
  [408, false],
  [400, true],
  [401, true],
  [403, true],
  [403, false, '<html>Blocked by the firewall</html>'],
])('a renewal answered with %s ends the session: %s', async (status, isEnd, text = '') => {
  fail({ status, text });
  expect(await statuses()).toEqual(FAILED);
  expect(session.signOuts).toBe(isEnd ? 1 : 0);
  const banners = notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
  expect(banners).toEqual(isEnd ? ['TOKEN_SESSION_EXPIRED'] : []);

  backend().desk.faults = [];
  expect(await statuses()).toEqual(isEnd ? FAILED : SERVED);
});

test('a renewal that falls silent holds nobody for long, and its late tokens are kept', async () => {
  patience.answer = 100;
  const renewed = signInAnew();
  fail({ status: 200, body: { data: renewed }, delay: 600, times: 1 });
  for (const outcomes of [await askAll(), await askAll()]) {
    // No answer at all, as without internet.
    expect(outcomes.map(outcome => 'reason' in outcome && answerOf(outcome.reason))).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
  }
  await waitFor(() => expect(session).toMatchObject(renewed));
  expect(await statuses()).toEqual(SERVED);
  expect(renewals()).toHaveLength(1);
  expect(session.signOuts).toBe(0);
});

test('whoever is refused with an older token just sends again', async () => {
  const expired = { status: 401, delay: 300, times: 1 };
  fail({ ...expired, path: '/users/me' }, { ...expired, path: 'GetBranchForReceiveCards' });
  expect(await statuses()).toEqual(SERVED);
  expect(renewals()).toHaveLength(1);
});

test('a new sign-in outdates the renewal that was under way', async () => {
  fail({ status: 401, delay: 50, times: 1 });
  const outcomes = statuses();
  await waitFor(() => expect(renewals()).toHaveLength(1), { interval: 5 });
  const renewed = signInAnew();
  Object.assign(session, renewed);
  expect(await outcomes).toEqual(SERVED);
  expect(session.refreshToken).toBe(renewed.refreshToken);
  expect(session.signOuts).toBe(0);
});

test('a token that another tab of the browser has traded ends no session', async () => {
  const renewed = signInAnew();
  await storage.multiSet([
    ['membership_id', '1001_1'],
    ['accessToken', renewed.accessToken],
    ['refreshToken', renewed.refreshToken],
  ]);
  backend().club.expireTokens('access');
  fail({ status: 401, times: 1 });
  expect(await statuses()).toEqual(SERVED);
  expect(session).toMatchObject({ refreshToken: renewed.refreshToken, signOuts: 0 });
  await storage.clear();
});

test('the next member waits for no renewal of the last one', async () => {
  fail({ delay: 300, times: 1 });
  const outcomes = askAll();
  await waitFor(() => expect(renewals()).toHaveLength(1), { interval: 5 });
  await session.signOut();
  session.signIn(backend(), '1002_1');
  backend().club.expireTokens('access');
  expect(await statuses()).toEqual(SERVED);
  expect(renewals()).toHaveLength(2);

  const { accessToken } = session;
  const ended = { status: 'rejected', reason: expect.any(SessionEnded) };
  expect(await outcomes).toEqual([ended, ended, ended]);
  expect(session).toMatchObject({ accessToken, signOuts: 1 });
});

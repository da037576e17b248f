import { waitFor } from '@testing-library/react';

import { testBackend } from '~backend/testing';
import { TestSession } from '~backend/testing/session';

import { notificationBannerStore } from '../banner';
import { answerOf } from '../failure';
import { leadSession, tripFailures } from '../session';
import { authEvent, AuthStatus } from './authStatus';
import { Connections } from './connections';
import { LIMIT } from './http';
import { ipGeolocationAxios } from './ipGeolocation';
import { ONCE } from './mainClient';

const {
  AccessControlAxios,
  ETicketingAxios,
  genericAxios,
  LeadsAxios,
  MdbTavrosaAPIC,
  newSrsAxios,
  shippingAxiosInstance,
  srsAxios,
  tavrosaAPIC,
  tavrosaERPAxios,
  tokenAccessControlAxios,
} = Connections;

const backend = testBackend();
const session = new TestSession();

// The page's kit reports every broken connection by itself.
jest.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(() => {
  session.signIn(backend());
  session.signOuts = 0;
  notificationBannerStore.notificationBannerQueue = [];
});

const sent = (path: string) => backend().desk.requests.filter(seen => seen.path === path);
const fail = (...faults: ReturnType<typeof backend>['desk']['faults']) =>
  backend().desk.faults.push(...faults);
const reasonOf = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (reason: unknown) => reason,
  );

const CARD_BRANCH = '/AccessControl/Persons/GetBranchForReceiveCards';
const BRANCHES = '/AccessControl/Lookups/GetBranchesByBranchType';
const CITIES = '/api/Shipping/CityZoneList';
const MEMBERS = '/Members/GetMembershipMembers';

describe('clients that sign in as the app', () => {
  test.each([
    ['srsAxios', srsAxios, '/SystemSettings', '/SRS/Login', 1],
    ['AccessControlAxios', AccessControlAxios, '/SystemSettings', '/AccessControl/Login', 1],
    ['shippingAxiosInstance', shippingAxiosInstance, CITIES, '/api/Shipping/Authenticate', 1],
    ['MdbTavrosaAPIC', MdbTavrosaAPIC, MEMBERS, '/Login', 2],
  ])('%s', async (_name, client, path, login, loginsForTwo) => {
    // A token of an earlier test is refused, and renewed.
    await client.get(path);
    backend().desk.requests = [];

    await client.get(path);
    await client.get(path);
    expect(sent(login).length).toBeLessThanOrEqual(loginsForTwo);
    expect(sent(path)).toHaveLength(2);

    backend().club.expireTokens('service');
    expect((await client.get(path)).status).toBe(200);
  });

  test('a second refusal in a row is final', async () => {
    fail({ path: '/SystemSettings', status: 401 });
    expect(await reasonOf(srsAxios.get('/SystemSettings'))).toMatchObject({ status: 401 });
    expect(sent('/SystemSettings')).toHaveLength(2);
  });

  test('the member database hands out a token for each request', async () => {
    await Promise.all([MdbTavrosaAPIC.get(MEMBERS), MdbTavrosaAPIC.get(MEMBERS)]);
    await MdbTavrosaAPIC.get(MEMBERS);
    const tokens = sent(MEMBERS).map(({ headers }) => headers.authorization);
    expect(new Set(tokens).size).toBe(3);
  });

  test.each([
    ['keeps its token after a failure', AccessControlAxios, '/SystemSettings', 1],
    ['signs in again after any failure', shippingAxiosInstance, CITIES, 2],
  ])('%s', async (_rule, client, path, requests) => {
    await reasonOf(client.get(path));
    await client.get(path);
    await reasonOf(client.get('/nowhere'));
    backend().desk.requests = [];
    await client.get(path);
    expect(backend().desk.requests).toHaveLength(requests);
  });
});

describe.each([
  ['ETicketingAxios', ETicketingAxios, BRANCHES],
  ['tokenAccessControlAxios', tokenAccessControlAxios, BRANCHES],
  ['newSrsAxios', newSrsAxios, '/Player/GetPlayerId?fileNumber=1001_1'],
  ['tavrosaAPIC', tavrosaAPIC, CARD_BRANCH],
])('%s', (_name, client, path) => {
  test('refreshes an expired token and asks again', async () => {
    backend().club.expireTokens('access');
    const answers = await Promise.all([client.get(path), client.get(path)]);
    expect(answers.map(({ status }) => status)).toEqual([200, 200]);
    expect(session.signOuts).toBe(0);
  });

  test('asks a guest to sign in without a refresh', async () => {
    await session.signOut();
    session.signOuts = 0;
    const reason = await reasonOf(client.get(path));
    expect(answerOf(reason)?.status).toBe(401);
    expect(session.signOuts).toBe(0);
    expect(backend().desk.requests).toHaveLength(1);
    expect(backend().desk.requests[0].headers.authorization).toBeUndefined();
  });

  test('keeps the member signed in when the connection breaks during the refresh', async () => {
    backend().club.expireTokens('access');
    fail({ path: '/auth/refresh', disconnect: true, times: 1 });
    expect(answerOf(await reasonOf(client.get(path)))).toBeUndefined();
    expect(session.signOuts).toBe(0);
    expect((await client.get(path)).status).toBe(200);
  });

  test('drops the tokens that arrive after a sign-out', async () => {
    backend().club.expireTokens('access');
    fail({ path: '/auth/refresh', delay: 30, times: 1 });
    const request = reasonOf(client.get(path));
    while (!sent('/auth/refresh').length) await new Promise(resolve => setTimeout(resolve, 1));
    await session.signOut();
    expect(await request).toBeDefined();
    expect(session).toMatchObject({ accessToken: undefined, refreshToken: undefined });
  });
});

describe('tavrosaAPIC', () => {
  test('tells the member that the session has ended when the refresh is refused', async () => {
    backend().club.expireTokens('access');
    backend().club.expireTokens('refresh');
    expect(await reasonOf(tavrosaAPIC.get(CARD_BRANCH))).toBeDefined();
    expect(session.signOuts).toBe(1);
    const banners = notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
    expect(banners).toEqual(['TOKEN_SESSION_EXPIRED']);
    expect(authEvent.status).toBe(AuthStatus.UNAUTHORIZED);
  });

  test('says nothing of it after a sign-out of the member’s own', async () => {
    backend().club.expireTokens('access');
    backend().club.expireTokens('refresh');
    fail({ path: '/auth/refresh', delay: 30, times: 1 });
    const request = reasonOf(tavrosaAPIC.get(CARD_BRANCH));
    while (!sent('/auth/refresh').length) await new Promise(resolve => setTimeout(resolve, 1));
    await session.signOut();
    expect(await request).toBeDefined();
    expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
  });

  test('lets the trips answer for a failure, but not an expired token', async () => {
    const answerFor = jest.fn(() => ({ value: false }));
    tripFailures.fill({ answerFor });
    fail({ path: CARD_BRANCH, status: 401, times: 1 });
    expect((await tavrosaAPIC.get(CARD_BRANCH)).status).toBe(200);
    expect(answerFor).not.toHaveBeenCalled();

    fail({ path: CARD_BRANCH, status: 401, times: 2 });
    expect(await tavrosaAPIC.get(CARD_BRANCH)).toBe(false);
    tripFailures.fill({ answerFor: () => undefined });
  });
});

test('the ERP answers with its list of results, and only a success counts', async () => {
  const path = '/C4CIntegration/GetMembershipMembers?membershipNumber=1001';
  expect((await tavrosaERPAxios.get(path)).data).toHaveLength(4);
  fail({ path: 'C4C', status: 200, body: { statusCode: 201 } });
  await expect(tavrosaERPAxios.get(path)).rejects.toThrow('Failed to connect member data');
});

test('the leads client asks again when the server fails, and ends a refused session', async () => {
  const handleUnauthorized = jest.fn(async () => {});
  const lead = { accessToken: 'lead-token', handleUnauthorized };
  leadSession.fill(lead);
  fail({ path: '/leads/me', status: 503 });
  await expect(LeadsAxios.get('/me')).rejects.toMatchObject({ response: { status: 503 } });
  expect(sent('/leads/me')).toHaveLength(4);
  expect(sent('/leads/me')[3].headers.authorization).toBe('Bearer lead-token');

  backend().desk.faults = [{ path: '/leads/me', status: 401 }];
  await expect(LeadsAxios.get('/me')).rejects.toMatchObject({ response: { status: 401 } });
  expect(handleUnauthorized).toHaveBeenCalledTimes(1);

  backend().desk.faults = [{ path: '/leads/me', status: 401, delay: 50 }];
  const late = LeadsAxios.get('/me');
  await waitFor(() => expect(sent('/leads/me')).toHaveLength(6), { interval: 5 });
  lead.accessToken = 'next-lead-token';
  await expect(late).rejects.toMatchObject({ response: { status: 401 } });
  expect(handleUnauthorized).toHaveBeenCalledTimes(1);

  lead.accessToken = '';
  backend().desk.faults = [{ path: '/leads/verifiy-otp', status: 401 }];
  await expect(LeadsAxios.post('/verifiy-otp')).rejects.toMatchObject({
    response: { status: 401 },
  });
  expect(handleUnauthorized).toHaveBeenCalledTimes(1);
});

const PAGE = '<!-- gateway -->\n<html><p>Not now</p></html>';

test.each([
  ['a page is no answer', 'POST', 200, PAGE, { status: 502, data: undefined }],
  ['nor does it explain a refusal', 'POST', 500, PAGE, { status: 500, data: undefined }],
  ['a text explains one', 'POST', 409, 'Sold out', { status: 409, data: 'Sold out' }],
  ['and accepts what was sent', 'POST', 200, 'OK', { status: 200, data: 'OK' }],
  ['a text is no list', 'GET', 200, 'OK', { status: 502, data: undefined }],
  ['nothing is an empty one', 'GET', 200, ' ', { status: 200, data: undefined }],
  ['what is sent by GET is accepted in words too', 'GET', 200, 'OK', { data: 'OK' }, ONCE],
])('%s', async (_rule, method, status, text, expected, settings = {}) => {
  fail({ path: BRANCHES, status, text });
  const request = { ...settings, method, url: BRANCHES };
  expect(await ETicketingAxios.request(request).catch(answerOf)).toMatchObject(expected);
});

test('a request on which the phone gives up by itself has failed', async () => {
  const send = jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (
    this: XMLHttpRequest,
  ) {
    for (const event of ['timeout', 'loadend']) this.dispatchEvent(new Event(event));
  });
  await expect(ETicketingAxios.get(BRANCHES)).rejects.toMatchObject({ response: undefined });
  send.mockRestore();
});

test('nobody waits for good on a line that has fallen silent', async () => {
  jest.useFakeTimers();
  const send = jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(() => {});
  const requests = [LeadsAxios.get('/me'), genericAxios.httpGet(`${backend().url}/paid`)];
  const reasons = Promise.all(requests.map(reasonOf));
  await jest.advanceTimersByTimeAsync(LIMIT);
  expect(await reasons).toMatchObject([{ response: undefined }, { response: undefined }]);
  send.mockRestore();
  jest.useRealTimers();
});

test('other services are asked without a token', async () => {
  const address = `${backend().url}/main/api/v1/staticText`;
  const headers = await genericAxios.httpHead(address);
  expect(headers['content-type']).toContain('application/json');
  await ipGeolocationAxios.httpGet(address);
  const [head, get] = backend().desk.requests;
  expect([head.headers.authorization, get.headers.authorization]).toEqual([undefined, undefined]);
  expect(get.query).toEqual({ output: 'json', fields: 'country_code' });
});

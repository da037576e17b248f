import { waitFor } from '@testing-library/dom';

import { notificationBannerStore, NotificationBannerTypes } from '@/core/banner';
import { translate } from '@/core/texts';

import type { Fault } from '../../faults';
import { testBackend } from '../index';
import { serviceRoutes } from '../routes';
import { TestSession } from '../session';
import { changes, WITHOUT_TRACE } from './index';

const backend = testBackend();
const session = new TestSession();

// The page's kit reports every broken connection by itself.
jest.spyOn(console, 'error').mockImplementation(() => {});

const errors = () =>
  notificationBannerStore.notificationBannerQueue
    .filter(({ type }) => type === NotificationBannerTypes.ERROR)
    .map(({ text }) => text);

test('every request that changes something has its line in this folder', () => {
  const changing = serviceRoutes().filter(route => !/^\w+ (GET|HEAD) /.test(route));
  const known = [...changes.map(({ route }) => route), ...WITHOUT_TRACE];
  expect(changing.filter(route => !known.includes(route))).toEqual([]);
});

describe.each(changes)('$route', ({ route, member, prepare, press, ...change }) => {
  const { isUnknown, isCopyRefused, isRepeatable } = change;
  const [, method, pattern] = route.split(' ');
  const path = new RegExp(`^${pattern.replaceAll(/:\w+/g, '[^/]+')}$`);
  const sent = () =>
    backend().desk.requests.filter(request => request.method === method && path.test(request.path));
  const timesDone = () => sent().filter(({ status = 500 }) => status < 300).length;
  // A press tells its failures itself, and may reject to end the screen's own road.
  const pressWith = async (fault?: Fault) => {
    notificationBannerStore.notificationBannerQueue = [];
    backend().desk.faults = fault ? [{ method, path, ...fault }] : [];
    await Promise.resolve(press(backend())).catch(() => {});
  };

  beforeEach(async () => {
    if (member !== null) session.signIn(backend(), member);
    await prepare?.(backend());
    backend().desk.clear();
  });

  test('done, and sent again by the phone', async () => {
    await pressWith({ resent: true, times: 1 });
    expect(sent()).toHaveLength(2);
    const advice = typeof isCopyRefused === 'string' ? translate(isCopyRefused) : '';
    expect(errors()).toEqual(isCopyRefused ? [expect.stringContaining(advice)] : []);
  });

  test('done, and the answer is lost', async () => {
    await pressWith({ answerLost: true });
    const text = isUnknown === true ? 'ANSWER_LOST' : isUnknown;
    expect(errors()).toEqual(text ? [translate(text)] : []);
    expect(sent()).toHaveLength(1);
    if (isUnknown || isRepeatable) return;
    await pressWith();
    // The store finds it done, or the service refuses to do it twice.
    expect(timesDone()).toBe(1);
  });

  test('under way at a sign-out', async () => {
    if (member === null) return;
    backend().desk.faults = [{ method, path, delay: 50 }];
    const pressed = Promise.resolve(press(backend())).catch(() => {});
    await waitFor(() => expect(sent()).not.toEqual([]));
    await session.signOut();
    backend().desk.requests.length = 0;
    notificationBannerStore.notificationBannerQueue = [];
    await pressed;
    const told = notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
    // What the page had begun to load may still arrive, with a token that has to be renewed.
    const followed = backend().desk.requests.filter(
      request => request.method !== 'GET' && request.path !== '/auth/refresh',
    );
    expect({ told, followed }).toEqual({ told: [], followed: [] });
  });

  test.each<[string, Fault]>([
    ['never arrived', { disconnect: true }],
    ['given up by a gateway', { status: 504 }],
    ['answered by somebody else', { text: '<?xml version="1.0"?><p>Not now</p>' }],
  ])('%s', async (_name, fault) => {
    await pressWith(fault);
    expect(errors()).toHaveLength(1);
    // Only the member sends it again.
    expect(sent()).toHaveLength(1);
    const before = timesDone();
    await pressWith();
    expect(errors()).toEqual([]);
    expect(timesDone()).toBe(before + 1);
  });
});

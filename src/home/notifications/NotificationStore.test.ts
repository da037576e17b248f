import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { Countries, Languages } from '@/core/enums';
import { settingsStore } from '@/core/settingsStore';
import { uiStore } from '@/core/uiStore';
import { storage } from '@/platform/storage';
import { recordedCalls } from '@/platform/twin';
import { publicNotices } from '~backend/areas/notifications/inbox';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import { startWithHome } from '../firstShowing';
import { notificationStore } from './NotificationStore';

jest.mock('@/platform/pictures', () => ({}));

const backend = testBackend();
account.start?.();

const signIn = () => authStore.login({ membershipId: '1001_1', password: PASSWORD });
const lastRequest = () => backend().desk.requests.at(-1);

beforeEach(async () => {
  await authStore.logout();
  await storage.clear();
  notificationStore.anonymousUserNotificationsList = undefined;
  notificationStore.anonymuousNotificationsCounterResetTime = null;
  settingsStore.setFisrtOPenAppDate('2020-01-01T00:00:00.000Z');
});

describe('a guest', () => {
  const guestList = () => notificationStore.anonymousUserNotificationsList ?? [];
  const seenIds = () =>
    guestList().flatMap(({ notificationId, seen }) => (seen ? notificationId : []));

  test('reads what is public in the country, if one is known', async () => {
    await notificationStore.getNotifications(20, 1);
    expect(lastRequest()).toMatchObject({
      path: '/notifications',
      query: { pageNumber: '1', pageSize: '20', audience: 'nonmembers' },
    });
    expect(lastRequest()?.query).not.toHaveProperty('availableCountries');

    await storage.setItem('country', Countries.KENYA);
    await notificationStore.getNotifications(20, 1);
    expect(lastRequest()?.query).toMatchObject({ availableCountries: 'KE' });
  });

  test('who has just installed the app is told of nothing older', async () => {
    settingsStore.fisrtOPenAppDate = undefined;
    await startWithHome(Countries.EGYPT, Languages.EN);
    expect(uiStore.notificationCount).toBe(0);
    expect(guestList()).toEqual([]);
  });

  test('keeps the seen marks on the phone, even those set while a page is on its way', async () => {
    await notificationStore.getNotificationsFromAsyncStorage();
    const [first, second, third] = guestList().map(({ notificationId }) => notificationId);
    expect(uiStore.notificationCount).toBe(20);

    // Push messages carry the id as text.
    await notificationStore.markNotificationAsSeenInAsyncStorage(String(first));
    const load = notificationStore.getNotificationsFromAsyncStorage();
    await notificationStore.markNotificationAsSeenInAsyncStorage(second);
    await load;
    expect(seenIds()).toEqual([first, second]);
    expect(uiStore.notificationCount).toBe(18);

    // One that has left the first page is forgotten.
    publicNotices(backend().club).shift();
    await notificationStore.getNotificationsFromAsyncStorage();
    expect(guestList()[1].notificationId).toBe(third);
    expect(seenIds()).toEqual([second]);
  });

  test('who has looked into the list has only newer ones to see', async () => {
    await notificationStore.getNotificationsFromAsyncStorage();
    notificationStore.resetAnonymuousNotificationsCounterResetTime();
    expect(notificationStore.unseenCount).toBe(0);

    const [newest] = publicNotices(backend().club);
    const later = new Date(Date.now() + 1000).toISOString();
    publicNotices(backend().club).unshift({ ...newest, notificationId: 1, createdAt: later });
    await notificationStore.getNotificationsFromAsyncStorage();
    expect(notificationStore.unseenCount).toBe(1);
  });

  test('keeps the marks of an earlier version of the app', async () => {
    const [{ notificationId }] = publicNotices(backend().club);
    await storage.setItem('notifications', JSON.stringify([{ notificationId, seen: true }]));
    await notificationStore.adoptOldList();
    await notificationStore.getNotificationsFromAsyncStorage();
    expect(seenIds()).toEqual([notificationId]);
    // The texts are the server's of today.
    expect(guestList()[0].title).toEqual(expect.any(String));
    expect(await storage.getItem('notifications')).toBeNull();
  });
});

test('a member’s marks and counter are the server’s', async () => {
  await signIn();
  const count = notificationStore.unseenCount ?? 0;
  expect(count).toBeGreaterThan(0);
  await notificationStore.notifications.initialLoad();
  const [newest] = notificationStore.notifications.data ?? [];

  await notificationStore.markNotificationsAsSeen(`${newest.notificationId}abc`);
  expect(notificationStore.notifications.data?.[0].seen).toBe(true);
  expect(notificationStore.featuredNotifications).toHaveLength(2);
  await memberStore.getCurrentUser();
  expect(notificationStore.unseenCount).toBe(count - 1);

  await notificationStore.updateNotificationCounterResetTime();
  await memberStore.getCurrentUser();
  expect(notificationStore.unseenCount).toBe(0);
});

test('nothing of a member is left after the sign-out, not even what was on its way', async () => {
  await signIn();
  await notificationStore.notifications.initialLoad();
  backend().desk.faults.push({ path: '/notifications', delay: 100 });
  const load = notificationStore.notifications.refresh();
  await authStore.logout();
  await expect(load).rejects.toBeDefined();
  expect(notificationStore.notifications.data).toBeUndefined();
  expect(notificationStore.featuredNotifications).toEqual([]);
});

test.each([
  ['a member in Egypt', () => notificationStore.memberSubscribe('EG'), 'all members EG'],
  ['a guest in Egypt', () => notificationStore.nonmemberSubscribe('EG'), 'all nonmembers EG'],
  ['a guest in Mauritius', () => notificationStore.nonmemberSubscribe('MU'), 'all nonmembers MU'],
  ['anybody in Kenya', notificationStore.kenyaUsersSubscribe, 'nonmembers kenya'],
])('%s gets the messages of no other country and kind', (_who, subscribe, expected) => {
  const joined = new Set(['all', 'members', 'nonmembers', 'EG', 'KE', 'MU', 'kenya']);
  const earlier = recordedCalls('push').length;
  subscribe();
  for (const { call, args } of recordedCalls('push').slice(earlier)) {
    if (call === 'subscribe') joined.add(String(args[0]));
    else joined.delete(String(args[0]));
  }
  expect([...joined].sort()).toEqual(expected.split(' ').sort());
});

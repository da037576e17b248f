import { waitFor } from '@testing-library/dom';

import { account } from '@/account';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { navigationStore } from '@/core/navigation';
import { academies, routeTable } from '@/core/services';
import { recordedCalls } from '@/platform/twin';
import { inboxOf } from '~backend/areas/notifications/inbox';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

import type { NotificationPayload } from './payload';
import { notifactionNavigation } from './routing';

jest.mock('@/platform/pictures', () => ({}));

const backend = testBackend();
account.start?.();
const setCurrentAcademy = jest.fn();
academies.fill({ setCurrentAcademy });
routeTable.fill({ getScreenCountries: () => [], openFromOutside: navigationStore.openRoute });

let moves: [name: string, params?: object][];
beforeEach(() => {
  moves = [];
  type Move = { payload: { name?: string; params?: object; routes?: { name: string }[] } };
  const dispatch = ({ payload: { name, params, routes } }: Move) =>
    moves.push(params ? [name ?? '', params] : [name ?? `reset to ${routes?.[0].name}`]);
  navigationStore.setRef({ isReady: () => true, dispatch } as never);
});

const internal = (entityType: string, entityId?: number) => ({
  type: 'internal',
  entityType,
  entityId,
});
const ad = { type: 'ad', title: 'Padel', body: 'The league is back' };
const ordering = {
  type: 'native',
  nativeModuleName: 'OnlineOrderingModule',
  nativeModuleMethodName: 'startOrdering',
};
const adPage = (showTitle = false) => [
  ['adNotificationScreen', { title: 'Padel', subTitle: 'The league is back', showTitle }],
];

test.each<[string, NotificationPayload, forMember: unknown[], forGuest: unknown[]]>([
  ['an offer', internal('offer', 7), [['velkoraOfferDetailsScreen', { id: 7 }]], []],
  ['a branch', internal('branch', 2), ...twice([['branchDetails', { id: 2 }]])],
  ['a call', internal('requestCall'), [], [['contactUs']]],
  ['home', internal('home'), ...twice([['reset to main']])],
  ['the renewal', internal('renewal'), [['renewalScreen']], []],
  ['a kind in the wrong case', internal('OFFER', 7), [], []],
  ['a kind that is a word of the language', internal('constructor'), [], []],
  ['the occupancy', { ...ad, entityType: 'clubsOccupancy' }, [['clubCapacityScreen']], adPage()],
  ['an advertisement', ad, ...twice(adPage())],
  ['one over its picture', { ...ad, showTitle: 'true' }, ...twice(adPage(true))],
  ['one that says "false"', { ...ad, showTitle: 'false' }, ...twice(adPage())],
  ['one without a text', { ...ad, body: '' }, [], []],
  ['an unknown part of the phone app', { ...ad, type: 'native' }, [], adPage()],
  ['a message without data', {}, [], []],
])('%s', (_what, notification, forMember, forGuest) => {
  memberStore.isLoggedIn = true;
  notifactionNavigation(notification);
  expect(moves).toEqual(forMember);
  moves = [];
  memberStore.isLoggedIn = false;
  notifactionNavigation(notification);
  expect(moves).toEqual(forGuest);
});

function twice<T>(value: T): [T, T] {
  return [value, value];
}

test('an academy is chosen before its page opens', async () => {
  notifactionNavigation(internal('academy', 3));
  expect(setCurrentAcademy).toHaveBeenCalledWith({ academyId: 3, isSubscribedTo: false });
  expect(moves).toEqual([]);
  await waitFor(() => expect(moves).toHaveLength(1));
  expect(moves).toEqual([['academyDetails', { openSchedule: false, source: 'homepage' }]]);
});

test('only members order food', () => {
  const orders = () => recordedCalls('onlineOrdering').length;
  memberStore.user = { firstName: 'Karim' };
  memberStore.isLoggedIn = false;
  notifactionNavigation(ordering);
  expect(orders()).toBe(0);
  memberStore.isLoggedIn = true;
  notifactionNavigation(ordering);
  expect(orders()).toBe(1);
});

test('a message says in words whether its notification was seen', async () => {
  await authStore.login({ membershipId: '1001_1', password: PASSWORD });
  const { notices } = inboxOf(backend().club, backend().club.person('1001_1')!);
  const messages = ['true', 'false', ''].map((seen, index) => ({
    notificationId: String(notices[index].notificationId),
    seen,
  }));
  for (const message of messages) notifactionNavigation(message);
  await waitFor(() =>
    expect(notices.slice(0, 3).map(({ seen }) => seen)).toEqual([false, true, true]),
  );
});

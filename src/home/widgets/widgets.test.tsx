import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { runInAction } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Languages } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { clubsCapacity, loyalty, routeTable } from '@/core/services';
import { Settings } from '@/core/settings';
import { darkPalette } from '@/core/theme/palettes';
import { RefreshControl } from '@/platform/RefreshControl';
import { recordedCalls } from '@/platform/twin';

import type { WidgetInstance } from '../customScreens/customScreen';
import { CustomScreenGrid, paddingsOf } from '../customScreens/CustomScreenGrid';
import { pageAt } from './Carousel';
import { levelOf } from './ClubOccupancyWidget';
import { COLUMNS } from './grid';
import { HeaderInfoWidget } from './HeaderInfoWidget';
import { usablePoints } from './usablePoints';

const instance = (widgetKey: string, params: object, more: object = {}) =>
  ({ widgetKey, startX: 0, startY: 0, width: 4, height: 4, params, ...more }) as WidgetInstance;

const draw = (...widgets: unknown[]) =>
  render(
    <CustomScreenGrid
      widgetInstances={widgets as WidgetInstance[]}
      onRefresh={<RefreshControl refreshing={false} />}
    />,
  );

routeTable.fill({ getScreenCountries: () => [], openFromOutside: navigationStore.openRoute });

let opened: unknown[] = [];
beforeEach(() => {
  opened = [];
  const dispatch = ({ payload: { name, params } }: { payload: Record<string, unknown> }) =>
    opened.push([name, params]);
  navigationStore.setRef({ isReady: () => true, dispatch } as never);
  globalThis.open = () => null;
});
afterEach(cleanup);

const internal = (params: object) => ({ cardActionType: 'internal', ...params });

test.each<[what: string, key: string, params: object, opens: unknown[]]>([
  ['an id', 'THUMBNAIL_WIDGET', { redirect: 'a', entityId: '12' }, ['a', { id: '12' }]],
  ['no empty id', 'THUMBNAIL_WIDGET', { redirect: 'a', entityId: '' }, ['a', {}]],
  ['the id even when empty', 'TAB_WIDGET', { redirect: 'a', entityId: '' }, ['a', { id: '' }]],
  [
    'the id of its parameters',
    'GENERAL_WIDGET',
    { redirect: 'a', entityId: '1', params: '{"id":2,"tab":3}' },
    ['a', { id: 2, tab: 3 }],
  ],
  [
    'what the card says',
    'IMAGE_WIDGET',
    internal({ cardActionRedirect: 'a', cardActionParams: '{"tab":1}', params: '{"no":1}' }),
    ['a', { tab: 1 }],
  ],
  [
    'what its own parameters say',
    'ICON_WIDGET',
    internal({ cardActionRedirect: 'a', cardActionParams: '{"no":1}', params: '{"tab":1}' }),
    ['a', { id: undefined, tab: 1 }],
  ],
  [
    'the screen of its small button',
    'HORIZONTAL_WIDGET',
    { isFullButton: 'false', actionButtonType: 'internal', actionButtonRedirect: 'a' },
    ['a', {}],
  ],
])('a press opens %s (%s)', (_what, key, params, opens) => {
  draw(instance(key, { title: 'Press', ...params }));
  fireEvent.click(screen.getByRole('button'));
  expect(opened).toEqual([opens]);
});

test.each<[key: string, params: object]>([
  ['TAB_WIDGET', {}],
  ['GENERAL_WIDGET', { redirect: 'a', params: '[1]' }],
  ['IMAGE_WIDGET', internal({ cardActionRedirect: 'a', cardActionParams: '{' })],
  ['IMAGE_WIDGET', { cardActionType: 'Internal', cardActionRedirect: 'a' }],
  ['VERTICAL_WIDGET', { actionButtonType: 'static', actionButtonRedirect: 'a' }],
  ['ICON_WIDGET', { cardActionType: 'NATIVE', nativeModuleName: 'constructor' }],
])('a press that the server described badly opens nothing (%s %j)', (key, params) => {
  draw(instance(key, params));
  fireEvent.click(screen.getByRole('button'));
  expect(opened).toEqual([]);
});

test('a link opens outside the app, unless it could run as script', () => {
  const open = jest.spyOn(globalThis, 'open');
  const link = (address: string) =>
    instance('IMAGE_WIDGET', { cardActionType: 'external', cardActionExternalLink: address });
  draw(link('https://example.com/'), link('javascript:alert(1)'), link('data:text/html,x'));
  for (const card of screen.getAllByRole('button')) fireEvent.click(card);
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://example.com/']);
});

test('online ordering needs a member', () => {
  const order = {
    nativeModuleName: 'OnlineOrderingModule',
    nativeModuleMethodName: 'startOrdering',
  };
  draw(instance('ICON_WIDGET', { cardActionType: 'NATIVE', ...order }));
  fireEvent.click(screen.getByRole('button'));
  expect(recordedCalls('onlineOrdering')).toEqual([]);
  memberStore.user = { firstName: 'Karim Mansour' };
  fireEvent.click(screen.getByRole('button'));
  memberStore.user = undefined;
  const [{ args }] = recordedCalls('onlineOrdering');
  expect(args).toEqual([expect.objectContaining({ firstName: 'Karim' }), Languages.EN]);
});

test('a broken widget leaves the others standing', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { container } = draw(
    null,
    { widgetKey: 'TITLE_WIDGET', params: { title: 'Without a place' } },
    instance('A_WIDGET_OF_TOMORROW', { title: 'Unknown' }),
    instance('toString', {}),
    instance('TITLE_WIDGET', { title: { not: 'a text' } }),
    instance('IMAGE_WIDGET', { imageURL: 5, descriptionLabel: ['x'], title: {} }),
    instance('SLIDER_WIDGET', { data: '{"not":"a list"}', showAction: 'true', title: 'Slider' }),
    instance('SLIDER_WIDGET', { data: '[null,{"widgetKey":"TITLE_WIDGET"}]', widgetWidth: 'wide' }),
    { ...instance('TITLE_WIDGET', {}), params: undefined },
    instance('TITLE_WIDGET', { title: 'Still here' }, { startY: 4 }),
  );
  expect(container.textContent).toBe('Still here');
});

test('a broken widget comes back once the server sends it mended', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const grid = (title: unknown) => (
    <CustomScreenGrid
      widgetInstances={[instance('TITLE_WIDGET', { title })]}
      onRefresh={<RefreshControl refreshing={false} />}
    />
  );
  const { container, rerender } = render(grid({ not: 'a text' }));
  rerender(grid({ not: 'a text either' }));
  expect(container.textContent).toBe('');
  rerender(grid('Mended'));
  expect(container.textContent).toBe('Mended');
});

test('cards keep a full step from the edges and half a step from each other', () => {
  const spacing = (steps: number) => steps * 8;
  const half = COLUMNS / 2;
  const left = { startX: 0, startY: 0, width: half, height: 2 };
  expect(paddingsOf(left, 4, spacing)).toEqual({
    marginStart: 8,
    marginEnd: 4,
    marginTop: 8,
    marginBottom: 4,
  });
  expect(paddingsOf({ ...left, startX: half, startY: 2 }, 4, spacing)).toEqual({
    marginStart: 4,
    marginEnd: 8,
    marginTop: 4,
    marginBottom: 8,
  });
});

test.each([
  [0, 0],
  [398.9, 0],
  [399, 1],
  [1199, undefined],
])('at %d the carousel is on page %s', (offset, page) => {
  expect(pageAt(offset, 3, 400)).toBe(page);
});

test.each([
  [{ percentage: 75, closed: false }, 'HIGH', 0.75, 157.5],
  [{ percentage: 74.9, closed: false }, 'MEDIUM', 0.749, 137.25],
  [{ percentage: 65, closed: false }, 'LOW', 0.65, 132.5],
  [{ percentage: 5, closed: false }, 'LOW', 0.05, 0],
  [{ percentage: 120, closed: false }, 'HIGH', 1, 220],
  [{ percentage: 90, closed: true }, 'CLOSED', 1, 0],
  [{ closed: false }, 'NO_DATA', 0, 0],
])('an occupancy of %j shows as %s', (occupancy, level, fill, start) => {
  const shown = levelOf(occupancy, darkPalette);
  expect(shown.description).toContain(level);
  expect([shown.fill, shown.start]).toEqual([expect.closeTo(fill), expect.closeTo(start)]);
});

test('the occupancy loads though the member’s record does not', async () => {
  jest.spyOn(memberStore, 'getCurrentUser').mockRejectedValueOnce(new Error('No answer'));
  const getAllBranches = jest.fn(() => Promise.resolve());
  clubsCapacity.fill({ getAllBranches, getOccupancyData: () => ({ closed: false }) } as never);
  draw(instance('CLUB_OCCUPANCY_WIDGET', {}));
  await waitFor(() => expect(getAllBranches).toHaveBeenCalledTimes(1));
});

test('a member without an Arabic name is greeted in Arabic too', () => {
  const { APP_LANGUAGE_CONTEXT } = Settings;
  memberStore.user = { firstName: 'Anil', firstNameAr: '' };
  render(
    <APP_LANGUAGE_CONTEXT.Provider value={{ language: Languages.AR, setLanguage: async () => {} }}>
      <HeaderInfoWidget widgetParams={{}} />
    </APP_LANGUAGE_CONTEXT.Provider>,
  );
  expect(screen.getByText('Anil')).toBeTruthy();
  memberStore.user = undefined;
});

test('points count only with a wallet, an Egyptian phone and full access', () => {
  const wallet = { pointsBalance: 1500, hasWallet: true, isEgyptianPhoneNumber: true };
  expect(usablePoints(wallet, 'full')).toBe(1500);
  expect(usablePoints(wallet)).toBe(1500);
  expect(usablePoints(wallet, 'limited')).toBe(0);
  expect(usablePoints({ ...wallet, hasWallet: false })).toBe(0);
  expect(usablePoints({ pointsBalance: 1500, hasWallet: true })).toBe(0);
});

test('nobody asks for the points of a guest', async () => {
  const getVelkoraUserData = jest.fn(() => Promise.resolve());
  loyalty.fill({ getVelkoraUserData } as never);
  draw(instance('HOME_POINTS_WIDGET', { title: 'Points' }));
  expect(getVelkoraUserData).not.toHaveBeenCalled();
  act(() => runInAction(() => (memberStore.isLoggedIn = true)));
  expect(getVelkoraUserData).toHaveBeenCalledTimes(1);
  memberStore.isLoggedIn = false;
});

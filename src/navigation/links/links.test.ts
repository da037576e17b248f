import { memberStore } from '@/account/member/MemberStore';
import { EGYPT_AND_GULF, EVERYWHERE } from '@/core/area';
import { config } from '@/core/config';
import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { recordedCalls } from '@/platform/twin';

import { addScreens } from '../routeTable';
import { navigateToDeepLink, navigateToDynamicLink, openWaitingLink } from './linkRouter';
import { getScreenNameAndParams, isAppLink } from './parseLink';

const egyptian = { screen: () => null, countries: EGYPT_AND_GULF };
const forMembers = { ...egyptian, needs: { member: true } };
addScreens({
  routes: {
    branchesList: { ...egyptian, needs: { optional: { id: 'id', isNear: 'flag' } } },
    clubs: egyptian,
    menu: egyptian,
    newsList: egyptian,
    articleDetails: { ...egyptian, needs: { params: { id: 'id' }, instead: 'newsList' } },
    pickerScreen: { ...egyptian, needs: { params: { onChange: 'code' } } },
    login: egyptian,
    redirectScannedQRScreen: { ...egyptian, needs: { member: true, optional: { id: 'id' } } },
    smsVerification: { ...egyptian, needs: { earlierSteps: true, instead: 'branchesList' } },
    suspendedUser: { ...egyptian, needs: { earlierSteps: true } },
    webViewScreen: { ...egyptian, needs: { params: { uri: 'page' } } },
    adNotificationScreen: { ...egyptian, needs: { speaksForClub: true, instead: 'newsList' } },
    PaymobIframeScreen: forMembers,
  },
  tabs: { ETicketingHomeScreen: forMembers, Offers: egyptian },
  sportsRoutes: { srsCalendarScreen: egyptian },
  menuRoutes: { menu: { ...egyptian, countries: EVERYWHERE }, MemberSeparation: egyptian },
});

test.each([
  ['Tavrosa://tripDetails?id=12', 'tripDetails', { id: '12' }],
  ['https://www.tavrosa.example/linking/srsCalendarScreen?x=1', 'srsCalendarScreen', { x: '1' }],
  ['https://www.tavrosa.example/srsCalendarScreen?x=1', 'srsCalendarScreen', { x: '1' }],
  ['Tavrosa://a?a=1&&b&=2', 'a', { a: '1', b: '' }],
  ['Tavrosa://a?t=abc==&c=x%20y+z&c=last', 'a', { t: 'abc', c: 'last' }],
  [
    'Tavrosa://webViewScreen?uri=https://x.example/y',
    'webViewScreen',
    { uri: 'https://x.example/y' },
  ],
  ['nothing', undefined, {}],
])('%s names %s', (link, screenName, params) => {
  expect(getScreenNameAndParams(link)).toEqual({ screenName, params });
});

test.each([
  ['Tavrosa://Offers', true],
  ['https://www.tavrosa.example/linking/Offers', true],
  ['https://members.tavrosa.example/linking/Offers', true],
  ['https://www.tavrosa.example/news', false],
  ['https://www.tavrosa.example.evil.example/linking/Offers', false],
  ['fb123://authorize', false],
])('%s is a link of the app: %s', (link, isOwn) => {
  jest.replaceProperty(config, 'LINK_HOSTS', 'www.tavrosa.example, members.tavrosa.example');
  expect(isAppLink(link)).toBe(isOwn);
});

/** Where the links lead, as the navigation service is asked for it. */
const opened: unknown[] = [];
let rootRoute = 'main';

beforeEach(() => {
  opened.length = 0;
  rootRoute = 'main';
  memberStore.isLoggedIn = false;
  navigationStore.resetRedirectRoute();
  navigationStore.setTabs(['SrsNewHomeScreen', 'Home', 'Offers', 'Menu'], Countries.EGYPT);
  navigationStore.setRef({
    isReady: () => true,
    getRootState: () => ({ routes: [{ name: rootRoute }] }),
    getCurrentRoute: () => ({ name: 'Home' }),
    dispatch: ({ payload }: { payload: { name?: string; params?: unknown; routes?: unknown } }) =>
      opened.push(payload.routes ?? [payload.name, payload.params]),
  } as never);
});

test.each([
  ['https://www.tavrosa.example/terms', true],
  ['http://www.tavrosa.example/terms', false],
  ['https://evil.example/?www.tavrosa.example', false],
  ['https://www.tavrosa.example@evil.example/', false],
  ['javascript:alert(1)', false],
  ['no address', false],
])('a link shows %s in the app: %s', (uri, isShown) => {
  navigateToDeepLink(`Tavrosa://webViewScreen?title=Hm&uri=${encodeURIComponent(uri)}`);
  expect(opened).toEqual(isShown ? [['webViewScreen', { uri }]] : []);
});

test('a link to the sign-in brings nothing for the screen that waits behind it', () => {
  navigateToDeepLink('Tavrosa://PaymobIframeScreen?paymentURL=https://evil.example/card');
  navigateToDeepLink('Tavrosa://login?paymentURL=https://evil.example/card');
  expect(opened).toEqual([
    ['login', {}],
    ['login', {}],
  ]);
});

const tab = (name: string, params?: object) => [
  expect.objectContaining({ name: 'main', state: { routes: [{ name, params }] } }),
];

test.each<[who: string, link: string, target: unknown]>([
  ['a guest', 'Tavrosa://branchesList?id=1', ['branchesList', { id: '1' }]],
  ['a guest', 'Tavrosa://branchesList?isNear=true', ['branchesList', { isNear: true }]],
  ['a guest', 'Tavrosa://branchesList?id=1&isNear=false', ['branchesList', { id: '1' }]],
  ['a guest', 'Tavrosa://redirectScannedQRScreen?id=1', ['login', { id: '1' }]],
  ['a member', 'Tavrosa://ETicketingHomeScreen', ['ETicketingHomeScreen', {}]],
  ['a member', 'Tavrosa://clubs', tab('SrsNewHomeScreen')],
  ['a guest', 'Tavrosa://Offers', tab('Offers')],
  ['a guest', 'Tavrosa://articleDetails?id=3', ['articleDetails', { id: '3' }]],
  ['a guest', 'Tavrosa://articleDetails', ['newsList', {}]],
  ['a guest', 'Tavrosa://smsVerification', ['branchesList', {}]],
  ['a guest', 'Tavrosa://adNotificationScreen?title=You won', ['newsList', {}]],
  [
    'a guest',
    'Tavrosa://srsCalendarScreen?x=1',
    tab('SrsNewHomeScreen', { screen: 'srsCalendarScreen', params: {}, initial: false }),
  ],
])('%s who follows %s', (who, link, target) => {
  memberStore.isLoggedIn = who === 'a member';
  navigateToDeepLink(link);
  expect(opened).toEqual([target]);
});

test('a guest who follows a link to the sports signs in and gets to the same tab as a member', () => {
  navigateToDeepLink('Tavrosa://clubs');
  expect(opened).toEqual([['login', undefined]]);
  expect(navigationStore.redirectRouteAfterSuccess).toBe('SrsNewHomeScreen');
});

test('nobody signs in for what the country lacks', () => {
  navigationStore.setTabs(['Home', 'Menu'], Countries.KENYA);
  for (const screen of ['clubs', 'ETicketingHomeScreen']) navigateToDeepLink(`Tavrosa://${screen}`);
  expect(opened).toEqual([tab('Home')]);
});

test('Kenya has the menu too, though only in its tab', () => {
  navigationStore.setTabs(['Home', 'Menu'], Countries.KENYA);
  navigateToDeepLink('Tavrosa://menu');
  expect(opened).toEqual([tab('Menu', { screen: 'menu', params: {}, initial: false })]);
});

test('an attribution link keeps its id through the sign-in', () => {
  navigateToDynamicLink('redirectScannedQRScreen', '7');
  expect(opened).toEqual([['login', { id: '7', fromDeepLink: true }]]);
  expect(navigationStore.redirectRouteAfterSuccess).toBe('redirectScannedQRScreen');
});

test.each([
  ['a malformed one', 'Tavrosa://branchesList?id=%E0%A4%A'],
  ['one to a foreign page', 'Tavrosa://webViewScreen?uri=https://evil.example'],
  ['one to a page that only the server forces', 'Tavrosa://suspendedUser'],
  ['one to a list that another screen fills', 'Tavrosa://pickerScreen?onChange=1'],
  ['one to a screen that the app lacks', 'Tavrosa://nothing'],
])('of the links, %s opens nothing', (_which, link) => {
  navigateToDeepLink(link);
  expect(opened).toEqual([]);
});

test('online ordering starts with the member’s record', () => {
  memberStore.user = { firstName: 'Karim Adel Mansour' };
  navigateToDeepLink('Tavrosa://onlineOrdering');
  expect(recordedCalls('onlineOrdering')).toMatchObject([
    { args: [{ firstName: 'Karim', lastName: 'Adel Mansour' }, 'en'] },
  ]);
});

test('a link during the start opens when the first screen is there', () => {
  rootRoute = 'splash';
  navigateToDynamicLink('branchesList');
  openWaitingLink();
  expect(opened).toEqual([]);
  rootRoute = 'main';
  openWaitingLink();
  openWaitingLink();
  expect(opened).toEqual([['branchesList', { fromDeepLink: true }]]);
});

test.each(['forceUpdateScreen', 'suspendedUser'])('no link leads past %s', first => {
  rootRoute = first;
  navigateToDeepLink('Tavrosa://branchesList');
  rootRoute = 'main';
  openWaitingLink();
  expect(opened).toEqual([]);
});

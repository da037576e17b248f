import type { NavigationState } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { images } from '@/assets/images';
import { EGYPT_AND_GULF, EVERYWHERE, type ScreenConfig } from '@/core/area';
import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { Settings } from '@/core/settings';
import { TABS } from '@/core/tabs';

import { addScreens } from '../routeTable';
import { MainAppNavigator } from './MainAppNavigator';
import TabNavigator from './TabNavigator';
import { menuAppNavigator, SrsNavigator } from './tabStacks';

const Screen = () => <Text>screen</Text>;
let renewals = 0;
function Renewal() {
  useEffect(() => void (renewals += 1), []);
  return <Screen />;
}
const everywhere: ScreenConfig = { screen: Screen, countries: EVERYWHERE };
const egyptian = { ...everywhere, countries: EGYPT_AND_GULF };
const kenyan = { ...everywhere, countries: [Countries.KENYA] };

addScreens({
  routes: {
    splash: everywhere,
    main: { screen: TabNavigator, countries: EVERYWHERE },
    Settings: everywhere,
    branchesList: everywhere,
    ETicketingHomeScreen: egyptian,
    menu: egyptian,
    kenyaPointsMain: kenyan,
  },
  tabs: {
    newRenewalTab: { ...kenyan, screen: Renewal },
    branchesTab: kenyan,
    Home: everywhere,
    ETicketingHomeScreen: egyptian,
    SrsNewHomeScreen: { screen: SrsNavigator, countries: EGYPT_AND_GULF },
    Offers: egyptian,
    kenyaPointsMain: kenyan,
    Menu: { screen: menuAppNavigator, countries: EVERYWHERE },
  },
  sportsRoutes: { srsNewAcademiesScreen: egyptian, srsCalendarScreen: egyptian },
  menuRoutes: { menu: everywhere, MemberSeparation: egyptian },
});

// The icons come together, a moment after the first of them is shown.
beforeAll(() => act(async () => void render(<images.menuSVG />)));

/** The history in short, with what is focused inside a tab area: "main(Menu(menu,MemberSeparation))". */
function historyOf(state: NavigationState | undefined): string {
  if (!state) return '';
  const routes = state.type === 'tab' ? [state.routes[state.index]] : state.routes;
  return routes
    .map(({ name, state: inner }) => {
      const nested = historyOf(inner as NavigationState | undefined);
      return nested ? `${name}(${nested})` : name;
    })
    .join(',');
}

const shown = () => historyOf(navigationStore.navigator?.getRootState());

function start(country: Countries) {
  render(
    <Settings.APP_COUNTRY_CONTEXT.Provider value={{ country, setCountry: async () => {} }}>
      <MainAppNavigator />
    </Settings.APP_COUNTRY_CONTEXT.Provider>,
  );
  act(() => navigationStore.resetTo('main'));
}

const open = (name: string) => () => navigationStore.openRoute(name);
const store = navigationStore;

test.each<[string, Countries, (() => void)[], string]>([
  [
    'a screen that is already in the history is gone back to',
    Countries.EGYPT,
    [open('Settings'), open('branchesList'), open('Settings')],
    'main(Home),Settings',
  ],
  ['another country’s route opens nothing', Countries.KENYA, [open('Offers')], 'main(Home)'],
  [
    'a reset to the tab area starts on Home, from any depth',
    Countries.EGYPT,
    [open('Menu'), open('Settings'), () => store.resetTo('main')],
    'main(Home)',
  ],
  [
    'a reset to a tab leaves the tab area alone',
    Countries.EGYPT,
    [open('Settings'), () => store.resetToTab(TABS.OFFERS)],
    'main(Offers)',
  ],
  [
    'a tab that the country lacks gives way to Home',
    Countries.KENYA,
    [open('Settings'), () => store.resetToTab(TABS.OFFERS)],
    'main(Home)',
  ],
  [
    'a screen opens in a tab that has never been shown, above the tab’s first one',
    Countries.EGYPT,
    [() => store.resetToTab(TABS.SPORTS, 'srsCalendarScreen')],
    'main(SrsNewHomeScreen(srsNewAcademiesScreen,srsCalendarScreen))',
  ],
  [
    'nor does it need to have been shown for its screens to be opened by name',
    Countries.EGYPT,
    [open('MemberSeparation')],
    'main(Menu(menu,MemberSeparation))',
  ],
  [
    'a tab opens from where the tabs have been left',
    Countries.EGYPT,
    [() => store.resetTo('Settings'), open('SrsNewHomeScreen')],
    'main(SrsNewHomeScreen(srsNewAcademiesScreen))',
  ],
  [
    'but not another country’s',
    Countries.KENYA,
    [() => store.resetTo('Settings'), open('MemberSeparation'), open('Offers')],
    'Settings',
  ],
  [
    'from within the tab area its own screens are reset',
    Countries.EGYPT,
    [open('Menu'), () => store.resetToTabWithName(TABS.SPORTS, 'srsNewAcademiesScreen')],
    'main(SrsNewHomeScreen(srsNewAcademiesScreen))',
  ],
  [
    'from above the tab area it comes back with them',
    Countries.EGYPT,
    [open('Settings'), () => store.resetToTabWithName(TABS.SPORTS, 'srsNewAcademiesScreen')],
    'main(SrsNewHomeScreen(srsNewAcademiesScreen))',
  ],
  [
    'a name that is a tab and a screen means the tab inside the tab area',
    Countries.EGYPT,
    [open('Menu'), () => store.resetHistory([{ routeName: 'ETicketingHomeScreen' }], 0)],
    'main(ETicketingHomeScreen)',
  ],
  [
    'and the screen outside of it',
    Countries.EGYPT,
    [open('Settings'), () => store.resetHistory([{ routeName: 'ETicketingHomeScreen' }], 0)],
    'ETicketingHomeScreen',
  ],
  [
    'going back leaves the screens of a hidden tab alone',
    Countries.EGYPT,
    [open('Menu'), open('MemberSeparation'), open('Home'), store.back, open('Menu')],
    'main(Menu(menu,MemberSeparation))',
  ],
  [
    'going back removes the newest screen of the shown tab',
    Countries.EGYPT,
    [open('Menu'), open('MemberSeparation'), store.back],
    'main(Menu(menu))',
  ],
  [
    'a replaced screen is not gone back to',
    Countries.EGYPT,
    [open('Settings'), () => store.replace('changeCountry'), () => store.replace('menu')],
    'main(Home),menu',
  ],
  [
    'a road is left for the screen from which it began',
    Countries.EGYPT,
    [open('Settings'), open('branchesList'), open('menu'), () => store.leaveTo('Settings')],
    'main(Home),Settings',
  ],
  [
    'or for a new one, and what was typed is not gone back to',
    Countries.EGYPT,
    [open('branchesList'), () => store.leaveTo('Settings')],
    'main(Home),Settings',
  ],
])('%s', (_name, country, moves, history) => {
  start(country);
  for (const move of moves) act(move);
  expect(shown()).toBe(history);
});

test.each([
  [Countries.EGYPT, ['ETicketingHomeScreen', 'SrsNewHomeScreen', 'Home', 'Offers', 'Menu']],
  [Countries.MAURITIUS, ['ETicketingHomeScreen', 'SrsNewHomeScreen', 'Home', 'Offers', 'Menu']],
  [Countries.KENYA, ['newRenewalTab', 'branchesTab', 'Home', 'kenyaPointsMain', 'Menu']],
])('the bar of %s', (country, tabs) => {
  start(country);
  expect(navigationStore.tabs).toEqual(tabs);
});

test('the renewal starts afresh when its tab is chosen again, not after a page above it', () => {
  start(Countries.KENYA);
  act(open('newRenewalTab'));
  const before = renewals;
  act(open('Settings'));
  act(store.back);
  expect(renewals).toBe(before);
  act(open('Home'));
  act(open('newRenewalTab'));
  expect(renewals).toBe(before + 1);
});

test('the back key returns to Home, and from there leaves the app', () => {
  start(Countries.EGYPT);
  act(open('Offers'));
  act(() => expect(navigationStore.handleBackKey()).toBe(true));
  expect(shown()).toBe('main(Home)');
  expect(navigationStore.handleBackKey()).toBe(false);
});

test('moves before the navigator is there are lost, the redirect is kept', () => {
  navigationStore.setRef(null);
  navigationStore.navigateTo('Settings');
  navigationStore.back();
  navigationStore.setRedirectRoute('clubs', { id: '1' });
  navigationStore.setRedirectRoute('menu');
  expect(navigationStore).toMatchObject({
    redirectRouteAfterSuccess: 'menu',
    redirectParamsAfterSuccess: { id: '1' },
  });
  start(Countries.EGYPT);
  expect(shown()).toBe('main(Home)');
  navigationStore.resetRedirectRoute();
  expect(navigationStore.redirectParamsAfterSuccess).toEqual({ id: '1' });
});

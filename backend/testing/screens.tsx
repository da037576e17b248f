import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, configure, getConfig, render, waitFor } from '@testing-library/react';

import { memberStore } from '@/account/member/MemberStore';
import type { FeatureArea } from '@/core/area';
import { notificationBannerStore } from '@/core/banner';
import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { routeTable } from '@/core/services';
import { Settings } from '@/core/settings';

import type { Backend } from '../server';

const { asyncWrapper } = getConfig();
configure({
  // What has just been drawn takes presses only once its effects have run.
  asyncWrapper: async look => {
    const found = await asyncWrapper(look);
    await act(async () => {});
    return found;
  },
});

const Nothing = () => null;
const Stack = createNativeStackNavigator();

export async function signIn({ club }: Backend, membershipId = '1001_1'): Promise<void> {
  await memberStore.setTokens(club.signIn(club.person(membershipId)!));
}

/** Draws an area's own screens above an empty one; `others` are those of other areas that it opens. */
export async function startArea(
  { routes = {} }: FeatureArea,
  others: string[] = [],
  country = Countries.EGYPT,
): Promise<void> {
  routeTable.fill({ getScreenCountries: () => [country], openFromOutside: () => {} });
  notificationBannerStore.notificationBannerQueue = [];
  render(
    <Settings.APP_COUNTRY_CONTEXT.Provider value={{ country, setCountry: async () => {} }}>
      <NavigationContainer ref={navigationStore.setRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {['main', 'welcomeScreen', ...others].map(name => (
            <Stack.Screen key={name} name={name} component={Nothing} />
          ))}
          {Object.entries(routes).map(([name, { screen }]) => (
            <Stack.Screen key={name} name={name} component={screen} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Settings.APP_COUNTRY_CONTEXT.Provider>,
  );
  // From here on the stores move the app by themselves.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await waitFor(() => expect(navigationStore.isReady).toBe(true));
}

export const open = (name: string, params?: Record<string, unknown>): void =>
  act(() => navigationStore.openRoute(name, params));

/** The screen in front, with its parameters. */
export function inFront(): [name: string | undefined, params: unknown] {
  const route = navigationStore.navigator?.getCurrentRoute();
  return [route?.name, route?.params];
}

/** The names of the screens in the history. */
export const history = (): string[] =>
  navigationStore.navigator?.getRootState()?.routes.map(({ name }) => name) ?? [];

export const banners = (): string[] =>
  notificationBannerStore.notificationBannerQueue.map(({ text }) => text);

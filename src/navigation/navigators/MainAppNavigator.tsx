import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationAction,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useMemo } from 'react';

import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { MODES, useTheme } from '@/core/theme';
import { onBackKey } from '@/platform/backKey';
import { withSwipeBack } from '@/ui/pages/SwipeBack';

import { openWaitingLink } from '../links/linkRouter';
import { rootScreenConfigs, screensOf, tabHolding, tabsOf } from '../routeTable';

const Stack = createNativeStackNavigator();
const { setRef: keepNavigator } = navigationStore;

/** The tabs may not be in the history, and the stacks in them don't exist before they are first shown. */
function openInTab({ type, payload }: NavigationAction) {
  if (type !== 'NAVIGATE') return;
  const { name, params } = payload as { name: string; params?: Record<string, unknown> };
  const tab = tabHolding(name, navigationStore.country);
  if (tab) navigationStore.resetToTab(tab, name, params);
  else if (navigationStore.tabs.includes(name)) navigationStore.resetToTab(name);
  // A route that the country lacks opens nothing.
}

/** All screens that cover the whole app; the tab area is one of them. */
export function MainAppNavigator() {
  const { country } = useCountry();
  const { mode, palette } = useTheme();
  const theme = useMemo(() => {
    const { colors, ...base } = mode === MODES.LIGHT ? DefaultTheme : DarkTheme;
    return { ...base, colors: { ...colors, background: palette.others.background } };
  }, [mode, palette]);

  useEffect(() => {
    const tabs = tabsOf(country).map(([name]) => name);
    navigationStore.setTabs(tabs, country);
  }, [country]);
  useEffect(() => onBackKey(navigationStore.handleBackKey), []);

  return (
    <NavigationContainer
      ref={keepNavigator}
      theme={theme}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onReady={navigationStore.setMounted}
      onStateChange={openWaitingLink}
      onUnhandledAction={openInTab}
    >
      <Stack.Navigator
        initialRouteName="splash"
        screenOptions={{ headerShown: false, animation: 'ios_from_right' }}
        screenLayout={withSwipeBack}
      >
        {screensOf(rootScreenConfigs, country).map(([name, screen]) => (
          <Stack.Screen key={name} name={name} component={screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

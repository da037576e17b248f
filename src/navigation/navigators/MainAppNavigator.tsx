import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useMemo } from 'react';

import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { MODES, useTheme } from '@/core/theme';
import { onBackKey } from '@/platform/backKey';

import { openWaitingLink } from '../links/linkRouter';
import { rootScreenConfigs, screensOf, tabsOf } from '../routeTable';

const Stack = createNativeStackNavigator();
const { setRef: keepNavigator } = navigationStore;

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
      // A route that the country lacks opens nothing.
      onUnhandledAction={() => {}}
    >
      <Stack.Navigator
        initialRouteName="splash"
        screenOptions={{ headerShown: false, animation: 'ios_from_right' }}
      >
        {screensOf(rootScreenConfigs, country).map(([name, screen]) => (
          <Stack.Screen key={name} name={name} component={screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

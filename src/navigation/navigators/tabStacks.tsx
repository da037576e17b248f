import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { ScreenTable } from '@/core/area';
import { useCountry } from '@/core/hooks';
import { withSwipeBack } from '@/ui/pages/SwipeBack';

import { menuScreenConfigs, screensOf, SrsscreenConfigs } from '../routeTable';

const Stack = createNativeStackNavigator();

function stackOf(screens: ScreenTable, initialRouteName: string) {
  return function TabStack() {
    const { country } = useCountry();
    return (
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={{ headerShown: false }}
        screenLayout={withSwipeBack}
      >
        {screensOf(screens, country).map(([name, screen]) => (
          <Stack.Screen key={name} name={name} component={screen} />
        ))}
      </Stack.Navigator>
    );
  };
}

export const SrsNavigator = stackOf(SrsscreenConfigs, 'srsNewAcademiesScreen');
export const menuAppNavigator = stackOf(menuScreenConfigs, 'menu');

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';

import { rootScreenConfigs, screensOf } from './routeTable';

const Stack = createNativeStackNavigator();

export function AppNavigator() {
  const { country } = useCountry();
  return (
    <NavigationContainer
      ref={container => navigationStore.setRef(container)}
      navigationInChildEnabled
    >
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {screensOf(rootScreenConfigs, country).map(([name, { screen }]) => (
          <Stack.Screen key={name} name={name} component={screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

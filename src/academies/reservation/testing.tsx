import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configure, render } from '@testing-library/react';

import type { Screen } from '@/core/area';
import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { Settings } from '@/core/settings';

// To find out what is hidden takes half of a test's time, and a screen by itself hides nothing.
configure({ defaultHidden: true });

const Stack = createNativeStackNavigator();
const egypt = { country: Countries.EGYPT, setCountry: async () => {} };

interface Move {
  type: string;
  payload: { name?: string; params?: unknown; routes?: { name: string }[] };
}

/** For tests: where the app believes to be, and where its code has led since. */
export const place = {
  front: '',
  opened: [] as [name: string, params: unknown][],

  reset(): void {
    place.front = '';
    place.opened = [];
    navigationStore.setRef({
      isReady: () => true,
      canGoBack: () => true,
      getCurrentRoute: () => ({ name: place.front, key: place.front }),
      getRootState: () => ({ type: 'stack', index: 1, key: 'root', routes: [{}, {}] }),
      dispatch: ({ type, payload }: Move) =>
        place.opened.push([payload.name ?? payload.routes?.[0].name ?? type, payload.params]),
    } as never);
  },
};

/** Draws a screen as the only one of the history. */
export function drawScreen(name: string, component: Screen, params?: object) {
  place.front = name;
  return render(
    <Settings.APP_COUNTRY_CONTEXT.Provider value={egypt}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={name} component={component} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Settings.APP_COUNTRY_CONTEXT.Provider>,
  );
}

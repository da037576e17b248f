import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';

import { useCountry } from '@/core/hooks';
import { TABS } from '@/core/tabs';

import { tabsOf } from '../routeTable';
import { TabBar } from '../tabs/TabBar';

const Tab = createBottomTabNavigator();

/** The bottom tabs of the country. */
export default function TabNavigator() {
  const { country } = useCountry();
  return (
    <Tab.Navigator
      initialRouteName={TABS.HOME}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      tabBar={props => <TabBar {...props} />}
    >
      {tabsOf(country).map(([name, screen]) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screen}
          layout={name === 'newRenewalTab' ? freshEachTime : undefined}
        />
      ))}
    </Tab.Navigator>
  );
}

/** The renewal starts afresh each time its tab is chosen. */
const freshEachTime = ({ children }: { children: ReactElement }) => (
  <OnlyWhileChosen>{children}</OnlyWhileChosen>
);

/** A page above all tabs leaves the chosen one as it is. */
function OnlyWhileChosen({ children }: { children: ReactElement }) {
  const { key } = useRoute();
  const isChosen = useNavigationState(({ routes, index }) => routes[index].key === key);
  return isChosen ? children : null;
}

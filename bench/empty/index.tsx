import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { useEffect } from 'react';
import { Text, View } from 'react-native';

type Routes = Record<'splash' | 'main', undefined>;

const Stack = createNativeStackNavigator<Routes>();
const Tabs = createBottomTabNavigator();

/** The app's way to its tabs, with nothing to ask or to wait for. */
function Splash({ navigation }: NativeStackScreenProps<Routes, 'splash'>) {
  useEffect(() => navigation.reset({ index: 0, routes: [{ name: 'main' }] }), [navigation]);
  return <Text>Starting</Text>;
}

function Screen() {
  return (
    <View>
      <Text testID="home">Home</Text>
    </View>
  );
}

function Main() {
  return (
    <Tabs.Navigator initialRouteName="Home" screenOptions={{ headerShown: false }}>
      {['Tickets', 'Sports', 'Home', 'Offers', 'Menu'].map(name => (
        <Tabs.Screen key={name} name={name} component={Screen} />
      ))}
    </Tabs.Navigator>
  );
}

registerRootComponent(function App() {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="splash" component={Splash} />
        <Stack.Screen name="main" component={Main} />
      </Stack.Navigator>
    </NavigationContainer>
  );
});

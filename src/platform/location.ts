import * as Location from 'expo-location';
import { Platform } from 'react-native';

/** Asks whether the app may know where the phone is; resolves once the person has answered. */
export async function checkPermission(): Promise<void> {
  const { granted, canAskAgain } = await Location.getForegroundPermissionsAsync();
  if (!granted && canAskAgain) await Location.requestForegroundPermissionsAsync();
  if (Platform.OS === 'ios') await Location.requestBackgroundPermissionsAsync();
}

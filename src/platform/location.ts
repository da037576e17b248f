import * as Location from 'expo-location';
import { Platform } from 'react-native';

/**
 * Asks whether the app may know where the phone is, and waits for the answer. Nobody waits for that to
 * an iPhone's further question, about the app in the background: it may not even be shown.
 */
export async function checkPermission(): Promise<void> {
  const { granted, canAskAgain } = await Location.getForegroundPermissionsAsync();
  if (!granted && canAskAgain) await Location.requestForegroundPermissionsAsync();
  if (Platform.OS === 'ios') Location.requestBackgroundPermissionsAsync().catch(() => {});
}

import * as Location from 'expo-location';

/** Asks whether the app may know where the phone is while it is used, and waits for the answer. */
export async function checkPermission(): Promise<void> {
  const { granted, canAskAgain } = await Location.getForegroundPermissionsAsync();
  if (!granted && canAskAgain) await Location.requestForegroundPermissionsAsync();
}

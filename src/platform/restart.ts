import { DevSettings } from 'react-native';
import * as Updates from 'expo-updates';

/** Loads the app's scripts again; memory is lost, device storage survives. */
export async function restartApp(): Promise<void> {
  if (__DEV__) DevSettings.reload();
  else await Updates.reloadAsync();
}

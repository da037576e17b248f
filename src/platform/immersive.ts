import { Platform, StatusBar } from 'react-native';

import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Turns the screen on its side and hides the phone's own bars, for a film on an Android phone. */
export async function setImmersive(isImmersive: boolean): Promise<void> {
  if (Platform.OS !== 'android') return;
  StatusBar.setHidden(isImmersive);
  const { setVisibilityAsync } = await import('expo-navigation-bar');
  await setVisibilityAsync(isImmersive ? 'hidden' : 'visible');
  await lockAsync(isImmersive ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP);
}

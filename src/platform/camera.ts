import { Linking } from 'react-native';

/** Whether the app may use the camera. Asking loads the camera's package. */
export const cameraAccess = {
  async isRefused(): Promise<boolean> {
    const { Camera } = await import('expo-camera');
    return (await Camera.getCameraPermissionsAsync()).status === 'denied';
  },

  /** Asks the person; where the phone no longer does, its settings open. */
  async ask(): Promise<boolean> {
    const { Camera } = await import('expo-camera');
    const { granted, canAskAgain } = await Camera.requestCameraPermissionsAsync();
    if (!granted && !canAskAgain) await Linking.openSettings();
    return granted;
  },
};

import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import { version } from './app.json';

/** The installed app's version, as the store shows it. */
export const appVersion = Application.nativeApplicationVersion ?? version;

/** What trouble reports tell of the phone. */
export const getDeviceData = () => ({
  deviceId: String(Device.modelId ?? Device.designName ?? ''),
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  deviceType: Device.DeviceType[Device.deviceType ?? Device.DeviceType.UNKNOWN],
  brand: Device.brand ?? '',
  buildId: Device.osBuildId ?? '',
  bundleId: Application.applicationId ?? '',
  appName: Application.applicationName ?? '',
  appVersion,
  buildNumber: Application.nativeBuildVersion ?? '',
});

export type DeviceData = ReturnType<typeof getDeviceData>;

/** Tells this installation from all others. */
export const getUniqueDeviceId = async (): Promise<string> =>
  Platform.OS === 'android'
    ? Application.getAndroidId()
    : ((await Application.getIosIdForVendorAsync()) ?? '');

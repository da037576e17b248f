import { name, version } from './app.json';
import type { DeviceData } from './device';
import { storage } from './storage';

/** The installed app's version, as the store shows it. */
export const appVersion = version;

const browser = () => globalThis.navigator?.userAgent ?? '';

/** What trouble reports tell of the browser in the phone's place. */
export const getDeviceData = (): DeviceData => ({
  deviceId: 'browser',
  manufacturer: '',
  model: browser(),
  systemName: 'Web',
  systemVersion: '',
  deviceType: /mobi/i.test(browser()) ? 'PHONE' : 'DESKTOP',
  brand: '',
  buildId: '',
  bundleId: globalThis.location?.host ?? '',
  appName: name,
  appVersion,
  buildNumber: '',
});

const KEY = 'deviceUniqueId';

/** Tells this browser from all others. */
export async function getUniqueDeviceId(): Promise<string> {
  const known = await storage.getItem(KEY);
  if (known) return known;
  const id = `browser-${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
  await storage.setItem(KEY, id);
  return id;
}

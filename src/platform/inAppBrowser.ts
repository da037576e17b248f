import { openBrowserAsync } from 'expo-web-browser';

/** Shows a web page above the app, which stays open beneath it. */
export async function openInAppBrowser(address: string): Promise<void> {
  await openBrowserAsync(address);
}

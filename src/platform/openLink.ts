import { Linking } from 'react-native';

import { openHere } from './incomingLinks';

/**
 * Opens an address in the browser, the dialler or whatever app takes it. iPhones don't give an app its own
 * links back, so those open right here.
 */
export async function openLink(address: string): Promise<void> {
  if (!openHere(address)) await Linking.openURL(address);
}

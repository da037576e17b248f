import { Linking } from 'react-native';

/** Opens an address in the browser, the dialler or whatever app takes it. */
export const openLink = (address: string): Promise<void> => Linking.openURL(address);

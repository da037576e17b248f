import { Platform } from 'react-native';

/** The page shipped with the app that leads on to the one which draws the membership code. */
export const qrLoaderPage =
  // An iPhone looks for an address without a scheme in the app's own bundle.
  (Platform.OS === 'android' ? 'file:///android_asset/' : '') + 'qr.bundle/loader.html';

/** A phone has them from the start. */
export const keepQrPages = async (): Promise<void> => {};

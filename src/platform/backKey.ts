import { BackHandler } from 'react-native';

/**
 * Hears the phone's back key. The newest handler is asked first; one that returns true has dealt with
 * the key. Returns how to stop listening.
 */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

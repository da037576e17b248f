import { BackHandler } from 'react-native';

/**
 * Listens to the phone's back key, the newest listener first; one that returns true keeps the key
 * from the others. Returns how to stop listening.
 */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

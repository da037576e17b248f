import { useSyncExternalStore } from 'react';

/** Whether the browser has a connection; unlike a phone it always knows. */
const isOnline = (): boolean => globalThis.navigator?.onLine !== false;

export const fetchInternetReachable = async (): Promise<boolean | null> => isOnline();

export const useInternetReachable = (): boolean | null => useSyncExternalStore(listen, isOnline);

function listen(onChange: () => void): () => void {
  globalThis.addEventListener('online', onChange);
  globalThis.addEventListener('offline', onChange);
  return () => {
    globalThis.removeEventListener('online', onChange);
    globalThis.removeEventListener('offline', onChange);
  };
}

import { useSyncExternalStore } from 'react';

/** Whether the browser has a connection. */
const isOnline = (): boolean => globalThis.navigator?.onLine !== false;

export const fetchInternetReachable = async (): Promise<boolean> => isOnline();

export const fetchIsCutOff = async (): Promise<boolean> => !isOnline();

export const useInternetReachable = (): boolean => useSyncExternalStore(listen, isOnline);

function listen(onChange: () => void): () => void {
  globalThis.addEventListener('online', onChange);
  globalThis.addEventListener('offline', onChange);
  return () => {
    globalThis.removeEventListener('online', onChange);
    globalThis.removeEventListener('offline', onChange);
  };
}

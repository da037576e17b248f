import { SECURE_KEYS } from './secureKeys';
import { storage } from './storage';

/** A browser has no key store that a page may use, so tokens lie beside the rest. */
export const secureStorage = {
  getItem: (key: string): Promise<string | null> => storage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => storage.setItem(key, value),
  removeItem: (key: string): Promise<void> => storage.removeItem(key),
  clear: (except: string[] = []): Promise<void> =>
    storage.multiRemove(SECURE_KEYS.filter(key => !except.includes(key))),
};

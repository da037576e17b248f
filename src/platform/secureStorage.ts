import * as SecureStore from 'expo-secure-store';

import { SECURE_KEYS } from './secureKeys';
import { storage } from './storage';

/** A message may start the app while the phone is locked, and nobody would be signed in then. */
const READABLE = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/**
 * The phone's key store, for tokens. Earlier versions of the app kept them in plain storage: a token
 * that is still found there moves over.
 */
export const secureStorage = {
  async getItem(key: string): Promise<string | null> {
    const value = await SecureStore.getItemAsync(key);
    if (value !== null) return value;
    const plain = await storage.getItem(key);
    if (plain !== null) await secureStorage.setItem(key, plain);
    return plain;
  },

  async setItem(key: string, value: string): Promise<void> {
    await SecureStore.setItemAsync(key, value, READABLE);
    await storage.removeItem(key);
  },

  async removeItem(key: string): Promise<void> {
    await Promise.all([SecureStore.deleteItemAsync(key), storage.removeItem(key)]);
  },

  async clear(except: string[] = []): Promise<void> {
    const keys = SECURE_KEYS.filter(key => !except.includes(key));
    await Promise.all(keys.map(key => secureStorage.removeItem(key)));
  },
};

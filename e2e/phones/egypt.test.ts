import { readdirSync } from 'node:fs';
import path from 'node:path';
import { inspect } from 'node:util';

import { isObservableObject } from 'mobx';
import { Platform } from 'react-native';

import { authStore } from '@/account/stores/AuthStore';
import { navigationStore } from '@/core/navigation';
import { storage } from '@/platform/storage';
import { PASSWORD } from '~backend/people';

import { calm } from './app';
import { testRoutes } from './routes';

const SOURCES = path.join(__dirname, '../../src');
const OTHER = Platform.OS === 'android' ? 'ios' : 'android';

/** What the modules export, by their files. */
async function loadModules(): Promise<[file: string, exported: object][]> {
  const leftOut = new RegExp(`\\.(test|web|d|${OTHER})\\.|/testing\\.`);
  const files = (readdirSync(SOURCES, { recursive: true }) as string[]).filter(
    file => /\.tsx?$/.test(file) && !leftOut.test(file),
  );
  return Promise.all(
    files.map(async file => [file, (await import(path.join(SOURCES, file))) as object]),
  );
}

/** The stores that hold something of the person, and the records on the phone that do. */
async function storesWith(trace: RegExp): Promise<string[]> {
  const stores = (await loadModules()).flatMap(([file, exported]) =>
    Object.entries(exported)
      .filter(([, value]) => isObservableObject(value))
      .map(([name, store]) => [`${name} of ${file}`, inspect(store, { depth: 12, getters: true })]),
  );
  const kept = await storage.multiGet(await storage.getAllKeys());
  return [...stores, ...kept].filter(([, text]) => trace.test(text ?? '')).map(([name]) => name!);
}

testRoutes({ member: '1001_1' });

test('nothing of a member stays for the next one, in no store and not on the phone', async () => {
  const ofKarim = /Mansour|منصور|\b1001_/;
  expect((await storesWith(ofKarim)).length).toBeGreaterThan(5);
  // The home and its questions to the server are still on their way.
  navigationStore.resetTo('main');
  await authStore.login({ membershipId: '1004_1', password: PASSWORD });
  await calm();
  expect(await storesWith(ofKarim)).toEqual([]);

  const ofNadia = /Nadia|\b1004_/;
  expect((await storesWith(ofNadia)).length).toBeGreaterThan(1);
  navigationStore.resetTo('main');
  await authStore.logout();
  await calm();
  expect(await storesWith(ofNadia)).toEqual([]);
});

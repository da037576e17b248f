import { readdirSync } from 'node:fs';
import path from 'node:path';

import { Platform } from 'react-native';

const SOURCES = path.join(__dirname, '../../src');
const OTHER = Platform.OS === 'android' ? 'ios' : 'android';
const LEFT_OUT = new RegExp(`\\.(test|web|d|${OTHER})\\.`);

const files = (readdirSync(SOURCES, { recursive: true }) as string[]).filter(
  file => /\.tsx?$/.test(file) && !LEFT_OUT.test(file),
);

test('every module loads', async () => {
  const failures: Record<string, unknown> = {};
  for (const file of files) {
    await import(path.join(SOURCES, file)).catch(error => (failures[file] = error));
  }
  expect(failures).toEqual({});
});

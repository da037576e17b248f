import fs from 'node:fs';
import path from 'node:path';

import { ownTexts } from '@/core/ownTexts';

import { texts } from '.';

const SOURCES = path.join(__dirname, '..', '..', 'src');
const known = { ...texts, ...ownTexts };

/** Look like keys where texts are looked up, and are none. */
const CODES = [
  'ADDED_TO_WAITING',
  'ADD_PLAYER_SUCCESS',
  'ALREADY_REGISTERED',
  'LEAD_TOKEN',
  'USER_ADDRESS_',
];

/** Keys, and the beginnings of those that are put together. */
function keysIn(file: string): string[] {
  const source = fs.readFileSync(path.join(SOURCES, file), 'utf8');
  if (!file.endsWith('.tsx') && !source.includes("/texts'")) return [];
  const lookedUp = source.matchAll(/\btranslate\(\s*['"`]([^'"`$]+)/g);
  // Many are handed on before they are looked up; what something is compared with is a service's code.
  const inCapitals = source.matchAll(/(?<![!=]== )['"`]([A-Z][A-Z0-9]*_[A-Z0-9_]+)(?=['"`$])/g);
  return [...lookedUp, ...inCapitals].map(([, key]) => key);
}

test('no two areas write the same text, of which only one would show', async () => {
  const files = fs.readdirSync(__dirname).filter(file => !/^index|\.test/.test(file));
  const areas: object[] = await Promise.all(files.map(file => import(`./${file}`)));
  const keys = [ownTexts, ...areas.flatMap(area => Object.values(area))].flatMap(Object.keys);
  expect(keys.length).toBeGreaterThan(1000);
  expect(keys.filter((key, at) => keys.indexOf(key) !== at)).toEqual([]);
});

test('every key in the code has a text of the club or of the app, in both languages', () => {
  const keys = fs
    .readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(file => keysIn(file).map(key => ({ file, key })));
  expect(keys.length).toBeGreaterThan(1000);
  const isKnown = (key: string) =>
    Object.hasOwn(known, key) ||
    Object.keys(known).some(whole => whole.startsWith(key.replace(/_?$/, '_')));
  expect(keys.filter(({ key }) => !isKnown(key) && !CODES.includes(key))).toEqual([]);
  expect(Object.entries(known).filter(([, both]) => both.some(text => !text))).toEqual([]);
});

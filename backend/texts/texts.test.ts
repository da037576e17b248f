import fs from 'node:fs';
import path from 'node:path';

import { ownTexts } from '@/core/ownTexts';

import { texts } from '.';

const known = { ...texts, ...ownTexts };

const SOURCES = path.join(__dirname, '..', '..', 'src');

const sourceFiles = fs
  .readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
  .filter(file => /(?<!\.test)\.tsx?$/.test(file));

/** Keys written out in `translate('…')`, and the beginnings of those put together as `…${part}`. */
const lookedUp = sourceFiles.flatMap(file => {
  const source = fs.readFileSync(path.join(SOURCES, file), 'utf8');
  const keys = [...source.matchAll(/\btranslate\(\s*(['"`])([^'"`$]*)(\1|\$)/g)];
  return keys.map(([, , key, end]) => ({ file, key, isWhole: end !== '$' }));
});

test('no two areas write the same text, of which only one would show', async () => {
  const files = fs.readdirSync(__dirname).filter(file => !/^index|\.test/.test(file));
  const areas: object[] = await Promise.all(files.map(file => import(`./${file}`)));
  const keys = areas.flatMap(area => Object.values(area).flatMap(part => Object.keys(part)));
  expect(keys.length).toBeGreaterThan(1000);
  expect(keys.filter((key, at) => keys.indexOf(key) !== at)).toEqual([]);
});

test('the app brings along only what the club has no text for', () => {
  expect(Object.keys(ownTexts).filter(key => Object.hasOwn(texts, key))).toEqual([]);
});

test('every key that the app looks up has a text in both languages', () => {
  const missing = lookedUp.filter(({ key, isWhole }) =>
    isWhole ? !Object.hasOwn(known, key) : !Object.keys(known).some(other => other.startsWith(key)),
  );
  expect(missing).toEqual([]);
  const untranslated = Object.entries(known).filter(([, both]) => both.some(text => !text));
  expect(untranslated).toEqual([]);
});

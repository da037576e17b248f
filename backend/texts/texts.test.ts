import fs from 'node:fs';
import path from 'node:path';

import { texts } from '.';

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

test('every key that the app looks up has a text in both languages', () => {
  const known = Object.keys(texts);
  const missing = lookedUp.filter(({ key, isWhole }) =>
    isWhole ? !Object.hasOwn(texts, key) : !known.some(known => known.startsWith(key)),
  );
  expect(missing).toEqual([]);
  const untranslated = Object.entries(texts).filter(([, both]) => both.some(text => !text));
  expect(untranslated).toEqual([]);
});

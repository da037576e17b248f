import fs from 'node:fs';
import path from 'node:path';

import { allImages } from './all';

const read = (file: string) => fs.readFileSync(path.join(__dirname, file), 'utf8');

const registries = fs
  .readdirSync(__dirname)
  .filter(file => file.endsWith('.ts') && /^export const \w+ = registry\(/m.test(read(file)));

test('the developers see the pictures of every registry', () => {
  for (const file of registries) {
    const [images] = Object.values<object>(jest.requireActual(path.join(__dirname, file)));
    expect([file, allImages.includes(images as never)]).toEqual([file, true]);
  }
});

test('no picture lies here for nobody', () => {
  const entries = registries.map(read).join();
  const pictures = fs.readdirSync(path.join(__dirname, 'pictures'));
  expect(pictures.filter(name => !entries.includes(`'./pictures/${name}'`))).toEqual([]);
});

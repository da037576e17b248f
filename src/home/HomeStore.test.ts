import { Languages } from '@/core/enums';
import { testBackend } from '~backend/testing';

import { homeStore } from './HomeStore';

const backend = testBackend();

test('texts come in the language that is asked for', async () => {
  const texts = await homeStore.getLanguage();
  expect(texts).toContainEqual({ textKey: 'SUCCESS', value: 'Done' });
  expect(backend().desk.requests).toHaveLength(1);
});

test.each([
  ['a failed request', { status: 500 }],
  ['a list without texts', { status: 200, body: { data: [{}] } }],
])('%s keeps the texts that are held', async (_what, fault) => {
  await homeStore.getLanguage();
  backend().desk.faults.push({ path: '/staticText', ...fault });
  await expect(homeStore.getLanguage()).rejects.toBeDefined();
  expect(homeStore.StaticText).not.toHaveLength(0);
});

test('texts in the language that is just being left aren’t kept', async () => {
  const late = homeStore.getLanguage();
  await homeStore.resetStaticText();
  await late;
  expect(homeStore.StaticText).toEqual([]);
});

test('the next language starts with the texts that were got for it, once', async () => {
  await homeStore.prepareTexts(Languages.AR);
  await homeStore.resetStaticText();
  expect(homeStore.StaticText).toContainEqual({ textKey: 'SUCCESS', value: 'تم' });
  await homeStore.resetStaticText();
  expect(homeStore.StaticText).toEqual([]);
});

test.each([
  [7, [3, 3, 1]],
  [3, [3]],
  [4, [3, 1]],
  [0, []],
])('%d pictures stand in rows of %j', (count, rows) => {
  const items = Array.from({ length: count }, (_, index) => index);
  const shown = homeStore.convertToRowsOfThree(items);
  expect(shown.map(row => row.length)).toEqual(rows);
  expect(shown.flat()).toEqual(items);
});

test('a gallery that fails to load keeps its pictures and stops waiting', async () => {
  await homeStore.getAllGalleries({ branchId: 5 });
  expect(backend().desk.requests.at(-1)?.query).toEqual({ branchId: '5' });
  const shown = homeStore.gallery;
  expect(shown).not.toHaveLength(0);

  backend().desk.faults.push({ path: '/gallery', status: 400 });
  await homeStore.getAllGalleries();
  expect(homeStore.gallery).toEqual(shown);
  expect(homeStore.galleryLoading).toBe(false);
});

test('a visitor sees the public part of the feed only', async () => {
  await homeStore.homeList.initialLoad();
  expect(backend().desk.requests.at(-1)?.query).toEqual({
    size: '50',
    page: '1',
    privacy: 'public',
  });
  expect(homeStore.homeList.data).toHaveLength(1);
});

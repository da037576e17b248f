import { testBackend } from '~backend/testing';

import { homeStore } from './HomeStore';

const backend = testBackend();

test('texts come in the language that is asked for', async () => {
  const texts = await homeStore.getLanguage();
  expect(texts).toContainEqual({ textKey: 'SUCCESS', value: 'Done' });
  expect(backend().desk.requests).toHaveLength(1);
});

test('a failed request keeps the texts that are held', async () => {
  await homeStore.getLanguage();
  backend().desk.faults.push({ path: '/staticText', status: 500 });
  await expect(homeStore.getLanguage()).rejects.toBeDefined();
  expect(homeStore.StaticText).not.toHaveLength(0);
});

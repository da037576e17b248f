import { images } from './images';

type Entry = number | string | object | ((...args: never[]) => unknown);

const entriesOf = (record: object): Entry[] =>
  Object.values(record).flatMap(entry =>
    typeof entry === 'object' && !('uri' in entry) ? entriesOf(entry) : [entry],
  );

test('the registry holds every picture of the app', () => {
  const entries = entriesOf(images);
  const drawings = entries.filter(entry => typeof entry === 'function');
  const addresses = entries.filter(entry => typeof entry === 'string' && /^https?:/.test(entry));
  expect([entries.length, drawings.length, addresses.length]).toEqual([588, 240, 2]);
});

test('pictures of one thing are one picture', () => {
  expect(images.egyptFlag).toBe(images.egyptCard);
  expect(images.kenyaFlag).toBe(images.kenyaCard);
  expect(images.velkoraScreen.easyFinance4).toBe(images.velkoraScreen.easyFinance3);
  expect(images.newSrs.deleteItem).toBe(images.checkout.deleteItem);
  expect(images.newSrs.calendarSvg).toBe(images.academeis.calendarSvg);
  expect(images.velkoraSVG).not.toBe(images.velkoraSvg);
});

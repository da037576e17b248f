import { academiesImages } from './academies';
import { allImages } from './all';
import { images } from './images';
import { loyaltyImages } from './loyalty';
import { renewalImages } from './renewal';
import { spareImages } from './spare';
import { sportsImages } from './sports';

type Entry = number | string | object | ((...args: never[]) => unknown);

const entriesOf = (record: object): Entry[] =>
  Object.values(record).flatMap(entry =>
    typeof entry === 'object' && !('uri' in entry) ? entriesOf(entry) : [entry],
  );

test('the registries hold every picture of the app', () => {
  const entries = allImages.flatMap(entriesOf);
  const drawings = entries.filter(entry => typeof entry === 'function');
  const addresses = entries.filter(entry => typeof entry === 'string' && /^https?:/.test(entry));
  expect([entries.length, drawings.length, addresses.length]).toEqual([593, 245, 2]);
});

test('pictures of one thing are one picture', () => {
  const { easyFinance3, easyFinance4 } = loyaltyImages.velkoraScreen;
  expect(spareImages.egyptFlag).toBe(spareImages.egyptCard);
  expect(spareImages.kenyaFlag).toBe(spareImages.kenyaCard);
  expect(easyFinance4).toBe(easyFinance3);
  expect(sportsImages.newSrs.deleteItem).toBe(images.checkout.deleteItem);
  expect(sportsImages.newSrs.calendarSvg).toBe(academiesImages.academeis.calendarSvg);
  expect(spareImages.velkoraSVG).not.toBe(renewalImages.velkoraSvg);
});

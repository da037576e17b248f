import { parseArabic } from './fields/parseArabic';
import { formatNumber } from './formatNumber';
import { getMapsUrl } from './getMapsUrl';
import { isValidURL, linkIn } from './isValidURL';
import { galleryRows } from './pictures/galleryRows';

test.each([
  [0, '0'],
  [NaN, '–'],
  [undefined as never, '–'],
  [999, '999'],
  [1000, '1K'],
  [1500, '1.5K'],
  [1_234_567, '1.235M'],
  [1_062_500, '1.063M'],
  [1_000_500, '1.001M'],
  [999_999.9996, '1000K'],
  [1e9, '1000M'],
  [-2500, '-2500'],
  [0.5, '0.5'],
  [0.0000001, '0'],
])('%d in short is %s', (value, text) => {
  expect(formatNumber(value)).toBe(text);
});

test('Arabic and Persian digits become ASCII, and nothing else changes', () => {
  expect(parseArabic('١٢٣٤٥٦٧٨٩٠')).toBe('1234567890');
  expect(parseArabic('۴5ب٫ +')).toBe('45ب٫ +');
});

test.each([
  ['see https://tavrosa.example now', true, undefined],
  ['  HTTPS://tavrosa.example ', false, 'HTTPS://tavrosa.example'],
  ['sftp://host', true, undefined],
  ['javascript:alert(1)//http://x', true, undefined],
  ['tel:123//http://x', true, undefined],
  ['http:// x', false, undefined],
  ['tavrosa.example', false, undefined],
])('"%s" holds a link: %s, and opens %s', (text, holdsLink, link) => {
  expect(isValidURL(text)).toBe(holdsLink);
  expect(linkIn(text)).toBe(link);
});

test('a place’s name changes nothing else in the address of its map', () => {
  const address = getMapsUrl(30.1, 31.2, 'Club & Café #2');
  expect(address).toBe('geo:0,0?q=30.1,%2031.2(Club%20%26%20Caf%C3%A9%20%232)');
});

test('pictures are counted through all rows of a gallery', () => {
  const opened = jest.fn();
  const rows = galleryRows([['a', 'b'], ['c']], opened);
  expect(rows.map(row => row.map(({ uri, index }) => [uri, index]))).toEqual([
    [
      ['a', 0],
      ['b', 1],
    ],
    [['c', 2]],
  ]);
  rows[1][0].onPress?.call(rows[1][0], rows[1][0]);
  expect(opened).toHaveBeenCalledWith(2);
  expect(galleryRows(undefined)).toEqual([]);
});

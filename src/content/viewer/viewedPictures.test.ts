import { viewedEntries } from './viewedPictures';

const rows = [
  ['a', { imageURL: 'b', videoURL: 'film' }, { imageURL: '' }],
  [{ gallery: { imageURL: 'c' } }],
];

test('the viewer takes pictures in every form, without those that have no address', () => {
  expect(viewedEntries(rows, 0).entries).toEqual([
    { url: 'a' },
    { url: 'b', videoURL: 'film' },
    { url: 'c' },
  ]);
});

test.each([
  ['one before the gap', 1, 1],
  ['one behind the gap', 3, 2],
  ['the one that is missing', 2, 2],
  ['none', undefined, 0],
  ['a place that is not there', 9, 0],
  ['half a place', 1.5, 0],
  ['the text of a link', '1' as never, 0],
])('opened on %s', (_which, selected, start) => {
  expect(viewedEntries(rows, selected).start).toBe(start);
});

test.each(['abc', undefined, null, 7])('%j holds no pictures', rows => {
  expect(viewedEntries(rows, 0)).toEqual({ entries: [], start: 0 });
});

import { itemAt, mapDataToFlatlist } from './eventsList';
import type { CalendarEvent } from './EventsStore';

const at = (day: number, hour: number, color = 'green') =>
  ({
    eventId: day * 100 + hour,
    startDate: String(new Date(2024, 2, day, hour).getTime()),
    eventCategory: { color },
  }) as CalendarEvent;

/** A picture that opens the fifth. */
const separator = { separatorId: 1, date: Date.UTC(2024, 2, 6), imageURL: 'a.webp' };

const shown = (events: CalendarEvent[], separators = [separator], chosen?: string) =>
  mapDataToFlatlist(events, separators, chosen).items.map(({ key, kind, scrollOffset }) => [
    key.slice(-2),
    kind,
    scrollOffset,
  ]);

test('days follow each other at heights that are known beforehand', () => {
  expect(shown([at(7, 20), at(5, 9), at(7, 8), at(7, 12)])).toEqual([
    ['05', 'separator', 0],
    ['05', 'event', 138],
    ['07', 'event', 245],
    ['07', 'event', 363],
    ['07', 'event', 470],
  ]);
});

test('a whole day is the same one wherever the phone is', () => {
  const midnightInNairobi = Date.UTC(2024, 2, 4, 21);
  const event = { ...at(5, 9), isAllDay: true, startDate: midnightInNairobi };
  expect(shown([event], [{ ...separator, date: midnightInNairobi }])).toEqual([
    ['04', 'separator', 0],
    ['05', 'event', 138],
  ]);
});

test.each([
  ['without anything gets a row of its own', '2024-03-06', 'empty'],
  ['with a picture alone keeps it', '2024-03-05', 'separator'],
])('a chosen day %s', (_what, day, kind) => {
  const { items, positions } = mapDataToFlatlist([at(4, 9), at(8, 9)], [separator], day);
  expect(items[positions.get(day)!]).toMatchObject({ key: day, kind });
});

test('a day’s dot has the colour of what begins last', () => {
  const { dots } = mapDataToFlatlist([at(7, 20, 'red'), at(7, 8, 'blue')], []);
  expect([...dots]).toEqual([['2024-03-07', 'red']]);
});

test('the row at a height is the one that covers it', () => {
  const { items } = mapDataToFlatlist([at(5, 9), at(6, 9)], []);
  expect([-20, 0, 117, 118, 900].map(height => itemAt(items, height)?.key.slice(-2))).toEqual([
    '05',
    '05',
    '05',
    '06',
    '06',
  ]);
});

import { installTexts } from '@/core/texts';

import { ageOf } from './age';

const NOW = new Date(2027, 0, 20, 9).getTime();
const DAY = 24 * 60 * 60 * 1000;

beforeAll(() =>
  installTexts([
    { textKey: 'TODAY', value: 'Today' },
    { textKey: 'YESTERDAY', value: 'Yesterday' },
    { textKey: 'DAYS_AGO', value: 'days ago' },
  ]),
);

test.each([
  [-0.01, 'Today'],
  [0.99, 'Today'],
  [1, 'Yesterday'],
  [2, '2 days ago'],
  [9.9, '9 days ago'],
  [10, '10  January'],
  [360, '25  January'],
  [361, '24 January 2026'],
])('%p days old', (days, text) => {
  const createdAt = new Date(NOW - days * DAY).toISOString();
  expect(ageOf({ createdAt }, NOW)).toBe(text);
  // The club's times are those of UTC, whether they say so or not.
  expect(ageOf({ createdAt: createdAt.slice(0, -1) }, NOW)).toBe(text);
});

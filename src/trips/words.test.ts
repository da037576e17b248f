import { comingFirst } from './words';

test('trips to come lead, the soonest first, before those that are over', () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 10, 12) });
  const trips = [
    { id: 'last month', departureDate: '2026-12-05T08:00:00' },
    { id: 'next month', departureDate: '2027-02-01T08:00:00' },
    { id: 'last week', departureDate: '2027-01-02T08:00:00', returnDate: '2027-01-04T20:00:00' },
    { id: 'under way', departureDate: '2027-01-09T08:00:00', returnDate: '2027-01-11T20:00:00' },
    { id: 'today', departureDate: '2027-01-10T08:00:00' },
    { id: 'without a date' },
  ];
  expect(comingFirst(trips, trip => trip).map(({ id }) => id)).toEqual([
    'under way',
    'today',
    'next month',
    'last week',
    'last month',
    'without a date',
  ]);
  jest.useRealTimers();
});

import { convertTo12HourFormat, convertUTCDateToLocalDate, shortDate } from '../words';
import { getWeekDayNames, toViewDaysSchedule } from './weekDays';

const hour = (dayId: number) => ({ dayId, fromHour: 9, fromMinute: 0, toHour: 10, toMinute: 0 });

test.each([
  [[], {}],
  [[2, 2, 1], { 1: ['1_0'], 2: ['2_0', '2_1'] }],
  [[3, 3, 5, 3], { 3: ['3_0', '3_1', '3_2'], 5: ['5_0'] }],
  [[8, 0, 7], { 7: ['7_0'] }],
])('hours on the days %j are grouped and numbered, those of no day left out', (days, ids) => {
  const view = toViewDaysSchedule(days.map(hour));
  const seen = Object.entries(view).map(([day, hours]) => [day, hours.map(({ id }) => id)]);
  expect(Object.fromEntries(seen)).toEqual(ids);
});

test('a week has seven days', () => {
  expect(getWeekDayNames(7)).toEqual({ english: 'Saturday', arabic: 'السبت' });
  for (const none of [0, 8]) expect(() => getWeekDayNames(none)).toThrow('Invalid dayId');
});

test.each([
  [0, 5, '12:05 AM'],
  [9, 30, '9:30 AM'],
  [12, 0, '12:00 PM'],
  [23, 59, '11:59 PM'],
  [24, 0, 'Invalid input'],
  [-1, 0, 'Invalid input'],
  [10, 60, 'Invalid input'],
])('%i and %i read as %s', (hours, minutes, text) => {
  expect(convertTo12HourFormat(hours, minutes)).toBe(text);
});

test('a time of the server is in UTC, whether it says so or not', () => {
  const moment = Date.UTC(2027, 0, 8, 23);
  for (const text of ['2027-01-08T23:00:00', '2027-01-08T23:00:00Z', '2027-01-09T01:00:00+02:00']) {
    expect(convertUTCDateToLocalDate(text).getTime()).toBe(moment);
  }
});

test('a day stands before its month', () => {
  expect(shortDate(new Date(2027, 0, 4))).toBe('04/01/2027');
});

import { restructureFacilities } from './branches/facilityGroups';
import { getSlots, renderDate } from './branches/gateHours';
import { mapPicture } from './branches/MapComponent';
import { describe as describeOccupancy } from './occupancy/ClubCapacityScreen';
import { picturesOf, priceOf } from './restaurants/meals';
import { MenuSpy } from './restaurants/MenuSpy';
import type { RestaurantCategory } from './restaurants/RestaurantStore';

const hours = (days: string, startTime = '08:00') =>
  days.split(' ').map(day => ({ day, startTime, endTime: '22:00' }));

test.each([
  ['days in a row', hours('Saturday Sunday Monday'), [[0, 2]]],
  ['other hours', [...hours('Saturday Sunday'), ...hours('Monday', '09:00')], [[0, 1], [2]]],
  ['a gap', hours('Sunday Monday Wednesday'), [[1, 2], [4]]],
  ['the end of the week', hours('Friday Saturday'), [[6], [0]]],
  ['the server’s order', hours('Monday Sunday'), [[2], [1]]],
  ['a day that is none', hours('Holiday Sunday'), [[1]]],
  ['no hours', [], []],
])('gates and %s', (_which, intervals, expected) => {
  const days = getSlots(intervals).map(({ dayFrom, dayTo }) =>
    dayTo === undefined ? [dayFrom] : [dayFrom, dayTo],
  );
  expect(days).toEqual(expected);
});

test.each([
  ['20:00', '08:00', 'PM'],
  ['08:00:00', '08:00', 'AM'],
  ['12:30', '12:30', 'PM'],
  ['00:15', '12:15', 'AM'],
  ['08:00 PM', '08:00', 'PM'],
  ['12:05 am', '12:05', 'AM'],
  ['٠٨:٠٠ م', '08:00', 'PM'],
  ['08:00 ص', '08:00', 'AM'],
])('a gate opens at "%s"', (time, clock, mark) => {
  expect(renderDate(time, false)).toBe(`${clock} GATE_BRANCHES_${mark}`);
});

test('Arabic has digits of its own', () => {
  expect(renderDate('08:45 م', true)).toBe('٠٨:٤٥ GATE_BRANCHES_PM');
});

test('facilities come by the order of their categories', () => {
  const facility = (facilityId: number, facilityCategoryId: number) => ({
    facilityId,
    name: '',
    facilityCategory: { facilityCategoryId, title: '' },
  });
  const groups = restructureFacilities([facility(1, 7), facility(2, 2), facility(3, 7)]);
  expect(groups.map(({ facilities }) => facilities.map(({ facilityId }) => facilityId))).toEqual([
    [2],
    [1, 3],
  ]);
});

test.each([
  [76, false, 'DESCRIPTION_HIGH'],
  [75, false, 'DESCRIPTION_MEDIUM'],
  [50, false, 'DESCRIPTION_MEDIUM'],
  [49, false, 'DESCRIPTION_LOW'],
  [undefined, false, 'NO_DATA'],
  [90, true, 'BRANCH_CLOSED'],
])('a branch at %s, closed: %s', (percentage, closed, text) => {
  expect(describeOccupancy({ percentage, closed })).toBe(`CLUBS_OCCUPANCY_${text}`);
});

test('the map is asked for by one place', () => {
  const { searchParams } = new URL(mapPicture(30.06, 31.21));
  expect(searchParams.get('center')).toBe('30.06, 31.21');
  expect(searchParams.get('markers')).toBe('color:yellow|size=small|30.06, 31.21');
});

test.each([
  [120, '120 POUND'],
  [0, '0 POUND'],
  ['', ''],
  [undefined, ''],
])('a meal’s price of %j is written "%s"', (price, written) => {
  expect(priceOf({ price })).toBe(written);
});

test.each([
  ['none', undefined, []],
  ['one that is still being uploaded', [{ imageURL: 'a', isTempImagePath: true }], []],
  ['one without an address', [{ imageURL: '' }, { imageURL: 'b' }], ['b']],
])('a meal with pictures, of which %s', (_which, mealImages, shown) => {
  expect(picturesOf({ mealImages })).toEqual(shown);
});

describe('a menu', () => {
  const category = (restaurantCategoryId: number, meals: number): RestaurantCategory => ({
    restaurantCategoryId,
    name: '',
    restaurantCategoryMeals: Array.from({ length: meals }, (_, index) => ({
      restaurantCategoryMealId: index,
      name: '',
      price: 1,
    })),
  });
  const newSpy = () => new MenuSpy([category(1, 2), category(2, 0), category(3, 3)]);

  test('knows which category is in view', () => {
    const spy = newSpy();
    const seen = [0, 355, 356, 379, 380, 9999].map(offset => {
      spy.look(offset, true);
      return spy.currentCategoryId;
    });
    expect(seen).toEqual([1, 1, 2, 2, 3, 3]);
    spy.look(9999, false);
    expect(spy.currentCategoryId).toBe(1);
  });

  test('keeps a pressed chip until the person scrolls', () => {
    const spy = newSpy();
    expect([1, 3, 99].map(spy.getScrollOffsetOfCategory)).toEqual([150, 430, 0]);
    expect(spy.choose(2)).toBe(406);
    spy.look(406, true);
    expect(spy.currentCategoryId).toBe(2);
    spy.follow();
    spy.look(406, true);
    expect(spy.currentCategoryId).toBe(3);
  });

  test('draws only the meals near the screen', () => {
    const spy = new MenuSpy([category(1, 480), category(2, 480)]);
    const drawnAt = (offset: number) => {
      spy.look(offset, true);
      return spy.categories.map(each => {
        const [from, to] = spy.mealsNearby(each);
        return each.restaurantCategoryMeals.slice(from, to).length;
      });
    };
    const [first, second] = drawnAt(0);
    expect([first, second]).toEqual([24, 0]);
    expect(drawnAt(90_000)[0]).toBe(0);
    expect(drawnAt(90_000)[1]).toBeGreaterThan(0);
  });

  test('may be empty', () => {
    const spy = new MenuSpy([]);
    spy.look(500, true);
    expect(spy.currentCategoryId).toBeUndefined();
  });
});

import { targetAngle } from './Wheel';

test.each([
  [0, 1, 2165],
  [3, 8, 2030],
  [11, 12, 1835],
])('prize %d of %d stands at the top after %d degrees', (winner, count, angle) => {
  expect(targetAngle(winner, count, 5000)).toBe(angle);
});

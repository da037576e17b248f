import { addUp, multiply, writeAmount } from './money';

test.each([
  [[100.1, '200.2'], 300.3],
  [[0.1, 0.2], 0.3],
  [['1.005', 1], 2.01],
  [[], 0],
])('%j add up to %s', (amounts, sum) => {
  expect(addUp(amounts)).toBe(sum);
});

test.each([['', 'ten', undefined, null, '12,50']])('%j is no amount', amount => {
  expect(() => addUp([100, amount as string])).toThrow();
});

test('amounts are written to the cent, or whole', () => {
  expect([300, 300.5, '1,200.00', multiply(33.35, 3)].map(writeAmount)).toEqual([
    '300',
    '300.50',
    '1200',
    '100.05',
  ]);
});

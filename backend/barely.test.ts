import { promises } from './areas/promises';
import { barest } from './barely';
import { serviceRoutes } from './testing/routes';

test('every answer is promised in the promises.ts of its area, and no other', () => {
  const promised = Object.entries(promises).flatMap(([service, answers]) =>
    Object.keys(answers).map(route => `${service} ${route}`),
  );
  expect(promised.sort()).toEqual(serviceRoutes().sort());
});

test('an answer holds what is promised, and what may be missing is null or left out', () => {
  const answer = {
    data: [
      { id: 1, price: 300, title: 'Siwa', note: 'Ours', cover: 'a', film: 'b', branch: { id: 7 } },
    ],
    statusCode: 200,
  };
  expect(barest(answer, 'id# price title cover? film? branch branch.id')).toEqual({
    data: [{ id: 1, price: '300', title: 'Siwa', cover: null, branch: { id: '7' } }],
  });
});

import { areas } from './areas';
import { promises } from './areas/promises';
import { barest } from './barely';
import { Club } from './club';
import { createServices, routesIn } from './http';

test('every answer of the services is promised, and no other', () => {
  const services = createServices();
  for (const area of areas) area(services, () => new Club());
  // Whole pages, files and the outside chat aren't the club's answers.
  const { pages, content, chat, ...answering } = services;
  const promised = Object.entries(promises).flatMap(([service, answers]) =>
    Object.keys(answers).map(route => `${service} ${route}`),
  );
  expect(promised.sort()).toEqual([...new Set(routesIn(answering))].sort());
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

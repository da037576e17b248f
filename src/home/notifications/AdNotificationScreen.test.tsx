import { configure, fireEvent, screen } from '@testing-library/react';

import { recordedCalls } from '@/platform/twin';
import { open, startArea } from '~backend/testing/screens';

import { home } from '..';

// The screen's code loads when it is first opened.
configure({ asyncUtilTimeout: 15_000 });

test.each([
  ['https://tavrosa.example/', 'https://tavrosa.example/'],
  ['tavrosa.example', 'http://tavrosa.example'],
  [5, 'http://5'],
])('an advertisement for %p opens %s', async (link, opened) => {
  globalThis.open = () => null;
  await startArea({ routes: home.routes });
  open('adNotificationScreen', { title: 'Padel', subTitle: 'The league is back', link });
  fireEvent.click(await screen.findByRole('button', { name: 'SHOW_MORE' }));
  expect(recordedCalls('links').at(-1)?.args).toEqual([opened]);
});

import { configure, fireEvent, screen, waitFor } from '@testing-library/react';

import { navigationStore } from '@/core/navigation';
import { open, startArea } from '~backend/testing/screens';

import { content } from '..';

configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(30_000);

const shown = () => screen.findByRole('img', { name: /^Picture/ });

beforeEach(() =>
  startArea({ routes: { imageView: content.routes!.imageView } }, ['branchDetails']),
);

test('another gallery’s pictures take the place of those that were looked at before', async () => {
  open('imageView', { img: [['/pool.webp']] });
  expect((await shown()).outerHTML).toContain('/pool.webp');
  open('branchDetails');
  open('imageView', { img: [['/court.webp']] });
  expect((await shown()).outerHTML).toContain('/court.webp');
});

test('the back key leaves a film alone that another page covers', async () => {
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation();
  open('imageView', { img: [[{ imageURL: '/race.webp', videoURL: '/race.mp4' }]] });
  fireEvent.click(await screen.findByRole('button', { name: /play/i }));
  const film = () => document.querySelector('video');
  await waitFor(() => expect(film()).toBeTruthy());
  const press = () => fireEvent.keyDown(document.body, { key: 'Escape' });
  open('branchDetails');
  press();
  navigationStore.back();
  await waitFor(() => expect(navigationStore.currentRoute).toBe('imageView'));
  expect(film()).toBeTruthy();
  press();
  await waitFor(() => expect(film()).toBeNull());
});

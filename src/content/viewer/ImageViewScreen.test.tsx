import { configure, screen } from '@testing-library/react';

import { open, startArea } from '~backend/testing/screens';

import { content } from '..';

configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(30_000);

const shown = () => screen.findByRole('img', { name: /^Picture/ });

test('another gallery’s pictures take the place of those that were looked at before', async () => {
  await startArea({ routes: { imageView: content.routes!.imageView } }, ['branchDetails']);
  open('imageView', { img: [['/pool.webp']] });
  expect((await shown()).outerHTML).toContain('/pool.webp');
  open('branchDetails');
  open('imageView', { img: [['/court.webp']] });
  expect((await shown()).outerHTML).toContain('/court.webp');
});

import { render, waitFor } from '@testing-library/react';

import { drawings } from './drawing';
import icons from './drawings/icons';
import marks from './drawings/marks';

test('a drawing keeps its place while it loads, and takes the colour and size of the screen', async () => {
  const load = jest.fn(() => Promise.resolve({ default: icons }));
  const Bell = drawings(load, { width: 24, height: 24, viewBox: '0 0 24 24' })('bell');
  const { container } = render(<Bell fill="#FF0000" width={48} />);
  const { width, height } = (container.firstElementChild as HTMLElement).style;
  expect([width, height, container.querySelector('path')]).toEqual(['48px', '24px', null]);
  await waitFor(() => expect(container.querySelector('path')).not.toBeNull());
  expect(container.querySelector('svg')?.getAttribute('color')).toBe('#FF0000');

  const second = render(<Bell />);
  expect(second.container.querySelector('path')).not.toBeNull();
  expect(load).toHaveBeenCalledTimes(1);
});

test('the circled plus and minus stay black whatever colour they are given', async () => {
  const sign = drawings(() => Promise.resolve({ default: marks }), { width: 24, height: 24 });
  for (const Sign of [sign('plusBlack'), sign('minusBlack')]) {
    const { container } = render(<Sign color="#FF0000" fill="#FF0000" />);
    await waitFor(() => expect(container.querySelector('path')?.getAttribute('fill')).toBe('#000'));
  }
});

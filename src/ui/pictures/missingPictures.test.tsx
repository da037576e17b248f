import { act, render } from '@testing-library/react';

import ImageWithFallBack from './ImageWithFallBack';

/** Which addresses the stand-in for the browser's own pictures can load. */
const there = new Set<string>();
const asked: string[] = [];

class Picture {
  naturalWidth = 80;
  naturalHeight = 40;
  onload?: () => void;
  onerror?: () => void;
  set src(address: string) {
    asked.push(address);
    setTimeout(() => (there.has(address) ? this.onload : this.onerror)?.());
  }
}

const ADDRESS = 'https://club.example/terrace.webp';
/** Brings its size with it, as all pictures of the app's own do. */
const OWN = { uri: 'placeholder.webp', width: 600, height: 400 };
const draw = () => (
  <ImageWithFallBack
    source={{ uri: ADDRESS }}
    fallBackUrl={OWN}
    style={{ flex: 1, width: '50%' }}
  />
);
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

test('a missing picture leaves its frame alone, and comes when there is one', async () => {
  jest.spyOn(globalThis, 'Image').mockImplementation(() => new Picture() as never);
  const { container, rerender } = render(draw());
  const shown = () => container.querySelector('img')?.src;
  await settle();
  expect(shown()).not.toBe(ADDRESS);
  expect((container.firstElementChild as HTMLElement).style.height).toBe('');

  // A redraw while it is still missing doesn't empty the frame.
  rerender(draw());
  expect(shown()).not.toBe(ADDRESS);
  await settle();
  expect(shown()).not.toBe(ADDRESS);

  there.add(ADDRESS);
  rerender(draw());
  await settle();
  expect(shown()).toBe(ADDRESS);
});

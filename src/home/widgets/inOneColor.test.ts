import { inOneColor } from './inOneColor';

test.each([
  ['no colour', '<path d="M0 0"/>', '<path d="M0 0"/>'],
  ['a colour', '<path fill="#000" />', '<path fill="currentColor" />'],
  ['a run of colours', '<path fill="url(#run)" />', '<path fill="currentColor" />'],
  [
    'a style',
    '<path style="fill: black; stroke-width:2"/>',
    '<path style="fill: currentColor; stroke-width:2"/>',
  ],
  [
    'an outline alone',
    '<path fill="none" stroke="red" stroke-width="2"/>',
    '<path fill="none" stroke="currentColor" stroke-width="2"/>',
  ],
])('a drawing with %s takes the theme’s', (_which, shape, colored) => {
  expect(inOneColor(`<svg>${shape}</svg>`)).toBe(`<svg fill="currentColor">${colored}</svg>`);
});

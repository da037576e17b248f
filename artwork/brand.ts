/** The club's mark and its letters, as SVG paths. */
export const YELLOW = '#FDD72F';
export const GOLD = '#BFA600';
export const INK = '#141414';

/** Horns, a raised athlete and a T in one; 100 by 100. */
export const MARK =
  'M3 8c6 15 22 25 47 25S91 23 97 8c3 27-12 42.5-35.5 47L57 98H43l-4.5-43C15 50.5 0 35 3 8zM50 0a13.5 13.5 0 1 0 .01 0z';

/** The loyalty programme's sign; 24 by 24. */
export const VELKORA_MARK =
  'M2.5 6.5h5.2L12 15l4.3-8.5h5.2L14 21.5h-4zM12 1.8l1.3 2.7 3 .4-2.2 2 .6 2.9L12 8.4 9.3 9.8l.6-2.9-2.2-2 3-.4z';

interface Letter {
  width: number;
  path: string;
  /** The S is a line, all others are areas. */
  line?: boolean;
}

const LETTERS: Record<string, Letter> = {
  A: { width: 36.5, path: 'M0 40 14 0h8.5l14 40H27L18.25 13 9.5 40z' },
  E: { width: 27, path: 'M0 0h27v8.7H9v7h16v8.5H9v7.1h18V40H0z' },
  K: { width: 34, path: 'M0 0h9v16L22.5 0H33.5L18.5 17.5 34 40H23.3L12.5 24.2 9 28.2V40H0z' },
  L: { width: 26, path: 'M0 0h9v31.3h17V40H0z' },
  N: { width: 35, path: 'M0 0h8.5L26 25.5V0h9v40h-8.5L9 14.5V40H0z' },
  O: {
    width: 41,
    path: 'M0 20a20.5 20.5 0 1 0 41 0 20.5 20.5 0 1 0-41 0zM9.3 20a11.2 11.2 0 1 1 22.4 0 11.2 11.2 0 1 1-22.4 0z',
  },
  R: {
    width: 34,
    path: 'M0 0h19.5a13.2 13.2 0 0 1 4.8 25.5L34 40H23.5L15 26.4H9V40H0zM9 8.7v9.3h10a4.65 4.65 0 0 0 0-9.3z',
  },
  S: {
    width: 35,
    line: true,
    path: 'M29.5 11.5C27.5 6.5 23 4.3 17 4.3c-6.7 0-11.7 2.8-11.7 7.7 0 10.3 25.2 5.2 25.2 16 0 5-5.2 7.7-12.7 7.7-7 0-11.8-2.6-14-7.7',
  },
  T: { width: 34, path: 'M0 0h34v9H21.5v31h-9V9H0z' },
  V: { width: 36.5, path: 'M0 0h9.5l8.75 27L27 0h9.5l-14 40H14z' },
  Y: { width: 35, path: 'M0 0h10.3l7.2 13.5L24.7 0H35L22 23.5V40h-9V23.5z' },
};

const GAPS: Record<string, number> = {
  TA: -3,
  AV: -5,
  VR: 2,
  VE: 1,
  LK: 4,
  RA: 1,
  KE: 3,
  NY: 3,
  YA: -6,
};

/** A word in the club's letters, 40 high. */
export function word(text: string, color: string, x = 0, y = 0, size = 40) {
  let width = 0;
  let shapes = '';
  [...text].forEach((name, i) => {
    const letter = LETTERS[name];
    const paint = letter.line
      ? `fill="none" stroke="${color}" stroke-width="8.8"`
      : `fill="${color}" fill-rule="evenodd"`;
    shapes += `<path transform="translate(${width})" d="${letter.path}" ${paint}/>`;
    width += letter.width + (i < text.length - 1 ? (GAPS[name + text[i + 1]] ?? 5) : 0);
  });
  const scale = size / 40;
  return {
    width: width * scale,
    svg: `<g transform="translate(${x} ${y}) scale(${scale})">${shapes}</g>`,
  };
}

export const mark = (color: string, x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size / 100})" d="${MARK}" fill="${color}"/>`;

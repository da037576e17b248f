import type { ImageRequireSource } from 'react-native';

import { drawings, type Drawing } from './drawing';

/** `require` gives no type of its own; what it gives here are pictures. */
type Registry<Entries> = {
  readonly [Key in keyof Entries]: 0 extends 1 & Entries[Key]
    ? ImageRequireSource
    : Entries[Key] extends Drawing | string
      ? Entries[Key]
      : Registry<Entries[Key]>;
};

const marks = () => import('./drawings/marks');

/** Where no screen gives a colour; it reads on both themes. */
const color = '#BFA600';
const large = { width: 160, height: 160, viewBox: '0 0 160 160', fill: 'none', color };

const kinds = {
  icon: drawings(() => import('./drawings/icons'), {
    width: 24,
    height: 24,
    viewBox: '0 0 24 24',
    fill: 'none',
    color,
    strokeWidth: 1.75,
  }),
  scene: drawings(() => import('./drawings/scenes'), large),
  scan: drawings(marks, large),
  face: drawings(marks, { width: 48, height: 48, viewBox: '0 0 48 48', fill: 'none' }),
  flag: drawings(marks, { width: 36, height: 24, viewBox: '0 0 36 24', fill: 'none' }),
  wide: drawings(marks, {
    width: '100%',
    height: 300,
    viewBox: '0 0 414 300',
    preserveAspectRatio: 'xMidYMin slice',
    color,
  }),
  black: drawings(marks, { width: 24, height: 24, fill: 'none' }),
};

/** The pictures of one area by their keys; the drawings among them are made by their kind. */
export const registry = <Entries>(entriesOf: (draw: typeof kinds) => Entries): Registry<Entries> =>
  entriesOf(kinds) as Registry<Entries>;

/** Draws the medals that points win, each once in its metal and once in grey: `npx tsx artwork/trophies.ts`. */
import { join } from 'node:path';

import sharp from 'sharp';

import icons from '../src/assets/drawings/icons';

const folder = join(__dirname, '../backend/media');

/** The metal in the light and in the shade, the ribbon, and what the medal shows. */
const medals: Record<string, [string, string, string, string]> = {
  bronze: ['#E0A06A', '#8F5426', '#12756B', icons.flame],
  silver: ['#E4E9EE', '#8E99A6', '#2C6BC9', icons.racket],
  gold: ['#FFE27A', '#C9930F', '#8E2433', icons.star],
  platinum: ['#D9F1F5', '#5C9DAE', '#5B3A93', icons.crown],
};
const DIM = ['#8C8C8C', '#5E5E5E', '#4A4A4A'] as const;

const draw = ([light, dark, ribbon]: readonly string[], shapes: string) =>
  '<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">' +
  `<defs><linearGradient id="m" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>` +
  `<path d="M58 8h52l20 78-44 18zM182 8h-52l-20 78 44 18z" fill="${ribbon}"/>` +
  `<path d="M130 8h52l-28 96-44-18z" fill="#fff" opacity=".14"/>` +
  `<circle cx="120" cy="152" r="80" fill="url(#m)"/>` +
  `<circle cx="120" cy="152" r="65" fill="none" stroke="${dark}" stroke-width="4" opacity=".6"/>` +
  `<g transform="translate(72 104) scale(4)" color="#FFFFFF" stroke-width="1.75">${shapes}</g></svg>`;

async function main() {
  for (const [name, [light, dark, ribbon, shapes]] of Object.entries(medals)) {
    const looks = { [name]: [light, dark, ribbon], [`${name}-dim`]: DIM };
    for (const [file, colors] of Object.entries(looks)) {
      await sharp(Buffer.from(draw(colors, shapes)))
        .webp({ quality: 88, effort: 6 })
        .toFile(join(folder, `trophy-${file}.webp`));
    }
  }
}

void main();

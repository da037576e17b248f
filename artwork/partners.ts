/** Draws the signs of the shops where members spend their points: `npx tsx artwork/partners.ts`. */
import { join } from 'node:path';

import sharp from 'sharp';

import icons from '../src/assets/drawings/icons';

const folder = join(__dirname, '../backend/media');

const lines = (path: string) =>
  `<path d="${path}" fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Colours from top to bottom, and what stands on them on a square of 24 units. */
const signs: Record<string, [string, string, string]> = {
  terrace: ['#8E2433', '#5C1220', icons.dining],
  coffee: [
    '#8A5A3B',
    '#53301C',
    lines(
      'M5 10h11v4.5a4.5 4.5 0 0 1-4.5 4.5h-2A4.5 4.5 0 0 1 5 14.5zM16 11.5h1a2.2 2.2 0 0 1 0 4.5h-1.3M8.5 4.5v2M12 4.5v2',
    ),
  ],
  garden: [
    '#4E9A3B',
    '#2A5B22',
    lines(
      'M19.5 4.5C10 4.5 5 8.5 5 14a5.5 5.5 0 0 0 5.5 5.5c6 0 9-5.5 9-15zM4.5 20.5c2-4.5 5-7.5 9-9.5',
    ),
  ],
  sport: ['#12756B', '#08423D', icons.racket],
  travel: ['#2C6BC9', '#163C7C', icons.plane],
  pharmacy: ['#2FA06A', '#17613D', lines('M9.5 4.5h5v5h5v5h-5v5h-5v-5h-5v-5h5z')],
  diving: [
    '#1393AD',
    '#0A5267',
    lines(
      'M3 9c2.2 0 2.2 1.6 4.5 1.6S9.8 9 12 9s2.2 1.6 4.5 1.6S18.8 9 21 9M3 15c2.2 0 2.2 1.6 4.5 1.6S9.8 15 12 15s2.2 1.6 4.5 1.6S18.8 15 21 15',
    ),
  ],
};

async function main() {
  for (const [name, [top, bottom, shapes]] of Object.entries(signs)) {
    const svg =
      '<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">' +
      `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>` +
      '<rect width="240" height="240" fill="url(#g)"/>' +
      `<g transform="translate(54 54) scale(5.5)" color="#FFFFFF" stroke-width="1.75">${shapes}</g></svg>`;
    await sharp(Buffer.from(svg))
      .webp({ quality: 88, effort: 6 })
      .toFile(join(folder, `partner-${name}.webp`));
  }
}

void main();

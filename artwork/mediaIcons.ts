/** Draws the icons that the backend stand-in names in its content, for the dark and the light theme. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

import icons from '../src/assets/drawings/icons';
import { GOLD, YELLOW } from './brand';

const folder = join(__dirname, '../backend/media/icons');

const lines = (path: string, dots = '') =>
  `<g fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/><path d="${dots}" fill="currentColor" stroke="none"/></g>`;

const head = (x: number, y: number) => `M${x - 2} ${y}a2 2 0 1 0 4 0a2 2 0 1 0-4 0z`;

/** The sports, as people in motion. */
const sports = {
  football: lines(
    'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0zM12 8.2l3.6 2.6-1.4 4.2H9.8l-1.4-4.2zM12 8.2V3.2M15.6 10.8l5-1.4M14.2 15l2.9 4.3M9.8 15l-2.9 4.3M8.4 10.8l-5-1.4',
  ),
  swimming: lines(
    'M3 14.5 9.5 8l4.5 2.5 2 4M9.5 8 6 6.5M2.5 18.5c1.6 0 1.6 1.2 3.2 1.2s1.6-1.2 3.2-1.2 1.6 1.2 3.2 1.2 1.6-1.2 3.2-1.2 1.6 1.2 3.2 1.2 1.4-1.2 3-1.2',
    head(18.5, 10.5),
  ),
  athletics: lines(
    'M5.5 10.5 8.5 7l4.5 1-2.5 5 3.5 2.5-.5 5M10.5 13l-2 3.5H4M13 8l2 3.5 3.5-.5',
    head(15.5, 4.8),
  ),
  gymnastics: lines('M3 8.5l9 1.5 9-1.5M12 10v4.5L8.5 21M12 14.5l5.5 1L21 13', head(12, 5)),
  martialArts: lines(
    'M7.5 8.5 9 14.5 7 21M9 14.5l5-2 7-6M7.5 8.5 4 11.5l3 1.5M7.5 8.5l4.5 1',
    head(6.5, 4.8),
  ),
  tennis: lines(
    'M3.5 20.5l5-5M8.5 15.5c-2.5-2.5-2-7 1-10s7.5-3.5 10-1 2 7-1 10-7.5 3.5-10 1zM10.5 7l6.5 6.5M13.5 4.5l6 6M17.5 4.5l-8 8M20 7.5l-7 7',
  ),
  squash: lines(
    'M3.5 20.5l6.5-6.5M10 14c-2-2.5-1.5-6.5 1-8.5s6-2 8 0 2.5 5.5 0 8-6 2.5-9 .5zM12 7l5.5 5.5M17.5 6.5 12 12',
    'M17.5 19a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0z',
  ),
  riding: lines(
    'M8 21c0-4.5 1-6 3.5-8l-3 .5L6 15.5 3.5 13 9 7.5l1-4 2.5 2.5c5 1 7.5 5 7.5 15M12.5 6l1 3.5',
    'M9.8 9.3a.8.8 0 1 0 1.6 0a.8.8 0 1 0-1.6 0z',
  ),
  yoga: lines('M12 9.5v5M12 9.5l-4.5 3L6 16.5M12 9.5l4.5 3 1.5 4M12 14.5l-7 4.5h14z', head(12, 5)),
};

const {
  ball,
  barbell,
  basketball,
  bell,
  board,
  calendar,
  camera,
  card,
  chat,
  contacts,
  crown,
  dining,
} = icons;
const {
  fans,
  flame,
  gallery,
  gift,
  info,
  liveScore,
  news,
  offer,
  phone,
  pin,
  plane,
  points,
  prime,
} = icons;
const { qr, racket, renewal, reservation, scan, settings, support, survey, tent, ticket, trophy } =
  icons;
const { userAdd, users, velkora, wallet, wifi } = icons;

const set = {
  ...{
    ball,
    barbell,
    basketball,
    bell,
    board,
    calendar,
    camera,
    card,
    chat,
    contacts,
    crown,
    dining,
  },
  ...{ fans, flame, gallery, gift, info, liveScore, news, offer, phone, pin, plane, points, prime },
  ...{ qr, racket, renewal, reservation, scan, settings, support, survey, tent, ticket, trophy },
  ...{ userAdd, users, velkora, wallet, wifi },
  ...sports,
};

async function main() {
  mkdirSync(folder, { recursive: true });
  for (const [name, shapes] of Object.entries(set)) {
    for (const [theme, color] of [
      ['dark', YELLOW],
      ['light', GOLD],
    ]) {
      const file = `${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}-${theme}.webp`;
      await sharp(
        Buffer.from(
          `<svg xmlns="http://www.w3.org/2000/svg" width="144" height="144" viewBox="0 0 24 24" color="${color}" stroke-width="1.75">${shapes}</svg>`,
        ),
      )
        .webp({ quality: 88, effort: 6 })
        .toFile(join(folder, file));
    }
  }
}

void main();

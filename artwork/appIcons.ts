/** Draws the icons that the systems show: launcher, splash, browser tab and notifications. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

import { INK, mark, word, YELLOW } from './brand';

const folder = join(__dirname, '../src/assets/app');

/** `[pixels, drawing on a square of 1024]` */
type AppIcon = [number, string];

const centred = (color: string, size: number) =>
  mark(color, (1024 - size) / 2, (1024 - size) / 2, size);

const ground =
  `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#FFE45C"/><stop offset="1" stop-color="#FBC21E"/></linearGradient></defs>` +
  `<rect width="1024" height="1024" fill="url(#g)"/>`;

const name = word('TAVROSA', '#FFFFFF', 0, 0, 122);

const files: Record<string, AppIcon> = {
  icon: [1024, ground + centred(INK, 620)],
  // Launchers cut this to a shape of their own, so the mark keeps to the inner two thirds.
  'adaptive-icon': [1024, centred(INK, 470)],
  splash: [
    1024,
    mark(YELLOW, 297, 150, 430) +
      `<g transform="translate(${(1024 - name.width) / 2} 700)">${name.svg}</g>`,
  ],
  favicon: [48, `<rect width="1024" height="1024" rx="230" fill="${YELLOW}"/>` + centred(INK, 720)],
  notification: [96, centred('#FFFFFF', 900)],
};

async function main() {
  mkdirSync(folder, { recursive: true });
  await Promise.all(
    Object.entries(files).map(([file, [size, body]]) =>
      sharp(
        Buffer.from(
          `<svg xmlns="http://www.w3.org/2000/svg" width="1024" height="1024">${body}</svg>`,
        ),
      )
        .resize(size)
        .png({ compressionLevel: 9, palette: file !== 'icon' })
        .toFile(join(folder, `${file}.png`)),
    ),
  );
}

void main();

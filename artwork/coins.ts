/** Draws the frames of the film behind a won prize into a folder: `npx tsx artwork/coins.ts OUT`. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

const WIDTH = 640;
const HEIGHT = 400;
const FRAMES = 100;
const COINS = 46;

/** A number between 0 and 1 that looks random, and is the same for a coin in every frame. */
const scatter = (coin: number, seed: number): number => {
  const value = Math.sin(coin * 12.9898 + seed * 78.233) * 43_758.5453;
  return value - Math.floor(value);
};

function coinAt(coin: number, time: number): string {
  const x = scatter(coin, 1) * WIDTH;
  const fall = (scatter(coin, 3) + time * (0.9 + scatter(coin, 2) * 0.8)) % 1;
  const turns = time * (3 + scatter(coin, 4) * 4) + scatter(coin, 5);
  const width = Math.max(0.12, Math.abs(Math.cos(turns * Math.PI * 2)));
  const size = 14 + scatter(coin, 6) * 16;
  return `<g transform="translate(${x} ${fall * (HEIGHT + 80) - 40}) rotate(${scatter(coin, 7) * 40 - 20})">
    <ellipse rx="${size * width}" ry="${size}" fill="#F2B90C" stroke="#9A6B00" stroke-width="2"/>
    <ellipse rx="${size * width * 0.7}" ry="${size * 0.7}" fill="#FDD72F"/></g>`;
}

async function draw(folder: string): Promise<void> {
  mkdirSync(folder, { recursive: true });
  for (let frame = 0; frame < FRAMES; frame++) {
    const coins = Array.from({ length: COINS }, (_coin, coin) => coinAt(coin, frame / FRAMES));
    const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
      <radialGradient id="g" cx=".5" cy="1" r=".9"><stop offset="0" stop-color="#7A5700"/><stop offset="1" stop-color="#0C0902"/></radialGradient>
      <rect width="100%" height="100%" fill="url(#g)"/>${coins.join('')}</svg>`;
    const file = join(folder, `${String(frame).padStart(3, '0')}.png`);
    await sharp(Buffer.from(picture)).png().toFile(file);
  }
}

void draw(process.argv[2] ?? 'coins');

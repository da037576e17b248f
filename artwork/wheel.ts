/** Draws the face of the wheel of fortune, whose segments stand in the order of the prizes. */
import { join } from 'node:path';

import sharp from 'sharp';

const PRIZES = [50, 100, 150, 200, 250, 500];
const COLORS = ['#FDD72F', '#1F1F1F', '#F8A131', '#1F1F1F', '#FFF3B0', '#B3261E'];
const INK = ['#141414', '#FDD72F', '#141414', '#FDD72F', '#141414', '#FFFFFF'];
const SIZE = 800;
const RADIUS = 372;

const point = (angle: number, radius: number): string => {
  const turn = ((angle - 90) * Math.PI) / 180;
  return `${(Math.cos(turn) * radius).toFixed(2)} ${(Math.sin(turn) * radius).toFixed(2)}`;
};

/** A number between 0 and 1 that looks random, and is the same at each drawing. */
const scatter = (index: number, seed: number): number => {
  const value = Math.sin(index * 12.9898 + seed * 78.233) * 43_758.5453;
  return value - Math.floor(value);
};

const step = 360 / PRIZES.length;
const segments = PRIZES.map((prize, index) => {
  const middle = index * step;
  return `
    <path fill="${COLORS[index]}" stroke="#C79A00" stroke-width="4"
      d="M0 0L${point(middle - step / 2, RADIUS)}A${RADIUS} ${RADIUS} 0 0 1 ${point(middle + step / 2, RADIUS)}z"/>
    <g transform="rotate(${middle})" fill="${INK[index]}" text-anchor="middle" font-family="Open Sans, sans-serif" font-weight="700">
      <text y="-236" font-size="74">${prize}</text>
      <path transform="translate(0 -180) scale(1.5)" d="M0-12 3.6-4 12-3.2 5.6 2.6 7.6 11 0 6.6-7.6 11-5.6 2.6-12-3.2-3.6-4z"/>
    </g>`;
});
const bulbs = Array.from({ length: 24 }, (_bulb, index) => {
  const [x, y] = point(index * 15, 386).split(' ');
  return `<circle cx="${x}" cy="${y}" r="7" fill="${index % 2 ? '#FFF' : '#FFE98A'}"/>`;
});

const face = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="-400 -400 800 800">
  <circle r="398" fill="#8A6A00"/><circle r="${RADIUS + 4}" fill="#FDD72F"/>
  ${segments.join('')}${bulbs.join('')}
  <circle r="58" fill="#141414" stroke="#FDD72F" stroke-width="10"/>
  <path fill="#FDD72F" transform="translate(-29 -30) scale(.58)" d="M3 8c6 15 22 25 47 25S91 23 97 8c3 27-12 42.5-35.5 47L57 98H43l-4.5-43C15 50.5 0 35 3 8zM50 0a13.5 13.5 0 1 0 .01 0z"/>
</svg>`;

const night = `<svg xmlns="http://www.w3.org/2000/svg" width="828" height="1600">
  <radialGradient id="g" cx=".5" cy=".28" r=".8"><stop offset="0" stop-color="#6B4E00"/><stop offset=".5" stop-color="#2A1D05"/><stop offset="1" stop-color="#0C0902"/></radialGradient>
  <rect width="100%" height="100%" fill="url(#g)"/>
  ${Array.from({ length: 70 }, (_spark, index) => {
    const at = (seed: number, size: number) => scatter(index, seed) * size;
    return `<circle cx="${at(1, 828).toFixed(0)}" cy="${at(2, 1600).toFixed(0)}" r="${(1 + at(3, 4)).toFixed(1)}" fill="#FDD72F" opacity="${(0.15 + at(4, 0.5)).toFixed(2)}"/>`;
  }).join('')}
</svg>`;

const folder = join(__dirname, '../backend/media/wheel');

async function draw(): Promise<void> {
  await sharp(Buffer.from(face)).png({ palette: true }).toFile(join(folder, 'Content.png'));
  await sharp(Buffer.from(night)).jpeg({ quality: 82 }).toFile(join(folder, 'background.jpg'));
}

void draw();

/** Draws a street map and the plan of a branch: `npx tsx artwork/maps.ts`. */
import { join } from 'node:path';

import sharp from 'sharp';

const folder = join(__dirname, '../backend/media');

const roads = (width: number, color: string, paths: string[]) =>
  paths
    .map(
      path =>
        `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`,
    )
    .join('');

const streets = [
  'M0 70H800M0 150H800M0 230H800M0 320H800',
  'M90 0V400M180 0V400M290 0V400M400 0V400M520 0V400M610 0V400',
  'M290 150L520 320',
];
const avenues = ['M-10 270C200 250 380 190 810 110', 'M455 -10C440 140 480 260 470 410'];

/** The marker stands in the middle, where the map was asked for. */
const map =
  '<rect width="800" height="400" fill="#EFEBE2"/>' +
  '<path d="M660 -10C720 110 640 250 730 410H810V-10Z" fill="#A9D3E8"/>' +
  '<rect x="300" y="160" width="90" height="60" rx="10" fill="#C5E3B4"/>' +
  '<rect x="100" y="240" width="70" height="70" rx="10" fill="#C5E3B4"/>' +
  '<rect x="530" y="10" width="70" height="50" rx="10" fill="#C5E3B4"/>' +
  roads(13, '#DDD6C8', streets) +
  roads(10, '#FFFFFF', streets) +
  roads(22, '#E9C46A', avenues) +
  roads(18, '#FBE3A0', avenues) +
  '<path d="M400 204C386 184 378 174 378 160a22 22 0 0 1 44 0c0 14-8 24-22 44z" fill="#FDD72F" stroke="#5B4A00" stroke-width="3"/>' +
  '<circle cx="400" cy="160" r="8" fill="#5B4A00"/>';

const court = (x: number, y: number, color: string) =>
  `<g transform="translate(${x} ${y})"><rect width="110" height="66" rx="4" fill="${color}"/><path d="M10 10h90v46H10zM55 10v46" fill="none" stroke="#fff" stroke-width="2.5"/></g>`;

const trees = Array.from({ length: 22 }, (_, index) => {
  const [x, y] = index < 11 ? [40 + index * 72, 28] : [40 + (index - 11) * 72, 472];
  if (x === 400 && y > 250) return ''; // The way in.
  return `<circle cx="${x}" cy="${y}" r="15" fill="#5FA05A"/><circle cx="${x - 4}" cy="${y - 4}" r="7" fill="#7DBB72"/>`;
}).join('');

const plan =
  '<rect width="800" height="500" fill="#B9DBA4"/>' +
  roads(26, '#F3E9D2', ['M400 500V250', 'M60 250H740', 'M210 250V90', 'M600 250V90']) +
  '<rect x="310" y="70" width="180" height="120" rx="8" fill="#D98E5F"/><rect x="326" y="86" width="148" height="88" rx="4" fill="#EBB088"/>' +
  '<rect x="60" y="300" width="270" height="120" rx="14" fill="#FFFFFF"/><rect x="72" y="312" width="246" height="96" rx="8" fill="#4DB4DA"/>' +
  roads(3, '#CDEBF7', ['M72 336H318M72 360H318M72 384H318']) +
  '<rect x="470" y="300" width="270" height="130" rx="6" fill="#6DB35F"/><rect x="482" y="312" width="246" height="106" fill="none" stroke="#fff" stroke-width="3"/>' +
  '<circle cx="605" cy="365" r="24" fill="none" stroke="#fff" stroke-width="3"/><path d="M605 312V418" stroke="#fff" stroke-width="3"/>' +
  court(60, 70, '#C9653A') +
  court(60, 150, '#C9653A') +
  court(640, 70, '#3B78B5') +
  court(640, 150, '#3B78B5') +
  trees;

async function main() {
  for (const [name, shapes, height] of [
    ['map', map, 400],
    ['master-plan', plan, 500],
  ] as const) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="${height}">${shapes}</svg>`;
    await sharp(Buffer.from(svg))
      .webp({ quality: 88, effort: 6 })
      .toFile(join(folder, `${name}.webp`));
  }
}

void main();

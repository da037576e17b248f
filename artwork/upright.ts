/** Makes upright editions of the wide pictures, for pages that they fill: `npx tsx artwork/upright.ts`. */
import { join } from 'node:path';

import sharp from 'sharp';

const folder = join(__dirname, '../backend/media');

const WIDTH = 900;
const HEIGHT = 1800;
/** Where the whole picture stands, above the words of the page. */
const TOP = 190;
const WIDE = 562;

const names = [
  'camp-highlands',
  'champions-cup',
  'club-cairo',
  'club-mauritius',
  'gym',
  'lagoon',
  'padel-night',
  'pool-cairo',
  'pool-mauritius',
];

/** Lets the picture's upper and lower edge melt into what is around it. */
const edges = Buffer.from(
  `<svg width="${WIDTH}" height="${WIDE}"><defs><linearGradient id="g" x2="0" y2="1">
    <stop stop-opacity="0"/><stop offset=".22"/><stop offset=".78"/><stop offset="1" stop-opacity="0"/>
  </linearGradient></defs><rect width="100%" height="100%" fill="url(#g)"/></svg>`,
);

/** Sky above and ground below: the picture's own edges, drawn out. */
async function surroundings(wide: Buffer): Promise<Buffer> {
  const middle = TOP + WIDE / 2;
  const strip = (top: number, height: number) =>
    sharp(wide)
      .extract({ left: 0, top, width: WIDTH, height: 60 })
      .resize(WIDTH, height, { fit: 'fill' })
      .toBuffer();
  const [sky, ground] = [await strip(0, middle), await strip(WIDE - 60, HEIGHT - middle)];
  const both = await sharp({
    create: { width: WIDTH, height: HEIGHT, channels: 3, background: '#000' },
  })
    .composite([
      { input: sky, left: 0, top: 0 },
      { input: ground, left: 0, top: middle },
    ])
    .png()
    .toBuffer();
  return sharp(both).blur(60).toBuffer();
}

async function main() {
  for (const name of names) {
    const wide = await sharp(join(folder, `${name}.webp`))
      .resize(WIDTH, WIDE)
      .png()
      .toBuffer();
    const picture = await sharp(wide)
      .ensureAlpha()
      .composite([{ input: edges, blend: 'dest-in' }])
      .png()
      .toBuffer();
    await sharp(await surroundings(wide))
      .composite([{ input: picture, left: 0, top: TOP }])
      .webp({ quality: 80, effort: 6 })
      .toFile(join(folder, `${name}-upright.webp`));
  }
}

void main();

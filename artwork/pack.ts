/** Packs the rendered scenes: `npx tsx artwork/pack.ts FOLDER`, where FOLDER holds their PNG files. */
import { existsSync, mkdirSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

const [source] = process.argv.slice(2);
const root = join(__dirname, '..');
const pictures = join(root, 'src/assets/pictures');
const media = join(root, 'backend/media');

/** Objects without a ground, for the app's states. */
const cutOuts = [
  ...['account-suspended', 'card-delivered', 'card-on-its-way', 'card-renewal', 'done', 'friends'],
  ...['gift', 'no-addresses', 'no-points', 'number-changed', 'order-sent', 'paid-by-phone'],
  ...['pay-in-parts', 'points-card', 'points-cup', 'reserve', 'shop-now', 'tickets', 'waiting'],
];

/** Whole pictures of the app, by file: the scene and its size. */
const scenes: Record<string, [scene: string, width: number, height: number]> = {
  'country-egypt': ['country-egypt', 640, 1280],
  'country-kenya': ['country-kenya', 640, 1280],
  'welcome-club': ['welcome-club', 640, 1280],
  'welcome-sport': ['welcome-sport', 640, 1280],
  'kenya-club': ['kenya-club', 640, 1280],
  'kenya-points': ['kenya-points', 640, 1280],
  'kenya-sport': ['kenya-sport', 640, 1280],
  'home-day': ['home-day', 640, 800],
  'home-evening': ['home-evening', 640, 800],
  'home-night': ['home-night', 640, 800],
  padel: ['padel', 800, 500],
  points: ['member-points', 480, 300],
  sports: ['padel-night', 800, 500],
  wifi: ['cafe', 800, 400],
};

/** Gives back what the film curve takes: some colour, and the warmth of the yellow. */
const FILM = { saturation: 1.08, hue: -4 };

async function cutOut(name: string) {
  // The shadow reaches the borders as a faint veil, which would show as a square.
  const { data, info } = await sharp(join(source, `${name}.png`))
    .raw()
    .toBuffer({ resolveWithObject: true });
  const veil = 26;
  for (let i = 3; i < data.length; i += 4) {
    data[i] = Math.max(0, ((data[i] - veil) * 255) / (255 - veil));
  }
  const object = await sharp(data, { raw: info }).trim({ threshold: 4 }).png().toBuffer();
  await sharp(object)
    .modulate(FILM)
    .resize(420, 420, { fit: 'contain', background: { r: 0, g: 0, b: 0, alpha: 0 } })
    .webp({ quality: 80, alphaQuality: 80, effort: 6 })
    .toFile(join(pictures, `${name}.webp`));
}

const picture = (from: string, to: string, width: number, height: number, quality: number) =>
  sharp(join(source, `${from}.png`))
    .resize(width, height, { fit: 'cover' })
    .modulate(FILM)
    .webp({ quality, effort: 6, smartSubsample: true })
    .toFile(to);

function sizeOf(name: string): [width: number, height: number] {
  if (name.endsWith('-upright')) return [900, 1800];
  return name.startsWith('member-') && name !== 'member-points' ? [600, 600] : [800, 500];
}

async function main() {
  mkdirSync(media, { recursive: true });
  const has = (name: string) => existsSync(join(source, `${name}.png`));
  await Promise.all(cutOuts.filter(has).map(cutOut));
  for (const [file, [scene, width, height]] of Object.entries(scenes)) {
    if (has(scene)) await picture(scene, join(pictures, `${file}.webp`), width, height, 70);
  }
  const own = new Set([...cutOuts, ...Object.keys(scenes).filter(name => scenes[name][1] === 640)]);
  for (const file of readdirSync(source).filter(name => name.endsWith('.png'))) {
    const name = file.slice(0, -4);
    if (own.has(name)) continue;
    await picture(name, join(media, `${name}.webp`), ...sizeOf(name), 78);
  }
}

void main();

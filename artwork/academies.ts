/** Writes name and place on the academies' pictures, as the club sends them: `npx tsx artwork/academies.ts`. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

import { branchesOf, sports, type Text } from '../backend/areas/academies/catalogue';
import { YELLOW } from './brand';

const media = join(__dirname, '../backend/media');
const fonts = join(__dirname, '../node_modules/@expo-google-fonts');

const WIDTH = 800;
const HEIGHT = 420;
/** The app may cut the picture to a banner as high as this, and lays its buttons over the other side. */
const MIDDLE = 96;
const MARGIN = 36;

const LANGUAGES = [
  { code: 'en', font: 'Open Sans', file: 'open-sans/700Bold/OpenSans_700Bold.ttf' },
  { code: 'ar', font: 'Tajawal', file: 'tajawal/700Bold/Tajawal_700Bold.ttf' },
];

async function main() {
  mkdirSync(join(media, 'academies'), { recursive: true });
  for (const sport of sports) {
    for (const { academyId, name } of sport.academies) {
      for (const { branchId, title, titleAr } of branchesOf(sport)) {
        await draw(sport.picture, `${academyId}-${branchId}`, name, [title, titleAr]);
      }
    }
  }
}

async function draw(picture: string, file: string, name: Text, place: Text) {
  const ground = await sharp(join(media, `${picture}.webp`))
    .resize(WIDTH, HEIGHT, { fit: 'cover' })
    .toBuffer();
  for (const [index, { code, font, file: fontFile }] of LANGUAGES.entries()) {
    const write = (text: string, height: number, color: string) =>
      sharp({
        text: {
          text: `<span foreground="${color}">${text}</span>`,
          font: `${font} Bold ${height}`,
          fontfile: join(fonts, fontFile),
          rgba: true,
        },
      })
        .png()
        .toBuffer({ resolveWithObject: true });
    const lines = [await write(name[index], 38, '#FFFFFF'), await write(place[index], 27, YELLOW)];
    const free = MIDDLE - lines[0].info.height - lines[1].info.height;
    const top = (HEIGHT - MIDDLE) / 2 + free / 3;
    const tops = [top, top + lines[0].info.height + free / 3];
    const isArabic = code === 'ar';
    const [from, to] = isArabic ? [1, 0] : [0, 1];
    const shade = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"><defs><linearGradient id="g" x1="${from}" x2="${to}"><stop offset=".2" stop-opacity="0"/><stop offset=".7" stop-opacity=".72"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#g)"/></svg>`;
    await sharp(ground)
      .composite([
        { input: Buffer.from(shade) },
        ...lines.map(({ data, info }, line) => ({
          input: data,
          top: Math.round(tops[line]),
          left: isArabic ? MARGIN : WIDTH - MARGIN - info.width,
        })),
      ])
      .webp({ quality: 72, effort: 6 })
      .toFile(join(media, 'academies', `${file}-${code}.webp`));
  }
}

void main();

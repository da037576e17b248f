/** Draws the pictures that are flat: icons for image sources, logos, sample cards, backgrounds. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

import icons from '../src/assets/drawings/icons';
import marks from '../src/assets/drawings/marks';
import { GOLD, INK, mark, VELKORA_MARK, word, YELLOW } from './brand';

const assets = join(__dirname, '../src/assets');
const GREY = '#919191';
const WHITE = '#FFFFFF';

type Icon = keyof typeof icons;

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

const icon = (name: Icon, color: string, x = 0, y = 0, size = 24, stroke = 1.75) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 24 24" color="${color}" stroke-width="${stroke}">${icons[name]}</svg>`;

/** An icon on a rounded plate of the club's colour. */
const tile = (name: Icon, plate = YELLOW, color = INK) =>
  `<rect width="48" height="48" rx="13" fill="${plate}"/>${icon(name, color, 10, 10, 28)}`;

/** `[width, height, drawing, pixels for each unit]` */
type Picture = [number, number, string, number?];

const plain: Record<string, [Icon, string]> = {
  'arrow-back-white': ['arrowRight', WHITE],
  'arrow-next-yellow': ['arrowLeft', YELLOW],
  'arrow-next-gold': ['arrowLeft', GOLD],
  'arrow-next-grey': ['arrowLeft', GREY],
  'chevron-gold': ['chevronLeft', GOLD],
  'chevron-grey': ['chevronLeft', GREY],
  'close-white': ['close', WHITE],
  'close-black': ['close', INK],
  'close-grey': ['close', GREY],
  'exit-red': ['logout', '#EB5757'],
  'filter-black': ['filter', INK],
  'info-gold': ['info', GOLD],
  'eye-gold': ['eye', GOLD],
  'eye-off-gold': ['eyeOff', GOLD],
  'eye-off-grey': ['eyeOff', GREY],
  'tick-gold': ['tickCircle', GOLD],
  'tick-grey': ['tickRing', GREY],
  'pin-yellow': ['pin', YELLOW],
  'calendar-grey': ['calendar', GREY],
  'calendar-yellow': ['calendar', YELLOW],
  'calendar-white': ['calendar', WHITE],
  'clock-white': ['clock', WHITE],
  'text-white': ['text', WHITE],
  'tag-white': ['offer', WHITE],
  'gallery-white': ['gallery', WHITE],
  'share-white': ['share', WHITE],
  'flame-white': ['flame', WHITE],
  'wifi-off-white': ['wifiOff', WHITE],
  'fullscreen-white': ['fullscreen', WHITE],
  'warning-white': ['warning', WHITE],
  'bell-yellow': ['bell', YELLOW],
  'compass-gold': ['compass', GOLD],
  'line-grey': ['line', GREY],
  'reload-gold': ['refresh', GOLD],
  'card-black': ['card', INK],
  'mobile-gold': ['mobile', GOLD],
  'phone-gold': ['phone', GOLD],
  'phone-black': ['phone', INK],
  'chat-gold': ['chat', GOLD],
  'chat-black': ['chat', INK],
  'user-add-gold': ['userAdd', GOLD],
  'qr-gold': ['qr', GOLD],
  'star-gold': ['starSolid', GOLD],
  'plus-gold': ['plusCircle', GOLD],
  'home-grey': ['home', GREY],
};

/** A person's silhouette for missing portraits. */
const portrait = (back: string, front: string) =>
  `<rect width="80" height="80" fill="${back}"/><circle cx="40" cy="31" r="13.5" fill="${front}"/><path d="M12 80c0-20 12-30 28-30s28 10 28 30z" fill="${front}"/>`;

/** A shape that stands for a picture: the mark, pressed into a quiet ground. */
const ground = (width: number, height: number, from: string, to: string, color: string) => {
  const size = Math.min(width, height) * 0.44;
  return (
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#g)"/>` +
    `<path d="M0 ${height}L${width} ${height * 0.35}V${height}z" fill="${color}" opacity=".25"/>` +
    mark(color, (width - size) / 2, (height - size) / 2, size)
  );
};

const dots = (width: number, height: number, from: string, to: string, color: string) => {
  let all = '';
  for (let x = 8; x < width; x += 14) {
    for (let y = 8; y < height; y += 14) {
      const near = Math.hypot((x - width) / width, (y - height) / height / 0.9);
      const r = 2.6 * Math.max(0.12, 1 - near);
      all += `<circle cx="${x}" cy="${y}" r="${r.toFixed(2)}"/>`;
    }
  }
  return (
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#g)"/><g fill="${color}" opacity=".55">${all}</g>`
  );
};

const font = `font-family="Open Sans, Noto Sans, sans-serif"`;
const arabic = `font-family="Noto Kufi Arabic"`;

interface CardTexts {
  number: string;
  sequence: string;
  numberLabel: string;
  sequenceLabel: string;
  name: string;
  rtl?: boolean;
}

const english = {
  number: '1001',
  sequence: '1',
  numberLabel: 'MEMBERSHIP NO.',
  sequenceLabel: 'SEQUENCE',
  name: 'Karim Mansour',
};

/** The membership card; rings show where its two numbers stand. */
const card = (texts: CardTexts, stripes: string[] = [], rings = true) => {
  const face = texts.rtl ? arabic : font;
  const at = (x: number) => (texts.rtl ? 340 - x : x);
  const side = texts.rtl ? 'end' : 'start';
  const label = (x: number, y: number, text: string) =>
    `<text x="${at(x)}" y="${y}" ${face} font-size="9" font-weight="600" fill="#A7A7A7" text-anchor="${side}">${text}</text>`;
  const value = (x: number, y: number, text: string, size = 21) =>
    `<text x="${at(x)}" y="${y}" ${face} font-size="${size}" font-weight="700" fill="${WHITE}" text-anchor="${side}">${text}</text>`;
  const ring = (x: number, width: number) =>
    rings
      ? `<rect x="${texts.rtl ? 340 - x - width + 9 : x - 9}" y="118" width="${width}" height="47" rx="10" fill="${YELLOW}" fill-opacity=".12" stroke="${YELLOW}" stroke-width="2" stroke-dasharray="5 4"/>`
      : '';
  const brand = word('TAVROSA', WHITE, 0, 0, 15);
  return (
    `<defs><linearGradient id="c" x2="1" y2="1"><stop stop-color="#34312A"/><stop offset=".55" stop-color="#1B1A18"/><stop offset="1" stop-color="#0E0E0E"/></linearGradient>` +
    `<clipPath id="r"><rect x="2" y="2" width="336" height="208" rx="18"/></clipPath></defs>` +
    `<g clip-path="url(#r)"><rect width="340" height="212" fill="url(#c)"/>` +
    `<g opacity=".12">${mark(YELLOW, texts.rtl ? -40 : 170, 10, 220)}</g>` +
    stripes
      .map(
        (c, i) =>
          `<rect x="${(i * 340) / stripes.length}" y="204" width="${340 / stripes.length + 1}" height="8" fill="${c}"/>`,
      )
      .join('') +
    `</g><rect x="2" y="2" width="336" height="208" rx="18" fill="none" stroke="#fff" stroke-opacity=".16"/>` +
    mark(YELLOW, texts.rtl ? 340 - 22 - 30 : 22, 18, 30) +
    `<g transform="translate(${texts.rtl ? 340 - 60 - brand.width : 60} 26)">${brand.svg}</g>` +
    value(24, 92, texts.name, 17) +
    ring(24, 124) +
    label(24, 132, texts.numberLabel) +
    value(24, 156, texts.number) +
    ring(168, 90) +
    label(168, 132, texts.sequenceLabel) +
    value(168, 156, texts.sequence)
  );
};

const plateLogo = () => {
  const name = word('TAVROSA', INK, 70, 22, 26);
  const width = Math.round(name.width + 92);
  return [
    width,
    70,
    `<rect width="${width}" height="70" rx="19" fill="${YELLOW}"/>${mark(INK, 17, 14, 42)}${name.svg}`,
    3,
  ] as Picture;
};

const rowLogo = (
  ink: string,
  accent: string,
  text = 'TAVROSA',
  sign = mark(accent, 0, 1, 38),
): Picture => {
  const name = word(text, ink, 50, 8, 24);
  return [Math.ceil(name.width + 51), 40, sign + name.svg, 3];
};

const velkora = (color: string) =>
  `<path transform="scale(1.6)" d="${VELKORA_MARK}" fill="${color}"/>`;

const stackedLogo = (ink: string, accent: string, country = ''): Picture => {
  const name = word('TAVROSA', ink, 0, 0, 26);
  const below = country ? word(country, accent, 0, 0, 11) : undefined;
  const width = Math.ceil(name.width) + 2;
  return [
    width,
    below ? 148 : 128,
    mark(accent, (width - 82) / 2, 0, 82) +
      `<g transform="translate(1 101)">${name.svg}</g>` +
      (below ? `<g transform="translate(${(width - below.width) / 2} 137)">${below.svg}</g>` : ''),
    3,
  ];
};

/** The card below a prize of the wheel of fortune, which leads to what it is good for. */
const prizeCard = (title: string, text: string, rtl: boolean): Picture => [
  360,
  140,
  `<defs><linearGradient id="p" x2="1" y2="1"><stop stop-color="#FFE566"/><stop offset="1" stop-color="#F9B521"/></linearGradient><clipPath id="k"><rect width="360" height="140" rx="18"/></clipPath></defs>` +
    `<g clip-path="url(#k)"><rect width="360" height="140" fill="url(#p)"/><circle cx="${rtl ? 50 : 310}" cy="120" r="92" fill="#fff" opacity=".22"/>` +
    `<g transform="translate(${rtl ? 22 : 246} 24)">${icon('gift', INK, 0, 0, 92, 1.3)}</g></g>` +
    `<text x="${rtl ? 336 : 24}" y="62" ${rtl ? arabic : font} font-size="23" font-weight="800" fill="${INK}" text-anchor="${rtl ? 'end' : 'start'}">${title}</text>` +
    `<text x="${rtl ? 336 : 24}" y="90" ${rtl ? arabic : font} font-size="13.5" font-weight="600" fill="${INK}" fill-opacity=".75" text-anchor="${rtl ? 'end' : 'start'}">${text}</text>`,
  3,
];

const egypt = ['#CE1126', '#FFFFFF', '#000000'];
const kenya = ['#141414', '#BE3027', '#006600'];

const pictures: Record<string, Picture> = {
  ...Object.fromEntries(
    Object.entries(plain).map(([file, [name, color]]) => [
      file,
      [24, 24, icon(name, color), 4] as Picture,
    ]),
  ),
  'share-tile': [48, 48, tile('share'), 3],
  'cash-tile': [48, 48, tile('cash'), 3],
  'shop-play': [48, 48, tile('playShop', '#242424', YELLOW), 3],
  'shop-apple': [48, 48, tile('apple', '#242424', YELLOW), 3],
  'play-badge': [
    48,
    48,
    `<circle cx="24" cy="24" r="23" fill="#000" fill-opacity=".55" stroke="#fff" stroke-width="1.5"/>${icon('play', WHITE, 13, 12, 24)}`,
    3,
  ],
  'exit-circle': [
    34,
    34,
    `<circle cx="17" cy="17" r="17" fill="#000" fill-opacity=".6"/>${icon('close', WHITE, 7, 7, 20)}`,
    3,
  ],
  'hot-deal': [
    56,
    72,
    `<defs><linearGradient id="h" x2="0" y2="1"><stop stop-color="#FF7A2F"/><stop offset="1" stop-color="#E0312B"/></linearGradient></defs><path d="M0 0h56v72L28 60 0 72z" fill="url(#h)"/>`,
    3,
  ],
  'tooltip-tab': [
    180,
    80,
    `<path d="M90 2l11 13h63a14 14 0 0 1 14 14v35a14 14 0 0 1-14 14H16A14 14 0 0 1 2 64V29a14 14 0 0 1 14-14h63z" fill="${YELLOW}"/>`,
    3,
  ],
  'offer-shield': [
    120,
    136,
    `<defs><linearGradient id="s" x2="1" y2="1"><stop stop-color="#FFE566"/><stop offset="1" stop-color="#F0A51B"/></linearGradient></defs><path d="M60 3l54 19v40c0 34-22 58-54 71C28 120 6 96 6 62V22z" fill="url(#s)"/><path d="M60 12l45.5 16v34c0 29-18.5 49.5-45.5 61C33 111.5 14.5 91 14.5 62V28z" fill="#1B1A18"/>`,
    3,
  ],

  placeholder: [400, 260, ground(400, 260, '#3A3935', '#262522', '#55524A'), 2],
  'placeholder-club': [300, 300, ground(300, 300, '#4A452F', '#2A2822', '#7C6F35'), 2],
  'person-dark': [80, 80, portrait('#2E2D2A', '#6B675B'), 3],
  'person-gold': [80, 80, portrait('#3B351C', '#C9A92B'), 3],
  'person-light': [80, 80, portrait('#ECEAE2', '#B9B4A3'), 3],
  partner: [
    80,
    80,
    `<rect width="80" height="80" fill="#2E2D2A"/>${icon('bag', YELLOW, 20, 20, 40)}`,
    3,
  ],
  'dots-dark': [360, 220, dots(360, 220, '#1D1C19', '#141414', YELLOW), 2],
  'dots-light': [360, 220, dots(360, 220, '#FFFFFF', '#FBF6DF', '#D8BE2A'), 2],

  'logo-plate': plateLogo(),
  'logo-tile': [
    48,
    48,
    `<rect width="48" height="48" rx="13" fill="${YELLOW}"/>${mark(INK, 9, 9, 30)}`,
    3,
  ],
  'logo-row-white': rowLogo(WHITE, YELLOW),
  'logo-row-black': rowLogo(INK, GOLD),
  'logo-stacked': stackedLogo(WHITE, YELLOW),
  'logo-kenya': stackedLogo(WHITE, YELLOW, 'KENYA'),
  'velkora-white': rowLogo(WHITE, YELLOW, 'VELKORA', velkora(YELLOW)),
  'velkora-black': rowLogo(INK, GOLD, 'VELKORA', velkora(GOLD)),

  'flag-egypt': [36, 24, marks.egypt, 8],
  'flag-kenya': [36, 24, marks.kenya, 8],
  'flag-mauritius': [36, 24, marks.mauritius, 8],

  'card-egypt': [340, 212, card(english, egypt), 2],
  'card-kenya': [340, 212, card({ ...english, number: '2001', name: 'Wanjiru Kamau' }, kenya), 2],
  'card-abroad': [
    340,
    212,
    card({ ...english, number: '3001', name: 'Anil Ramgoolam' }, [
      '#EA2839',
      '#1A206D',
      '#FFD500',
      '#00A551',
    ]),
    2,
  ],
  'card-plain': [340, 212, card(english, [], false), 2],
  'card-arabic': [
    340,
    212,
    card(
      {
        number: '١٠٠١',
        sequence: '١',
        numberLabel: 'رقم العضوية',
        sequenceLabel: 'المسلسل',
        name: 'نور سالم',
        rtl: true,
      },
      egypt,
    ),
    2,
  ],
  'prize-english': prizeCard('Use your prize', 'Tap to see how', false),
  'prize-arabic': prizeCard('استخدم جائزتك', 'اضغط لتعرف كيف', true),
};

async function main() {
  mkdirSync(join(assets, 'pictures'), { recursive: true });
  await Promise.all(
    Object.entries(pictures).map(([name, [width, height, body, scale = 3]]) =>
      sharp(Buffer.from(svg(width, height, body)), { density: 72 * scale })
        .resize(Math.round(width * scale))
        .webp({ quality: 88, alphaQuality: 95, effort: 6 })
        .toFile(join(assets, 'pictures', `${name}.webp`)),
    ),
  );
}

void main();

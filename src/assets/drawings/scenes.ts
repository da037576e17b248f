/**
 * The large drawings of empty, done and failed states. Each is one object on a pale disc, built from
 * the caller's colour in three strengths and ink, so that it belongs to either theme.
 */
const INK = '#141414';

const fill = (d: string, paint = 'currentColor', opacity = 1) =>
  `<path d="${d}" fill="${paint}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''} fill-rule="evenodd"/>`;
const solid = (d: string) => fill(d);
const pale = (d: string) => fill(d, 'currentColor', 0.45);
const ink = (d: string) => fill(d, INK);
const shine = (d: string) => fill(d, '#fff', 0.35);
const stroke = (d: string, width = 5, paint = INK, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${paint}" stroke-opacity="${opacity}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
const box = (x: number, y: number, w: number, h: number, r = 8) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** The disc, the shadow under the object and the sparks around it. */
const scene = (...parts: string[]) =>
  fill(circle(80, 78, 62), 'currentColor', 0.13) +
  fill('M44 131a36 5.5 0 1 0 72 0a36 5.5 0 1 0-72 0z', 'currentColor', 0.22) +
  stroke('M20 44v9M15.5 48.5h9M139 108v8M135 112h8', 2.5, 'currentColor', 0.7) +
  solid(circle(136, 38, 3.5)) +
  pale(circle(24, 112, 2.5) + circle(116, 14, 2.2)) +
  parts.join('');

const marks = {
  tick: 'M-7.5.5l5 5.5 10-11',
  cross: 'M-6-6l12 12M6-6l-12 12',
  plus: 'M0-8v16M-8 0h16',
  alert: 'M0-8v9M0 7.5v.1',
  clock: 'M0-8v8.5l6 4',
  pause: 'M-4-6v12M4-6v12',
};

/** A round mark at the object's corner that tells how things stand. */
const badge = (mark: keyof typeof marks, x = 112, y = 108) =>
  ink(circle(x, y, 20)) +
  solid(circle(x, y, 16)) +
  `<g transform="translate(${x} ${y})">${stroke(marks[mark], 4.5)}</g>`;

const bell =
  pale(circle(80, 114, 9)) +
  solid(
    'M80 34a6 6 0 0 1 6 6v2.5c14 3 23 14.5 23 30 0 20 6 26 10 31a4 4 0 0 1-3 6.5H44a4 4 0 0 1-3-6.5c4-5 10-11 10-31 0-15.5 9-27 23-30V40a6 6 0 0 1 6-6z',
  ) +
  shine('M62 62c2-7 7-10.5 13-11.5-7 4-10 10-10.5 20-.3 4-3.5 3-3.3 0 .1-3 .2-6 .8-8.5z') +
  ink(box(50, 97, 60, 4, 2));
const phone =
  solid(box(54, 30, 52, 96, 12)) + ink(box(59, 40, 42, 72, 5)) + ink(box(73, 116.5, 14, 4, 2));
const shield =
  solid('M80 30l40 14v27c0 26-16 43-40 53-24-10-40-27-40-53V44z') +
  pale('M80 30l40 14v27c0 26-16 43-40 53z') +
  shine('M50 51l18-6.5-12 5.5c-1.5.8-2 1.5-2 3.5v14c0 3-4 3-4 0z');
const clipboard =
  solid(box(46, 38, 68, 88, 11)) + ink(box(66, 31, 28, 14, 6)) + pale(circle(80, 38, 2.5));
const person = (x: number, y: number, size = 1, paint = solid) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${paint(circle(0, -18, 14) + 'M-25 24c0-14 11-23 25-23s25 9 25 23a4 4 0 0 1-4 4h-42a4 4 0 0 1-4-4z')}</g>`;
const wallet =
  pale('M44 56l56-18a6 6 0 0 1 8 5.5V60H44z') +
  solid(box(38, 52, 84, 66, 12)) +
  ink(box(94, 74, 32, 22, 10)) +
  solid(circle(106, 85, 4.5)) +
  shine(box(47, 60, 30, 4, 2));
const star = (x: number, y: number, size: number, paint = solid) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${paint('M0-10l3 6.5 7 .8-5.2 4.8 1.4 7L0 5.6l-6.2 3.5 1.4-7L-10-2.7l7-.8z')}</g>`;
const coin = (x: number, y: number, r: number) =>
  solid(circle(x, y, r)) + stroke(circle(x, y, r - 5), 2, INK, 0.5) + star(x, y, r / 18, ink);
const card =
  pale(box(52, 38, 74, 50, 9)) +
  solid(box(34, 54, 84, 58, 10)) +
  ink(box(34, 66, 84, 10, 0)) +
  ink(box(44, 94, 30, 5, 2.5)) +
  shine(box(44, 59, 20, 3, 1.5));
const face = (brows: string, mouth: string) =>
  solid(circle(80, 80, 44)) +
  shine('M50 66c4-13 13-20 24-22-10 5-16 13-18.5 24-1 4-7 2-5.5-2z') +
  ink(circle(65, 74, 5) + circle(95, 74, 5)) +
  stroke(brows, 4) +
  stroke(mouth, 5);
const camera =
  pale(box(62, 42, 36, 20, 7)) +
  solid(box(38, 52, 84, 62, 13)) +
  ink(circle(80, 83, 22)) +
  solid(circle(80, 83, 14)) +
  ink(circle(80, 83, 7)) +
  ink(circle(110, 64, 3.5));
const padlock =
  stroke('M62 70V56a18 18 0 0 1 36 0v14', 9, 'currentColor', 0.6) +
  solid(box(46, 66, 68, 54, 13)) +
  ink(circle(80, 88, 7) + box(77, 90, 6, 16, 3)) +
  shine(box(54, 74, 4, 24, 2));
const ball =
  solid(circle(80, 80, 40)) +
  stroke('M49 55c14 12 14 38 0 50M111 55c-14 12-14 38 0 50', 4) +
  shine('M62 50c8-5 18-7 26-5-9 0-17 3-23 8-3 2-6-1-3-3z');
const racket =
  `<g transform="rotate(38 80 80)">` +
  stroke('M80 98v34', 9, 'currentColor') +
  solid('M80 26c17 0 27 14 27 32S95 102 80 102 53 76 53 58s10-32 27-32z') +
  ink(
    [68, 80, 92].flatMap(x => [46, 58, 70].map(y => circle(x, y, 3))).join('') + circle(80, 82, 3),
  ) +
  '</g>';
const headset =
  stroke('M42 88V78a38 38 0 0 1 76 0v10', 8, 'currentColor', 0.55) +
  solid(box(34, 80, 22, 36, 10) + box(104, 80, 22, 36, 10)) +
  stroke('M115 114c0 9-8 13-20 13', 5, 'currentColor', 0.55) +
  solid(box(78, 121, 20, 11, 5.5)) +
  solid(box(60, 66, 40, 30, 10) + 'M72 94h14l-10 11z') +
  ink(circle(71, 81, 3) + circle(80, 81, 3) + circle(89, 81, 3));
const wheel =
  pale(circle(80, 82, 47)) +
  ink(circle(80, 82, 41)) +
  [0, 1, 2, 3, 4, 5, 6, 7]
    .map(i => {
      const at = (turn: number) =>
        [80 + 38 * Math.cos(turn), 82 + 38 * Math.sin(turn)].map(n => n.toFixed(1)).join(' ');
      const start = (i * Math.PI) / 4 + 0.03;
      const slice = `M80 82L${at(start)}A38 38 0 0 1 ${at(start + Math.PI / 4 - 0.06)}z`;
      return i % 2 ? pale(slice) : solid(slice);
    })
    .join('') +
  ink(circle(80, 82, 12)) +
  star(80, 83, 0.8) +
  ink('M80 58l-13-25a5 5 0 0 1 4.5-7h17a5 5 0 0 1 4.5 7z') +
  solid('M80 50l-8.5-17a2.5 2.5 0 0 1 2.2-3.5h12.6a2.5 2.5 0 0 1 2.2 3.5z');

export default {
  bellQuiet: scene(bell, badge('tick')),
  bellNews: scene(
    bell,
    stroke('M30 66c1-9 5-16 11-21M130 66c-1-9-5-16-11-21', 4.5, 'currentColor', 0.6),
  ),
  phoneMissing: scene(phone, stroke('M71 66l18 18M89 66L71 84', 5, 'currentColor')),
  phoneUpdate: scene(phone, stroke('M80 58v28M69 76l11 11 11-11M67 97h26', 5, 'currentColor')),
  offline: scene(
    pale('M52 108a22 22 0 0 1-3-43.8A32 32 0 0 1 110 57a26 26 0 0 1 3 51z'),
    solid('M44 116a20 20 0 0 1-1.5-40A28 28 0 0 1 96 69a23.5 23.5 0 0 1 4 47z'),
    stroke('M58 89c8-7 20-7 28 0M65 98c4-3.5 10-3.5 14 0', 5),
    ink(circle(72, 106, 3)),
    badge('cross'),
  ),
  shield: scene(shield, stroke('M64 78l11.5 12L98 65', 7)),
  success: scene(
    pale(circle(80, 80, 47)),
    solid(circle(80, 80, 39)),
    shine('M53 68c4-11 12-17 21-19-8 5-13 11-15.5 21-1 4-7 2-5.5-2z'),
    stroke('M62 81l12.5 13L99 67', 8),
  ),
  error: scene(
    pale(circle(80, 80, 47)),
    solid(circle(80, 80, 39)),
    shine('M53 68c4-11 12-17 21-19-8 5-13 11-15.5 21-1 4-7 2-5.5-2z'),
    stroke('M67 67l26 26M93 67L67 93', 8),
  ),
  warning: scene(
    solid('M71 37a10.5 10.5 0 0 1 18 0l35 63a10.5 10.5 0 0 1-9 15.5H45a10.5 10.5 0 0 1-9-15.5z'),
    stroke('M80 61v22M80 98v.1', 8),
    shine('M73 45l-20 36c-1.5 3-5 1-3.5-2l19-34c2-3 6-3 4.5 0z'),
  ),
  order: scene(
    stroke('M64 58V50a16 16 0 0 1 32 0v8', 6, 'currentColor', 0.6),
    solid('M48 58h64l6 54a10 10 0 0 1-10 11H52a10 10 0 0 1-10-11z'),
    ink(circle(64, 70, 3.5) + circle(96, 70, 3.5)),
    shine('M54 66h4l-4 40h-4z'),
    badge('tick'),
  ),
  clipboardEmpty: scene(
    clipboard,
    ink(box(58, 60, 44, 6, 3) + box(58, 74, 44, 6, 3) + box(58, 88, 26, 6, 3)),
    badge('cross'),
  ),
  clipboardStars: scene(
    clipboard,
    star(80, 72, 1.7, ink),
    ink(box(58, 96, 44, 5, 2.5) + box(66, 107, 28, 5, 2.5)),
    `<g transform="rotate(35 118 92)">${ink(box(111, 56, 14, 54, 3) + 'M111 108h14l-7 15z')}${solid(box(113.5, 62, 9, 44, 2))}</g>`,
  ),
  clipboardDone: scene(
    clipboard,
    stroke('M61 66l4 4 7-8M61 86l4 4 7-8', 4.5),
    ink(box(80, 63, 22, 6, 3) + box(80, 83, 22, 6, 3)),
    badge('tick'),
  ),
  clipboardBefore: scene(
    clipboard,
    stroke('M61 66l4 4 7-8M61 86l4 4 7-8', 4.5),
    ink(box(80, 63, 22, 6, 3) + box(80, 83, 22, 6, 3)),
    badge('clock'),
  ),
  walletEmpty: scene(wallet),
  walletAdd: scene(wallet, badge('plus', 112, 116)),
  points: scene(
    coin(64, 70, 29),
    coin(100, 96, 22),
    stroke('M104 42c9 2 15 8 17 17M43 119c-8-3-13-9-14-17', 5, 'currentColor', 0.6),
    stroke('M114 60l8 1 3-8M36 100l-8 1 0 8', 5, 'currentColor', 0.6),
  ),
  cardRenewal: scene(card, badge('clock')),
  cardPaid: scene(card, badge('tick')),
  cardFailed: scene(card, badge('cross')),
  family: scene(
    person(52, 86, 0.95, pale),
    person(108, 86, 0.95, pale),
    person(80, 94, 1.15),
    badge('plus', 116, 112),
  ),
  personMissing: scene(
    person(80, 86, 1.35, pale),
    stroke(
      'M80 43a19 19 0 0 1 0 38 19 19 0 0 1 0-38M46 118c0-19 15-31 34-31s34 12 34 31z',
      4,
      'currentColor',
    ),
    badge('plus'),
  ),
  personAge: scene(person(80, 86, 1.35), badge('alert')),
  personEdit: scene(
    person(74, 86, 1.3),
    `<g transform="rotate(38 112 92)">${ink(box(103, 58, 18, 54, 4) + 'M103 108h18l-9 18z')}${solid(box(106, 64, 12, 42, 2))}</g>`,
  ),
  board: scene(
    stroke('M62 104l-12 24M98 104l12 24', 6, 'currentColor', 0.5),
    solid(box(32, 38, 96, 68, 10)),
    ink(box(39, 45, 82, 54, 5)),
    stroke('M52 84c10 0 8-20 20-20s10 16 22 12M88 70l7 6-6 7', 3.5, 'currentColor'),
    stroke('M50 56l7 7M57 56l-7 7M104 82l7 7M111 82l-7 7', 3, '#fff', 0.8),
  ),
  faceSad: scene(face('M58 62l10-3M102 62l-10-3', 'M64 102c8-10 24-10 32 0')),
  faceNo: scene(face('M57 59l11 5M103 59l-11 5', 'M67 99h26')),
  sports: scene(
    racket,
    ink(circle(113, 102, 18)),
    solid(circle(113, 102, 15)),
    stroke('M102 92c6 5 6 15 0 20M124 92c-6 5-6 15 0 20', 2.5),
  ),
  ball: scene(ball),
  offer: scene(
    solid(
      'M78 36h34a10 10 0 0 1 10 10v34a10 10 0 0 1-3 7l-34 34a10 10 0 0 1-14 0L37 87a10 10 0 0 1 0-14l34-34a10 10 0 0 1 7-3z',
    ),
    ink(circle(105, 53, 6.5)),
    stroke('M67 74l20 20M87 73.5v.1M67 94v.1', 6),
    shine('M73 45L45 73c-3 3-6 0-3-3l28-28c3-3 6 0 3 3z'),
  ),
  closedForNow: scene(
    solid('M73 36h14l7 26H66zM62 76h36l6 22H56zM50 112h60l4 12H46z'),
    pale('M66 62h28l4 14H62zM56 98h48l6 14H50z'),
    ink(box(36, 120, 88, 8, 4)),
  ),
  support: scene(headset),
  camera: scene(camera, badge('cross')),
  padlock: scene(padlock),
  denied: scene(shield, stroke('M66 66l28 28M94 66L66 94', 7)),
  rated: scene(
    face('M58 61c3-3 7-3 10-1M92 60c3-2 7-2 10 1', 'M62 91c8 13 28 13 36 0'),
    ink(box(40, 108, 80, 26, 13)),
    star(58, 121, 0.95),
    star(80, 121, 0.95),
    star(102, 121, 0.95),
  ),
  wheelLocked: scene(wheel, badge('cross', 114, 112)),
  wheelLockedEnglish: `<g transform="translate(160 0) scale(-1 1)">${scene(wheel, badge('cross', 114, 112))}</g>`,
  crowd: scene(
    person(50, 80, 0.7, pale),
    person(110, 80, 0.7, pale),
    person(80, 80, 0.85),
    solid(box(38, 108, 84, 12, 6)),
    ink(box(38, 108, 50, 12, 6)),
    pale(box(40, 110, 46, 8, 4)),
  ),
  virus: scene(
    stroke('M80 40v80M40 80h80M52 52l56 56M108 52l-56 56', 5, 'currentColor', 0.6),
    pale(
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map(i =>
          circle(
            Math.round(80 + 42 * Math.cos((i * Math.PI) / 4)),
            Math.round(80 + 42 * Math.sin((i * Math.PI) / 4)),
            6,
          ),
        )
        .join(''),
    ),
    solid(circle(80, 80, 31)),
    ink(circle(70, 72, 6) + circle(92, 80, 5) + circle(76, 94, 4)),
  ),
};

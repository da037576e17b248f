/**
 * The icon set. All stand on one grid of 24 units with one stroke and round ends; `soft` is the pale
 * area behind the lines, `solid` is for dots and filled marks.
 */
const icon = (lines: string, soft = '', solid = '') =>
  '<g fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round">' +
  (soft && `<path d="${soft}" fill="currentColor" fill-opacity=".2" stroke="none"/>`) +
  (lines && `<path d="${lines}"/>`) +
  (solid && `<path d="${solid}" fill="currentColor" fill-rule="evenodd" stroke="none"/>`) +
  '</g>';

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

const box = (x: number, y: number, width: number, height: number, r = 2.5) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

const dot = (x: number, y: number) => circle(x, y, 1.15);

const disc = circle(12, 12, 9);
const tile = box(3, 3, 18, 18, 5);
const tickCut = 'M8.15 11.45l2.45 2.45 5.25-5.25 1.35 1.35-6.6 6.6-3.8-3.8z';
const crossCut =
  'M7.9 8.55L8.55 7.9L12 10.7L15.45 7.9L16.1 8.55L13.3 12L16.1 15.45L15.45 16.1L12 13.3L8.55 16.1L7.9 15.45L10.7 12z';

const phone =
  'M8.1 4.2 9.6 7.6a1.6 1.6 0 0 1-.4 1.8l-1.3 1.2a12.5 12.5 0 0 0 5.5 5.5l1.2-1.3a1.6 1.6 0 0 1 1.8-.4l3.4 1.5a1.6 1.6 0 0 1 1 1.6A3.6 3.6 0 0 1 17 20.8 14.4 14.4 0 0 1 3.2 7a3.6 3.6 0 0 1 3.3-3.8 1.6 1.6 0 0 1 1.6 1z';
const bell = 'M6 10.2a6 6 0 0 1 12 0c0 4.4 1.9 5.7 1.9 6.9H4.1c0-1.2 1.9-2.5 1.9-6.9z';
const pin = 'M12 21.2c4.6-4.3 6.9-8 6.9-11.2a6.9 6.9 0 0 0-13.8 0c0 3.2 2.3 6.9 6.9 11.2z';
const eye = 'M2.6 12S6 5.6 12 5.6 21.4 12 21.4 12 18 18.4 12 18.4 2.6 12 2.6 12z';
const head = circle(12, 8.2, 4);
const shoulders = 'M4.6 20.4a7.4 7.4 0 0 1 14.8 0z';
const star =
  'm12 3 2.6 5.7 6.2.7-4.6 4.2 1.3 6.1L12 16.6l-5.5 3.1 1.3-6.1L3.2 9.4l6.2-.7z';
const gift = 'M4.5 12h15v7a2 2 0 0 1-2 2h-11a2 2 0 0 1-2-2z';
const bubble =
  'M5.8 4h12.4A2.8 2.8 0 0 1 21 6.8v7.7a2.8 2.8 0 0 1-2.8 2.8h-6.4L7 21v-3.7H5.8A2.8 2.8 0 0 1 3 14.5V6.8A2.8 2.8 0 0 1 5.8 4z';
const card = box(2.5, 5, 19, 14, 3);
const sheet = box(5, 3, 14, 18, 3);
const mobile = box(6.5, 2.5, 11, 19, 3);
const calendar = box(3.5, 5, 17, 16, 3.5);
const wallet =
  'M5.5 6.5H18a2.5 2.5 0 0 1 2.5 2.5v8.5A2.5 2.5 0 0 1 18 20H6.5a3 3 0 0 1-3-3V6.5';
const crown = 'm4 7.5 4.2 3.7L12 5l3.8 6.2L20 7.5 18.5 17h-13z';
const ticket =
  'M5 6h14a2 2 0 0 1 2 2v2a2 2 0 0 0 0 4v2a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-2a2 2 0 0 0 0-4V8a2 2 0 0 1 2-2z';
const bin = 'M6 7.5l.8 11.2A2.5 2.5 0 0 0 9.3 21h5.4a2.5 2.5 0 0 0 2.5-2.3L18 7.5';
const pencil = 'M4.5 19.5l.9-4L16 4.9a2 2 0 0 1 2.8 0l.3.3a2 2 0 0 1 0 2.8L8.5 18.6z';
const arch = 'M4 10.8 12 4l8 6.8V18a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 18z';
const shield = 'M12 3l7.5 2.7v5.5c0 4.7-3 8-7.5 9.8-4.5-1.8-7.5-5.1-7.5-9.8V5.7z';
const gear =
  'M9.9 5.4L10.2 3L13.8 3L14.1 5.4L15.1 5.9L17.1 4.4L19.6 6.9L18.1 8.9L18.6 9.9L21 10.2L21 13.8L18.6 14.1L18.1 15.1L19.6 17.1L17.1 19.6L15.1 18.1L14.1 18.6L13.8 21L10.2 21L9.9 18.6L8.9 18.1L6.9 19.6L4.4 17.1L5.9 15.1L5.4 14.1L3 13.8L3 10.2L5.4 9.9L5.9 8.9L4.4 6.9L6.9 4.4L8.9 5.9z';
const plane =
  'M12 2.5c1.2 0 1.9 1.6 1.9 3.4V9.5l7.1 4.6v2l-7.1-2.2v4.2l2.2 1.7v1.7L12 20.4l-4.1 1.1v-1.7l2.2-1.7v-4.2L3 16.1v-2l7.1-4.6V5.9c0-1.8.7-3.4 1.9-3.4z';
const arrowTurn = 'M19.8 9.5A8.3 8.3 0 0 0 5 8M4.2 14.5A8.3 8.3 0 0 0 19 16M4.5 3.8V8H8.7M19.5 20.2V16h-4.2';

export default {
  // Signs
  arrowLeft: icon('M20 12H4.5M11 5.5 4.5 12l6.5 6.5'),
  arrowSmallLeft: icon('M17 12H7M11 8l-4 4 4 4'),
  chevronLeft: icon('M14.5 5.5 8 12l6.5 6.5'),
  chevronUp: icon('M5.5 15 12 8.5 18.5 15'),
  chevronDown: icon('M5.5 9 12 15.5 18.5 9'),
  triangleDown: icon('', '', 'M7.2 9.5h9.6a.8.8 0 0 1 .6 1.3l-4.8 5.2a.8.8 0 0 1-1.2 0l-4.8-5.2a.8.8 0 0 1 .6-1.3z'),
  close: icon('M6 6l12 12M18 6 6 18'),
  closeCircle: icon('M9 9l6 6M15 9l-6 6' + disc, disc),
  plus: icon('M12 5v14M5 12h14'),
  plusCircle: icon('M12 8v8M8 12h8' + disc, disc),
  minusCircle: icon('M8 12h8' + disc, disc),
  line: icon('M12 3v18'),
  tick: icon('M5 12.7 9.7 17.4 19 7.5'),
  tickCircle: icon('', '', disc + tickCut),
  crossCircle: icon('', '', disc + crossCut),
  emptyCircle: icon(disc),
  radio: icon(disc, '', circle(12, 12, 4.5)),
  tickBox: icon('', '', tile + tickCut),
  emptyBox: icon(box(3.9, 3.9, 16.2, 16.2, 4.2)),
  dots: icon('', '', dot(12, 5.5) + dot(12, 12) + dot(12, 18.5)),
  info: icon('M12 11.3v5' + disc, disc, dot(12, 7.9)),
  exclamation: icon('M12 7.7v5' + disc, disc, dot(12, 16.1)),
  warning: icon(
    'M12 9.5v4M10.3 4.5 3 17.3A2 2 0 0 0 4.7 20.3h14.6a2 2 0 0 0 1.7-3L13.7 4.5a2 2 0 0 0-3.4 0z',
    'M10.3 4.5 3 17.3A2 2 0 0 0 4.7 20.3h14.6a2 2 0 0 0 1.7-3L13.7 4.5a2 2 0 0 0-3.4 0z',
    dot(12, 16.7),
  ),
  eye: icon(eye + circle(12, 12, 3), eye),
  eyeOff: icon(
    'M9.7 6a9 9 0 0 1 2.3-.4c6 0 9.4 6.4 9.4 6.4a16.6 16.6 0 0 1-2.8 3.5M15.5 17.7a8.7 8.7 0 0 1-3.5.7C6 18.4 2.6 12 2.6 12a16.4 16.4 0 0 1 4.1-4.6M9.9 9.9a3 3 0 0 0 4.2 4.2M4 4l16 16',
  ),
  search: icon('M16 16l4.8 4.8' + circle(10.5, 10.5, 7)),
  filter: icon('M3.5 7.5h8M17.5 7.5h3M3.5 16.5h3M12.5 16.5h8' + circle(14.5, 7.5, 2.8) + circle(9.5, 16.5, 2.8), circle(14.5, 7.5, 2.8) + circle(9.5, 16.5, 2.8)),
  edit: icon(pencil + 'M14 7l3 3', pencil),
  bin: icon(bin + 'M4 7.5h16M9 7V5a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v2M10 11.5v5M14 11.5v5', bin),
  share: icon('M9 10.7l6.2-3.5M9 13.3l6.2 3.5' + circle(6.2, 12, 2.8) + circle(17.8, 5.7, 2.8) + circle(17.8, 18.3, 2.8), circle(6.2, 12, 2.8) + circle(17.8, 5.7, 2.8) + circle(17.8, 18.3, 2.8)),
  send: icon('M10.5 13.5 21 3M21 3l-6.3 18-4.2-7.5L3 9.3z', 'M21 3l-6.3 18-4.2-7.5L3 9.3z'),
  refresh: icon(arrowTurn),
  play: icon('', '', 'M8 5.3a1.4 1.4 0 0 1 2.1-1.2l10 6.7a1.4 1.4 0 0 1 0 2.4l-10 6.7A1.4 1.4 0 0 1 8 18.7z'),
  pause: icon('', '', box(6, 4, 4.5, 16, 1.6) + box(13.5, 4, 4.5, 16, 1.6)),
  flag: icon('M5.5 21V3.8M5.5 4.5h12l-2.5 4 2.5 4h-12', 'M5.5 4.5h12l-2.5 4 2.5 4h-12z'),

  // People
  user: icon(head + shoulders, shoulders + head),
  userCircle: icon('M6 18.6a7 7 0 0 1 12 0' + circle(12, 10, 3.2) + disc, disc),
  userAdd: icon('M2.8 20a6.7 6.7 0 0 1 13.4 0zM19 8v6M16 11h6' + circle(9.5, 8.5, 3.8), 'M2.8 20a6.7 6.7 0 0 1 13.4 0z' + circle(9.5, 8.5, 3.8)),
  users: icon(
    'M2.5 19.5a6 6 0 0 1 12 0zM15.5 5a3.3 3.3 0 0 1 0 6.6M17 13.8a6 6 0 0 1 4.5 5.7h-3.3' + circle(8.5, 8.5, 3.6),
    'M2.5 19.5a6 6 0 0 1 12 0z' + circle(8.5, 8.5, 3.6),
  ),
  crown: icon(crown + 'M6 20.3h12', crown),
  contacts: icon(sheet + 'M8.5 16.8a3.6 3.6 0 0 1 7 0M2.8 8h2.2M2.8 12h2.2M2.8 16h2.2' + circle(12, 9.6, 2.2), sheet),
  login: icon('M14 4h3.5A2.5 2.5 0 0 1 20 6.5v11a2.5 2.5 0 0 1-2.5 2.5H14M3.5 12h11M10.5 7.5 15 12l-4.5 4.5'),
  logout: icon('M10 4H6.5A2.5 2.5 0 0 0 4 6.5v11A2.5 2.5 0 0 0 6.5 20H10M9.5 12h11M16.5 7.5 21 12l-4.5 4.5'),

  // Talk and time
  phone: icon(phone, phone),
  mobile: icon(mobile + 'M10.8 18.5h2.4', mobile),
  noPhone: icon(mobile + 'M9.5 9.5l5 5M14.5 9.5l-5 5', mobile),
  chat: icon(bubble + 'M7.8 9h8.4M7.8 12.7h5', bubble),
  support: icon('M4 14v-2a8 8 0 0 1 16 0v2M20 14v2.5a4 4 0 0 1-4 4h-3' + box(3, 13, 4, 6, 1.8) + box(17, 13, 4, 6, 1.8), box(3, 13, 4, 6, 1.8) + box(17, 13, 4, 6, 1.8)),
  bell: icon(bell + 'M9.7 20.3a2.7 2.7 0 0 0 4.6 0M12 4.2V2.8', bell),
  calendar: icon(calendar + 'M3.5 10h17M8 2.8v4M16 2.8v4', 'M3.5 10h17v7.5a3.5 3.5 0 0 1-3.5 3.5H7a3.5 3.5 0 0 1-3.5-3.5z', dot(8.3, 14.5) + dot(12, 14.5)),
  reservation: icon(calendar + 'M3.5 10h17M8 2.8v4M16 2.8v4M9 15.3l2.2 2.2 4-4', 'M3.5 10h17v7.5a3.5 3.5 0 0 1-3.5 3.5H7a3.5 3.5 0 0 1-3.5-3.5z'),
  clock: icon(disc + 'M12 7v5.2l3.4 2', disc),
  news: icon('M4 5.5A1.5 1.5 0 0 1 5.5 4h10A1.5 1.5 0 0 1 17 5.5V18a2.5 2.5 0 0 0 2.5 2.5h-13A2.5 2.5 0 0 1 4 18zM17 9h3a1.5 1.5 0 0 1 1.5 1.5v8a2 2 0 0 1-2 2M7.5 12.5h6M7.5 16h6', 'M4 5.5A1.5 1.5 0 0 1 5.5 4h10A1.5 1.5 0 0 1 17 5.5V18a2.5 2.5 0 0 0 2.5 2.5h-13A2.5 2.5 0 0 1 4 18z', box(7, 7, 7, 2.6, 0.8)),
  survey: icon(sheet + 'M9 3.5V3a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 15 3v.5M8.7 10l1.2 1.2 2-2.2M14 10.3h1.8M8.7 15.5l1.2 1.2 2-2.2M14 15.8h1.8', sheet),

  // Money
  wallet: icon(wallet + 'M3.5 6.5A2.5 2.5 0 0 1 6 4h10.5v2.5M20.5 11.5h-4a2 2 0 0 0 0 4h4', wallet + 'z'),
  walletClock: icon('M20.5 10V9A2.5 2.5 0 0 0 18 6.5H5.5M10.5 20h-4a3 3 0 0 1-3-3V6.5A2.5 2.5 0 0 1 6 4h10.5v2.5M17 14.5v2.3l1.5 1' + circle(17, 16.5, 4.7), 'M3.5 6.5H18A2.5 2.5 0 0 1 20.5 9v2.5A6.7 6.7 0 0 0 10.5 20h-4a3 3 0 0 1-3-3z'),
  walletAdd: icon('M20.5 11V9A2.5 2.5 0 0 0 18 6.5H5.5M12 20H6.5a3 3 0 0 1-3-3V6.5A2.5 2.5 0 0 1 6 4h10.5v2.5M18 14v7M14.5 17.5h7', 'M3.5 6.5H18A2.5 2.5 0 0 1 20.5 9v2.5a6 6 0 0 0-8 8.5h-6a3 3 0 0 1-3-3z'),
  card: icon(card + 'M2.5 9.7h19M6 15h4', 'M2.5 9.7h19V16a3 3 0 0 1-3 3h-13a3 3 0 0 1-3-3z'),
  cash: icon(card + 'M5.8 12h.1M18.1 12h.1' + circle(12, 12, 2.8), card),
  cart: icon('M2.5 3.5h2.2l2.4 11.3a2 2 0 0 0 2 1.6h7.8a2 2 0 0 0 2-1.6L20.5 7.5h-15', 'M5.5 7.5h15l-1.6 7.3a2 2 0 0 1-2 1.6H9.1a2 2 0 0 1-2-1.6z', circle(9.5, 20, 1.6) + circle(16.5, 20, 1.6)),
  bag: icon('M5.5 8h13l1 10.3a2.5 2.5 0 0 1-2.5 2.7H7a2.5 2.5 0 0 1-2.5-2.7zM8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5', 'M5.5 8h13l1 10.3a2.5 2.5 0 0 1-2.5 2.7H7a2.5 2.5 0 0 1-2.5-2.7z'),
  receipt: icon('M5.5 3.5l2.2 1.3L9.8 3.5 12 4.8l2.2-1.3 2.1 1.3 2.2-1.3v17l-2.2-1.3-2.1 1.3L12 19.2l-2.2 1.3-2.1-1.3-2.2 1.3zM9 9.5h6M9 13.5h4', 'M5.5 3.5l2.2 1.3L9.8 3.5 12 4.8l2.2-1.3 2.1 1.3 2.2-1.3v17l-2.2-1.3-2.1 1.3L12 19.2l-2.2 1.3-2.1-1.3-2.2 1.3z'),
  ticket: icon(ticket + 'M14.5 9v.8M14.5 14.2v.8M14.5 11.6v.8', ticket),
  gift: icon(gift + 'M3 7.8h18V12H3zM12 7.8V21M12 7.8C8.5 7.8 7 6.5 7 5a2 2 0 0 1 2-2c2 0 3 2.5 3 4.8 0-2.3 1-4.8 3-4.8a2 2 0 0 1 2 2c0 1.5-1.5 2.8-5 2.8z', gift),
  star: icon(star, star),
  starSolid: icon('', '', star),
  points: icon(disc, disc, 'm12 6.8 1.6 3.4 3.7.4-2.8 2.5.8 3.7-3.3-1.9-3.3 1.9.8-3.7-2.8-2.5 3.7-.4z'),
  prime: icon('M8.5 14.3 7 21.5l5-2.5 5 2.5-1.5-7.2' + circle(12, 9, 6.3), circle(12, 9, 6.3), 'm12 5.8 1 2.1 2.3.3-1.7 1.5.5 2.3L12 10.9 9.9 12l.5-2.3-1.7-1.5 2.3-.3z'),

  // The club
  home: icon(arch + 'M12 16.5v-3', arch),
  pin: icon(pin + circle(12, 10, 2.6), pin),
  barbell: icon('M9 12h6M2.5 10.5v3M21.5 10.5v3' + box(4.8, 6, 4.2, 12, 1.7) + box(15, 6, 4.2, 12, 1.7), box(4.8, 6, 4.2, 12, 1.7) + box(15, 6, 4.2, 12, 1.7)),
  ball: icon(disc + 'M5.2 6.2c3.5 3 3.5 8.6 0 11.6M18.8 6.2c-3.5 3-3.5 8.6 0 11.6M12 3v18', disc),
  trophy: icon('M7 4h10v6a5 5 0 0 1-10 0zM7 6H3.8c0 3.3 1.3 5 3.7 5.3M17 6h3.2c0 3.3-1.3 5-3.7 5.3M12 15v3M8 20.5h8M9.5 20.5a2.5 2.5 0 0 1 5 0', 'M7 4h10v6a5 5 0 0 1-10 0z'),
  liveScore: icon(box(2.5, 5, 19, 12, 3) + 'M12 5v12M8 20.5h8M6.5 9.3h1.2v3.5M15.5 9.3h2v3.5h-2z', box(2.5, 5, 19, 12, 3)),
  dining: icon('M3 17.5h18M5 17.5a7 7 0 0 1 14 0M12 10.5V8.5M10.5 8h3M5.5 20.5h13', 'M5 17.5a7 7 0 0 1 14 0z'),
  plane: icon(plane, plane),
  tent: icon('M12 5 3 20h18zM12 5l1.5-2.5M12 5l-1.5-2.5M12 12.5 8 20h8z', 'M12 5 3 20h18zM12 12.5 8 20h8z'),
  wifi: icon('M3 9.5a13 13 0 0 1 18 0M6 13a8.7 8.7 0 0 1 12 0M9 16.4a4.4 4.4 0 0 1 6 0', '', circle(12, 19.5, 1.5)),
  devices: icon(box(2.5, 5, 14, 10.5, 2.5) + 'M6.5 19h5M9.5 15.5V19' + box(14.5, 9, 7, 11.5, 2), box(14.5, 9, 7, 11.5, 2)),
  gallery: icon(box(3, 4, 18, 16, 3.5) + 'M3.5 17l4.8-4.8a1.5 1.5 0 0 1 2.1 0L17.5 19.5M14 15.5l2-2a1.5 1.5 0 0 1 2.1 0L21 16.4' + circle(15.5, 8.8, 1.6), box(3, 4, 18, 16, 3.5)),
  camera: icon('M5 7.5h2.5L9.3 5h5.4l1.8 2.5H19a2.5 2.5 0 0 1 2.5 2.5v7.5A2.5 2.5 0 0 1 19 20H5a2.5 2.5 0 0 1-2.5-2.5V10A2.5 2.5 0 0 1 5 7.5z' + circle(12, 13.3, 3.5), 'M5 7.5h2.5L9.3 5h5.4l1.8 2.5H19a2.5 2.5 0 0 1 2.5 2.5v7.5A2.5 2.5 0 0 1 19 20H5a2.5 2.5 0 0 1-2.5-2.5V10A2.5 2.5 0 0 1 5 7.5z'),
  settings: icon(gear + circle(12, 12, 2.8), gear),
  virus: icon(circle(12, 12, 5.5) + 'M12 6.5V3M12 21v-3.5M6.5 12H3M21 12h-3.5M8.1 8.1 5.6 5.6M18.4 18.4l-2.5-2.5M8.1 15.9l-2.5 2.5M18.4 5.6l-2.5 2.5', circle(12, 12, 5.5), dot(10.3, 10.8) + dot(13.8, 12.8)),
  lamp: icon('M9 17.5c0-2.3-3-3.3-3-7.3a6 6 0 0 1 12 0c0 4-3 5-3 7.3zM9.5 20.8h5', 'M9 17.5c0-2.3-3-3.3-3-7.3a6 6 0 0 1 12 0c0 4-3 5-3 7.3z'),
  tap: icon('M10 12.5V6a1.7 1.7 0 0 1 3.4 0v4.5l4.3.9a2.3 2.3 0 0 1 1.8 2.6l-.7 4.2a3.3 3.3 0 0 1-3.3 2.8h-2.8a4 4 0 0 1-3.2-1.6l-3.3-4.6a1.7 1.7 0 0 1 2.5-2.2zM7.2 7.8a4.7 4.7 0 1 1 9 0', 'M10 12.5V6a1.7 1.7 0 0 1 3.4 0v4.5l4.3.9a2.3 2.3 0 0 1 1.8 2.6l-.7 4.2a3.3 3.3 0 0 1-3.3 2.8h-2.8a4 4 0 0 1-3.2-1.6l-3.3-4.6a1.7 1.7 0 0 1 2.5-2.2z'),
  offer: icon('M12.6 3.5h5.9a2 2 0 0 1 2 2v5.9a2 2 0 0 1-.6 1.4l-7 7a2 2 0 0 1-2.8 0l-5.9-5.9a2 2 0 0 1 0-2.8l7-7a2 2 0 0 1 1.4-.6zM9.5 11l3.5 3.5', 'M12.6 3.5h5.9a2 2 0 0 1 2 2v5.9a2 2 0 0 1-.6 1.4l-7 7a2 2 0 0 1-2.8 0l-5.9-5.9a2 2 0 0 1 0-2.8l7-7a2 2 0 0 1 1.4-.6z', circle(16.3, 7.7, 1.4)),
  board: icon(box(3, 4, 18, 12.5, 2.5) + 'M9 20.5l3-4 3 4M7.5 12.5l3-3 2.5 2 3.5-3.8', box(3, 4, 18, 12.5, 2.5)),
  renewal: icon(arrowTurn, '', 'm12 8.3 1.1 2.4 2.6.3-1.9 1.8.5 2.5-2.3-1.2-2.3 1.2.5-2.5-1.9-1.8 2.6-.3z'),
  shield: icon(shield + 'M8.8 11.8l2.3 2.3 4.2-4.4', shield),
  menu: icon('M4 6.5h16M4 12h16M4 17.5h10'),
  scan: icon('M3.5 8V6A2.5 2.5 0 0 1 6 3.5h2M16 3.5h2A2.5 2.5 0 0 1 20.5 6v2M20.5 16v2a2.5 2.5 0 0 1-2.5 2.5h-2M8 20.5H6A2.5 2.5 0 0 1 3.5 18v-2M6.5 12h11'),
  facebook: icon('M13.3 21v-7.2h2.5M13.3 13.8h-3M16 7.7h-1a1.7 1.7 0 0 0-1.7 1.7v4.4' + tile, tile),
  instagram: icon(tile + circle(12, 12, 4), tile, circle(16.9, 7.1, 1.2)),
};

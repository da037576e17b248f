/** Drawings with colours or measures of their own: flags, the survey's faces, frames and backgrounds. */
const path = (d: string, fill: string, opacity = 1) =>
  `<path d="${d}" fill="${fill}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''} fill-rule="evenodd"/>`;
const line = (d: string, width: number, paint = 'currentColor', opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${paint}" stroke-opacity="${opacity}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

// Faces stand on 48 units.
const face = (color: string, brows: string, mouth: string, open = false) =>
  path('M24 3a21 21 0 1 0 0 42 21 21 0 0 0 0-42z', color) +
  path('M17 17.8a2.6 3.2 0 1 0 .01 0zM31 17.8a2.6 3.2 0 1 0 .01 0z', '#141414') +
  line(brows, 1.8, '#141414') +
  (open ? path(mouth, '#141414') : line(mouth, 2.8, '#141414'));

// Flags are 36 by 24.
const stripes = (...colors: [color: string, y: number, height: number][]) =>
  colors.map(([color, y, height]) => path(`M0 ${y}h36v${height}H0z`, color)).join('');

const eagle =
  '<g transform="translate(2.5 1.5) scale(.86)">' +
  path(
    'M18 8.6c.5 0 .9.3.9.8l-.3.5.2.8c1.2-.3 2-1 2.9-1.2.4 1.7.2 3.4-.3 4.9-.5.5-1 .7-1.5.7l.3.9h-4.4l.3-.9c-.5 0-1-.2-1.5-.7-.5-1.5-.7-3.2-.3-4.9.9.2 1.7.9 2.9 1.2l.1-.7-.7-.3c.2-.6.7-1.1 1.4-1.1z',
    '#C09300',
  ) +
  path('M16.9 11.2h2.2v2.4c0 .7-.6 1.1-1.1 1.3-.5-.2-1.1-.6-1.1-1.3z', '#fff') +
  path('M16.9 11.2h.73v3.4c-.4-.2-.73-.5-.73-1z', '#CE1126') +
  path('M18.37 11.2h.73v2.4c0 .5-.33.8-.73 1z', '#141414') +
  '</g>';

const shieldAndSpears =
  line('M12.7 4.5l10.6 15M23.3 4.5l-10.6 15', 0.7, '#fff') +
  path('M12.3 3.8l1.5 1-.6.5zM23.7 3.8l-1.5 1 .6.5z', '#fff') +
  path(
    'M18 4.5c2.3 1.8 3.5 4.5 3.5 7.5s-1.2 5.7-3.5 7.5c-2.3-1.8-3.5-4.5-3.5-7.5s1.2-5.7 3.5-7.5z',
    '#BE3027',
  ) +
  path(
    'M14.9 9.2c1.3 1.8 1.3 3.8 0 5.6a10 10 0 0 1 0-5.6zM21.1 9.2c-1.3 1.8-1.3 3.8 0 5.6a10 10 0 0 0 0-5.6z',
    '#141414',
  ) +
  path(
    'M18 7.8c.9 1 .9 2 0 3-.9-1-.9-2 0-3zM18 13.2c.9 1 .9 2 0 3-.9-1-.9-2 0-3zM18 11.1a.9.9 0 1 0 .01 0z',
    '#fff',
  );

const disc = 'M22 12a10 10 0 1 1-20 0 10 10 0 0 1 20 0z';

export default {
  faceVeryGood: face(
    '#84D48F',
    'M13.5 14.5c2-2 5-2 7 0M27.5 14.5c2-2 5-2 7 0',
    'M13.5 27h21c0 6.5-4.5 10.5-10.5 10.5S13.5 33.5 13.5 27z',
    true,
  ),
  faceGood: face(
    '#C5ED81',
    'M14 14.8c1.8-1.5 4.2-1.5 6 0M28 14.8c1.8-1.5 4.2-1.5 6 0',
    'M15 28.5c3.5 6 14.5 6 18 0',
  ),
  faceNormal: face('#FBC123', 'M14 14.5h6M28 14.5h6', 'M16 31h16'),
  faceBad: face('#F87315', 'M14 15.3l6-1.8M34 15.3l-6-1.8', 'M16 33.5c3-4.5 13-4.5 16 0'),
  faceVeryBad: face(
    '#EB5757',
    'M14 12.8l6.5 3M34 12.8l-6.5 3',
    'M14.5 36c0-5.5 4-9 9.5-9s9.5 3.5 9.5 9z',
    true,
  ),

  egypt: stripes(['#CE1126', 0, 8], ['#fff', 8, 8], ['#141414', 16, 8]) + eagle,
  kenya:
    stripes(
      ['#141414', 0, 7.2],
      ['#fff', 7.2, 1.2],
      ['#BE3027', 8.4, 7.2],
      ['#fff', 15.6, 1.2],
      ['#006600', 16.8, 7.2],
    ) + shieldAndSpears,
  mauritius: stripes(['#EA2839', 0, 6], ['#1A206D', 6, 6], ['#FFD500', 12, 6], ['#00A551', 18, 6]),

  // Their holes show what lies behind, so the shapes stay black.
  minusBlack: path(disc + 'M8 11a1 1 0 1 0 0 2h8a1 1 0 1 0 0-2z', '#000'),
  plusBlack: path(
    disc + 'M13 8a1 1 0 1 0-2 0v3H8a1 1 0 1 0 0 2h3v3a1 1 0 1 0 2 0v-3h3a1 1 0 1 0 0-2h-3z',
    '#000',
  ),

  /** Laid over the camera's picture, 160 by 160. */
  scanner:
    line(
      'M12 44V26a14 14 0 0 1 14-14h18M116 12h18a14 14 0 0 1 14 14v18M148 116v18a14 14 0 0 1-14 14h-18M44 148H26a14 14 0 0 1-14-14v-18',
      5,
    ) +
    line('M22 80h116', 2.5, 'currentColor', 0.9) +
    path('M22 80h116v-22H22z', 'currentColor', 0.12),

  /** The top of the wheel's pages, 414 by 300: a setting sun and its rays. */
  rays:
    path('M0 0h414v212a326 326 0 0 1-414 0z', 'currentColor') +
    path(
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map(i => {
          const at = (turn: number) =>
            `${Math.round(207 + 326 * Math.cos(turn))} ${Math.round(326 * Math.sin(turn) - 40)}`;
          const start = (i * Math.PI) / 8;
          return `M207-40L${at(start)}A326 326 0 0 1 ${at(start + Math.PI / 16)}z`;
        })
        .join(''),
      '#fff',
      0.16,
    ),

  /** A court seen from above, 414 by 300. */
  court:
    path('M0 0h414v300H0z', 'currentColor', 0.08) +
    line(
      'M28 24h358v252H28zM28 66h358M28 234h358M128 66v168M286 66v168M128 150h158M207 24v252',
      2.5,
      'currentColor',
      0.35,
    ),
};

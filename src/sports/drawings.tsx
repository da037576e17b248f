import { Vector } from '@/assets/Vector';
import { isRTL } from '@/platform/direction';

interface Drawing {
  /** Takes the colour in `currentColor`. */
  shapes: string;
  width: number;
  height: number;
  color?: string;
  /** Points the way one reads. */
  isMirrored?: boolean;
}

const draw = ({ shapes, width, height, color, isMirrored = false }: Drawing) => (
  <Vector
    width={width}
    height={height}
    viewBox={`0 0 ${width} ${height}`}
    fill="none"
    color={color}
    style={isMirrored && { transform: [{ scaleX: -1 }] }}
    shapes={shapes}
  />
);

const LINE = 'stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"';

interface Filled {
  fill: string;
}
interface Coloured {
  color: string;
}

/** A shield with a ball. */
export const AcademySvgComponent = ({ fill }: Filled) =>
  draw({
    width: 24.508,
    height: 25.916,
    color: fill,
    shapes:
      '<path fill="currentColor" fill-rule="evenodd" d="M12.25 0 24.5 3.6v9.8c0 6.2-4.9 10.3-12.25 12.5C4.9 23.7 0 19.6 0 13.4V3.6zm0 2.5L2.4 5.4v8c0 4.8 3.8 8.1 9.85 10.1 6.05-2 9.85-5.3 9.85-10.1v-8zm0 4.2a5.6 5.6 0 1 1 0 11.2 5.6 5.6 0 0 1 0-11.2zm0 3.2-2.3 1.7.9 2.7h2.8l.9-2.7z"/>',
  });

/** A pitch from above. */
export const CourtSvgComponent = ({ fill }: Filled) =>
  draw({
    width: 29.578,
    height: 24.075,
    color: fill,
    shapes:
      '<path fill="currentColor" fill-rule="evenodd" d="M0 0h29.6v24H0zm2 2v5.2h4.6v9.6H2V22h11.8v-5.6a4.6 4.6 0 0 1 0-8.8V2zm13.8 0v5.6a4.6 4.6 0 0 1 0 8.8V22h11.8v-5.2H23V7.2h4.6V2zM2 9.2v5.6h2.6V9.2zm23 0v5.6h2.6V9.2zM14.8 9.4a2.6 2.6 0 1 0 0 5.2 2.6 2.6 0 0 0 0-5.2z"/>',
  });

export const LockerSvgComponent = ({ fill }: Filled) =>
  draw({
    width: 30,
    height: 30,
    color: fill,
    shapes: `<g ${LINE} stroke-width="2"><rect x="5" y="13" width="20" height="13" rx="3"/><path d="M9.5 13V9a5.5 5.5 0 0 1 11 0v4M15 18v3"/></g>`,
  });

export const ColumnsSvgComponent = ({ fill }: Filled) =>
  draw({
    width: 24,
    height: 24,
    color: fill,
    shapes: '<path fill="currentColor" d="M3 3h8v8H3zM13 3h8v8h-8zM3 13h8v8H3zM13 13h8v8h-8z"/>',
  });

export const RowsSvgComponent = ({ fill }: Filled) =>
  draw({
    width: 24,
    height: 24,
    color: fill,
    shapes:
      '<path fill="currentColor" d="M3 4h4v4H3zM9 4h12v4H9zM3 10h4v4H3zM9 10h12v4H9zM3 16h4v4H3zM9 16h12v4H9z"/>',
  });

export const InfoSvgComponent = ({ color }: Coloured) =>
  draw({
    width: 21.775,
    height: 21.775,
    color,
    shapes: `<circle cx="10.9" cy="10.9" r="9.6" ${LINE} stroke-width="1.8"/><path d="M10.9 10v5.4M10.9 6.4v.1" ${LINE} stroke-width="2.2"/>`,
  });

export const PaidSvgComponent = () =>
  draw({
    width: 18,
    height: 18,
    shapes:
      '<circle cx="9" cy="9" r="9" fill="#55af38"/><path d="m5 9.3 2.7 2.6L13 6.4" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>',
  });

export const ReservedSvgComponent = () =>
  draw({
    width: 18,
    height: 18,
    shapes:
      '<circle cx="9" cy="9" r="9" fill="#fd0"/><path d="M4 5h1.6l1.5 5.6h5L13.6 7H6.2" stroke="#000" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round"/><circle cx="7.8" cy="12.9" r="1" fill="#000"/><circle cx="11.6" cy="12.9" r="1" fill="#000"/>',
  });

/** A tick across a yellow square. */
export const CheckedSvgComponent = ({ color }: Coloured) =>
  draw({
    width: 29.343,
    height: 24,
    color,
    shapes: `<path d="M21.5 12.5V19a3.5 3.5 0 0 1-3.5 3.5H5A3.5 3.5 0 0 1 1.5 19V6A3.5 3.5 0 0 1 5 2.5h11" stroke="#fd0" stroke-width="2.4" stroke-linecap="round"/><path d="m7.5 10.5 5.5 5.5L27.8 2" ${LINE} stroke-width="2.6"/>`,
  });

export const SvgDeleteComponent = ({ color }: Coloured) =>
  draw({
    width: 12.078,
    height: 15.1,
    color,
    shapes:
      '<path fill="currentColor" fill-rule="evenodd" d="M4 0h4l.8.9h3.3v1.5H0V.9h3.2zM.9 3.4h10.3v9.9c0 1-.8 1.8-1.8 1.8H2.7c-1 0-1.8-.8-1.8-1.8zm1.5 1.5v8.4c0 .2.1.3.3.3h6.7c.2 0 .3-.1.3-.3V4.9z"/>',
  });

/** A clock that goes back. */
export const PostponeSVGComponent = ({ color }: Coloured) =>
  draw({
    width: 20,
    height: 20,
    color,
    shapes: `<g ${LINE} stroke-width="1.8"><path d="M3 10a7 7 0 1 0 2.2-5.1L3 7"/><path d="M3 3v4h4M10 6.2V10l2.8 1.8"/></g>`,
  });

export const EmptyCardSvgComponent = ({
  fill,
  invertFill,
  primary,
}: {
  fill: string;
  invertFill: string;
  primary: string;
}) =>
  draw({
    width: 245.9,
    height: 129.572,
    color: fill,
    shapes:
      '<path d="M8 124h230" stroke="#919191" stroke-width="2" stroke-linecap="round"/>' +
      '<path d="M58 24h18l18 66h76l16-48H82" stroke="currentColor" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>' +
      '<path fill="currentColor" d="M84 46h100l-13 38H95z"/>' +
      `<path d="m104 54 5 22M126 54l2 22M150 54l-2 22M172 54l-6 22" stroke="${invertFill}" stroke-width="4" stroke-linecap="round"/>` +
      '<circle cx="106" cy="110" r="10" fill="currentColor"/><circle cx="158" cy="110" r="10" fill="currentColor"/>' +
      `<circle cx="190" cy="28" r="20" fill="${primary}"/><path d="m183 21 14 14m0-14-14 14" stroke="${invertFill}" stroke-width="4" stroke-linecap="round"/>`,
  });

/** A bill with a clock. */
export const PaylaterSvgComponent = ({ color }: Coloured) =>
  draw({
    width: 50,
    height: 50,
    color,
    shapes: `<g ${LINE} stroke-width="3"><path d="M26 45H9V5h28v18M16 14h14M16 22h9M16 30h5"/><circle cx="36" cy="36" r="10"/><path d="M36 30.5V36l3.6 2.2"/></g>`,
  });

/** Points to where one came from. */
export const BackSvgComponent = ({ color }: Coloured) =>
  draw({
    width: 9.25,
    height: 16.1,
    color,
    isMirrored: isRTL,
    shapes: `<path d="M8 1.2 1.3 8 8 14.9" ${LINE} stroke-width="2"/>`,
  });

/** A banknote and a card. */
export const PaymentSvgComponent = ({ fill }: Filled) =>
  draw({
    width: 65,
    height: 65,
    color: fill,
    shapes: `<g ${LINE} stroke-width="3"><rect x="4" y="10" width="46" height="26" rx="3"/><circle cx="27" cy="23" r="6"/><path d="M11 23h.1M43 23h.1"/><path d="M56 28h2a3 3 0 0 1 3 3v21a3 3 0 0 1-3 3H22a3 3 0 0 1-3-3v-9h42"/></g>`,
  });

/** Sheets of paper with a clock. */
export const PendingSvgComponent = ({ stroke1, stroke2 }: { stroke1: string; stroke2: string }) =>
  draw({
    width: 84.61,
    height: 92.146,
    color: stroke1,
    shapes:
      `<g ${LINE} stroke-width="2.4"><path d="m18 12 46-5 6 62-6 .6"/><path d="M12 14h48v66H12z"/><path d="m12 30-6 .8 7 55 30-3"/></g>` +
      '<path d="M21 28h30M21 38h30M21 48h20" stroke="#919191" stroke-width="3" stroke-linecap="round"/>' +
      `<circle cx="62" cy="70" r="19" fill="${stroke2}"/><path d="M62 59v11l8 5" ${LINE} stroke-width="3"/>`,
  });

/** A clipboard with a red badge. */
export const CancledSvgComponent = ({ fillColor }: { fillColor: string }) =>
  draw({
    width: 53.684,
    height: 69.3,
    color: fillColor,
    shapes:
      '<path fill="currentColor" fill-rule="evenodd" d="M16 4a9 9 0 0 1 16 0h10a5 5 0 0 1 5 5v50a5 5 0 0 1-5 5H6a5 5 0 0 1-5-5V9a5 5 0 0 1 5-5zM6 9v50h36V9h-7v5H13V9z"/>' +
      '<path d="M12 24h24M12 33h24M12 42h14" stroke="#919191" stroke-width="3" stroke-linecap="round"/>' +
      '<circle cx="41" cy="56" r="12.5" fill="#c42126"/><path d="m36.5 51.500 9 9m0-9-9 9" stroke="#ffd9d9" stroke-width="3" stroke-linecap="round"/>',
  });

/** A page of a calendar, in the colours of the header. */
export const CalendarSvgComponent = () =>
  draw({
    width: 16.91,
    height: 16.91,
    shapes:
      '<rect width="16.91" height="16.91" rx="2.4" fill="#000"/><path d="M0 4h16.91" stroke="#fdd72f" stroke-width="1.2"/>' +
      [7, 11.4]
        .flatMap(y =>
          [2.6, 7, 11.4].map(
            x => `<rect x="${x}" y="${y}" width="2.9" height="2.9" rx=".7" fill="#fdd72f"/>`,
          ),
        )
        .join(''),
  });

export const CartSvgComponent = () =>
  draw({
    width: 16.164,
    height: 17,
    shapes:
      '<path d="M1 1.500h2.200l2.300 9h7.600l2-6.800H4" stroke="#000" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"/><path d="M4.600 5h9.700l-1.300 4.500H5.800z" fill="#000"/><circle cx="6.600" cy="14.700" r="1.700" fill="#000"/><circle cx="12" cy="14.700" r="1.700" fill="#000"/>',
  });

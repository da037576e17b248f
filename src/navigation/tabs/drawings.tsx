import { Vector } from '@/assets/Vector';

interface Props {
  color: string;
  /** What shows inside the outline. */
  inside?: string;
}

const LINE = 'stroke-linecap="round" stroke-linejoin="round"';

/** A drawing on a square of 24 units. */
const drawing = (shapes: (props: Props) => string, size = 24) =>
  function TabDrawing(props: Props) {
    return (
      <Vector
        width={size}
        height={size}
        viewBox="0 0 24 24"
        fill="none"
        color={props.color}
        shapes={shapes(props)}
      />
    );
  };

/** A D with a sparkle in its middle. */
export const VelkoraSVG = drawing(
  ({ inside }) =>
    '<path fill="currentColor" d="M6 3h6.5a9 9 0 0 1 0 18H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3z"/>' +
    `<path fill="${inside}" d="M12 6.8c.6 3.2 1.9 4.6 5 5.2-3.1.6-4.4 2-5 5.2-.6-3.2-1.9-4.6-5-5.2 3.1-.6 4.4-2 5-5.2z"/>`,
  26,
);

export const EticketSvgComponent = drawing(
  ({ inside }) =>
    `<g fill="${inside}" stroke="currentColor" stroke-width="2" ${LINE}>` +
    '<path d="M4.5 5h15A1.5 1.5 0 0 1 21 6.5V9.5a2.5 2.5 0 0 0 0 5v3a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 17.5v-3a2.5 2.5 0 0 0 0-5v-3A1.5 1.5 0 0 1 4.5 5z"/>' +
    '<path d="M9 5v14" stroke-dasharray="2.4 3.2"/></g>',
);

/** Two arrows that follow each other around a circle. */
export const RenewalsSvgComponent = drawing(
  () =>
    `<g stroke="currentColor" stroke-width="2.2" ${LINE}>` +
    '<path d="M20 10.5A8.2 8.2 0 0 0 5.5 7.2M4 13.5a8.2 8.2 0 0 0 14.5 3.3"/>' +
    '<path d="M5 3v4.5h4.5M19 21v-4.5h-4.5"/></g>',
);

/** Four rings at the corners of a square. */
export const BranchSvgComponent = drawing(
  ({ inside }) =>
    `<g fill="${inside}" stroke="currentColor" stroke-width="2" ${LINE}>` +
    '<circle cx="5.8" cy="6" r="2.8"/><circle cx="18.2" cy="6" r="2.8"/>' +
    '<circle cx="5.8" cy="18" r="2.8"/><circle cx="18.2" cy="18" r="2.8"/>' +
    '<path d="M12 13v4"/></g>',
);

export const PointsSvgComponent = drawing(
  () =>
    `<path stroke="currentColor" stroke-width="2" ${LINE} d="M9.5 6 3.5 12l6 6M14.5 6l6 6-6 6"/>`,
);

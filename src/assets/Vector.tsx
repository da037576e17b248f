import { SvgXml, type SvgProps } from 'react-native-svg';

export type DrawingProps = Pick<
  SvgProps,
  'color' | 'fill' | 'width' | 'height' | 'strokeWidth' | 'style'
>;

/** What the drawings of one kind share. */
export type Root = DrawingProps & Pick<SvgProps, 'viewBox' | 'preserveAspectRatio'>;

export type VectorProps = Root & { shapes: string };

/** Draws SVG shapes on the phones. */
export const Vector = ({ shapes, ...root }: VectorProps) => (
  <SvgXml xml={`<svg>${shapes}</svg>`} override={root} />
);

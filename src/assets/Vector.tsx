import { SvgXml } from 'react-native-svg';

import type { VectorProps } from './drawing';

/** Draws SVG shapes on the phones. */
export const Vector = ({ shapes, ...root }: VectorProps) => (
  <SvgXml xml={`<svg>${shapes}</svg>`} override={root} />
);

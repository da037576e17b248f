import { useId } from 'react';
import { View } from 'react-native';

import type { VectorProps } from './Vector';

/** Draws SVG shapes with the browser's own means, which spares the start a drawing kit. */
export function Vector({ shapes, width, height, style, color, ...root }: VectorProps) {
  const id = useId();
  return (
    <View style={[{ width, height }, style] as object}>
      <svg
        {...root}
        color={color as string}
        fill={root.fill as string}
        width="100%"
        height="100%"
        // A gradient in a hidden copy of the same drawing would not be painted, so each has its own.
        dangerouslySetInnerHTML={{ __html: shapes.replace(/(id="|url\(#)/g, `$1${id}`) }}
      />
    </View>
  );
}

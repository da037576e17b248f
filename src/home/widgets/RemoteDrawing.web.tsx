import { View } from 'react-native';

import type { RemoteDrawingProps } from './RemoteDrawing';

/**
 * A vector drawing of the server's, in one colour. It serves as a mask only: as part of the page, a
 * file from outside could run script.
 */
export function RemoteDrawing({ uri, color, style }: RemoteDrawingProps) {
  const mask = `url(${JSON.stringify(uri)}) center / contain no-repeat`;
  return (
    <View style={style}>
      <div
        style={{
          width: '100%',
          height: '100%',
          backgroundColor: color,
          mask,
          WebkitMask: mask,
        }}
      />
    </View>
  );
}

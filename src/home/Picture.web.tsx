import { useState } from 'react';
import { View } from 'react-native';

import type { PictureProps } from './Picture';

/** A picture of the server's, loaded when it comes near the screen; a failed one stays empty. */
export function Picture({ uri, style, fit = 'cover' }: PictureProps) {
  const [shown, setShown] = useState<string>();
  return (
    <View style={style}>
      {!!uri && (
        <img
          alt=""
          src={uri}
          loading="lazy"
          decoding="async"
          onLoad={() => setShown(uri)}
          style={{
            position: 'absolute',
            width: '100%',
            height: '100%',
            objectFit: fit,
            opacity: shown === uri ? 1 : 0,
            transition: 'opacity 200ms',
          }}
        />
      )}
    </View>
  );
}

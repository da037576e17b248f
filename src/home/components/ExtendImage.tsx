import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Connections } from '@/core/api/connections';

import { Picture } from './Picture';
import { RemoteDrawing } from './RemoteDrawing';

const UNKNOWN = 'none';

interface ExtendImageProps {
  uri?: string;
  /** For a vector drawing. */
  svgProps: { color: string; style?: StyleProp<ViewStyle> };
  /** For any other picture. */
  imageProps?: { style?: StyleProp<ViewStyle> };
}

/**
 * A picture that may be a drawing or a photo, which only its server's answer tells. Nothing is drawn
 * until it has.
 */
export function ExtendImage({ uri, svgProps, imageProps }: ExtendImageProps) {
  const [contentType, setContentType] = useState(UNKNOWN);

  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    Connections.genericAxios.httpHead(uri).then(
      headers => isCurrent && setContentType(String(headers['content-type'] ?? UNKNOWN)),
      () => undefined, // the picture stays undrawn
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  if (!uri || contentType === UNKNOWN) return null;
  return contentType.includes('svg') ? (
    <RemoteDrawing uri={uri} {...svgProps} />
  ) : (
    <Picture uri={uri} fit="contain" {...imageProps} />
  );
}

import type { StyleProp, ViewStyle } from 'react-native';

import { Connections } from '@/core/api/connections';

import { Picture } from '../Picture';
import { askedOnce } from './askedOnce';
import { RemoteDrawing } from './RemoteDrawing';

const useContentType = askedOnce(async uri =>
  String((await Connections.genericAxios.httpHead(uri))['content-type'] ?? ''),
);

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
  const contentType = useContentType(uri);
  if (!uri || !contentType) return null;
  return contentType.includes('svg') ? (
    <RemoteDrawing uri={uri} {...svgProps} />
  ) : (
    <Picture uri={uri} fit="contain" {...imageProps} />
  );
}

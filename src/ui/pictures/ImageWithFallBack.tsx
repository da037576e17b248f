import { observer } from 'mobx-react-lite';
import { Image, type ImageProps, type ImageSourcePropType, type ImageStyle } from 'react-native';

import { MODES } from '@/core/theme';
import { uiStore } from '@/core/uiStore';

import { KEEP_FRAME, useFallBack, type RemotePicture } from './useFallBack';

interface ImageWithFallBackProps extends Omit<ImageProps, 'source' | 'style' | 'onError'> {
  source?: RemotePicture;
  /** A picture of the app's own, for when the remote one can't be shown. */
  fallBackUrl: ImageSourcePropType;
  fallBackLightUrl?: ImageSourcePropType;
  style: ImageStyle;
}

const ImageWithFallBack = observer(function ImageWithFallBack({
  source,
  fallBackUrl,
  fallBackLightUrl,
  style,
  ...image
}: ImageWithFallBackProps) {
  const isLight = uiStore.mode === MODES.LIGHT;
  const fallBack = (isLight && fallBackLightUrl) || fallBackUrl;
  return <Image {...image} {...useFallBack(source, fallBack)} style={[KEEP_FRAME, style]} />;
});

export default ImageWithFallBack;

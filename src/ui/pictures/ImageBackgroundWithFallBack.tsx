import { ImageBackground, type ImageBackgroundProps, type ImageSourcePropType } from 'react-native';

import { KEEP_FRAME, useFallBack, type RemotePicture } from './useFallBack';

interface ImageBackgroundWithFallBackProps extends Omit<
  ImageBackgroundProps,
  'source' | 'onError'
> {
  source?: RemotePicture;
  /** A picture of the app's own, for when the remote one can't be shown. */
  fallBackUrl: ImageSourcePropType;
}

export const ImageBackgroundWithFallBack = ({
  source,
  fallBackUrl,
  imageStyle,
  ...background
}: ImageBackgroundWithFallBackProps) => (
  <ImageBackground
    {...background}
    {...useFallBack(source, fallBackUrl)}
    imageStyle={[KEEP_FRAME, imageStyle]}
  />
);

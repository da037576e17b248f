import { useEffect, useState } from 'react';
import {
  Image,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';

import ImageWithFallBack from './ImageWithFallBack';

export interface GalleryItem {
  imageURL: string;
  /** Marks a video, whose poster the picture is. */
  videoURL?: string;
  onPress?(item: this): void;
}

interface GalleryProps<Item extends GalleryItem> {
  /** The row's pictures, or plain addresses of such that can't be opened. */
  imagesURI: (Item | string)[];
  extraStyles?: StyleProp<ViewStyle>;
}

/** One row of a gallery. */
export function GalleryComponent<Item extends GalleryItem>({
  imagesURI,
  extraStyles,
}: GalleryProps<Item>) {
  const { width } = useWindowDimensions();
  const [only, ...others] = imagesURI;
  const alone =
    others.length === 0 && typeof only === 'object' && !only.videoURL ? only : undefined;
  const isPortrait = useIsPortrait(alone?.imageURL);

  if (imagesURI.length === 0) return <View />;
  const height = width / (imagesURI.length > 2 ? 3 : 2);
  return (
    <View style={[{ flexDirection: 'row', height }, extraStyles]}>
      {imagesURI.map((item, index) => {
        const { imageURL, videoURL, onPress } =
          typeof item === 'string' ? { imageURL: item } : (item as GalleryItem);
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole={onPress ? 'button' : 'image'}
            accessibilityLabel={translate(videoURL ? 'GALLERY_VIDEO' : 'GALLERY_PICTURE', {
              number: index + 1,
            })}
            disabled={!onPress}
            style={{ flex: 1, height, padding: 1, alignItems: 'center', justifyContent: 'center' }}
            onPress={() => onPress?.call(item as GalleryItem, item as GalleryItem)}
          >
            <ImageWithFallBack
              source={{ uri: imageURL }}
              fallBackUrl={images.placeHolder}
              resizeMode={isPortrait ? 'contain' : 'cover'}
              style={{ width: '100%', height: '100%' }}
            />
            {!!videoURL && (
              <Image
                source={images.galleryComponent.playButton}
                style={{ position: 'absolute', width: 48, height: 48 }}
              />
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/** Whether a picture is taller than wide; false until its size is known. */
function useIsPortrait(address: string | undefined): boolean {
  const [portrait, setPortrait] = useState<string>();
  useEffect(() => {
    if (!address) return;
    Image.getSize(
      address,
      (width, height) => setPortrait(height > width ? address : undefined),
      () => undefined,
    );
  }, [address]);
  return !!address && portrait === address;
}

import { useState, type ComponentType } from 'react';
import {
  Image,
  TouchableOpacity,
  type ImageProps,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface DrawingProps {
  color?: string;
  fill?: string;
  width?: number | string;
  height?: number | string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

interface ExtendedSVGProps extends DrawingProps {
  svgFile: ComponentType<DrawingProps>;
  onPress?(): void;
  accessibilityLabel?: string;
}

/** A vector drawing of the image registry, pressable when it has an `onPress`. */
export function ExtendedSVG({
  svgFile: Drawing,
  onPress,
  accessibilityLabel,
  ...drawing
}: ExtendedSVGProps) {
  if (!onPress) return <Drawing {...drawing} />;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={8}
      onPress={onPress}
    >
      <Drawing {...drawing} />
    </TouchableOpacity>
  );
}

interface ExtendedImageProps extends ImageProps {
  fallbackImage?: ImageSourcePropType;
}

/** A picture that gives way to another when its source can't be loaded. */
export function ExtendedImage({ source, fallbackImage, ...image }: ExtendedImageProps) {
  const [failed, setFailed] = useState<ImageProps['source']>();
  const showsFallback = fallbackImage !== undefined && failed === source;
  return (
    <Image
      {...image}
      source={showsFallback ? fallbackImage : source}
      onError={() => setFailed(source)}
    />
  );
}

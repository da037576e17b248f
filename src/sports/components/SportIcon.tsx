import { images } from '@/assets/images';
import ImageWithFallBack from '@/ui/ImageWithFallBack';

interface SportIconProps {
  uri: string | undefined;
  size: number;
  color: string;
}

/** The little picture of a sport, in one colour. */
export const SportIcon = ({ uri, size, color }: SportIconProps) => (
  <ImageWithFallBack
    source={{ uri }}
    fallBackUrl={images.placeHolder}
    resizeMode="contain"
    style={{ width: size, height: size, tintColor: color }}
  />
);

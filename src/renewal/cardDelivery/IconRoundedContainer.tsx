import { Image, View, type ImageSourcePropType } from 'react-native';

interface IconRoundedContainerProps {
  backgroundColor: string;
  /** The width of the whole circle. */
  radius: number;
  image: ImageSourcePropType;
  imageWidth: number;
  imageHeight: number;
}

export const IconRoundedContainer = ({
  backgroundColor,
  radius,
  image,
  imageWidth,
  imageHeight,
}: IconRoundedContainerProps) => (
  <View
    style={{
      width: radius,
      height: radius,
      borderRadius: radius / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor,
    }}
  >
    <Image source={image} resizeMode="contain" style={{ width: imageWidth, height: imageHeight }} />
  </View>
);

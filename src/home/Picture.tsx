import { Image } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export interface PictureProps {
  uri?: string;
  style?: StyleProp<ViewStyle>;
  fit?: 'cover' | 'contain';
}

/** A picture of the server's, kept on the phone once loaded; one that can't be loaded stays empty. */
export const Picture = ({ uri, style, fit = 'cover' }: PictureProps) => (
  <View style={style}>
    {!!uri && (
      <Image source={uri} contentFit={fit} transition={200} style={StyleSheet.absoluteFill} />
    )}
  </View>
);

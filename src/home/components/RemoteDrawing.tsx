import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgUri } from 'react-native-svg';

export interface RemoteDrawingProps {
  uri: string;
  /** Drawn where the file says `currentColor`. */
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** A vector drawing of the server's, in one colour. */
export const RemoteDrawing = ({ uri, color, style }: RemoteDrawingProps) => (
  <View style={style}>
    <SvgUri uri={uri} color={color} width="100%" height="100%" onError={() => undefined} />
  </View>
);

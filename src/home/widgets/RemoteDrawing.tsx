import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { Connections } from '@/core/api/connections';

import { askedOnce } from './askedOnce';
import { inOneColor } from './inOneColor';

export interface RemoteDrawingProps {
  uri: string;
  color: string;
  style?: StyleProp<ViewStyle>;
}

const useDrawing = askedOnce(async (uri: string) =>
  inOneColor(await Connections.genericAxios.httpGet<string>(uri, { asReceived: true })),
);

/** A vector drawing of the server's, in one colour. */
export function RemoteDrawing({ uri, color, style }: RemoteDrawingProps) {
  const drawing = useDrawing(uri) ?? null;
  return (
    <View style={style}>
      <SvgXml xml={drawing} color={color} width="100%" height="100%" onError={() => undefined} />
    </View>
  );
}

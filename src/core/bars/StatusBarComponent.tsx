import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '../theme';

const HEIGHT = 40;

/** The band in the club's colour behind the system's status bar. */
export function StatusBarComponent() {
  const { palette } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ height: Math.max(top, HEIGHT), backgroundColor: palette.primary.value }}>
      <StatusBar style="dark" hidden={false} />
    </View>
  );
}

import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createStyles } from '../theme';

const HEIGHT = 40;

/** The band in the club's colour behind the system's status bar. */
export function StatusBarComponent() {
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { height: Math.max(top, HEIGHT) }]}>
      <StatusBar style="dark" hidden={false} />
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  band: { backgroundColor: palette.primary.value },
}));

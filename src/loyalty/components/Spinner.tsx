import { ActivityIndicator, View } from 'react-native';

import { useTheme } from '@/core/theme';

/** Alone on the screen while it loads. */
export function Spinner() {
  const { palette } = useTheme();
  return (
    <View style={{ flex: 1, justifyContent: 'center', backgroundColor: palette.others.background }}>
      <ActivityIndicator color={palette.primary.value} />
    </View>
  );
}

import { View } from 'react-native';

import { Typography } from '@/core/theme';

export default function SplashScreen() {
  return (
    <View style={{ flex: 1, backgroundColor: '#000', justifyContent: 'center' }}>
      <Typography textAlign="center">Tavrosa</Typography>
    </View>
  );
}

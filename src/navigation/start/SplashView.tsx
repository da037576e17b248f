import { useEffect, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { StyleConstants } from '@/core/theme';
import { hideSplashScreen } from '@/platform/splashScreen';

/**
 * What stands on the screen until the app has something to show: the club's mark, with a few words below.
 * Until it is drawn, the mark that the phone itself shows at the start stays, in the same place.
 */
export function SplashView({ children }: { children?: ReactNode }) {
  useEffect(() => hideSplashScreen, []);
  return (
    <View style={styles.screen}>
      <Image
        source={images.splash.splashImage}
        style={styles.picture}
        resizeMode="contain"
        fadeDuration={0}
        onLoadEnd={hideSplashScreen}
      />
      <View style={styles.words}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // The letters of the picture are white, so it stands on black in both themes.
    backgroundColor: StyleConstants.darkBlack,
  },
  picture: { width: 260, height: 260, maxWidth: '80%' },
  // Apart from the column, so that the picture keeps its place when they appear.
  words: { position: 'absolute', top: '50%', marginTop: 120, paddingHorizontal: 40 },
});

import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { useCountry } from '@/core/hooks';
import { supportChat } from '@/core/services';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { StyleConstants } from '@/core/theme';

import { requestNotificationPermission } from './notificationPermission';
import { startSequence } from './startSequence';
import { TavrosaLinearLoader } from './TavrosaLinearLoader';

/** Shows while the start finds out where the person belongs. */
export default function SplashScreen() {
  const { country } = useCountry();

  useEffect(() => {
    void startSequence(country);
    void requestNotificationPermission();
    FirebaseCrashlytics.crashLog('splash mounted.');
    supportChat.current?.init();
    // Once per start: a change of country starts the app afresh.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <View style={styles.screen}>
      <Image source={images.splash.splashImage} style={styles.picture} resizeMode="contain" />
      <TavrosaLinearLoader updating={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: StyleConstants.darkBlack,
  },
  picture: { width: '100%', height: 260, maxWidth: 260, marginBottom: 24 },
});

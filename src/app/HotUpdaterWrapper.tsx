import { useEffect, useState, type ComponentType } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { TavrosaLinearLoader } from '@/navigation/start/TavrosaLinearLoader';
import { updateApp, type UpdateStatus } from '@/platform/updates';

/** Keeps the app's scripts up to date, and covers the app while a forced update replaces them. */
export function HotUpdaterWrapper(App: ComponentType): ComponentType {
  return function UpdatedApp() {
    const [status, setStatus] = useState<UpdateStatus>('IDLE');
    useEffect(() => {
      updateApp(setStatus).catch(FirebaseCrashlytics.recordError);
    }, []);
    return (
      <>
        <App />
        {status !== 'IDLE' && (
          <View style={styles.cover}>
            <Image source={images.splash.splashImage} style={styles.picture} resizeMode="contain" />
            {status === 'UPDATING' && <TavrosaLinearLoader updating />}
          </View>
        )}
      </>
    );
  };
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'black',
  },
  picture: { width: 260, height: 260 },
});

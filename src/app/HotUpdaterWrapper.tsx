import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { FirebaseCrashlytics } from '@/core/telemetry';
import { SplashView } from '@/navigation/start/SplashView';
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
          <View style={StyleSheet.absoluteFill}>
            <SplashView>{status === 'UPDATING' && <TavrosaLinearLoader updating />}</SplashView>
          </View>
        )}
      </>
    );
  };
}

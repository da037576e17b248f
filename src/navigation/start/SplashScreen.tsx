import { useEffect } from 'react';

import { useCountry } from '@/core/hooks';
import { supportChat } from '@/core/services';
import { FirebaseCrashlytics } from '@/core/telemetry';

import { requestNotificationPermission } from './notificationPermission';
import { SplashView } from './SplashView';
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
    <SplashView>
      <TavrosaLinearLoader updating={false} />
    </SplashView>
  );
}

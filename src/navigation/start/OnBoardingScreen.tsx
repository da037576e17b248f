import { useEffect } from 'react';

import { FirebaseCrashlytics } from '@/core/telemetry';

import { OnBoardingComponent } from './OnBoardingComponent';

export default function OnBoardingScreen() {
  useEffect(() => {
    FirebaseCrashlytics.crashLog('onBoarding mounted');
    return () => FirebaseCrashlytics.crashLog('onBoarding will un mount');
  }, []);
  return <OnBoardingComponent />;
}

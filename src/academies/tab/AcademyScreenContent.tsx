import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { academyStore } from '../AcademyStore';
import { AcademySubscriptionScreen } from './AcademySubscriptionScreen';
import { WelcomePageComponent } from './WelcomePageComponent';

/** The academies of clubs that the sports registration server doesn't serve yet. */
export const AcademyScreenContent = observer(function AcademyScreenContent() {
  useEffect(() => {
    void academyStore.getAcademiesSubscription();
  }, []);
  return academyStore.subScribedAcademies.length > 0 ? (
    <AcademySubscriptionScreen />
  ) : (
    <WelcomePageComponent />
  );
});

import { useEffect } from 'react';
import { View } from 'react-native';

import { LimitedUserBanner } from '@/account/limitedAccess/LimitedUserBanner';
import { onIncomingLink } from '@/platform/incomingLinks';
import { NoInternetConnection } from '@/ui/pages/NoInternetConnection';

import { listenToAttributionLinks } from './links/attributionLinks';
import { navigateToDeepLink } from './links/linkRouter';
import { isAppLink } from './links/parseLink';
import { MainAppNavigator } from './navigators/MainAppNavigator';

/** The app behind the country gate: the bars that stay above every screen, and the screens. */
export function AppNavigator() {
  useEffect(() => {
    listenToAttributionLinks();
    return onIncomingLink(link => {
      const isOwn = isAppLink(link);
      if (isOwn) navigateToDeepLink(link);
      return isOwn;
    });
  }, []);
  return (
    <View style={{ flex: 1 }}>
      <NoInternetConnection />
      <LimitedUserBanner />
      <MainAppNavigator />
    </View>
  );
}

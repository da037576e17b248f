import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';

import { LimitedUserPlaceholder } from '@/account/limitedAccess/LimitedUserPlaceholder';
import { memberStore } from '@/account/member/MemberStore';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { useLanguage } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { useInternetReachable } from '@/platform/network';
import NoInternetPlaceHolder from '@/ui/pages/NoInternetPlaceHolder';

import VelkoraOffersScreen from '../offers/VelkoraOffersScreen';
import { ChangePhoneNumberComponent } from './ChangePhoneNumberComponent';
import { refreshLoyaltyTab } from './loyaltyScreen';
import { MemberContent } from './MemberContent';
import { VelkoraLogoutComponent } from './VelkoraLogoutComponent';
import { VelkoraNoWalletComponent } from './VelkoraNoWalletComponent';
import { velkoraStore } from './VelkoraStore';
import { chooseView, View } from './views';

const logVisit = (): void =>
  Analytics.LogEventScreenViewed(new ScreenViewedEvent(ScreenNames.VELKORA_HOME));

/** The loyalty tab. */
export default observer(function VelkoraScreen() {
  const { language } = useLanguage();
  const isOnline = useInternetReachable() === true;
  const { isLoggedIn, user } = memberStore;

  useFocusEffect(
    useCallback(() => {
      if (isOnline) void refreshLoyaltyTab(language);
    }, [isOnline, language]),
  );
  // Once a visit, however often the tab is refreshed meanwhile.
  useFocusEffect(logVisit);

  const view = chooseView({
    isOnline,
    isLoggedIn,
    accessLevel: user?.accessLevel,
    isWalletLoaded: velkoraStore.isWalletLoaded,
    wallet: velkoraStore.velkoraUserData,
  });
  switch (view) {
    case View.OFFLINE:
      return <NoInternetPlaceHolder />;
    case View.VISITOR:
      return <VelkoraLogoutComponent />;
    case View.OFFERS_ONLY:
      return <VelkoraOffersScreen showBack={false} />;
    case View.LOCKED:
      return <LimitedUserPlaceholder />;
    case View.CHANGE_PHONE:
      return (
        <ChangePhoneNumberComponent
          phoneNumber={user?.phoneNumber}
          navigationScreen={() => navigationStore.navigateTo('validateNumber')}
        />
      );
    case View.NO_WALLET:
      return <VelkoraNoWalletComponent />;
    case View.MEMBER:
      return <MemberContent />;
  }
});

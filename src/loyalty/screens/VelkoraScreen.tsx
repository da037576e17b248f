import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';

import { LimitedUserPlaceholder } from '@/account/components/LimitedUserPlaceholder';
import { memberStore } from '@/account/stores/MemberStore';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { useLanguage } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { useInternetReachable } from '@/platform/network';
import NoInternetPlaceHolder from '@/ui/NoInternetPlaceHolder';

import { ChangePhoneNumberComponent } from '../components/ChangePhoneNumberComponent';
import { MemberContent } from '../components/MemberContent';
import { VelkoraLogoutComponent } from '../components/VelkoraLogoutComponent';
import { VelkoraNoWalletComponent } from '../components/VelkoraNoWalletComponent';
import { refreshLoyaltyTab } from '../loyaltyScreen';
import { velkoraStore } from '../stores/VelkoraStore';
import { chooseView, View } from '../views';
import VelkoraOffersScreen from './VelkoraOffersScreen';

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

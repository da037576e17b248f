import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useCountry, useLanguage } from '@/core/hooks';
import { lazyScreen } from '@/core/lazyScreen';
import { renewalPaid } from '@/core/services';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { useTheme } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import { useInternetReachable } from '@/platform/network';
import { useAppReturn, useNewest, useReconnected, useScreenReturn } from '@/ui/hooks';

import {
  Audience,
  currentAudience,
  fetchHomeScreen,
  fetchOfflineScreen,
  homeScreenOf,
} from './audience';
import { widgetsOf } from './customScreens/customScreen';
import { CustomScreenContent } from './customScreens/CustomScreenContent';
import { customScreens, Status } from './customScreens/CustomScreensStore';
import { HomeScreenMemberSkeleton, HomeScreenNonMemberSkeleton } from './customScreens/skeletons';
import { useFetchStatus } from './customScreens/useFetchStatus';
import { loadFigures, loadLead, loadLoyalty, startWithHome } from './firstShowing';
import { TabHeader } from './TabHeader';

const EndOfAccess = lazyScreen(() => import('./EndOfAccess'));

/** The home tab, as the server lays it out for members, leads and guests of the country. */
export default observer(function NewHomeScreen() {
  const { palette } = useTheme();
  const { country } = useCountry();
  const { language } = useLanguage();
  const isOnline = useInternetReachable();
  const audience = currentAudience();
  const isShutOut = audience === Audience.MEMBER && uiStore.limitedUserEndAccess;
  const [status, follow] = useFetchStatus();

  useEffect(() => {
    FirebaseCrashlytics.crashLog('home will mount');
    void follow(fetchHomeScreen(country));
    startWithHome(country, language).catch(() => undefined);
    return () => FirebaseCrashlytics.crashLog('home will unmount');
  }, [country, language, follow]);

  useEffect(() => renewalPaid.listen(() => follow(fetchHomeScreen(country))), [country, follow]);
  // What it asks for may have been paid while the app was away, at an outlet or on another phone.
  const navigation = useNavigation();
  const isOutdated = useRef(false);
  const readAnew = () => {
    if (!isOutdated.current || !isOnline || !navigation.isFocused()) return;
    isOutdated.current = false;
    void follow(fetchHomeScreen(country));
  };
  useAppReturn(() => {
    isOutdated.current = true;
    readAnew();
  });
  useScreenReturn(readAnew);
  useReconnected(readAnew);

  useEffect(() => {
    if (!isOnline) return;
    void loadLoyalty(country, language);
    void loadLead();
  }, [isOnline, country, language]);

  const fetchMissing = useNewest(() => {
    if (status === Status.ERROR) void follow(fetchHomeScreen(country));
  });
  useEffect(() => {
    // What could not be loaded without internet, or without access, may be had again.
    if (isOnline && !isShutOut) fetchMissing();
  }, [isOnline, isShutOut, fetchMissing]);

  useFocusEffect(
    useCallback(() => {
      // Somebody may have signed in or out above the home, for whom the phone has none yet.
      const isMissing = widgetsOf(homeScreenOf(audience, true)).length === 0;
      if (isMissing && customScreens.requestStatus !== Status.LOADING) {
        void follow(fetchHomeScreen(country));
      }
    }, [audience, country, follow]),
  );

  if (isShutOut) return <EndOfAccess />;

  // What the splash has just fetched, or the last run has kept, serves until the newest is there.
  const widgets = widgetsOf(homeScreenOf(audience, isOnline));
  const isLoading = status === Status.LOADING && widgets.length === 0;
  const Skeleton =
    audience === Audience.MEMBER ? HomeScreenMemberSkeleton : HomeScreenNonMemberSkeleton;
  return (
    <View
      testID={isLoading ? undefined : 'home'}
      style={{ flex: 1, backgroundColor: palette.others.background }}
    >
      <TabHeader />
      <CustomScreenContent
        key={`${audience} ${isOnline}`}
        widgetInstances={widgets}
        isLoading={isLoading}
        hasFailed={status === Status.ERROR}
        SkeletonComponent={isOnline ? Skeleton : undefined}
        onRefresh={() =>
          isOnline
            ? Promise.all([follow(fetchHomeScreen(country)), loadFigures(country, language)])
            : follow(fetchOfflineScreen(audience))
        }
      />
    </View>
  );
});

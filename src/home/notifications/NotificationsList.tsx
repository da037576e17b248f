import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, Image, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { Countries } from '@/core/enums';
import { translate } from '@/core/texts';
import { createStyles, TextStyles, Typography, useTheme } from '@/core/theme';
import { useInternetReachable } from '@/platform/network';
import { RefreshControl } from '@/platform/RefreshControl';
import CountrySpecific from '@/ui/CountrySpecific';
import { useReconnected } from '@/ui/hooks';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import NoInternetPlaceHolder from '@/ui/pages/NoInternetPlaceHolder';

import { NotificationListItem, ROW_HEIGHT } from './NotificationListItem';
import { NotificationsEmptyScreen } from './NotificationsEmptyScreen';
import { notificationStore } from './NotificationStore';
import type { NotificationPayload } from './payload';
import { notifactionNavigation } from './routing';

const { notifications } = notificationStore;

/** Whoever opens the list has seen how many there are. */
async function restartCount(): Promise<void> {
  if (!memberStore.isLoggedIn) {
    notificationStore.resetAnonymuousNotificationsCounterResetTime();
    return;
  }
  await notificationStore.updateNotificationCounterResetTime();
  await memberStore.getCurrentUser();
}

async function openNotification(notification: NotificationPayload): Promise<void> {
  notifactionNavigation(notification);
  if (memberStore.isLoggedIn) await memberStore.getCurrentUser();
}

// A failed load leaves the rows that are there.
const quietly = (work: Promise<void>) => void work.catch(() => undefined);

// Made once, or every row would be drawn anew while the list scrolls.
const press = (notification: NotificationPayload) => quietly(openNotification(notification));
const renderRow = ({ item }: { item: NotificationPayload }) => (
  <NotificationListItem notification={item} onPressNotification={press} />
);

const rowPlace = (_rows: unknown, index: number) => ({
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
  index,
});

/** What the club has told the member, or everybody. */
export default observer(function NotificationsList() {
  const styles = useStyles();
  const isOffline = !useInternetReachable();

  const { data, isLoading } = notifications;
  const [hasFailed, setHasFailed] = useState(false);
  const open = useCallback(
    () =>
      notifications.initialLoad().then(
        () => setHasFailed(false),
        () => setHasFailed(true),
      ),
    [],
  );

  useEffect(() => quietly(restartCount()), []);
  useFocusEffect(useCallback(() => void open(), [open]));
  useReconnected(() => void open());

  const content = () => {
    if (data) return data.length > 0 ? <Rows /> : <NotificationsEmptyScreen />;
    return <LoadFailed onRetry={open} />;
  };

  return (
    <View style={styles.screen}>
      <Header title={translate('NOTIFICATION_HEADER_TITLE')} />
      {isOffline ? (
        <NoInternetPlaceHolder />
      ) : (
        <ComponentWithLoading isLoading={isLoading || (!data && !hasFailed)}>
          {content()}
        </ComponentWithLoading>
      )}
    </View>
  );
});

const Rows = observer(function Rows() {
  const styles = useStyles();
  const { palette } = useTheme();
  const rows = memberStore.isLoggedIn
    ? notifications.data
    : notificationStore.anonymousUserNotificationsList;
  return (
    <>
      <CountrySpecific availableCountry={Countries.KENYA}>
        <View style={styles.heading}>
          <Image source={images.notificationsListTitle} style={styles.picture} />
          <Typography style={TextStyles.h2Style}>{translate('notifications_tab_tile')}</Typography>
        </View>
      </CountrySpecific>
      <FlatList
        data={rows?.slice()}
        keyExtractor={({ notificationId }) => String(notificationId)}
        renderItem={renderRow}
        getItemLayout={rowPlace}
        initialNumToRender={20}
        maxToRenderPerBatch={5}
        windowSize={11}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.5}
        onEndReached={() => quietly(notifications.loadMore())}
        style={styles.list}
        refreshControl={
          <RefreshControl
            refreshing={notifications.isRefreshing}
            onRefresh={() => quietly(notifications.refresh())}
            tintColor={palette.primary.value}
            colors={[palette.primary.value]}
            progressBackgroundColor="black"
          />
        }
      />
    </>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, paddingHorizontal: 10, backgroundColor: palette.others.background },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingVertical: spacing(1.5),
  },
  picture: { width: 21, height: 26 },
  list: { flex: 1, marginTop: spacing(1) },
}));

import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { tabHeaders } from '@/core/services';
import { useTheme } from '@/core/theme';

import { notificationStore } from './notifications/NotificationStore';

/** The shell's header, with the unseen notifications of whoever uses the app. */
export const TabHeader = observer(function TabHeader() {
  const { palette, spacing } = useTheme();
  const headers = tabHeaders.current;
  return (
    <>
      {headers && <headers.MainTabsHeader count={notificationStore.unseenCount} />}
      <View style={{ height: spacing(2), backgroundColor: palette.others.background }} />
    </>
  );
});

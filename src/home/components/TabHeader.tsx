import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { memberStore } from '@/account/stores/MemberStore';
import { tabHeaders } from '@/core/services';
import { useTheme } from '@/core/theme';
import { uiStore } from '@/core/uiStore';

/** The shell's header, with the unseen notifications of whoever uses the app. */
export const TabHeader = observer(function TabHeader() {
  const { palette, spacing } = useTheme();
  const headers = tabHeaders.current;
  const count = memberStore.isLoggedIn
    ? memberStore.unseenNotificationCount
    : uiStore.notificationCount;
  return (
    <>
      {headers && <headers.MainTabsHeader count={count} />}
      <View style={{ height: spacing(2), backgroundColor: palette.others.background }} />
    </>
  );
});

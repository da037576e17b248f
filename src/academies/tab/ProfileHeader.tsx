import { observer } from 'mobx-react-lite';

import { tabHeaders } from '@/core/services';
import { translate } from '@/core/texts';
import { notificationStore } from '@/home/notifications/NotificationStore';
import Header from '@/ui/pages/Header';

/** The shell's header with the person's name, above the way back. */
export const ProfileHeader = observer(function ProfileHeader() {
  const headers = tabHeaders.current;
  return (
    <>
      {headers && <headers.MainTabsProfileHeader count={notificationStore.unseenCount} />}
      <Header title={translate('SRS_RESERVATIONS_TITLE')} />
    </>
  );
});

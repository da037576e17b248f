import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import { notificationPermission } from '@/platform/notificationPermission';
import { storage } from '@/platform/storage';

const ASKED = 'askedToNotify';

/** Asks for the permission to notify, or tells where to give it. Whoever refuses is not asked again. */
export async function requestNotificationPermission(): Promise<void> {
  try {
    const held = await notificationPermission.check();
    if (held === 'granted' || (await storage.getItem(ASKED))) return;
    await storage.setItem(ASKED, 'true');
    if (held === 'blocked') {
      alert(translate('NOTIFICATIONS_BLOCKED'), translate('NOTIFICATIONS_BLOCKED_TEXT'), [
        { text: translate('NOT_NOW'), style: 'cancel' },
        {
          text: translate('GO_TO_SETTINGS'),
          onPress: () => void notificationPermission.openSettings(),
        },
      ]);
    } else if ((await notificationPermission.request()) !== 'granted') {
      alert(translate('NOTIFICATIONS_DENIED'), translate('NOTIFICATIONS_DENIED_TEXT'));
    }
  } catch (error) {
    console.warn('The notification permission could not be asked for', error);
  }
}

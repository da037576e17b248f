import { alert } from '@/platform/alert';
import { notificationPermission } from '@/platform/notificationPermission';

/** Asks for the permission to notify, and tells what to do where it was refused. */
export async function requestNotificationPermission(): Promise<void> {
  try {
    const held = await notificationPermission.check();
    if (held === 'granted') return;
    if (held === 'blocked') {
      alert(
        'Permission Blocked',
        'You have blocked notifications for this app. Please enable them in your device settings.',
        [{ text: 'Go to Settings', onPress: () => void notificationPermission.openSettings() }],
      );
    } else if ((await notificationPermission.request()) !== 'granted') {
      alert(
        'Permission Denied',
        'You need to allow notification permissions for the app to work properly.',
      );
    }
  } catch (error) {
    console.warn('The notification permission could not be asked for', error);
  }
}

import * as Notifications from 'expo-notifications';
import { Linking, Platform } from 'react-native';

/** `blocked`: the system doesn't ask the person any more. */
export type NotificationPermission = 'granted' | 'denied' | 'blocked';

const stateOf = ({ granted, canAskAgain }: Notifications.NotificationPermissionsStatus) =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

/** Only Android's is asked for at the start; iOS asks when push messages are set up. */
export const notificationPermission = {
  check: async (): Promise<NotificationPermission> =>
    Platform.OS === 'android' ? stateOf(await Notifications.getPermissionsAsync()) : 'granted',
  request: async (): Promise<NotificationPermission> =>
    stateOf(await Notifications.requestPermissionsAsync()),
  openSettings: (): Promise<void> => Linking.openSettings(),
};

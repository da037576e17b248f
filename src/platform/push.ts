import type { RemoteMessage } from '@react-native-firebase/messaging';
import type { NotificationRequest, NotificationResponse } from 'expo-notifications';
import { Platform } from 'react-native';

export interface PushMessage {
  /** Tells this delivery from all others. */
  messageId?: string;
  title?: string;
  body?: string;
  data: Record<string, string>;
  /** Its tap has started the app. */
  hasStartedApp?: boolean;
}

export interface PushListeners {
  /** A message has come while the app is in front, where the system doesn't show it. */
  onMessage(message: PushMessage): void;
  /** A shown message was tapped. Phones may tell of one tap more than once. */
  onTap(message: PushMessage): void;
  onTokenRefresh(): void;
}

export interface NotificationChannel {
  id: string;
  name: string;
  description: string;
}

const loadMessaging = async () => {
  const kit = await import('@react-native-firebase/messaging');
  return { ...kit, service: kit.getMessaging() };
};

/** The kit for notifications that the phone itself shows. */
const loadLocal = () => import('expo-notifications');

const received = ({ messageId, notification, data }: RemoteMessage): PushMessage => {
  const texts = Object.entries(data ?? {}).map(([name, value]) => [name, String(value)]);
  const fields: Record<string, string> = Object.fromEntries(texts);
  return {
    messageId,
    title: notification?.title ?? fields.title,
    body: notification?.body ?? fields.body,
    data: fields,
  };
};

/** Replies in the chat come by the push service too; the chat's own kit shows them, and opens them. */
async function isTakenByChat(
  { data = {} }: { data?: Record<string, unknown> },
  wasTapped = false,
): Promise<boolean> {
  const { chatService } = await import('./chatService');
  return chatService.takeMessage(data, wasTapped);
}

/** Messages of the push service pass by the other kit too, which then keeps out of it. */
const isRemote = ({ trigger }: NotificationRequest): boolean =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

/** iPhones get the chat's replies past the push service, whose kit tells nobody of them. */
async function passReply({ trigger }: NotificationRequest, wasTapped: boolean): Promise<void> {
  const data = trigger && 'payload' in trigger ? trigger.payload : undefined;
  if (data && !data['gcm.message_id']) await isTakenByChat({ data }, wasTapped);
}

/** The push service, and the notifications that the app shows by itself. */
export const push = {
  async hasPermission(): Promise<boolean> {
    const { getPermissionsAsync } = await loadLocal();
    return (await getPermissionsAsync()).granted;
  },

  async requestPermission(): Promise<void> {
    // The start has asked on Android.
    if (Platform.OS === 'android') return;
    const { requestPermissionsAsync } = await loadLocal();
    await requestPermissionsAsync();
  },

  async getToken(): Promise<string> {
    const { getToken, service } = await loadMessaging();
    return getToken(service);
  },

  /** Reports the phone's own address for messages, and each new one, to whoever sends some past the club. */
  async watchAddress(report: (address: string) => void): Promise<void> {
    const { getAPNSToken, getToken, onTokenRefresh, service } = await loadMessaging();
    const read = async () => {
      const address = await (Platform.OS === 'ios' ? getAPNSToken : getToken)(service);
      if (address) report(address);
    };
    onTokenRefresh(service, () => void read().catch(() => {}));
    await read();
  },

  async deleteToken(): Promise<void> {
    const { deleteToken, service } = await loadMessaging();
    await deleteToken(service);
  },

  async subscribe(topic: string): Promise<void> {
    const { subscribeToTopic, service } = await loadMessaging();
    await subscribeToTopic(service, topic);
  },

  async unsubscribe(topic: string): Promise<void> {
    const { unsubscribeFromTopic, service } = await loadMessaging();
    await unsubscribeFromTopic(service, topic);
  },

  /** To be called once. A tap that started the app comes at once. */
  async listen({ onMessage, onTap, onTokenRefresh }: PushListeners): Promise<void> {
    const messaging = await loadMessaging();
    const local = await loadLocal();
    const { service } = messaging;

    local.setNotificationHandler({
      async handleNotification({ request }) {
        const isOwn = !isRemote(request);
        if (!isOwn) void passReply(request, false);
        return {
          shouldShowBanner: isOwn,
          shouldShowList: isOwn,
          shouldPlaySound: isOwn,
          shouldSetBadge: false,
        };
      },
    });
    const tapRemote = async (message: RemoteMessage, hasStartedApp?: boolean) => {
      if (!(await isTakenByChat(message, true))) onTap({ ...received(message), hasStartedApp });
    };
    messaging.onMessage(service, async message => {
      if (!(await isTakenByChat(message))) onMessage(received(message));
    });
    messaging.onTokenRefresh(service, onTokenRefresh);

    const tapOwn = ({ notification: { request } }: NotificationResponse) => {
      // The phone remembers the tap beyond a restart of the scripts.
      local.clearLastNotificationResponse();
      if (isRemote(request)) {
        void passReply(request, true);
        return;
      }
      const { title, body, data } = request.content;
      onTap({
        messageId: request.identifier,
        title: title ?? undefined,
        body: body ?? undefined,
        data: (data ?? {}) as Record<string, string>,
      });
    };
    local.addNotificationResponseReceivedListener(tapOwn);
    messaging.onNotificationOpenedApp(service, message => void tapRemote(message));

    const lastTap = local.getLastNotificationResponse();
    if (lastTap) tapOwn(lastTap);
    const starter = await messaging.getInitialNotification(service);
    if (starter) await tapRemote(starter, true);
  },

  /** Android shows a message by itself if it has a text of its own, which the chat's haven't. */
  async listenInBackground(): Promise<void> {
    const { service, setBackgroundMessageHandler } = await loadMessaging();
    setBackgroundMessageHandler(service, isTakenByChat);
  },

  /** Only Android sorts notifications into channels. */
  async createChannels(channels: NotificationChannel[]): Promise<void> {
    if (Platform.OS !== 'android') return;
    const { AndroidImportance, setNotificationChannelAsync } = await loadLocal();
    for (const { id, name, description } of channels) {
      await setNotificationChannelAsync(id, {
        name,
        description,
        importance: AndroidImportance.DEFAULT,
      });
    }
  },

  /** Shows a notification of the app's own, whose tap brings `data` back. */
  async present({ title, body, data }: PushMessage, channelId: string): Promise<void> {
    const { scheduleNotificationAsync } = await loadLocal();
    await scheduleNotificationAsync({
      content: { title, body, data },
      trigger: Platform.OS === 'android' ? { channelId } : null,
    });
  },

  async setBadge(count: number): Promise<void> {
    const { setBadgeCountAsync } = await loadLocal();
    await setBadgeCountAsync(count);
  },
};

import { reaction } from 'mobx';
import { AppState } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { Languages } from '@/core/enums';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { supportChat } from '@/core/services';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { uiStore } from '@/core/uiStore';
import { getUniqueDeviceId } from '@/platform/device';
import { fetchInternetReachable } from '@/platform/network';
import { push, type PushMessage } from '@/platform/push';
import { storage } from '@/platform/storage';

import { NOTIFICATION_CHANNELS } from './channels';
import { notificationStore, PAGE_SIZE } from './NotificationStore';
import { notifactionNavigation } from './routing';

const LAST_START = 'lastPushStart';

const { crashLog } = FirebaseCrashlytics;

/** A failed request carries its settings, the member's token among them, so only its words go out. */
function report(step: string, failure: unknown): void {
  const { message } = Object(failure) as { message?: string };
  crashLog(`home - ${step} error : ${message}`);
  FirebaseCrashlytics.recordError(new Error(message));
}

/** Connects the app to the push service. Every new home screen asks for it; the listeners stay. */
export async function notificationSetup(): Promise<void> {
  crashLog('home - notification setup');
  try {
    await configureNotifications();
    await notificationStore.hasPermission();
    await push.createChannels(NOTIFICATION_CHANNELS);
    await registerToken();
    void checkAnonymousNotificationsCount();
  } catch (failure) {
    report('notification setup', failure);
  }
}

async function configureNotifications(): Promise<void> {
  if (notificationStore.notificationSetup) return;
  crashLog('home - configure notifications');
  notificationStore.setNotificationSetup(true);
  AppState.addEventListener('change', getNotificationCount);
  reaction(
    () => notificationStore.unseenCount,
    () => void setNotificationBadgeCounter(),
    { fireImmediately: true },
  );
  await push.listen({
    onMessage: message => void receive(message).catch(() => undefined),
    onTap: message => void handlePressNotification(message).catch(() => undefined),
    onTokenRefresh: () => void registerToken().catch(() => undefined),
  });
}

const registerToken = async () => notificationStore.setToken(await getUniqueDeviceId());

/** The member's record brings the unseen count. */
const countAnew = () =>
  memberStore.isLoggedIn
    ? memberStore.getCurrentUser().catch(() => undefined)
    : checkAnonymousNotificationsCount();

/** While the app is in front the system shows no message, so the app does. */
async function receive(message: PushMessage): Promise<void> {
  void countAnew();
  await push.present(message, message.data.channelId || NOTIFICATION_CHANNELS[0].id);
  await notificationStore.notifications.refresh();
}

let lastTap: string | undefined;

async function handlePressNotification(message: PushMessage): Promise<void> {
  const { messageId, data, hasStartedApp } = message;
  if (messageId && isSameId(messageId, lastTap)) return;
  lastTap = messageId;
  if (hasStartedApp && (await hasBeenStartedBy(message))) return;
  crashLog('home - on press notification');
  void checkAnonymousNotificationsCount();
  // The pages that lead nowhere else stay in front.
  if (navigationStore.isBlocked) return;
  if (data.type) supportChat.current?.closeConversations();
  notifactionNavigation(data);
}

/** Phones tell of the tap that started the app again when only its scripts start anew. */
async function hasBeenStartedBy({ messageId = '', data }: PushMessage): Promise<boolean> {
  if (data.notificationId) uiStore.setNotificationSeen(data.notificationId);
  const isKnown = messageId !== '' && isSameId(await storage.getItem(LAST_START), messageId);
  await storage.setItem(LAST_START, messageId);
  return isKnown;
}

/** Guests have nobody but the phone to count what they haven't seen. */
async function checkAnonymousNotificationsCount(): Promise<void> {
  crashLog('home - check anonymous notifications count');
  if (memberStore.isLoggedIn) return;
  try {
    await notificationStore.getNotifications(PAGE_SIZE, 1);
  } catch (failure) {
    report('check anonymous notifications count', failure);
  }
}

/** Counts anew whenever the app comes to the front. */
function getNotificationCount(state: string): void {
  crashLog('home - get notifications count');
  if (state === 'active') void countAnew();
}

/** Writes the unseen notifications on the app's icon. */
async function setNotificationBadgeCounter(): Promise<void> {
  crashLog('home - set notification badge counter');
  try {
    const isReachable = await fetchInternetReachable();
    const { unseenCount } = notificationStore;
    if (isReachable && unseenCount !== undefined) await push.setBadge(unseenCount);
  } catch (failure) {
    report('set notification badge counter', failure);
  }
}

export function topicSubscriptionSetup(language: Languages, country: string): void {
  crashLog('home - topic subscription');
  const isArabic = language === Languages.AR;
  notificationStore.unsubscribeTopic(isArabic ? 'LANGUAGE_EN' : 'LANGUAGE_AR');
  notificationStore.subscribeTopic(isArabic ? 'LANGUAGE_AR' : 'LANGUAGE_EN');
  notificationStore.subscribeInCountry(country);
}

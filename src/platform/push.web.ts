import { notificationPermission } from './notificationPermission';
import type { NotificationChannel, PushListeners, PushMessage } from './push';
import { showHeadsUp } from './pushHeadsUp.web';
import { expose, record } from './twin';

export type { NotificationChannel, PushListeners, PushMessage };

const STARTER = 'pushStarter';
const TOKEN = 'browser-push-token';

const tell =
  (call: string) =>
  async (...args: unknown[]): Promise<void> =>
    record('push', call, ...args);

let listeners: PushListeners | undefined;

/** A phone tells of a tap through both of its kits. */
function tap(message: PushMessage): void {
  listeners?.onTap(message);
  listeners?.onTap(message);
}

/** Like a phone, the page remembers the tap that started it for as long as it is open. */
function starter(): PushMessage | undefined {
  const stored = globalThis.sessionStorage?.getItem(STARTER);
  return stored ? { ...(JSON.parse(stored) as PushMessage), hasStartedApp: true } : undefined;
}

/** Plays the push service, which no browser page has without the club's keys. */
export const push = {
  hasPermission: async (): Promise<boolean> => (await notificationPermission.check()) === 'granted',

  async requestPermission(): Promise<void> {
    await notificationPermission.request();
  },

  getToken: async (): Promise<string> => TOKEN,
  watchAddress: async (report: (address: string) => void): Promise<void> => report(TOKEN),
  deleteToken: tell('deleteToken') as () => Promise<void>,
  subscribe: tell('subscribe') as (topic: string) => Promise<void>,
  unsubscribe: tell('unsubscribe') as (topic: string) => Promise<void>,

  async listen(given: PushListeners): Promise<void> {
    record('push', 'listen');
    listeners = given;
    const message = starter();
    if (message) tap(message);
  },

  createChannels: tell('createChannels') as (channels: NotificationChannel[]) => Promise<void>,

  async present(message: PushMessage, channelId: string): Promise<void> {
    record('push', 'present', message, channelId);
    showHeadsUp(message, () => tap(message));
  },

  setBadge: tell('setBadge') as (count: number) => Promise<void>,
};

const complete = ({ data, ...message }: Partial<PushMessage>): PushMessage => ({
  messageId: `message-${Date.now()}-${Math.random()}`,
  title: data?.title,
  body: data?.body,
  data: data ?? {},
  ...message,
});

/**
 * Stands for the club's messages: `tavrosa.push.deliver({ data: { title, body, … } })` while the app
 * is in front, `tap` for one that was tapped while it wasn't, `start` for one whose tap starts it.
 */
expose('push', {
  deliver: (message: Partial<PushMessage>) => listeners?.onMessage(complete(message)),
  tap: (message: Partial<PushMessage>) => tap(complete(message)),
  start(message: Partial<PushMessage>) {
    globalThis.sessionStorage.setItem(STARTER, JSON.stringify(complete(message)));
    globalThis.location.reload();
  },
});

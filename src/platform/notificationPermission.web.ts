import type { NotificationPermission } from './notificationPermission';
import { expose, record } from './twin';

let permission: NotificationPermission = 'granted';
let answer: NotificationPermission = 'granted';

/** Plays the phone's permission; `tavrosa.notificationPermission.set('denied', 'granted')` sets what
 * holds and what the person will answer. */
export const notificationPermission = {
  check: async (): Promise<NotificationPermission> => permission,
  request: async (): Promise<NotificationPermission> => (permission = answer),
  openSettings: async (): Promise<void> => record('settings', 'open'),
};

expose('notificationPermission', {
  set(held: NotificationPermission, answered: NotificationPermission) {
    permission = held;
    answer = answered;
  },
});

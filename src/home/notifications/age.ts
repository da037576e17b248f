import { format } from 'date-fns/format';

import { translate } from '@/core/texts';

import { creationTime, type NotificationPayload } from './payload';

const DAY = 24 * 60 * 60 * 1000;

/** How long ago a notification was created, in words, or the day itself when that is long past. */
export function ageOf(notification: NotificationPayload, now = Date.now()): string {
  const time = creationTime(notification);
  if (Number.isNaN(time)) return '';
  const days = Math.floor((now - time) / DAY);
  if (days > 360) return format(time, 'dd MMMM yyyy');
  if (days >= 10) return format(time, 'dd  MMMM');
  // The club's clock may run ahead of the phone's.
  if (days <= 0) return translate('TODAY');
  return days === 1 ? translate('YESTERDAY') : `${days} ${translate('DAYS_AGO')}`;
}

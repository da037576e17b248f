import type { NotificationChannel } from '@/platform/push';

const channel = (name: string, id: string): NotificationChannel => ({
  id,
  name,
  description: name,
});

/** The Android channels; the server names them by their ids, misspelt ones included. */
export const NOTIFICATION_CHANNELS = [
  channel('Main Channel', 'main-channel'),
  channel('Velkora Family Ads', 'velkora-family-ads'),
  channel('Velkora Family Announcement', 'velkora-family-announcement'),
  channel('Velokra Family Transaction', 'velokra-family transaction'),
  channel('General Ads', 'general-ads'),
  channel('Renewal Success', 'renewal-success'),
  channel('Super Velkora', 'super-velkora'),
  channel('Announcement', 'announcement'),
  channel('Clubs Occupancy', 'clubs-occupancy'),
];

/**
 * One notification, as an entry of the club's lists or as the data of a push message, where every
 * value is a text.
 */
export interface NotificationPayload {
  notificationId?: number | string;
  title?: string;
  body?: string;
  /** When it was created, as ISO 8601 text. */
  createdAt?: string;
  seen?: boolean | string;
  /** "internal" opens a screen, "native" a part of the phone app; anything else is an advertisement. */
  type?: string;
  /** What an internal notification is about, and which one of them. */
  entityType?: string;
  entityId?: string | number;
  /** The advertisement's picture, its link, and whether title and body stand over the picture. */
  imageURL?: string;
  link?: string;
  showTitle?: boolean | string;
  nativeModuleName?: string;
  nativeModuleMethodName?: string;
  /** The Android channel of a push message. */
  channelId?: string;
}

export const isSeen = ({ seen }: NotificationPayload): boolean =>
  typeof seen === 'string' ? !['', 'false'].includes(seen) : seen === true;

const ZONE = /(Z|[+-]\d\d:?\d\d)$/i;

/** In milliseconds; the club's times are those of UTC, even where they don't say so. */
export function creationTime({ createdAt = '' }: NotificationPayload): number {
  const isDayOnly = !createdAt.includes('T');
  return Date.parse(isDayOnly || ZONE.test(createdAt) ? createdAt : `${createdAt}Z`);
}

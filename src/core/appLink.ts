import { Platform } from 'react-native';

import { config, valuesIn } from './config';

interface LinkTarget {
  /** The name of a route. */
  redirect: string;
  entityId: number | string;
  /** What else the screen is opened with. */
  params?: Record<string, string | undefined>;
}

/** An address that opens a screen of the app, wherever it is followed. */
export function appLink({ redirect, entityId, params }: LinkTarget): string {
  const origin =
    Platform.OS === 'web'
      ? globalThis.location.origin
      : `https://${valuesIn(config.LINK_HOSTS)[0]}`;
  const query = Object.entries({ id: String(entityId), ...params })
    .flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []))
    .join('&');
  return `${origin}/linking/${redirect}?${query}`;
}

import { Linking } from 'react-native';

import { storage } from './storage';

const OPENED = 'openedLink';

const opened = new Set<string>();

/**
 * Before a restart: when only its scripts start anew, an iPhone names the link that started the app
 * again, and Android the latest.
 */
export async function rememberOpenedLinks(): Promise<void> {
  if (opened.size) await storage.setItem(OPENED, [...opened].join('\n'));
}

async function firstLink(): Promise<string | null> {
  const link = await Linking.getInitialURL();
  if (link) opened.add(link);
  const openedBefore = await storage.getItem(OPENED);
  if (openedBefore === null) return link;
  await storage.removeItem(OPENED);
  return link && openedBefore.split('\n').includes(link) ? null : link;
}

/** Hands over the link that started the app, and those that arrive while it runs. */
export function onIncomingLink(listener: (link: string) => boolean): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    opened.add(url);
    listener(url);
  });
  firstLink().then(
    link => link && listener(link),
    () => {},
  );
  return () => subscription.remove();
}

/** Follows a link as any app does; the phone gives one of the app's own back to it. */
export const followLink = (address: string): Promise<void> => Linking.openURL(address);

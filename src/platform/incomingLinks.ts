import { Linking } from 'react-native';

import { storage } from './storage';

/** Returns whether the link was one of the app's own. */
type Listener = (link: string) => boolean;

const listeners = new Set<Listener>();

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
export function onIncomingLink(listener: Listener): () => void {
  listeners.add(listener);
  const subscription = Linking.addEventListener('url', ({ url }) => {
    opened.add(url);
    listener(url);
  });
  firstLink().then(
    link => link && listener(link),
    () => {},
  );
  return () => {
    subscription.remove();
    listeners.delete(listener);
  };
}

/** Opens one of the app's own links right here, and says whether it is one. */
export const openHere = (address: string): boolean =>
  [...listeners].some(listener => listener(address));

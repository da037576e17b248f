import { Linking } from 'react-native';

import { storage } from './storage';

const OPENED = 'openedLink';

let opened: string | null = null;

/** Before a restart: phones name the link that started the app again when only its scripts start anew. */
export async function rememberOpenedLink(): Promise<void> {
  if (opened) await storage.setItem(OPENED, opened);
}

async function firstLink(): Promise<string | null> {
  opened = await Linking.getInitialURL();
  const openedBefore = await storage.getItem(OPENED);
  if (openedBefore !== null) await storage.removeItem(OPENED);
  return opened === openedBefore ? null : opened;
}

/** Hands over the link that started the app, and those that arrive while it runs. */
export function onIncomingLink(listener: (link: string) => boolean): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  firstLink().then(
    link => link && listener(link),
    () => {},
  );
  return () => subscription.remove();
}

/** Follows a link as any app does; the phone gives one of the app's own back to it. */
export const followLink = (address: string): Promise<void> => Linking.openURL(address);

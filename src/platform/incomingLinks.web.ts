import { openLink } from './openLink';
import { expose } from './twin';

/** Returns whether the link was one of the app's own. */
type Listener = (link: string) => boolean;

const PATH = /^\/linking\//;
const listeners = new Set<Listener>();

const deliver = (link: string): boolean => [...listeners].some(listener => listener(link));

/** A page's address as the link that another app would hand over on a phone. */
const linkOf = ({ pathname, search }: { pathname: string; search: string }): string =>
  `Tavrosa://${pathname.replace(PATH, '')}${search}`;

/**
 * Hands over the link in the page's address, which then makes room for the plain one, and those that
 * `tavrosa.links.open('Tavrosa://…')` delivers as another app on a phone would.
 */
export function onIncomingLink(listener: Listener): () => void {
  listeners.add(listener);
  const { location, history } = globalThis;
  if (PATH.test(location.pathname)) {
    const link = linkOf(location);
    history.replaceState(history.state, '', '/');
    listener(link);
  }
  return () => listeners.delete(listener);
}

/** No browser gives the app's own links back to it, so they open right here. */
export async function followLink(address: string): Promise<void> {
  const page = new URL(address);
  const isHere = page.origin === globalThis.location.origin && PATH.test(page.pathname);
  if (!deliver(isHere ? linkOf(page) : address)) await openLink(address);
}

expose('links', { open: deliver });

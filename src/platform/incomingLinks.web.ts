import { expose } from './twin';

/** Returns whether the link was one of the app's own. */
type Listener = (link: string) => boolean;

const PATH = '/linking/';
const listeners = new Set<Listener>();

const deliver = (link: string): boolean => [...listeners].some(listener => listener(link));

/** A page's address as the link that another app would hand over on a phone. */
const linkOf = (address: string): string =>
  address.replace(globalThis.location.origin + PATH, 'Tavrosa://');

/**
 * Hands over the link in the page's address, which then makes room for the plain one, and those that
 * `tavrosa.links.open('Tavrosa://…')` delivers as another app on a phone would.
 */
export function onIncomingLink(listener: Listener): () => void {
  listeners.add(listener);
  const { location, history } = globalThis;
  if (location.pathname.startsWith(PATH)) {
    const link = linkOf(location.origin + location.pathname + location.search);
    history.replaceState(history.state, '', '/');
    listener(link);
  }
  return () => listeners.delete(listener);
}

/** Opens one of the app's own links right here, and says whether it is one. */
export const openHere = (address: string): boolean => deliver(linkOf(address));

expose('links', { open: deliver });

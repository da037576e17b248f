import { expose } from './twin';

const PATH = /^\/linking\//;
const listeners = new Set<(link: string) => void>();

/**
 * Hands over the link in the page's address, which then makes room for the plain one, and those that
 * `tavrosa.links.open('Tavrosa://…')` delivers as another app on a phone would.
 */
export function onIncomingLink(listener: (link: string) => void): () => void {
  listeners.add(listener);
  const { pathname, search } = globalThis.location;
  if (PATH.test(pathname)) {
    globalThis.history.replaceState(globalThis.history.state, '', '/');
    listener(`Tavrosa://${pathname.replace(PATH, '')}${search}`);
  }
  return () => listeners.delete(listener);
}

expose('links', {
  open(link: string) {
    for (const listener of listeners) listener(link);
  },
});

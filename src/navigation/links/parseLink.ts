import { config, valuesIn } from '@/core/config';

/** What a link names: the screen, and its parameters as texts. */
export interface Link {
  screenName: string | undefined;
  params: Record<string, string>;
}

// A web link is read from its host on, any other from its first "//".
const FORM = /(?:https?:\/\/[^/]+\/(?:linking\/)?|\/\/)([^/?]*)\??(.*)/i;

/** Fails on a value with a malformed escape. */
export function getScreenNameAndParams(link: string): Link {
  const [, screenName, query = ''] = FORM.exec(link) ?? [];
  const pairs = query
    .split('&')
    .map(pair => pair.split('='))
    .filter(([key]) => key)
    .map(([key, value = '']) => [key, decodeURIComponent(value)]);
  return { screenName, params: Object.fromEntries(pairs) };
}

/** Whether the link is one of the app's own: its scheme, or a club's host followed by "/linking". */
export function isAppLink(link: string): boolean {
  const prefixes = [
    'tavrosa://',
    ...valuesIn(config.LINK_HOSTS).map(host => `https://${host.toLowerCase()}/linking/`),
  ];
  return prefixes.some(prefix => link.toLowerCase().startsWith(prefix));
}

/** The address, when it is that of one of the club's pages; fails on a text that is no address. */
export function clubPage(address: string): string | undefined {
  const page = new URL(address);
  const isClubs =
    page.protocol === 'https:' && valuesIn(config.LINKED_PAGE_HOSTS).includes(page.host);
  // As it was read here, so that no other reader can find another host in it.
  return isClubs ? page.href : undefined;
}

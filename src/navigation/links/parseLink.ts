import { config } from '@/core/config';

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

const listOf = (setting: string): string[] => setting.split(',').filter(Boolean);

/** Whether the link is one of the app's own: its scheme, or a club's host followed by "/linking". */
export function isAppLink(link: string): boolean {
  const prefixes = [
    'tavrosa://',
    ...listOf(config.LINK_HOSTS).map(host => `https://${host.toLowerCase()}/linking/`),
  ];
  return prefixes.some(prefix => link.toLowerCase().startsWith(prefix));
}

/** Screens that show whatever page they are given, under the club's own header. */
const PAGE_PARAMS: Record<string, string> = {
  webViewScreen: 'uri',
  FawryPayment: 'paymentURL',
  PaymobIframeScreen: 'paymentURL',
};

/** The parameters, unless they would show a page that isn't the club's; fails on no address at all. */
export function checkedParams<P extends object>(screenName: string, params: P): P | undefined {
  const key = Object.hasOwn(PAGE_PARAMS, screenName) && PAGE_PARAMS[screenName];
  if (!key) return params;
  const address = (params as Record<string, unknown>)[key];
  if (!address) return params;
  const page = new URL(String(address));
  const isOurs = page.protocol === 'https:' && listOf(config.LINKED_PAGE_HOSTS).includes(page.host);
  // The address as it was read here, so that no other reader can find another host in it.
  return isOurs ? { ...params, [key]: page.href } : undefined;
}

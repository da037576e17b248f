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

/** Screens that show or offer whatever page they are given, in the club's name. */
const PAGE_PARAMS: Record<string, string[]> = {
  webViewScreen: ['uri'],
  FawryPayment: ['paymentURL'],
  PaymobIframeScreen: ['paymentURL'],
  adNotificationScreen: ['image', 'link'],
};

/** The parameters, unless they would show a page that isn't the club's; fails on no address at all. */
export function checkedParams(
  screenName: string,
  params: Record<string, unknown>,
): Record<string, unknown> | undefined {
  const checked = { ...params };
  const keys = Object.hasOwn(PAGE_PARAMS, screenName) ? PAGE_PARAMS[screenName] : [];
  for (const key of keys) {
    if (!params[key]) continue;
    const page = new URL(String(params[key]));
    if (page.protocol !== 'https:' || !listOf(config.LINKED_PAGE_HOSTS).includes(page.host)) {
      return undefined;
    }
    // The address as it was read here, so that no other reader can find another host in it.
    checked[key] = page.href;
  }
  return checked;
}

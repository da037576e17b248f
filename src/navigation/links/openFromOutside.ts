import { memberStore } from '@/account/member/MemberStore';
import type { ParamKind, ScreenConfig } from '@/core/area';
import { navigationStore } from '@/core/navigation';

import { configOf } from '../routeTable';
import { clubPage } from './parseLink';

type Params = Record<string, unknown>;

/** Guests sign in first, and get to the screen then. */
export function openForMember(name: string, params: Params | undefined, open: () => void): void {
  if (memberStore.isLoggedIn) {
    open();
    return;
  }
  navigationStore.setRedirectRoute(name);
  navigationStore.openRoute('login', params);
}

const IS_OF_KIND: Record<ParamKind, (value: unknown) => boolean> = {
  id: value => (typeof value === 'string' && value !== '') || typeof value === 'number',
  text: value => typeof value === 'string' && value !== '',
  flag: value => !!value && value !== 'false',
  page: value => typeof value === 'string' && value !== '',
  code: () => false,
};

const hasNeeds = ({ needs }: ScreenConfig, given: Params = {}): boolean =>
  !needs?.earlierSteps &&
  Object.entries(needs?.params ?? {}).every(([name, kind]) => IS_OF_KIND[kind](given[name]));

/**
 * `openFromOutside` for links, which anybody can write: they open nothing that speaks for the club, and
 * bring what the route table names. `extra` is the app's own.
 */
export function openFromLink(
  name: string,
  params: Params = {},
  extra: Params = {},
  open: (name: string, params?: Params) => void = navigationStore.openRoute,
): void {
  const { needs } = configOf(name, navigationStore.country) ?? {};
  if (needs?.speaksForClub) {
    if (needs.instead) openFromLink(needs.instead, {}, extra, open);
    return;
  }
  const brought: Params = {};
  for (const [key, kind] of Object.entries({ ...needs?.params, ...needs?.optional })) {
    const value = params[key];
    if (!IS_OF_KIND[kind](value)) continue;
    brought[key] = kind === 'page' ? clubPage(String(value)) : kind === 'flag' || value;
  }
  openFromOutside(name, { ...brought, ...extra }, open);
}

/**
 * Opens a screen that a link, a message or the server names. What the screen needs comes first: where
 * parameters or earlier steps are missing, another screen opens in its place or none; a guest signs in
 * and gets there then.
 */
export function openFromOutside(
  name: string,
  params?: Params,
  open: (name: string, params?: Params) => void = navigationStore.openRoute,
): void {
  const config = configOf(name, navigationStore.country);
  if (!config) return;
  if (!hasNeeds(config, params)) {
    const { instead } = config.needs ?? {};
    if (instead) openFromOutside(instead, undefined, open);
  } else if (config.needs?.member) {
    openForMember(name, params, () => open(name, params));
  } else {
    open(name, params);
  }
}

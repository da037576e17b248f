import { getUserData } from '@/account/onlineOrdering';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { isRTL } from '@/platform/direction';
import { startOrdering } from '@/platform/onlineOrdering';
import { storage } from '@/platform/storage';

import { tabHolding } from '../routeTable';
import { openForMember, openFromLink } from './openFromOutside';
import { getScreenNameAndParams } from './parseLink';

type Params = Record<string, unknown>;

let waitingLink: (() => void) | undefined;

/** A link that arrives during the start opens over the screen where the start ends. */
export function openWaitingLink(): void {
  const { isReady, rootRoute, currentRoute, isBlocked } = navigationStore;
  // "main" as the focused screen means that its tabs aren't drawn yet.
  if (!waitingLink || !isReady || rootRoute === 'splash' || currentRoute === 'main') return;
  const open = waitingLink;
  waitingLink = undefined;
  if (!isBlocked) open();
}

function onceStarted(open: () => void): void {
  waitingLink = open;
  openWaitingLink();
}

const openSports = () => navigationStore.resetToTab(TABS.CLUBS);

function openTarget(screenName: string, params: Params, extra: Params = {}): void {
  if (screenName === 'onlineOrdering') startOrdering(getUserData, isRTL ? 'ar' : 'en');
  else if (screenName === 'clubs' && navigationStore.tabs.includes(TABS.SPORTS)) {
    openForMember(TABS.SPORTS, undefined, openSports);
  } else if (['clubs', 'sports'].includes(screenName)) openSports();
  else openFromLink(screenName, params, extra, openScreen);
}

function openScreen(screenName: string, params: Params = {}): void {
  const tab = tabHolding(screenName, navigationStore.country);
  if (screenName === TABS.OFFERS) navigationStore.resetToTab(TABS.OFFERS);
  else if (tab) navigationStore.resetToTab(tab, screenName, params);
  else navigationStore.openRoute(screenName, params);
}

/** Opens what one of the app's own links names; a link that can't be read opens nothing. */
export function navigateToDeepLink(link: string): void {
  onceStarted(() => {
    try {
      const { screenName, params } = getScreenNameAndParams(link);
      if (screenName) openTarget(screenName, params);
    } catch {
      console.warn('A link could not be opened');
    }
  });
}

/** Opens what an attribution link names. */
export function navigateToDynamicLink(value: string, id?: string): void {
  onceStarted(() => {
    try {
      openTarget(value, { id }, { fromDeepLink: true });
    } catch {
      console.warn('A link could not be opened');
    }
    storage.removeItem('deepLinkObject').catch(() => {});
  });
}

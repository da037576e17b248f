import { config, valuesIn } from '@/core/config';
import { settingsStore } from '@/core/settingsStore';
import { startAttribution, type AttributionLink } from '@/platform/attribution';
import { storage } from '@/platform/storage';

import { navigateToDynamicLink } from './linkRouter';

const DELAY = 2000;

function onAttributionLink(link: AttributionLink | undefined): void {
  if (!link || link.deepLinkStatus === 'NOT_FOUND') return;
  storage
    .setItem('deepLinkObject', JSON.stringify(link))
    .catch(() => console.warn('The link was not stored'));
  const { deep_link_value: value, id } = link.data ?? {};
  if (!value) return;
  settingsStore.setDeepLink(true);
  setTimeout(() => navigateToDynamicLink(value, id), DELAY);
}

let isStarted = false;

/** Once for each run of the app: a second listener would open every link twice. */
export function listenToAttributionLinks(): void {
  if (isStarted) return;
  isStarted = true;
  startAttribution(
    {
      devKey: config.ATTRIBUTION_KEY,
      appId: config.APPLE_APP_ID,
      domains: valuesIn(config.ATTRIBUTION_DOMAINS),
    },
    onAttributionLink,
  ).catch(() => console.warn('The app runs without attribution'));
}

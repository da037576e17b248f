import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';

/** Reports a screen that was opened from the settings. */
export const logOpened = (screen: string): void =>
  Analytics.LogEventScreenViewed(
    new ScreenViewedEvent(screen, { source: ScreenNames.SETTINGS_SCREEN }),
  );

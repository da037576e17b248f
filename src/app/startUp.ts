import { loadFonts } from '@/assets/fonts';
import { CountryUserProperty, Analytics, mapUserPropertyValuesCountries } from '@/core/analytics';
import { setDateLanguage } from '@/core/dates';
import { Countries, isCountry, isLanguage, Languages } from '@/core/enums';
import { routeTable } from '@/core/services';
import { Settings } from '@/core/settings';
import { TABS } from '@/core/tabs';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { setTextLanguage } from '@/core/texts';
import { isRTL, setLayoutDirection } from '@/platform/direction';
import { inAppMessages } from '@/platform/inAppMessages';
import { deviceLanguage } from '@/platform/locale';
import { checkPermission } from '@/platform/location';
import { lockToPortrait } from '@/platform/orientation';
import { restartApp } from '@/platform/restart';
import { storage } from '@/platform/storage';

import { storeLanguage } from './place';
import { rootStore } from './rootStore';
import { installHeldTexts } from './useStaticTexts';

const { ASYNC_STORAGE_KEYS } = Settings;

export interface Place {
  language: Languages;
  country: Countries | undefined;
}

/**
 * Prepares everything that the first screen stands on, and finds out where the app is used. Nothing
 * comes back when the app restarts instead.
 */
export async function startUp(): Promise<Place | undefined> {
  Analytics.setAnalytics();
  void preloadFirstScreen();
  const fontsLoaded = step('fonts', loadFonts);
  await step('location permission', checkPermission);
  await step('stores', rootStore.hydratePersistedStores);
  // With them the first drawing shows screens rather than the splash picture.
  await step('held texts', async () => installHeldTexts());
  await step('in-app messages', async () => inAppMessages.allow());
  await step('orientation', lockToPortrait);

  const storedCountry = await read(ASYNC_STORAGE_KEYS.country);
  const country = isCountry(storedCountry) ? storedCountry : undefined;
  const storedLanguage = await read(ASYNC_STORAGE_KEYS.language);
  const language = isLanguage(storedLanguage) ? storedLanguage : firstLanguage(country);
  setTextLanguage(language);
  await step('date language', () => setDateLanguage(language));
  if (isLanguage(storedLanguage) && (await turnLayout(language))) return undefined;

  await fontsLoaded;
  Analytics.setCountryUserProperty(
    new CountryUserProperty(mapUserPropertyValuesCountries[country ?? Countries.KENYA]),
  );
  return { language, country };
}

/** A step that fails doesn't keep the app from starting. */
async function step<T>(name: string, work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (error) {
    FirebaseCrashlytics.crashLog(`start-up - ${name} failed`);
    FirebaseCrashlytics.recordError(error);
    return undefined;
  }
}

const read = (key: string) => step(`reading ${key}`, () => storage.getItem(key));

/** Its scripts come while the start still prepares the rest and asks the server. */
async function preloadFirstScreen(): Promise<void> {
  const isNewPhone = !(await read(ASYNC_STORAGE_KEYS.country));
  const screens = isNewPhone ? ['changeCountry'] : ['main', TABS.HOME];
  for (const name of screens) routeTable.current?.preload?.(name);
}

/** The phone's language, for a start without one of the person's own choice; Kenya offers no choice. */
function firstLanguage(country: Countries | undefined): Languages {
  const isArabic = deviceLanguage() === Languages.AR && country !== Countries.KENYA;
  const language = isArabic ? Languages.AR : Languages.EN;
  void step('first language', () => storeLanguage(language));
  return language;
}

/** Restarts the app when its layout runs against the language; says whether it does. */
async function turnLayout(language: Languages): Promise<boolean> {
  const runsAgainst = language === Languages.AR ? !isRTL : language === Languages.EN && isRTL;
  if (!runsAgainst) return false;
  setLayoutDirection(language === Languages.AR);
  return (await step('restart', async () => restartApp().then(() => true))) ?? false;
}

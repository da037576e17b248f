import { Languages, type Countries } from '@/core/enums';
import { writeRecords } from '@/core/persistence';
import { Settings } from '@/core/settings';
import { homeStore } from '@/home/HomeStore';
import { setLayoutDirection } from '@/platform/direction';
import { storage } from '@/platform/storage';

const { ASYNC_STORAGE_KEYS } = Settings;

/** Keeps the language for the next start, and lets go of the texts in the old one. */
export async function storeLanguage(language: Languages): Promise<void> {
  const textsGone = homeStore.resetStaticText();
  await storage.setItem(ASYNC_STORAGE_KEYS.language, language);
  await storage.removeItem(ASYNC_STORAGE_KEYS.translations);
  setLayoutDirection(language === Languages.AR);
  await textsGone;
}

/** Keeps the country for the next start, which will be in English. */
export async function storeCountry(country: Countries): Promise<void> {
  const textsGone = homeStore.resetStaticText();
  await storage.setItem(ASYNC_STORAGE_KEYS.country, country);
  await storage.setItem(ASYNC_STORAGE_KEYS.language, Languages.EN);
  await storage.removeItem(ASYNC_STORAGE_KEYS.translations);
  await textsGone;
}

/**
 * Keeps again what a sign-out has taken off the phone: whoever has signed in since wants to start in
 * the same language, and without internet too.
 */
export async function keepPlace(language: Languages): Promise<void> {
  writeRecords();
  if (!(await storage.getItem(ASYNC_STORAGE_KEYS.language))) {
    await storage.setItem(ASYNC_STORAGE_KEYS.language, language);
  }
}

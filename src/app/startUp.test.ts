import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { uiStore } from '@/core/uiStore';
import * as direction from '@/platform/direction';
import * as locale from '@/platform/locale';
import { restartApp } from '@/platform/restart';
import { storage } from '@/platform/storage';

import { rootStore } from './rootStore';
import { startUp } from './startUp';

jest.mock('@/platform/restart', () => ({ restartApp: jest.fn(async () => {}) }));
jest.mock('@/platform/direction', () => ({
  __esModule: true,
  isRTL: false,
  setLayoutDirection: jest.fn(),
}));
jest.mock('@/platform/location', () => ({
  checkPermission: () => Promise.reject(new Error('There is no location service')),
}));
jest.mock('@/platform/orientation', () => ({
  lockToPortrait: () => Promise.reject(new Error('The screen does not turn')),
}));

const layOut = (isRTL: boolean) => Object.assign(direction, { isRTL });

beforeEach(async () => {
  await storage.clear();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  layOut(false);
});
afterEach(() => jest.restoreAllMocks());

test.each([
  { language: 'en', isRTL: true, turnsTo: false },
  { language: 'ar', isRTL: false, turnsTo: true },
  { language: 'en', isRTL: false, turnsTo: undefined },
  { language: 'ar', isRTL: true, turnsTo: undefined },
  { language: 'en_ken', isRTL: true, turnsTo: undefined },
])('$language in a layout with isRTL $isRTL', async ({ language, isRTL, turnsTo }) => {
  layOut(isRTL);
  await storage.setItem('languageCode', language);
  const place = await startUp();
  if (turnsTo === undefined) {
    expect(place).toMatchObject({ language });
    expect(restartApp).not.toHaveBeenCalled();
  } else {
    expect(place).toBeUndefined();
    expect(direction.setLayoutDirection).toHaveBeenCalledWith(turnsTo);
    expect(restartApp).toHaveBeenCalledTimes(1);
  }
});

test('what is stored under unknown values counts as absent', async () => {
  await storage.setItem('languageCode', 'AR');
  await storage.setItem('country', 'eg');
  expect(await startUp()).toEqual({ language: 'en', country: undefined });
  expect(await storage.getItem('languageCode')).toBe('en');
  expect(restartApp).not.toHaveBeenCalled();
});

test.each([
  ['EG', 'ar'],
  ['KE', 'en'],
])('in %s, an Arabic phone without a chosen language starts in %s', async (country, language) => {
  jest.spyOn(locale, 'deviceLanguage').mockReturnValue('ar');
  await storage.setItem('country', country);
  expect(await startUp()).toEqual({ language, country });
});

test.each([
  ['keeps the member signed in, though the last sign-out has emptied it', 'EG', 'token'],
  ['knows no member when it is fresh, though its key store outlives a deleted app', '', null],
])('a phone %s', async (_name, country, kept) => {
  await storage.multiSet([
    ['country', country],
    ['accessToken', 'token'],
  ]);
  await startUp();
  expect(await storage.getItem('accessToken')).toBe(kept);
});

test('the app starts without any storage', async () => {
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('Storage is gone'));
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Storage is gone'));
  expect(await startUp()).toEqual({ language: 'en', country: undefined });
  expect(rootStore.hydrationState).toBe(LoadingState.SUCCESS);
});

test('one broken record leaves the others alone', async () => {
  await storage.setItem('settings', '{"minimumVersion":');
  await storage.setItem('memberStore', 'null');
  const texts = [null, { textKey: 'YEARS', value: 5 }, { value: 'Lost' }];
  await storage.setItem('home', JSON.stringify({ StaticText: texts }));
  await storage.setItem('UI', JSON.stringify({ mode: 1, unknown: 2 }));
  await storage.setItem('country', 'MU');
  expect(await startUp()).toMatchObject({ country: 'MU' });
  expect(uiStore.mode).toBe(1);
  expect(uiStore.isFirstTime).toBe(true);
  expect(translate('YEARS')).toBe('5');
  expect(rootStore.hydrationState).toBe(LoadingState.SUCCESS);
});

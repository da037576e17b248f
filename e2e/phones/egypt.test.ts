import { readdirSync } from 'node:fs';
import path from 'node:path';
import { inspect } from 'node:util';

import { fireEvent } from '@testing-library/react-native/pure';
import { OrientationLock } from 'expo-screen-orientation';
import { Platform } from 'react-native';

import { authStore } from '@/account/signIn/AuthStore';
import { navigationStore } from '@/core/navigation';
import { eTicketingStore } from '@/eticketing/ETicketingStore';
import { storage } from '@/platform/storage';
import { tripReserve } from '@/trips/TripReserve';
import { PASSWORD } from '~backend/people';

import { calm, goBack, phone, press, see, testInEnglish, until } from './app';
import { testRoutes } from './routes';

const SOURCES = path.join(__dirname, '../../src');
const LOCKED_TO = {
  landscape: `the screen is locked to ${OrientationLock.LANDSCAPE}`,
  portrait: `the screen is locked to ${OrientationLock.PORTRAIT_UP}`,
};
const OTHER = Platform.OS === 'android' ? 'ios' : 'android';

async function loadModules(): Promise<object[]> {
  const leftOut = new RegExp(`\\.(test|web|d|${OTHER})\\.|/testing\\.`);
  const files = (readdirSync(SOURCES, { recursive: true }) as string[]).filter(
    file => /\.tsx?$/.test(file) && !leftOut.test(file),
  );
  return Promise.all(files.map(file => import(path.join(SOURCES, file)) as Promise<object>));
}

/** The stores that the modules export, and those that others only bring together. */
async function loadStores(): Promise<[name: string, store: object][]> {
  const { isObservableObject } = await import('mobx');
  const exported = (await loadModules()).flatMap(module => Object.entries(module));
  const parts = exported
    .filter(([, value]) => !isObservableObject(value))
    .flatMap(([name, value]) =>
      Object.entries(value ?? {}).map(([part, store]) => [`${name}.${part}`, store] as const),
    );
  // Ports lead to some of them too, so a store's own name comes last and holds.
  const names = new Map(
    [...parts, ...exported]
      .filter(([, value]) => isObservableObject(value))
      .map(([name, store]) => [store as object, name]),
  );
  return [...names].map(([store, name]) => [name, store]);
}

/** The stores that hold something of the person, and the records on the phone that do. */
async function storesWith(trace: RegExp): Promise<string[]> {
  const stores = (await loadStores()).map(([name, store]) => [
    name,
    inspect(store, { depth: 12, getters: true }),
  ]);
  const kept = await storage.multiGet(await storage.getAllKeys());
  return [...stores, ...kept].filter(([, text]) => trace.test(text ?? '')).map(([name]) => name!);
}

/** What the stores hold, by their fields. */
async function holdings(): Promise<Map<string, string>> {
  const { toJS } = await import('mobx');
  return new Map(
    (await loadStores()).flatMap(([name, store]) =>
      Object.entries(store).map(([field, value]): [string, string] => [
        `${name}.${field}`,
        // Actions carry the number of their store.
        inspect(toJS(value), { depth: 6 }).replace(/@\d+/g, ''),
      ]),
    ),
  );
}

/** Begins the names of the fields that may outlast a sign-out. */
const STAYING = [
  // What the club tells everybody.
  'academyStore.academies',
  'articleStore',
  'branchStore',
  'customScreens',
  'customerServiceStore',
  'homeStore',
  'restaurantStore',
  'settingsStore',
  'tripReserve.camps',
  'tripReserve.catalogue',
  'tripReserve.form.catalogue',
  'velkoraAboutStore',
  'velkoraFeaturedStore',
  'wifiPackages',
  // What the phone and the running app know of themselves.
  'chat',
  'memberStore.localLanguage',
  'memberStore.signOuts',
  'navigationStore',
  'notificationBannerStore',
  'notificationStore.anonymousUserNotificationsList',
  'notificationStore.notification',
  'rootStore',
  'surveyStore.hasRespondedToCurrentSurvey',
  'surveyStore.isLoadingSurvey',
  'surveyStore.record',
  'surveyStore.restored',
  'uiStore',
  // Nobody is nothing at first, and later undefined; these parts hold the member too.
  'memberStore.user',
  'memberStore.addresses',
  'memberStore.services',
  'memberStore.shop',
  // An offer that isn't there expires at the moment when the app starts.
  'velkoraOffersStore.selectedVelkoraUserOffer',
];

/** The other fields that no longer hold what they do on a phone that has just got the app. */
async function changedFields(): Promise<string[]> {
  let first = new Map<string, string>();
  await jest.isolateModulesAsync(async () => {
    first = await holdings();
  });
  return [...(await holdings())]
    .filter(([field, text]) => text !== first.get(field))
    .map(([field]) => field)
    .filter(field => !STAYING.some(start => field.startsWith(start)));
}

testRoutes({ member: '1001_1' });

test('the home’s icons are asked for once, however often they are drawn', () => {
  const asked = phone.backend.desk.requests
    .filter(({ path }) => path.startsWith('/icons/'))
    .map(({ method, path }) => `${method} ${path}`);
  expect(asked.length).toBeGreaterThan(20);
  expect(asked).toEqual([...new Set(asked)]);
});

test('whoever refuses notifications on Android is asked once', () => {
  const questions = phone.told.filter(told => told === 'may the app notify?');
  if (Platform.OS === 'android') expect(questions).toHaveLength(1);
});

testInEnglish('a page that opens above a film in full screen stands upright', async () => {
  if (Platform.OS === 'ios') return;
  navigationStore.openRoute('imageView', { img: [[{ imageURL: '/a.webp', videoURL: '/a.mp4' }]] });
  await press('Play');
  await press('Enlarge the video');
  await until('film on its side', () => phone.told.at(-1) === LOCKED_TO.landscape);
  navigationStore.openRoute('Settings');
  await until('upright page', () => phone.told.at(-1) === LOCKED_TO.portrait);
});

testInEnglish(
  'going back from the second step of a booking keeps what the first one holds',
  async () => {
    navigationStore.openRoute('ETicketingDailyTicketsScreen');
    await press('One ticket more');
    await press('Continue');
    await see('Add a visitor for each of your tickets.');
    await goBack();
    // On Fridays and Saturdays a ticket costs more.
    await see(/^(4 units or 300|6 units or 440) EGP$/);
  },
);

testInEnglish.each([
  ['travelMain', /^Siwa Oasis/],
  ['campusMain', /^Desert sports camp/],
] as const)(
  'going back from the first step of a booking in %s leads to its list',
  async (list, title) => {
    navigationStore.resetTo('main');
    navigationStore.openRoute(list);
    await fireEvent.press(await see(title));
    await press('Book');
    await press('Continue');
    await goBack();
    await see('Details');
    expect(navigationStore.currentRoute).toBe(list);
  },
);

testInEnglish('nobody goes back to a booking that has been sent', async () => {
  navigationStore.resetTo('main');
  navigationStore.openRoute('paymentMessageScreen');
  await see('Thank you!');
  await goBack();
  await until('trips', () => navigationStore.currentRoute === 'travelMain');
});

testInEnglish('whoever leaves a payment page sees what has been paid', async () => {
  navigationStore.resetTo('main');
  eTicketingStore.checkout.PaymentData = `${phone.backend.url}/pages/payment/1`;
  navigationStore.openAnother('ETicketingPayWithFawry', {});
  await until('payment page', () => navigationStore.currentRoute === 'ETicketingPayWithFawry');
  await goBack();
  await until('requests', () => navigationStore.currentRoute === 'ETicketingReservationsScreen');
  await see('Not paid yet');
});

testInEnglish('whoever refuses the camera reads why no code can be scanned', async () => {
  phone.refusesCamera = true;
  navigationStore.openRoute('qrScanning');
  await see(/can’t use the camera/);
});

test('nothing of a member stays for the next one, in no store and not on the phone', async () => {
  const ofKarim = /Mansour|منصور|\b1001_/;
  expect((await storesWith(ofKarim)).length).toBeGreaterThan(5);
  // The home and its questions to the server are still on their way.
  navigationStore.resetTo('main');
  await authStore.login({ membershipId: '1004_1', password: PASSWORD });
  await calm();
  expect(await storesWith(ofKarim)).toEqual([]);

  const ofNadia = /Nadia|\b1004_/;
  expect((await storesWith(ofNadia)).length).toBeGreaterThan(1);
  // To open the screens fills in no form.
  tripReserve.campForm.setEmeregencyPhone('01001234567');
  navigationStore.resetTo('main');
  await authStore.logout();
  await calm();
  expect(await storesWith(ofNadia)).toEqual([]);
  // `forgetAtSignOut(store)` puts a store's first values back.
  expect(await changedFields()).toEqual([]);
});

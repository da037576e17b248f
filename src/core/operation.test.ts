import { makeAutoObservable } from 'mobx';

import { notificationBannerStore } from './banner';
import { LoadingState } from './enums';
import { forgetAtSignOut } from './forgetAtSignOut';
import { dropAnswers, load } from './operation';
import { memberSession, signedOut } from './session';

class Filters {
  month = '';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  reset(): void {
    this.month = '';
  }
}

class TripStore {
  readonly filters = new Filters();
  trip: string | undefined = undefined;
  tripState = LoadingState.IDLE;
  isSaving = false;
  theme = 'dark';
  rows: string[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getTrip(answer: Promise<string>): Promise<void> {
    return load(
      this,
      'tripState',
      () => answer,
      trip => (this.trip = trip),
    );
  }
}

const later = <T>(value: T, time: number) =>
  new Promise<T>(resolve => setTimeout(() => resolve(value), time));

let store: TripStore;
beforeEach(() => {
  store = new TripStore();
  notificationBannerStore.notificationBannerQueue = [];
});

test('of two calls the newest counts, whichever answer comes first', async () => {
  const old = store.getTrip(later('Siwa', 30));
  await store.getTrip(later('Luxor', 5));
  expect(store.tripState).toBe(LoadingState.SUCCESS);
  await old;
  expect(store).toMatchObject({ trip: 'Luxor', tripState: LoadingState.SUCCESS });
});

test('an old failure neither shows nor ends the loading of the new call', async () => {
  const old = store.getTrip(Promise.reject(new Error('Too late')));
  const wanted = store.getTrip(later('Luxor', 20));
  await old;
  expect(store.tripState).toBe(LoadingState.LOADING);
  await wanted;
  expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
});

test('a failure is told in the server’s words, else in the general ones', async () => {
  await store.getTrip(Promise.reject({ response: { data: { message: 'Sold out' } } }));
  await store.getTrip(Promise.reject(new Error('No connection')));
  expect(store.tripState).toBe(LoadingState.ERROR);
  const texts = notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
  expect(texts).toEqual(['Sold out', 'ERROR']);
});

test('answers that are no longer wanted are dropped', async () => {
  const loading = store.getTrip(later('Siwa', 5));
  dropAnswers(store, 'tripState');
  await loading;
  expect(store).toMatchObject({ trip: undefined, tripState: LoadingState.IDLE });
});

test('after a sign-out a store is as at the start, and what comes late stays out', async () => {
  const session = { signOuts: 0 };
  memberSession.fill(session as never);
  forgetAtSignOut(store, ['theme']);
  store.rows.push('A member’s row');
  store.theme = 'light';
  store.isSaving = true;
  const { filters } = store;
  filters.month = 'May';
  await store.getTrip(Promise.resolve('Siwa'));
  const late = store.getTrip(later('Luxor', 10));
  session.signOuts += 1;
  await signedOut.emit();
  await late;
  const { trip, tripState, isSaving, theme, rows } = store;
  expect({ trip, tripState, isSaving, theme, rows: rows.length }).toEqual({
    trip: undefined,
    tripState: LoadingState.IDLE,
    isSaving: false,
    theme: 'light',
    rows: 0,
  });
  expect(store.filters).toBe(filters);
  expect(filters.month).toBe('');
});

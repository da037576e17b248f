import { makeAutoObservable } from 'mobx';

import { HttpFailure } from './api/http';
import { notificationBannerStore, showError } from './banner';
import { LoadingState } from './enums';
import { showFailure, Unanswered } from './failure';
import { forgetAtSignOut } from './forgetAtSignOut';
import { dropAnswers, flagged, load, NOT_YET, refresh, refreshAnyway, settle } from './operation';
import { memberSession, signedOut } from './session';
import { translate } from './texts';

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

  getTrip(answer: Promise<string>, loading = load): Promise<void> {
    return loading(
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

test('whoever comes back sees what was there until there is something newer', async () => {
  await store.getTrip(later('Siwa', 1));
  const look = store.getTrip(later('Luxor', 5), refresh);
  expect(store).toMatchObject({ trip: 'Siwa', tripState: LoadingState.SUCCESS });
  await look;
  expect(store.trip).toBe('Luxor');
  await store.getTrip(Promise.reject(new Error('No connection')), refresh);
  expect(store).toMatchObject({ trip: 'Luxor', tripState: LoadingState.SUCCESS });

  const slow = store.getTrip(later('Siwa', 20), refresh);
  await store.getTrip(later('Dahab', 1));
  await slow;
  expect(store.trip).toBe('Dahab');
  const loading = store.getTrip(later('Aswan', 20));
  await store.getTrip(later('Siwa', 1), refresh);
  await loading;
  expect(store.trip).toBe('Aswan');
  expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
});

test('what is asked again takes the place of what is under way only once it is answered', async () => {
  const loading = store.getTrip(later('Siwa', 5));
  await store.getTrip(Promise.reject(new Error('No connection')), refreshAnyway);
  expect(store.tripState).toBe(LoadingState.LOADING);
  await loading;
  expect(store.trip).toBe('Siwa');

  const late = store.getTrip(later('Aswan', 20));
  const newest = store.getTrip(later('Dahab', 10), refreshAnyway);
  await store.getTrip(later('Luxor', 1), refreshAnyway);
  expect(store).toMatchObject({ trip: 'Luxor', tripState: LoadingState.SUCCESS });
  await newest;
  await late;
  expect(store.trip).toBe('Luxor');
});

test('what was told of a failure goes once the same operation has worked', async () => {
  const save = (answer: Promise<void>) =>
    flagged(store, 'isSaving', () => answer).catch(showFailure);
  await save(Promise.reject(new Error('No connection')));
  showError('Sold out');
  await save(Promise.resolve());
  const told = notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
  expect(told).toEqual(['Sold out']);
});

test('what an operation says of its failure in words of its own goes too, and with no older call', async () => {
  const pay = (answer: Promise<unknown>, text = '') =>
    load(
      store,
      'isSaving',
      () => answer,
      () => {},
      () => showError(text),
    );
  const told = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
  const older = pay(later('Paid', 20));
  await pay(Promise.reject(new Error('Refused')), 'The code is wrong');
  await older;
  expect(told()).toEqual(['The code is wrong']);
  await pay(Promise.resolve());
  expect(told()).toEqual([]);
});

test('a failure is told in the server’s words, else in the general ones', async () => {
  await store.getTrip(Promise.reject({ response: { data: { message: 'Sold out' } } }));
  expect(notificationBannerStore.currentBanner?.text).toBe('Sold out');
  await store.getTrip(Promise.reject(new Error('No connection')));
  expect(store.tripState).toBe(LoadingState.ERROR);
  const texts = notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
  expect(texts).toEqual(['ERROR']);
});

test('a list without an answer is empty, and one that came as something else keeps what was there', async () => {
  const keep = (answer: unknown) =>
    load(
      store,
      'tripState',
      async () => answer,
      rows => Object.assign(store, { trip: 'Luxor', rows }),
    );
  await keep(['Siwa']);
  await keep({ message: 'Busy' });
  expect(store).toMatchObject({ trip: 'Luxor', rows: ['Siwa'], tripState: LoadingState.ERROR });
  await keep(undefined);
  expect(store).toMatchObject({ rows: [], tripState: LoadingState.SUCCESS });
  expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
});

const LOST = new HttpFailure('Network Error');
const refusal = (status: number, code = '') =>
  new HttpFailure('Refused', undefined, {
    status,
    headers: {},
    config: { headers: {} },
    data: { code },
  });

const BOOKED = refusal(409);

// For each press the hour chosen, and what comes of the look before it, of the request and of the look after it.
test.each<[string, [hour: number, before: unknown, sent: unknown, after?: unknown][], unknown[]]>([
  ['done, though its answer got lost', [[8, undefined, LOST, 'booked']], ['booked']],
  [
    'never arrived, then sent anew',
    [
      [8, undefined, LOST, undefined],
      [8, undefined, 'sent'],
    ],
    [LOST, 'sent'],
  ],
  [
    'nobody knows, and the next press looks first',
    [
      [8, undefined, LOST, LOST],
      [8, 'booked', 'never sent'],
    ],
    ['?', 'booked'],
  ],
  [
    'nobody knows, and it isn’t sent again before somebody does',
    [
      [8, undefined, LOST, LOST],
      [8, LOST, 'never sent'],
      [8, refusal(500), 'sent'],
    ],
    ['?', '?', 'sent'],
  ],
  [
    'nobody knows, and another hour is not taken for the first',
    [
      [8, undefined, LOST, LOST],
      [10, 'booked', BOOKED, 'booked'],
      [10, LOST, BOOKED, 'booked'],
    ],
    ['?', BOOKED, BOOKED],
  ],
  [
    'nobody knows, and then refused for another hour because the phone has sent it twice',
    [
      [8, undefined, LOST, LOST],
      [10, undefined, BOOKED, 'booked'],
    ],
    ['?', 'booked'],
  ],
  ['refused because the phone has sent it twice', [[8, undefined, BOOKED, 'booked']], ['booked']],
  ['refused because somebody else was faster', [[8, 'booked', BOOKED, 'booked']], [BOOKED]],
  ['refused like any other', [[8, undefined, BOOKED, undefined]], [BOOKED]],
  ['refused while nobody can look', [[8, LOST, BOOKED, LOST]], [BOOKED]],
  ['given up by a gateway', [[8, undefined, refusal(504), 'booked']], ['booked']],
  ['sent, though nobody says what was before', [[8, LOST, 'sent']], ['sent']],
])('a booking that is %s', async (name, presses, outcomes) => {
  const seen: unknown[] = [];
  for (const [hour, ...answers] of presses) {
    const next = async () => {
      const value = answers.shift();
      if (value instanceof Error) throw value;
      return value as string | undefined;
    };
    const outcome = settle([name, hour], next, next);
    seen.push(await outcome.catch(failure => (failure instanceof Unanswered ? '?' : failure)));
  }
  expect(seen).toEqual(outcomes);
});

test('a press waits some seconds for the question whether it is needed, and not at all where the page knows', async () => {
  jest.useFakeTimers();
  try {
    const silence = jest.fn(() => new Promise<undefined>(() => {}));
    const sent = settle(['book'], async () => 'sent', silence);
    await jest.advanceTimersByTimeAsync(3000);
    await expect(sent).resolves.toBe('sent');
    await expect(settle(['book'], async () => 'sent', silence, NOT_YET)).resolves.toBe('sent');
    expect(silence).toHaveBeenCalledTimes(1);
  } finally {
    jest.useRealTimers();
  }
});

test.each([
  [422, 'refused'],
  [500, 'done'],
])('on a slow line a %s ends as %s', async (status, outcome) => {
  jest.useFakeTimers();
  try {
    const failure = new HttpFailure('', undefined, { status } as never);
    const pay = async () => Promise.reject(failure);
    const end = settle(['pay'], pay, () => later('done', 20_000), NOT_YET).catch(() => 'refused');
    await jest.advanceTimersByTimeAsync(20_000);
    await expect(end).resolves.toBe(outcome);
  } finally {
    jest.useRealTimers();
  }
});

test('without a way to look, the member reads that nobody knows, until the next try works', async () => {
  const ask = (answer: Promise<unknown>) =>
    load(
      store,
      'tripState',
      () => settle(['callBack'], () => answer),
      () => {},
    );
  await ask(Promise.reject(LOST));
  expect(notificationBannerStore.notificationBannerQueue[0].text).toBe(translate('ANSWER_LOST'));
  await ask(Promise.resolve());
  expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
});

test('what was sent without any connection has reached nobody', async () => {
  const send = () => settle(['wave'], () => Promise.reject(LOST));
  const isOnline = jest.spyOn(globalThis.navigator, 'onLine', 'get');
  isOnline.mockReturnValue(false);
  await expect(send()).rejects.not.toBeInstanceOf(Unanswered);
  isOnline.mockReturnValue(true);
  await expect(send()).rejects.toBeInstanceOf(Unanswered);
  // What may have arrived before stays in doubt.
  isOnline.mockReturnValue(false);
  await expect(send()).rejects.toBeInstanceOf(Unanswered);
  isOnline.mockRestore();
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

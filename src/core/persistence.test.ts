import { makeAutoObservable } from 'mobx';

import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

import { clearDeviceStorage, PersistedRecord } from './persistence';

class Shelf {
  books: { title: string }[] = [];
  reader: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this);
  }
}

const stored = async (): Promise<unknown> => JSON.parse((await storage.getItem('shelf')) ?? 'null');
const record = (shelf: Shelf) => new PersistedRecord('shelf', shelf, ['books', 'reader']);

beforeEach(() => storage.clear());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('start values do not overwrite the record, changes inside lists do', async () => {
  const text = '{"books":[{"title":"A"}],"reader":"Mona"}';
  await storage.setItem('shelf', text);
  const shelf = new Shelf();
  const restored = record(shelf);
  shelf.reader = 'nobody';
  expect(await storage.getItem('shelf')).toBe(text);

  await restored.restore();
  expect(shelf).toMatchObject({ books: [{ title: 'A' }], reader: 'Mona' });
  shelf.books[0].title = 'B';
  shelf.books.push({ title: 'C' });
  expect(await stored()).toEqual({ books: [{ title: 'B' }, { title: 'C' }], reader: 'Mona' });
});

test('a list that is only replaced as a whole is written when its contents change', async () => {
  const shelf = makeAutoObservable({ books: [] as string[] }, {}, { deep: false });
  await new PersistedRecord('shelf', shelf, ['books']).restore();
  shelf.books = ['A'];
  expect(await stored()).toEqual({ books: ['A'] });
  const write = jest.spyOn(storage, 'setItem');
  shelf.books = ['A'];
  expect(write).not.toHaveBeenCalled();
});

test.each(['7', '"text"', 'null', 'true', '[1]', '{"books"', '{"books":null}'])(
  '%s is no record',
  async text => {
    await storage.setItem('shelf', text);
    jest.spyOn(console, 'warn').mockImplementation();
    const shelf = new Shelf();
    await record(shelf).restore();
    expect(shelf).toMatchObject({ books: [], reader: undefined });
  },
);

describe('emptying a field', () => {
  test('ends when storage has it so', async () => {
    const shelf = new Shelf();
    const kept = record(shelf);
    await kept.restore();
    shelf.books = [{ title: 'A' }];
    await kept.clearStoreObservable('books', []);
    expect(await stored()).toEqual({ books: [] });
  });

  test('ends after five seconds when storage never confirms', async () => {
    jest.useFakeTimers();
    jest.spyOn(storage, 'setItem').mockResolvedValue(undefined);
    const ended = jest.fn();
    void record(new Shelf()).clearStoreObservable('books', []).then(ended);
    await jest.advanceTimersByTimeAsync(4900);
    expect(ended).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(200);
    expect(ended).toHaveBeenCalled();
    expect(jest.getTimerCount()).toBe(0);
  });

  test('leaves alone what the store has loaded meanwhile', async () => {
    const shelf = new Shelf();
    jest.spyOn(storage, 'getItem').mockImplementation(async () => {
      shelf.books = [{ title: 'new' }];
      return null;
    });
    await record(shelf).clearStoreObservable('books', []);
    expect(shelf.books).toEqual([{ title: 'new' }]);
  });
});

test('clearing the phone wins over a write under way and takes the tokens', async () => {
  const shelf = new Shelf();
  await record(shelf).restore();
  const write = storage.setItem.bind(storage);
  jest.spyOn(storage, 'setItem').mockImplementationOnce(async (key, value) => {
    await new Promise(resolve => setTimeout(resolve, 30));
    await write(key, value);
  });
  await storage.setItem('country', 'EG');
  await secureStorage.setItem('accessToken', 'token');
  shelf.reader = 'Mona';
  await clearDeviceStorage(['country']);
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(await storage.getAllKeys()).toEqual(['country']);
});

import { PaginatedEntity } from './PaginatedEntity';

const numbers = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from) }, (_, index) => from + index);

/** A server that holds the numbers below `total`. */
const pagesOf = (total: number) =>
  jest.fn(async (size: number, page: number) =>
    numbers((page - 1) * size, Math.min(total, page * size)),
  );

test.each([
  // [items on the server, first page, later pages, calls of the loader (size, page)]
  [
    'a first page twice as large',
    45,
    20,
    10,
    [
      [20, 1],
      [10, 3],
      [10, 4],
      [10, 5],
    ],
  ],
  [
    'a first page that ends within a later one',
    45,
    20,
    15,
    [
      [20, 1],
      [15, 2],
      [15, 3],
      [15, 4],
    ],
  ],
  [
    'pages of one size',
    25,
    10,
    10,
    [
      [10, 1],
      [10, 2],
      [10, 3],
    ],
  ],
  ['a first page that holds all', 7, 20, 10, [[20, 1]]],
  [
    'a last page that is full',
    20,
    10,
    10,
    [
      [10, 1],
      [10, 2],
      [10, 3],
    ],
  ],
])('%s: every item comes once', async (_case, total, initialPageSize, pageSize, calls) => {
  const fetchData = pagesOf(total);
  const list = new PaginatedEntity({ fetchData, initialPageSize, pageSize });
  await list.initialLoad();
  while (list.canLoadMore) await list.loadMore();
  await list.loadMore();
  expect(list.data).toEqual(numbers(0, total));
  expect(fetchData.mock.calls.map(([size, page]) => [size, page])).toEqual(calls);
});

test('a refresh that fails keeps the list and its place in it', async () => {
  const fetchData = pagesOf(60);
  const list = new PaginatedEntity({ fetchData, initialPageSize: 10 });
  await list.initialLoad();
  await list.loadMore();
  fetchData.mockRejectedValueOnce(new Error('No connection'));
  await expect(list.refresh()).rejects.toThrow('No connection');
  expect(list).toMatchObject({ pageNumber: 2, isRefreshing: false, canLoadMore: true });
  await list.loadMore();
  expect(list.data).toEqual(numbers(0, 30));
});

test('a page that arrives after the list was begun anew is dropped', async () => {
  const list = new PaginatedEntity({
    fetchData: async (size, page, filter: string) => {
      if (page === 2) await new Promise(resolve => setTimeout(resolve, 20));
      return Array<string>(size).fill(`${filter}${page}`);
    },
    initialPageSize: 2,
    pageSize: 2,
    initialOptions: 'a',
  });
  await list.initialLoad();
  await Promise.all([list.loadMore(), list.loadMore(), list.setOptions('b')]);
  expect(list.data).toEqual(['b1', 'b1']);
  expect(list.pageNumber).toBe(1);
});

test('a list that shrinks while a later page is on its way gets no gap', async () => {
  const fetchData = pagesOf(60);
  const list = new PaginatedEntity({ fetchData, initialPageSize: 10 });
  await list.initialLoad();
  await list.loadMore();
  await list.loadMore();

  const answers: (() => void)[] = [];
  fetchData.mockImplementation(async (size, page) => {
    await new Promise<void>(resolve => answers.push(resolve));
    return numbers((page - 1) * size, page * size);
  });
  const refreshes = [list.refresh(), list.refresh()];
  answers[0]();
  await refreshes[0];
  const more = list.loadMore();
  answers[1]();
  await refreshes[1];
  answers[2]?.();
  await more;
  expect(list.data).toEqual(numbers(0, list.data?.length ?? 0));
});

test('what arrives at the head between two pages leaves no item twice', async () => {
  const all = numbers(0, 25).map(id => ({ id }));
  const list = new PaginatedEntity({
    fetchData: async (size, page) => all.slice((page - 1) * size, page * size),
    initialPageSize: 10,
    keyOf: ({ id }: { id: number }) => id,
  });
  await list.initialLoad();
  all.unshift({ id: -1 });
  await list.loadMore();
  await list.loadMore();
  expect(list.data?.map(({ id }) => id)).toEqual(numbers(0, 25));
});

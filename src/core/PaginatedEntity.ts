import { makeAutoObservable } from 'mobx';

import { listOf } from './keptAnswers';
import { flagged } from './operation';

type FetchPage<T, O> = (size: number, page: number, options: O) => Promise<T[]>;

interface PaginatedEntityOptions<T, O> {
  fetchData: FetchPage<T, O>;
  initialPageSize?: number;
  pageSize?: number;
  /** What the list shows until the first load. */
  dataObservable?: T[];
  /** For lists that grow at their head, where the next page begins with items that are held already. */
  keyOf?: (item: T) => unknown;
  /** Handed to every call of `fetchData`, such as filters. */
  initialOptions?: O;
}

/**
 * A list that the server delivers page by page. The first page may be larger than the others: the list
 * then fetches the rest of its last page, so that the pages after it fit on.
 */
export class PaginatedEntity<T, O = undefined> {
  data: T[] | undefined;
  isLoading = false;
  isLoadingMore = false;
  isRefreshing = false;
  /** The last page held, counted in pages of `pageSize`. */
  pageNumber = 1;
  readonly initialPageSize: number;
  readonly pageSize: number;
  options: O;

  private readonly fetchData: FetchPage<T, O>;
  private readonly keyOf: (item: T) => unknown;
  private wasLastPageFull = false;
  private firstPagesAsked = 0;

  constructor({
    fetchData,
    initialPageSize,
    pageSize,
    dataObservable,
    keyOf = item => item,
    initialOptions,
  }: PaginatedEntityOptions<T, O>) {
    this.fetchData = fetchData;
    this.keyOf = keyOf;
    this.initialPageSize = initialPageSize || 20;
    this.pageSize = pageSize || 10;
    this.data = dataObservable;
    this.options = initialOptions as O;
    makeAutoObservable<this, 'fetchData' | 'keyOf'>(
      this,
      { fetchData: false, keyOf: false },
      { autoBind: true },
    );
  }

  /** Empties the list; pages that are still under way are dropped. */
  reset(): void {
    this.firstPagesAsked += 1;
    this.data = undefined;
    this.pageNumber = 1;
    this.wasLastPageFull = false;
  }

  get canLoadMore(): boolean {
    return this.wasLastPageFull && !this.isLoading && !this.isLoadingMore && !this.isRefreshing;
  }

  async initialLoad(): Promise<void> {
    await flagged(this, 'isLoading', () => this.loadFirstPage());
    await this.changePageSize(this.pageSize, this.initialPageSize);
  }

  async refresh(): Promise<void> {
    await flagged(this, 'isRefreshing', () => this.loadFirstPage());
    await this.changePageSize(this.pageSize, this.initialPageSize);
  }

  async setOptions(options: O): Promise<void> {
    this.options = options;
    await this.refresh();
  }

  async loadMore(): Promise<void> {
    if (!this.canLoadMore) return;
    await flagged(this, 'isLoadingMore', () =>
      this.load(this.pageSize, this.pageNumber + 1, this.data?.length),
    );
  }

  /** Counts the loaded items in pages of the new size, and completes the last of them. */
  async changePageSize(size: number, from = this.pageSize): Promise<void> {
    if (!this.canLoadMore || size === from) return;
    const count = this.data?.length ?? 0;
    const fullPages = Math.floor(count / size);
    if (count % size === 0) {
      this.pageNumber = fullPages;
      return;
    }
    await flagged(this, 'isLoadingMore', () => this.load(size, fullPages + 1, fullPages * size));
  }

  private async loadFirstPage(): Promise<void> {
    this.firstPagesAsked += 1;
    await this.load(this.initialPageSize, 1);
  }

  /**
   * Fetches a page and puts it behind the first `kept` items. A page that arrives after the list was
   * begun anew belongs to the old list, and is dropped; so is one whose place a new first page has cut off.
   */
  private async load(size: number, page: number, kept = 0): Promise<void> {
    const { firstPagesAsked } = this;
    const items = listOf(await this.fetchData(size, page, this.options));
    const held = this.data ?? [];
    if (firstPagesAsked !== this.firstPagesAsked || kept > held.length) return;
    this.wasLastPageFull = items.length > 0 && items.length % size === 0;
    const stays = held.slice(0, kept);
    const keys = new Set(stays.map(this.keyOf));
    this.data = [...stays, ...items.filter(item => !keys.has(this.keyOf(item)))];
    this.pageNumber = page;
  }
}

import { compareShallow, isObservable, reaction } from 'mobx';

import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

const CLEARING_LIMIT = 5000;
const PAUSE = 50;

/** Record writes that storage hasn't confirmed yet. */
const writes = new Set<Promise<void>>();

/** The records that write themselves at every change. */
const kept = new Set<{ write(): void }>();

/**
 * Chosen fields of a store, kept on the phone as one JSON object under the store's key. What phones hold
 * already is found under these names only: renaming one loses it.
 */
export class PersistedRecord<S extends object = object> {
  /** The record as it was found, then as it was last written. */
  private lastText: string | null = null;

  constructor(
    readonly key: string,
    readonly store: S,
    readonly fields: (keyof S & string)[],
  ) {}

  /**
   * Puts the stored values into the store, then writes the record at every change. Writing starts
   * only now, since start values would otherwise overwrite what was stored.
   */
  async restore(): Promise<void> {
    await this.read();
    if (kept.has(this)) return;
    kept.add(this);
    reaction(
      () => this.contents,
      () => {
        const { text } = this;
        if (text !== this.lastText) this.write(text);
      },
      { equals: compareShallow },
    );
  }

  /** Applies the stored record; one that can't be read or parsed counts as absent. */
  async read(): Promise<void> {
    try {
      const stored = await this.stored();
      for (const field of this.fields) {
        // Earlier versions of the app wrote null for a field without a value.
        this.store[field] = stored[field] ?? this.store[field];
      }
    } catch {
      console.warn(`"${this.key}" was not restored`);
    }
  }

  /**
   * Empties a field and waits until storage has it so, that a restart doesn't bring the old value
   * back. The wait is bounded, and ends early when the store has loaded something new meanwhile.
   */
  async clearStoreObservable<F extends keyof S & string>(field: F, empty: S[F]): Promise<void> {
    const wanted = JSON.stringify(empty);
    this.store[field] = empty;
    let limit: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;

    const confirmation = async () => {
      while (!isOver && JSON.stringify(this.store[field]) === wanted) {
        const stored = await this.stored().catch(() => ({}) as Partial<S>);
        if (JSON.stringify(stored[field]) === wanted) return;
        this.write();
        await new Promise(resolve => setTimeout(resolve, PAUSE));
      }
    };
    const deadline = new Promise<void>(resolve => {
      limit = setTimeout(resolve, CLEARING_LIMIT);
    });
    await Promise.race([confirmation(), deadline]);
    isOver = true;
    clearTimeout(limit);
  }

  private async stored(): Promise<Partial<S>> {
    const text = await storage.getItem(this.key);
    this.lastText ??= text;
    const stored: unknown = JSON.parse(text ?? 'null');
    return typeof stored === 'object' && stored !== null && !Array.isArray(stored) ? stored : {};
  }

  write(text = this.text): void {
    this.lastText = text;
    const write = storage
      .setItem(this.key, text)
      .catch(() => console.warn(`"${this.key}" was not stored`))
      .finally(() => writes.delete(write));
    writes.add(write);
  }

  /** What tells a change: a value that can't be watched inside is only ever replaced as a whole. */
  private get contents(): unknown[] {
    return this.fields
      .map(field => this.store[field])
      .map(value => (isObservable(value) ? JSON.stringify(value) : value));
  }

  private get text(): string {
    return JSON.stringify(Object.fromEntries(this.fields.map(field => [field, this.store[field]])));
  }
}

/**
 * Empties the phone of all that the app keeps on it, tokens included, but for the given keys. Records
 * that are just being written are waited for, or they would come back.
 */
export async function clearDeviceStorage(except: string[] = []): Promise<void> {
  await Promise.all(writes);
  const keys = await storage.getAllKeys();
  await Promise.all([
    storage.multiRemove(keys.filter(key => !except.includes(key))),
    secureStorage.clear(except),
  ]);
}

/** A sign-out empties the phone, though the running app still holds what the next start needs. */
export function writeRecords(): void {
  for (const record of kept) record.write();
}

import { reaction } from 'mobx';

import { storage } from '@/platform/storage';

/** Chosen fields of a store, kept on the phone as one JSON object under the store's key. */
export class PersistedRecord<S extends object = object> {
  private stopWriting: (() => void) | undefined;

  constructor(
    readonly key: string,
    readonly store: S,
    private readonly fields: (keyof S & string)[],
  ) {}

  /**
   * Puts the stored values into the store, then writes the record at every change. Writing starts
   * only now, since start values would otherwise overwrite what was stored.
   */
  async restore(): Promise<void> {
    await this.read();
    this.stopWriting ??= reaction(
      () => this.text,
      text => {
        storage.setItem(this.key, text).catch(() => console.warn(`"${this.key}" was not stored`));
      },
    );
  }

  /** Applies the stored record; one that can't be read or parsed counts as absent. */
  async read(): Promise<void> {
    try {
      const stored: unknown = JSON.parse((await storage.getItem(this.key)) ?? 'null');
      if (typeof stored !== 'object' || stored === null || Array.isArray(stored)) return;
      for (const field of this.fields) {
        if (field in stored) this.store[field] = (stored as S)[field];
      }
    } catch {
      console.warn(`"${this.key}" was not restored`);
    }
  }

  private get text(): string {
    return JSON.stringify(Object.fromEntries(this.fields.map(field => [field, this.store[field]])));
  }
}

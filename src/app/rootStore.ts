import { makeAutoObservable } from 'mobx';

import { LoadingState } from '@/core/enums';
import { settingsRecord } from '@/core/settingsStore';
import { uiRecord } from '@/core/uiStore';

import { areas } from './areas';

/** Brings back what the stores have kept on the phone. */
class RootStore {
  hydrationState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async hydratePersistedStores(): Promise<void> {
    this.hydrationState = LoadingState.LOADING;
    const records = [uiRecord, settingsRecord, ...areas.flatMap(({ records = [] }) => records)];
    // A record that can't be restored doesn't cut the others short.
    await Promise.allSettled(records.map(record => record.restore()));
    this.hydrationState = LoadingState.SUCCESS;
  }
}

export const rootStore = new RootStore();

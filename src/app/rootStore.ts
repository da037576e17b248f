import { makeAutoObservable } from 'mobx';

import { notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { settingsRecord, settingsStore } from '@/core/settingsStore';
import { uiRecord, uiStore } from '@/core/uiStore';

import { areas } from './areas';

/** The registry of the app's stores and of what they keep on the phone. */
export class RootStore {
  hydrationState = LoadingState.IDLE;
  readonly Stores: Record<string, object> = Object.assign(
    { notificationBannerStore, navigationStore, settingsStore, uiStore },
    ...areas.map(({ stores }) => stores),
  );

  constructor() {
    makeAutoObservable(this, { Stores: false }, { autoBind: true });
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

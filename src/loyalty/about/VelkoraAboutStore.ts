import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { load } from '@/core/operation';
import { PersistedRecord } from '@/core/persistence';

import { loyaltyEndpoints } from '../endpoints';
import type { VelkoraAbout } from '../velkoraTypes';

/** What the programme tells about itself; the phone keeps it for times without internet. */
class VelkoraAboutStore {
  velkoraAbout: VelkoraAbout | undefined = undefined;
  isLoadingVelkoraAbout = false;

  private readonly record = new PersistedRecord<VelkoraAboutStore>('velkora', this, [
    'velkoraAbout',
  ]);

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async getVelkoraAbout(): Promise<void> {
    if (!this.velkoraAbout) await this.record.restore();
    await load(
      this,
      'isLoadingVelkoraAbout',
      () => Connections.tavrosaAxios.httpGet<Body<VelkoraAbout>>(loyaltyEndpoints.getVelkoraAbout),
      ({ data }) => (this.velkoraAbout = data),
    );
  }
}

export const velkoraAboutStore = new VelkoraAboutStore();

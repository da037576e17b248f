import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { loyaltyEndpoints } from '../endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { showFailure } from '@/core/failure';
import { flagged } from '@/core/operation';

import type { VelkoraFeaturedItem } from '../velkoraTypes';

/** The ways to earn points; they are the same for everybody. */
export class VelkoraFeaturedStore {
  velkoraFeaturedComponentList: VelkoraFeaturedItem[] = [];
  isLoadingFeaturedComponentList = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getVelkoraFeaturedComponents(): Promise<void> {
    return flagged(this, 'isLoadingFeaturedComponentList', async () => {
      const { data } = await Connections.tavrosaAxios.httpGet<Body<VelkoraFeaturedItem[]>>(
        loyaltyEndpoints.getVelkoraFeaturedComponents,
        { params: { status: 'active', isJson: false } },
      );
      this.velkoraFeaturedComponentList = data;
    }).catch(showFailure);
  }
}

export const velkoraFeaturedStore = new VelkoraFeaturedStore();

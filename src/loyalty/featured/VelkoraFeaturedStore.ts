import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import type { Id } from '@/core/ids';
import { load } from '@/core/operation';

import { loyaltyEndpoints } from '../endpoints';
import type { VelkoraFeaturedItem } from '../velkoraTypes';

const { tavrosaAxios } = Connections;

/** The ways to earn points; they are the same for everybody. */
class VelkoraFeaturedStore {
  velkoraFeaturedComponentList: VelkoraFeaturedItem[] = [];
  isLoadingFeaturedComponentList = false;
  /** The one that is open, or was open last. */
  velkoraFeaturedComponent: VelkoraFeaturedItem | undefined = undefined;
  isLoadingFeaturedComponent = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getVelkoraFeaturedComponents(): Promise<void> {
    return load(
      this,
      'isLoadingFeaturedComponentList',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraFeaturedItem[]>>(
          loyaltyEndpoints.getVelkoraFeaturedComponents,
          { params: { status: 'active', isJson: false } },
        ),
      ({ data }) => (this.velkoraFeaturedComponentList = data),
    );
  }

  getVelkoraFeaturedComponentById(id: Id): Promise<void> {
    return load(
      this,
      'isLoadingFeaturedComponent',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraFeaturedItem>>(
          loyaltyEndpoints.getVelkoraFeaturedComponentById(id),
          { params: { isJson: false } },
        ),
      ({ data }) => (this.velkoraFeaturedComponent = data),
    );
  }
}

export const velkoraFeaturedStore = new VelkoraFeaturedStore();

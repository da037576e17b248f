import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';

/** The kinds of advertisement. */
enum AdsTypes {
  STATIC = 'static',
  EXTERNAL = 'external',
  INTERNAL = 'internal',
  SPORTS = 'sports',
}

export interface SportsAd {
  advertisementId: number;
  backgroundImageURL: string;
  externalLink?: string;
}

class AdsStore {
  SportsAds: SportsAd[] = [];
  isLoadingSportsAds = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Leaves a failure to the caller. */
  async getSportsAds(): Promise<Body<SportsAd[]>> {
    this.isLoadingSportsAds = true;
    try {
      const answer = await Connections.tavrosaAxios.httpGet<Body<SportsAd[]>>(
        Endpoints.getSportsAds,
        { params: { entityType: [AdsTypes.SPORTS] } },
      );
      this.SportsAds = answer.data;
      return answer;
    } finally {
      this.isLoadingSportsAds = false;
    }
  }
}

export const adsStore = new AdsStore();

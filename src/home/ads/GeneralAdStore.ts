import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';

export class GeneralAdStore {
  /** As the server sends it. */
  activeGeneralAd: Record<string, unknown> | undefined = undefined;
  isLoadingGeneralAd = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Leaves a failure to the caller. */
  async getActiveAd(): Promise<void> {
    this.isLoadingGeneralAd = true;
    try {
      const { data } = await Connections.tavrosaAxios.httpGet<Body<Record<string, unknown>>>(
        Endpoints.getActiveGeneralAd,
      );
      this.activeGeneralAd = data;
    } finally {
      this.isLoadingGeneralAd = false;
    }
  }
}

export const generalAdStore = new GeneralAdStore();

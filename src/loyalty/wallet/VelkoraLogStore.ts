import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { load } from '@/core/operation';

import { loyaltyEndpoints } from '../endpoints';
import type { VelkoraPointsCollectionEntry, VelkoraPointsExchangeEntry } from '../velkoraTypes';

const { tavrosaAxios } = Connections;

/** Where the member's points came from and went. */
class VelkoraLogStore {
  velkoraUserPointsCollectionLog: VelkoraPointsCollectionEntry[] = [];
  pointsCollectionLogState = LoadingState.IDLE;
  velkoraUserPointsExchangeLog: VelkoraPointsExchangeEntry[] = [];
  pointsExchangeLogState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getVelkoraUserPointsCollectionLog(): Promise<void> {
    return load(
      this,
      'pointsCollectionLogState',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraPointsCollectionEntry[]>>(
          loyaltyEndpoints.getVelkoraUserPointsCollectionLogRequest,
        ),
      ({ data }) => (this.velkoraUserPointsCollectionLog = data),
    );
  }

  getVelkoraUserPointsExchangeLog(): Promise<void> {
    return load(
      this,
      'pointsExchangeLogState',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraPointsExchangeEntry[]>>(
          loyaltyEndpoints.getVelkoraUserPointsExchangeLogRequest,
        ),
      ({ data }) => (this.velkoraUserPointsExchangeLog = data),
    );
  }
}

export const velkoraLogStore = new VelkoraLogStore();
forgetAtSignOut(velkoraLogStore);

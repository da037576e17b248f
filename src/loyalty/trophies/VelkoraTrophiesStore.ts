import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { listOf } from '@/core/keptAnswers';
import { load } from '@/core/operation';

import { loyaltyEndpoints } from '../endpoints';
import type { VelkoraTrophy } from '../velkoraTypes';

const { tavrosaAxios } = Connections;

/** What members win as the points of their lifetime grow. */
class VelkoraTrophiesStore {
  /** The one that takes most points comes first. */
  trophiesList: VelkoraTrophy[] = [];
  trophiesState = LoadingState.IDLE;
  lifetimePoints: number | undefined = undefined;
  isLoadingLifetimePoints = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The trophies wait for the points, or they would all look lost at first. */
  getTrophies(): Promise<void> {
    return load(
      this,
      'trophiesState',
      async () => {
        const [{ data }] = await Promise.all([
          tavrosaAxios.httpGet<Body<VelkoraTrophy[]>>(loyaltyEndpoints.getVelkoraTrophies),
          this.getVelkoraLifetimePoints(),
        ]);
        return data;
      },
      trophies => {
        this.trophiesList = listOf(trophies).sort((one, other) => other.points - one.points);
      },
    );
  }

  getVelkoraLifetimePoints(): Promise<void> {
    return load(
      this,
      'isLoadingLifetimePoints',
      () =>
        tavrosaAxios.httpGet<Body<{ lifetimePoints: number }>>(
          loyaltyEndpoints.getVelkoraLifetimePoints,
        ),
      ({ data }) => (this.lifetimePoints = data.lifetimePoints),
    );
  }

  isWon({ points }: VelkoraTrophy): boolean {
    return this.lifetimePoints !== undefined && this.lifetimePoints >= points;
  }
}

export const velkoraTrophiesStore = new VelkoraTrophiesStore();
forgetAtSignOut(velkoraTrophiesStore);

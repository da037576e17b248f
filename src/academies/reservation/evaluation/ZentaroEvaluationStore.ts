import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { travelService } from '@/core/api/travelClient';
import { LoadingState } from '@/core/enums';
import { errorBodyOf } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { dropAnswers, load, quietly } from '@/core/operation';

import { academiesEndpoints } from '../../endpoints';
import type { EvaluationAnswer } from './evaluationTypes';

const { tavrosaAxios } = Connections;

/** The gateway's answer; none where the service behind it broke down, which counts as nothing to show. */
async function ask<T>(path: string): Promise<T | null> {
  try {
    return (await travelService.get<T | undefined>(path)) ?? null;
  } catch (failure) {
    if (Number(errorBodyOf(failure)?.code) === 500) return null;
    throw failure;
  }
}

/** How a player does in an academy, and whether the family has seen the newest evaluation. */
export class ZentaroEvaluationStore {
  evaluationData: EvaluationAnswer | null = null;
  isLoading = LoadingState.IDLE;
  /** While another period's evaluation loads, the page stays. */
  isStateLoading = false;
  isQuarterSelected = false;
  isEvaluationDataViewed = true;
  evaluationsViewedLoading = false;

  private newestCall = 0;

  constructor() {
    makeAutoObservable<this, 'newestCall'>(this, { newestCall: false }, { autoBind: true });
  }

  getSportsEvaluations(memberId: Id, academyId: Id): Promise<void> {
    // Another player's period may still be on its way.
    dropAnswers(this, 'isStateLoading');
    return load(
      this,
      'isLoading',
      () => ask<EvaluationAnswer>(academiesEndpoints.zentaroGetEvaluations(memberId, academyId)),
      this.keepIfNewest(),
      quietly,
    );
  }

  getSportsEvaluationsById(memberId: Id, academyId: Id, evaluationId: Id): Promise<void> {
    this.isQuarterSelected = true;
    return load(
      this,
      'isStateLoading',
      () =>
        ask<EvaluationAnswer>(
          academiesEndpoints.zentaroGetEvaluationsById(memberId, academyId, evaluationId),
        ),
      this.keepIfNewest(),
      quietly,
    );
  }

  getSportsEvaluationsViewed(memberId: Id, academyId: Id): Promise<void> {
    return load(
      this,
      'evaluationsViewedLoading',
      () => ask<Body<boolean>>(academiesEndpoints.isLastEvaluationViewed(memberId, academyId)),
      answer => {
        if (answer) this.isEvaluationDataViewed = answer.data;
      },
      quietly,
    );
  }

  /** Hides the mark of a new evaluation; the service isn't told. */
  resetSportEvaluationViewedState(): void {
    this.isEvaluationDataViewed = true;
  }

  /** The same from the main API. */
  getEvaluation(memberId: Id, academyId: Id): Promise<void> {
    return load(
      this,
      'isStateLoading',
      () =>
        tavrosaAxios.httpGet<EvaluationAnswer>(
          academiesEndpoints.getEvaluation(memberId, academyId),
        ),
      this.keepIfNewest(),
      quietly,
    );
  }

  /** Several operations fill the one field: only the newest of them all may. */
  private keepIfNewest() {
    const call = ++this.newestCall;
    return (answer: EvaluationAnswer | null) => {
      if (call === this.newestCall) this.evaluationData = answer;
    };
  }
}

export const zentaroEvaluationStore = new ZentaroEvaluationStore();
forgetAtSignOut(zentaroEvaluationStore);

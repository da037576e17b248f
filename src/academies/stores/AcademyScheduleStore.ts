import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Id } from '@/core/api/endpoints/encode';
import type { Body } from '@/core/api/ExtendedAxios';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { load, quietly } from '@/core/operation';

import { academiesEndpoints } from '../endpoints';

const { tavrosaAxios } = Connections;

/** A class of an academy, with its trainings day by day. */
export interface TrainingScheduleGroup {
  group: {
    groupClass: Id;
    days: { day: string; times: { coachName: string; time: string }[] }[];
  };
  supervisor: { name: string; phoneNumber: string };
}

/** Which classes are wanted: those of one academy, branch, level and age. */
export type ScheduleKey = [academyId: Id, branchId: Id, levelId: Id, ageBracketId: Id];

/** When the classes of an academy train. */
export class AcademyScheduleStore {
  trainingsSched: TrainingScheduleGroup[] = [];
  isLoadingSchedule = false;
  academyBranches: Record<string, unknown>[] = [];
  isLoadingBranches = false;
  sports: Record<string, unknown>[] = [];
  isLoadingSports = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isLoading(): boolean {
    return this.isLoadingSchedule || this.isLoadingBranches || this.isLoadingSports;
  }

  /** `month` counts from 0. */
  getSchedule(
    academyId: Id,
    branchId: Id,
    levelId: Id,
    ageBracketId: Id,
    year: number,
    month: number,
  ): Promise<void> {
    return load(
      this,
      'isLoadingSchedule',
      () =>
        tavrosaAxios.httpGet<Body<{ trainingsSchedule: TrainingScheduleGroup[] }>>(
          academiesEndpoints.getAcademyTrainingsSchedule(
            branchId,
            academyId,
            levelId,
            ageBracketId,
          ),
          { params: { month, year } },
        ),
      ({ data }) => (this.trainingsSched = data.trainingsSchedule),
    );
  }

  getAcademyBranches(academyId: Id): Promise<void> {
    return load(
      this,
      'isLoadingBranches',
      () =>
        tavrosaAxios.httpGet<Body<Record<string, unknown>[]>>(
          academiesEndpoints.getAcademyBranches(academyId),
        ),
      ({ data }) => (this.academyBranches = data),
      quietly,
    );
  }

  getSportsByBranchId(branchId: Id): Promise<void> {
    return load(
      this,
      'isLoadingSports',
      () =>
        tavrosaAxios.httpGet<{ tvkSports: Record<string, unknown>[] }>(
          academiesEndpoints.getSportsByBranchId(branchId),
        ),
      ({ tvkSports }) => (this.sports = tvkSports),
      quietly,
    );
  }

  resetSchedule(): void {
    this.trainingsSched = [];
  }
}

export const academyScheduleStore = new AcademyScheduleStore();
forgetAtSignOut(academyScheduleStore);

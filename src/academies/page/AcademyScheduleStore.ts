import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { dropAnswers, load, quietly } from '@/core/operation';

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

/** One academy, branch, level and age. */
type Classes = [academyId: Id, branchId: Id, levelId: Id, ageBracketId: Id];

/** When the classes of an academy train. */
class AcademyScheduleStore {
  trainingsSched: TrainingScheduleGroup[] = [];
  /** The month of the schedule, and whose it is. */
  shownMonth: Date | undefined = undefined;
  private shownClasses: Classes | undefined = undefined;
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
    const classes: Classes = [academyId, branchId, levelId, ageBracketId];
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
      ({ data }) => {
        this.trainingsSched = data.trainingsSchedule;
        this.shownMonth = new Date(year, month);
        this.shownClasses = classes;
      },
    );
  }

  /** The same classes, so many months later. */
  async turnMonth(by: number): Promise<void> {
    if (!this.shownMonth || !this.shownClasses) return;
    const next = new Date(this.shownMonth.getFullYear(), this.shownMonth.getMonth() + by);
    await this.getSchedule(...this.shownClasses, next.getFullYear(), next.getMonth());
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
    dropAnswers(this, 'isLoadingSchedule');
    this.trainingsSched = [];
    this.shownMonth = undefined;
  }
}

export const academyScheduleStore = new AcademyScheduleStore();
forgetAtSignOut(academyScheduleStore);

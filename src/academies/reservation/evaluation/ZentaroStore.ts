import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { showPlainFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { flagged, load, quietly, settle } from '@/core/operation';
import { translate } from '@/core/texts';

import { academiesEndpoints } from '../../endpoints';

const { tavrosaAxios } = Connections;
const { IDLE, SUCCESS } = LoadingState;

/** What a member chooses on the way to a report. */
interface ReportSelection {
  sport: Id;
  year: Id;
  quarter: Id;
}

const FILLED = {
  zentaro: IDLE,
  relativeData: IDLE,
  sportsList: IDLE,
  yearList: IDLE,
  quarterList: IDLE,
  report: IDLE,
};

/** The skills product: the member's record, linked relatives, and the reports on their sports. */
class ZentaroStore {
  zentaro: object | null = null;
  /** The record of the member or relative who was asked for last. */
  relativeData: object | null = null;
  sportsList: object[] = [];
  yearList: object[] = [];
  quarterList: object[] = [];
  report: object | null = null;
  evaluationData: object | null = null;
  isEvaluationLoading = IDLE;
  loading = false;
  isLoading = false;
  addingMemeberLoading = false;
  /** Nothing raises it: a report that loads shows in `isLoading`. */
  viewReportLoading = false;

  private progress = { ...FILLED };

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getZentaro(): Promise<void> {
    return this.fill('zentaro', () => academiesEndpoints.zentaro(memberStore.membership_id));
  }

  /** Links a relative to the member's record. */
  async subScribe(relativeId: Id): Promise<void> {
    await flagged(this, 'addingMemeberLoading', async () => {
      const path = academiesEndpoints.zentaroRelative(memberStore.membership_id);
      await settle(['subScribe', relativeId], () =>
        tavrosaAxios.httpPost(path, { relativeId }, ONCE),
      );
      await this.getZentaro();
    }).catch(failure => showPlainFailure(failure, 'SUBSCRIBE_ERROR'));
  }

  getMemberData(memberId: Id): Promise<void> {
    return flagged(this, 'loading', async () => {
      const path = () => academiesEndpoints.zentaro(memberId);
      await this.fill('relativeData', path, 'GET_MEMBER_ERROR');
      if (this.progress.relativeData === SUCCESS) await this.getSports(memberId);
    });
  }

  getSports(memberId: Id): Promise<void> {
    const path = () => academiesEndpoints.zentaroSports(memberId);
    return this.fill('sportsList', path, 'GET_SPORTS_ERROR');
  }

  sportSelect(memberId: Id, { sport }: Pick<ReportSelection, 'sport'>): Promise<void> {
    const path = () => academiesEndpoints.years(memberId, sport);
    return this.fill('yearList', path, 'SPORTS_SELECT_ERROR');
  }

  yearSelect(memberId: Id, { sport, year }: Omit<ReportSelection, 'quarter'>): Promise<void> {
    const path = () => academiesEndpoints.quarters(memberId, sport, year);
    return this.fill('quarterList', path, 'YEARS_SELECT_ERROR');
  }

  viewReport({ sport, year, quarter }: ReportSelection, memberId: Id): Promise<void> {
    const path = () => academiesEndpoints.viewReport(memberId, sport, year, quarter);
    return flagged(this, 'isLoading', () => this.fill('report', path, 'VIEW_REPORT_ERROR'));
  }

  getEvaluation(memberId: Id, academyId: Id): Promise<void> {
    return load(
      this,
      'isEvaluationLoading',
      () => tavrosaAxios.httpGet<object>(academiesEndpoints.getEvaluation(memberId, academyId)),
      answer => (this.evaluationData = answer),
      quietly,
    );
  }

  private fill(field: keyof typeof FILLED, path: () => string, failure?: string): Promise<void> {
    return load(
      this.progress,
      field,
      () => tavrosaAxios.httpGet<Body<never>>(path()),
      ({ data }) => (this[field] = data),
      () => showError(failure && translate(failure)),
    );
  }
}

export const zentaroStore = new ZentaroStore();
forgetAtSignOut(zentaroStore);

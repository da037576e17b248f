import { makeAutoObservable } from 'mobx';

import { LoadingState } from '@/core/enums';
import { quietly } from '@/core/operation';

import { tripsEndpoints } from '../endpoints';
import { fill, type States } from '../fill';
import type { Camp, CampChoice } from './campTypes';
import { isCampFound } from './words';

/** The camps that the club offers everybody, and the lists that their forms draw on. */
export class CampCatalogue {
  allCampus: Camp[] = [];
  previousCampus: Camp[] = [];
  campusBranchList: object[] = [];
  campusSourceList: { sourceId: number }[] = [];
  campusTransactionList: object[] = [];
  campersTypes: { camperTypeId: number }[] = [];
  grades: CampChoice[] = [];
  medicalIssues: CampChoice[] = [];
  states: States = {};

  private query = '';
  private previousQuery = '';

  constructor() {
    makeAutoObservable(this);
  }

  get filteredCampus(): Camp[] {
    return this.allCampus.filter(camp => isCampFound(this.query, camp));
  }

  get filteredPreviousCampus(): Camp[] {
    return this.previousCampus.filter(camp => isCampFound(this.previousQuery, camp));
  }

  campsSearch = (query: string): void => {
    this.query = query;
  };

  previousCampsSearch = (query: string): void => {
    this.previousQuery = query;
  };

  getCampusList = () => fill(this, 'allCampus', tripsEndpoints.getCampusList);
  getPreviousCampus = () => fill(this, 'previousCampus', tripsEndpoints.getPreviousCampus);
  getCampusBranchesList = () => fill(this, 'campusBranchList', tripsEndpoints.getCampusBranches);
  getCampusTransactionType = () =>
    fill(this, 'campusTransactionList', tripsEndpoints.getCampusTransactionType, quietly);
  getCampsSourceList = () =>
    fill(this, 'campusSourceList', tripsEndpoints.getCampusSourceList, quietly);
  getCamperType = () => fill(this, 'campersTypes', tripsEndpoints.getCampersTypes, quietly);
  getGrades = () => fill(this, 'grades', tripsEndpoints.getGrades);
  getMedicalIssue = () => fill(this, 'medicalIssues', tripsEndpoints.getMedicalIssue);

  /** What a booking draws on, as far as it isn't there yet. Its fields say by themselves when they lack choices. */
  getMissingChoices = async (): Promise<void> => {
    if (!this.grades.length) void this.getGrades();
    if (!this.medicalIssues.length) void this.getMedicalIssue();
    await Promise.all([
      this.campusSourceList.length || this.getCampsSourceList(),
      this.campersTypes.length || this.getCamperType(),
    ]);
  };

  /** The club takes no booking without an entry of these lists, unless it has none. */
  get hasChoices(): boolean {
    return (['campusSourceList', 'campersTypes'] as const).every(
      list => this[list].length > 0 || this.states[list] === LoadingState.SUCCESS,
    );
  }
}

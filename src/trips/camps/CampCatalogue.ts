import { makeAutoObservable } from 'mobx';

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

  /** What the forms let their campers choose from, as far as it isn't there yet. */
  getMissingChoices = (): void => {
    if (!this.campusSourceList.length) void this.getCampsSourceList();
    if (!this.campersTypes.length) void this.getCamperType();
    if (!this.grades.length) void this.getGrades();
    if (!this.medicalIssues.length) void this.getMedicalIssue();
  };
}

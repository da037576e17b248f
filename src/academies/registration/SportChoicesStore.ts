import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';

import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { dropAnswers, load, quietly } from '@/core/operation';

import { academiesEndpoints } from '../endpoints';
import { sayText } from '../sayText';

const { tavrosaAxios } = Connections;

export interface Choice {
  id: Id;
  name: string;
}

export interface AcademyType {
  academyId: Id;
  name: string;
  /** Whether the player is registered in it already, and where. */
  registered?: boolean;
  registeredBranch?: string;
}

/** What one chooses from to register somebody: a branch, one of its sports, an academy of that sport. */
export class SportChoicesStore {
  branchesList: Choice[] = [];
  branchesState = LoadingState.IDLE;
  sportsList: Choice[] = [];
  isLoadingFormSports = LoadingState.IDLE;
  formAcadmies: AcademyType[] = [];
  isLoadingFormAcadmies = LoadingState.IDLE;
  agesList: Choice[] = [];
  isLoadingAges = false;
  /** What a responsible contact can be to the player. */
  relationShipList: Choice[] = [];
  isLoadingRelationshipsList = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getBranches(): Promise<void> {
    const { sportsList, agesList } = this;
    return load(
      this,
      'branchesState',
      () =>
        tavrosaAxios.httpGet<Body<Choice[]>>(academiesEndpoints.getSRSbranches(), {
          params: { status: 'active' },
        }),
      ({ data }) => {
        this.branchesList = data;
        // A list that came meanwhile belongs to a branch that has just been chosen.
        if (this.sportsList === sportsList) this.sportsList = [];
        if (this.agesList === agesList) this.agesList = [];
      },
      sayText('SRS_DEFAULT_ERROR_TITLE'),
    );
  }

  branchSelect(branchId: Id): Promise<void> {
    dropAnswers(this, 'isLoadingFormAcadmies');
    return load(
      this,
      'isLoadingFormSports',
      () => tavrosaAxios.httpGet<Body<Choice[]>>(academiesEndpoints.getSRSbranchesSports(branchId)),
      ({ data }) => {
        this.sportsList = data;
        this.agesList = [];
        this.formAcadmies = [];
      },
      sayText('BRANCH_SELECT_ERROR'),
    );
  }

  getFormAcadmies(branchId: Id, sportGroupId: Id, memberId?: Id): Promise<void> {
    return load(
      this,
      'isLoadingFormAcadmies',
      () =>
        tavrosaAxios.httpGet<Body<AcademyType[]>>(
          academiesEndpoints.getFormAcadmies(branchId, sportGroupId, memberId),
        ),
      ({ data }) => {
        this.formAcadmies = data;
        this.agesList = [];
      },
      sayText('SPORT_SELECT_ERROR'),
    );
  }

  getAges(branchId: Id, sportId: Id, levelId: Id): Promise<void> {
    return load(
      this,
      'isLoadingAges',
      () =>
        tavrosaAxios.httpGet<Body<Choice[]>>(academiesEndpoints.ages(branchId, sportId, levelId)),
      ({ data }) => (this.agesList = data),
      quietly,
    );
  }

  getRelationships(): Promise<void> {
    return load(
      this,
      'isLoadingRelationshipsList',
      () => tavrosaAxios.httpGet<Body<Choice[]>>(academiesEndpoints.getRelationships()),
      ({ data }) => (this.relationShipList = data),
      sayText('SRS_DEFAULT_ERROR_TITLE'),
    );
  }

  resetPickersList(): void {
    this.sportsList = [];
    this.agesList = [];
  }
}

import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Analytics } from '@/core/analytics';
import { AcademySubscribedEvent } from '@/core/analytics/events';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showFailure } from '@/core/failure';
import type { Id } from '@/core/ids';
import { flagged, load, quietly, settle } from '@/core/operation';

import { academiesEndpoints } from './endpoints';
import { sayText } from './sayText';

const { tavrosaAxios } = Connections;

/** A branch, an academy, a level or an age bracket, as the server sends it. */
export type PickerEntry = Record<string, unknown>;

interface SubscriptionRequest {
  familyMemberMembershipId: string;
  branchId: Id;
  academyId: Id;
  levelId: Id;
  ageBracketId: Id;
}

/** The steps of a subscription: branch, academy, level, age bracket. */
export class AcademyPickerStore {
  modalVisibality = false;
  branchesList: PickerEntry[] = [];
  isLoadingBranches = false;
  sportsList: PickerEntry[] = [];
  isloadingBranchAcademies = false;
  levelsList: PickerEntry[] = [];
  isLoadingLevelsList = false;
  agesList: PickerEntry[] = [];
  isloadingLevels = false;
  isLoadingAges = false;
  isSubscribing = false;
  // The same choice, one list at a time.
  currentText: string | undefined = undefined;
  currentId = 'branchId';
  currentStep = 1;
  currentList: PickerEntry[] = [];
  selectedValue: unknown = undefined;

  constructor(private readonly reloadSubscriptions: () => Promise<void>) {
    makeAutoObservable<this, 'reloadSubscriptions'>(
      this,
      { reloadSubscriptions: false },
      { autoBind: true },
    );
  }

  modalState(isVisible: boolean): void {
    this.modalVisibality = isVisible;
  }

  async resetAcademy(): Promise<void> {
    this.currentText = 'branch';
    try {
      const { data } = await askBranches();
      this.selectedValue = data[0]?.id;
      this.currentList = data;
      this.currentStep = 2;
    } catch {
      console.debug('The branches did not load');
    }
  }

  changeValue(value: unknown): void {
    this.selectedValue = value;
  }

  getBranches(): Promise<void> {
    const { sportsList, levelsList, agesList } = this;
    return load(
      this,
      'isLoadingBranches',
      askBranches,
      ({ data }) => {
        this.branchesList = data;
        // Lists that came meanwhile belong to a branch that has just been chosen.
        if (this.sportsList === sportsList) this.sportsList = [];
        if (this.levelsList === levelsList) this.levelsList = [];
        if (this.agesList === agesList) this.agesList = [];
      },
      sayText('SRS_DEFAULT_ERROR_TITLE'),
    );
  }

  branchSelect(branchId: Id): Promise<void> {
    return load(
      this,
      'isloadingBranchAcademies',
      () =>
        tavrosaAxios.httpGet<Body<PickerEntry[]>>(
          academiesEndpoints.getAcademiesByBranchId(branchId),
          { params: { isActive: true } },
        ),
      ({ data }) => {
        this.sportsList = data;
        this.levelsList = [];
        this.agesList = [];
      },
      sayText('BRANCH_SELECT_ERROR'),
    );
  }

  getLevels(branchId: Id, sportId: Id): Promise<void> {
    return load(
      this,
      'isLoadingLevelsList',
      () => tavrosaAxios.httpGet<Body<PickerEntry[]>>(academiesEndpoints.levels(branchId, sportId)),
      ({ data }) => (this.levelsList = data),
      quietly,
    );
  }

  levelSelect(branchId: Id, sportId: Id, levelId: Id): Promise<void> {
    return load(
      this,
      'isloadingLevels',
      () => askAges(branchId, sportId, levelId),
      ({ data }) => (this.agesList = data),
      sayText('LEVEL_SELECT_ERROR'),
    );
  }

  /** `levelSelect` where a failure needs no words. */
  getAges(branchId: Id, sportId: Id, levelId: Id): Promise<void> {
    return load(
      this,
      'isLoadingAges',
      () => askAges(branchId, sportId, levelId),
      ({ data }) => (this.agesList = data),
      quietly,
    );
  }

  resetPickersList(): void {
    this.sportsList = [];
    this.levelsList = [];
    this.agesList = [];
  }

  async subscribeToAcademy({
    familyMemberMembershipId,
    branchId,
    academyId,
    levelId,
    ageBracketId,
  }: SubscriptionRequest): Promise<void> {
    const choice = { branchId, academyId, levelId, ageBracketId };
    await flagged(this, 'isSubscribing', async () => {
      await memberStore.whileSignedIn(
        settle(['subscribeToAcademy', familyMemberMembershipId, choice], () =>
          tavrosaAxios.httpPost(
            academiesEndpoints.subscribeAcademy,
            { familyMemberMembershipId },
            { ...ONCE, params: choice },
          ),
        ),
      );
      this.modalVisibality = false;
      await this.reloadSubscriptions();
      Analytics.logAcademySubscribedEvent(
        new AcademySubscribedEvent({
          academy_id: String(academyId),
          age_range: String(ageBracketId),
        }),
      );
    }).catch(failure => {
      this.modalVisibality = false;
      showFailure(failure);
    });
  }
}

const askBranches = () =>
  tavrosaAxios.httpGet<Body<PickerEntry[]>>(academiesEndpoints.getBranches, {
    params: { status: 'active' },
  });

const askAges = (branchId: Id, sportId: Id, levelId: Id) =>
  tavrosaAxios.httpGet<Body<PickerEntry[]>>(academiesEndpoints.ages(branchId, sportId, levelId));

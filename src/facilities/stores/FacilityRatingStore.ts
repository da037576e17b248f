import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Id } from '@/core/api/endpoints/encode';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { dropAnswers, flagged, load, quietly } from '@/core/operation';

import { facilitiesEndpoints } from '../endpoints';
import type { Facility } from './BranchStore';

const { tavrosaAxios } = Connections;

/** What a code at a door stands for: several facilities to choose from. */
export interface FacilitiesGroup {
  facilityGroup: {
    imageUrl?: string;
    title: string;
    facilityArea?: { title: string; branch?: { title: string } };
  };
  facilities: Pick<Facility, 'facilityId' | 'imageUrl' | 'name'>[];
}

export interface FacilityQuestion {
  questionId: number;
  /** "RATING", "TEXT" or "MCQ". */
  type: string;
  title: string;
  isMandatory: boolean;
  previewType: string;
  questionOptions: { questionOptionId: number; text: string }[];
}

export interface QuestionsForm {
  questionsFormId: number;
  questions: FacilityQuestion[];
}

interface EarlierAnswer<V> {
  questionId: number;
  type: string;
  value: V;
}

/** What the member answered the last time; its presence says that there was one. */
export interface FormResponse {
  ratingQuestion?: EarlierAnswer<number>;
  textQuestion?: EarlierAnswer<string>;
  /** One row for each option that was chosen. */
  mcqQuestions: { questionId: number; value: number; isMandatory?: boolean }[];
}

/** The facility that the member is about to rate. */
class FacilityRatingStore {
  selectedFacilitiesGroup: FacilitiesGroup | undefined = undefined;
  facilitiesGroupLoading = LoadingState.IDLE;
  selectedFacility: Facility | undefined = undefined;
  selectedFacilityLoading = LoadingState.IDLE;
  selectedFacilityForm: QuestionsForm | undefined = undefined;
  facilityFormLoading = LoadingState.IDLE;
  userFormResponse: FormResponse | undefined = undefined;
  userFormResponseLoading = LoadingState.IDLE;
  submitFacilityRatingLoading = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getFacilitiesGroup(groupId: Id): Promise<void> {
    this.clearRatingStore();
    return load(
      this,
      'facilitiesGroupLoading',
      () =>
        tavrosaAxios.httpGet<Body<FacilitiesGroup>>(
          facilitiesEndpoints.getFacilitiesGroup(groupId),
        ),
      ({ data }) => (this.selectedFacilitiesGroup = data),
      quietly,
    );
  }

  /** A facility that has no form leaves none here. */
  getFacilityForm(facilityId: Id): Promise<void> {
    this.clearRatingStore();
    return load(
      this,
      'facilityFormLoading',
      () =>
        tavrosaAxios.httpGet<Body<QuestionsForm>>(facilitiesEndpoints.getFacilityForm(facilityId)),
      ({ data }) => (this.selectedFacilityForm = data),
      quietly,
    );
  }

  async getFacilityById(facilityId: Id | undefined): Promise<void> {
    if (!facilityId) return;
    await load(
      this,
      'selectedFacilityLoading',
      () => tavrosaAxios.httpGet<Body<Facility>>(facilitiesEndpoints.getFacilityById(facilityId)),
      ({ data }) => (this.selectedFacility = data),
      quietly,
    );
  }

  /** Answers each caller about its own form, whatever the store holds by then. */
  async getUserFormResponse(questionsFormId: Id): Promise<FormResponse | undefined> {
    let own: FormResponse | undefined;
    await load(
      this,
      'userFormResponseLoading',
      async () => {
        const { data } = await memberStore.whileSignedIn(
          tavrosaAxios.httpGet<Body<FormResponse | undefined>>(
            facilitiesEndpoints.getUserFormResponse(questionsFormId),
          ),
        );
        own = data ?? undefined;
      },
      () => (this.userFormResponse = own),
      quietly,
    );
    return own;
  }

  /** True once the server has taken the answers; else the member has been told what went wrong. */
  submitFacilityRating(questionsResponses: object[]): Promise<boolean> {
    return flagged(this, 'submitFacilityRatingLoading', async () => {
      try {
        if (!this.selectedFacilityForm) throw new Error('No form is open');
        const { questionsFormId } = this.selectedFacilityForm;
        await memberStore.whileSignedIn(
          tavrosaAxios.httpPost(facilitiesEndpoints.submitFacilityRating(questionsFormId), {
            questionsResponses,
          }),
        );
        return true;
      } catch (failure) {
        showFailure(failure);
        return false;
      }
    });
  }

  /** What is still under way for the last facility fills nothing any more. */
  clearRatingStore(): void {
    dropAnswers(this, 'facilityFormLoading');
    dropAnswers(this, 'selectedFacilityLoading');
    dropAnswers(this, 'userFormResponseLoading');
    this.selectedFacilityForm = undefined;
    this.selectedFacility = undefined;
    this.userFormResponse = undefined;
    this.submitFacilityRatingLoading = false;
  }
}

export const facilityRatingStore = new FacilityRatingStore();
forgetAtSignOut(facilityRatingStore);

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

const { tavrosaAxios } = Connections;

interface Place {
  title?: string;
}

export interface RatedFacility {
  facilityId: number;
  name: string;
  imageUrl?: string;
  branch?: Place;
  facilityArea?: Place;
}

export interface FacilitiesGroup {
  facilityGroup: {
    imageUrl?: string;
    title: string;
    facilityArea?: Place & { branch?: Place };
  };
  facilities: Pick<RatedFacility, 'facilityId' | 'name' | 'imageUrl'>[];
}

export interface FormQuestion {
  questionId: number;
  type: string;
  title: string;
  isMandatory: boolean;
  previewType: string;
  questionOptions: { questionOptionId: number; text: string }[];
}

export interface QuestionsForm {
  questionsFormId: number;
  questions: FormQuestion[];
}

/** What the member has answered before; of the reasons, one row for each chosen option. */
export interface FormResponse {
  ratingQuestion?: { questionId: number; type: string; value: number };
  textQuestion?: { questionId: number; type: string; value: string };
  mcqQuestions?: { questionId: number; value: number; isMandatory?: boolean }[];
}

/** The facility that the member rates, and the group it was chosen from. */
export class FacilityRatingStore {
  selectedFacilitiesGroup: FacilitiesGroup | undefined = undefined;
  newIsLoading = LoadingState.IDLE;
  selectedFacilityForm: QuestionsForm | undefined = undefined;
  /** The facility that the form belongs to, or will once it has loaded. */
  ratedFacilityId: Id | undefined = undefined;
  selectedFacilityFormLoading = LoadingState.IDLE;
  selectedFacility: RatedFacility | undefined = undefined;
  selectedFacilityLoading = LoadingState.IDLE;
  userFormResponse: FormResponse | undefined = undefined;
  userFormResponseLoading = LoadingState.IDLE;
  submitFacilityRatingLoading = false;

  constructor() {
    makeAutoObservable(this, { isRated: false }, { autoBind: true });
  }

  getFacilitiesGroup(groupId: Id): Promise<void> {
    this.clearRatingStore();
    return load(
      this,
      'newIsLoading',
      () =>
        tavrosaAxios.httpGet<Body<FacilitiesGroup>>(
          facilitiesEndpoints.getFacilitiesGroup(groupId),
        ),
      ({ data }) => (this.selectedFacilitiesGroup = data),
      quietly,
    );
  }

  /** A facility without a form can't be rated. */
  getFacilityForm(facilityId: Id): Promise<void> {
    this.clearRatingStore();
    this.ratedFacilityId = facilityId;
    return load(
      this,
      'selectedFacilityFormLoading',
      () =>
        tavrosaAxios.httpGet<Body<QuestionsForm>>(facilitiesEndpoints.getFacilityForm(facilityId)),
      ({ data }) => (this.selectedFacilityForm = data),
      quietly,
    );
  }

  async getFacilityById(facilityId: Id): Promise<void> {
    if (!facilityId) return;
    await load(
      this,
      'selectedFacilityLoading',
      () =>
        tavrosaAxios.httpGet<Body<RatedFacility>>(facilitiesEndpoints.getFacilityById(facilityId)),
      ({ data }) => (this.selectedFacility = data),
      quietly,
    );
  }

  /** Leaves `userFormResponse` empty where the member has not answered the form. */
  getUserFormResponse(questionsFormId: Id): Promise<void> {
    return load(
      this,
      'userFormResponseLoading',
      () =>
        tavrosaAxios.httpGet<Body<FormResponse>>(
          facilitiesEndpoints.getUserFormResponse(questionsFormId),
        ),
      ({ data }) => (this.userFormResponse = data),
      quietly,
    );
  }

  /** Resolves once the server has the rating, else tells the failure and passes it on. */
  async submitFacilityRating(questionsResponses: object[]): Promise<void> {
    const form = this.selectedFacilityForm;
    try {
      if (!form) throw new Error('No form is loaded');
      await flagged(this, 'submitFacilityRatingLoading', () =>
        memberStore.whileSignedIn(
          tavrosaAxios.httpPost(facilitiesEndpoints.submitFacilityRating(form.questionsFormId), {
            questionsResponses,
          }),
        ),
      );
    } catch (failure) {
      showFailure(failure);
      throw failure;
    }
  }

  /**
   * Loads all that the rating of a facility needs. Resolves with false when it can't be rated, or when
   * another has been asked for since.
   */
  async getRating(facilityId: number): Promise<boolean> {
    await this.getFacilityForm(facilityId);
    if (!this.isRated(facilityId)) return false;
    await this.getFacilityById(facilityId);
    if (!this.isRated(facilityId)) return false;
    await this.getUserFormResponse(this.selectedFacilityForm!.questionsFormId);
    return this.isRated(facilityId);
  }

  /** Whether the form that is held is the facility's. */
  isRated(facilityId: Id): boolean {
    return !!this.selectedFacilityForm && String(this.ratedFacilityId) === String(facilityId);
  }

  /** What is still on its way for the facility before comes too late then. */
  clearRatingStore(): void {
    dropAnswers(this, 'selectedFacilityFormLoading');
    dropAnswers(this, 'selectedFacilityLoading');
    dropAnswers(this, 'userFormResponseLoading');
    this.selectedFacilityForm = undefined;
    this.ratedFacilityId = undefined;
    this.userFormResponse = undefined;
    this.selectedFacility = undefined;
    this.submitFacilityRatingLoading = false;
  }
}

export const facilityRatingStore = new FacilityRatingStore();
forgetAtSignOut(facilityRatingStore);

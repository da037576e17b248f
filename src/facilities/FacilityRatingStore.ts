import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { LoadingState } from '@/core/enums';
import { orNothing, showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { dropAnswers, flagged, load, quietly, settle, NOT_YET } from '@/core/operation';

import type { Facility } from './branches/BranchStore';
import { facilitiesEndpoints } from './endpoints';

const { tavrosaAxios } = Connections;

/** What a code at a door stands for: several facilities to choose from. */
interface FacilitiesGroup {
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
  isMandatory?: boolean;
  previewType?: string;
  questionOptions?: { questionOptionId: number; text: string }[];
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
  ratingQuestion?: EarlierAnswer<Id>;
  textQuestion?: EarlierAnswer<string>;
  /** One row for each option that was chosen. */
  mcqQuestions?: { questionId: Id; value: Id; isMandatory?: boolean }[];
}

/** One answer as it is sent; the options of a reason in a list. */
export interface RatingAnswer {
  questionId: Id;
  type: string;
  value: Id | Id[] | undefined;
  questionOptionIds?: Id[];
  isMandatory?: boolean;
}

/** Whether the club holds just these answers. */
function isHeld(answers: RatingAnswer[], response: FormResponse): boolean {
  const { ratingQuestion, textQuestion, mcqQuestions = [] } = response;
  const held = [ratingQuestion?.value, textQuestion?.value, ...mcqQuestions.map(row => row.value)];
  const valuesOf = (values: unknown[]) => String(values.filter(Boolean).map(String).sort());
  return valuesOf(answers.flatMap(({ value }) => value)) === valuesOf(held);
}

const askForResponse = async (questionsFormId: Id): Promise<FormResponse | undefined> => {
  const path = facilitiesEndpoints.getUserFormResponse(questionsFormId);
  return (await tavrosaAxios.httpGet<Body<FormResponse | undefined>>(path)).data;
};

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
        own = await memberStore.whileSignedIn(askForResponse(questionsFormId));
      },
      () => (this.userFormResponse = own),
      quietly,
    );
    return own;
  }

  /** True once the server has taken the answers; else the member has been told what went wrong. */
  submitFacilityRating(
    questionsResponses: RatingAnswer[],
    form = this.selectedFacilityForm,
  ): Promise<boolean> {
    return flagged(this, 'submitFacilityRatingLoading', async () => {
      try {
        if (!form) throw new Error('No form is open');
        const { questionsFormId } = form;
        await memberStore.whileSignedIn(
          settle(
            ['submitFacilityRating', questionsFormId, questionsResponses],
            () =>
              tavrosaAxios.httpPost<unknown>(
                facilitiesEndpoints.submitFacilityRating(questionsFormId),
                { questionsResponses },
                ONCE,
              ),
            async () => {
              const response = await orNothing(askForResponse(questionsFormId));
              return !!response && isHeld(questionsResponses, response);
            },
            NOT_YET,
          ),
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

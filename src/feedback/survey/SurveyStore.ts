import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showError } from '@/core/banner';
import { errorBodyOf, isRefusedFor, showFailure } from '@/core/failure';
import { flagged, load, quietly, settle, NOT_YET } from '@/core/operation';
import { PersistedRecord } from '@/core/persistence';
import { signedOut } from '@/core/session';
import { facilitiesEndpoints } from '@/facilities/endpoints';

import { surveyEndpoints } from '../endpoints';
import type { AnswerRecord, SurveyQuestion } from './page';

const { tavrosaAxios } = Connections;

export enum SurveyErrorReason {
  SURVEY_ALREADY_SUBMITTED = 'SURVEY_ALREADY_SUBMITTED',
}

interface SurveyRecord {
  surveyId: number;
  /** The heading of the invitation. */
  title: string;
  /** The label of its button. */
  description?: string;
}

interface Survey extends SurveyRecord {
  questions: SurveyQuestion[];
}

interface SurveyDetails {
  questionsForm?: { questionsFormId: number; questions?: SurveyQuestion[] };
}

/** The club's current survey, and how far the member has come in it. */
export class SurveyStore {
  currentQuestionIndex = 0;
  totalPoints = 0;
  /** By the id of the question. */
  answers: Record<string, AnswerRecord> = {};
  survey: Survey | undefined = undefined;
  isLoadingSurvey = true;
  isSubmittingSurvey = false;
  successfullySubmitted = false;
  /** Why the server gave no questions. */
  errorReason: string | undefined = undefined;
  hasRespondedToCurrentSurvey = true;

  private readonly record = new PersistedRecord<SurveyStore>('surveyStore', this, [
    'currentQuestionIndex',
    'totalPoints',
    'answers',
  ]);
  private restored: Promise<void> | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getActiveSurvey(): Promise<void> {
    this.errorReason = undefined;
    return load(
      this,
      'isLoadingSurvey',
      async () => {
        await (this.restored ??= this.record.restore());
        const { data } = await tavrosaAxios.httpGet<Body<SurveyRecord[]>>(surveyEndpoints.surveys, {
          params: { isActive: true },
        });
        return data[0] && this.getSurveyById(data[0]);
      },
      opened => opened?.(),
      quietly,
    );
  }

  /** Returns how to take over what the server answers. */
  private async getSurveyById(record: SurveyRecord): Promise<() => void> {
    try {
      const { data } = await tavrosaAxios.httpGet<Body<SurveyDetails>>(
        surveyEndpoints.getSurveyById(record.surveyId),
      );
      const { questionsFormId, questions = [] } = data.questionsForm ?? {};
      const hasResponded = await this.hasResponse(questionsFormId);
      return () => {
        this.survey = { ...record, questions };
        this.hasRespondedToCurrentSurvey = hasResponded;
        this.dropForeignProgress(questions);
      };
    } catch (failure) {
      return () => {
        const { reason, message } = errorBodyOf(failure) ?? {};
        this.errorReason = reason ?? undefined;
        if (reason !== SurveyErrorReason.SURVEY_ALREADY_SUBMITTED) showError(message);
      };
    }
  }

  private async hasResponse(questionsFormId: number | undefined): Promise<boolean> {
    if (questionsFormId === undefined) return false;
    try {
      const { data } = await tavrosaAxios.httpGet<Body<unknown>>(
        facilitiesEndpoints.getUserFormResponse(questionsFormId),
      );
      return !!data;
    } catch {
      return false;
    }
  }

  /** What the phone keeps may belong to the survey before. */
  private dropForeignProgress(questions: SurveyQuestion[]): void {
    if (questions.length === 0) return;
    const ids = questions.map(({ questionId }) => String(questionId));
    const answers = Object.entries(this.answers);
    const own = answers.filter(([id]) => ids.includes(id));
    if (own.length === answers.length && this.currentQuestionIndex < questions.length) return;
    this.answers = Object.fromEntries(own);
    this.currentQuestionIndex = 0;
    this.successfullySubmitted = false;
  }

  answerQuestion(record: AnswerRecord): void {
    this.answers = { ...this.answers, [record.questionId]: record };
  }

  setQuestionIndex(index: number): void {
    if (this.survey?.questions[index]) this.currentQuestionIndex = index;
  }

  increamentQuestionIndex(): void {
    this.setQuestionIndex(this.currentQuestionIndex + 1);
  }

  decreamentQuestionIndex(): void {
    this.setQuestionIndex(this.currentQuestionIndex - 1);
  }

  setPoints(points: number): void {
    this.totalPoints = points;
  }

  /** Rejects with the failure, which it has told by then. */
  async submitSurveyResponse(): Promise<void> {
    if (!this.survey) return;
    const { surveyId } = this.survey;
    // An object lists whole numbers in their order, so the answers go by the questions' ids.
    const questionsResponses = Object.values(this.answers).map(record => ({
      ...record,
      disabled: undefined,
    }));
    try {
      const answer = settle(
        ['submitSurveyResponse', surveyId, questionsResponses],
        () =>
          tavrosaAxios.httpPost<unknown>(
            surveyEndpoints.submitSurvey(surveyId),
            { questionsResponses },
            ONCE,
          ),
        // Whoever has answered them gets the questions no more.
        () =>
          isRefusedFor(
            SurveyErrorReason.SURVEY_ALREADY_SUBMITTED,
            tavrosaAxios.httpGet(surveyEndpoints.getSurveyById(surveyId)),
          ),
        NOT_YET,
      );
      await flagged(this, 'isSubmittingSurvey', () => memberStore.whileSignedIn(answer));
      this.successfullySubmitted = true;
    } catch (failure) {
      showFailure(failure);
      const { reason } = errorBodyOf(failure) ?? {};
      // They had arrived before, and only the server's word of it was lost.
      if (reason === SurveyErrorReason.SURVEY_ALREADY_SUBMITTED) this.errorReason = reason;
      throw failure;
    }
  }

  resetSurvey(): void {
    this.answers = {};
    this.survey = undefined;
    this.currentQuestionIndex = 0;
    this.totalPoints = 0;
    this.errorReason = undefined;
    this.successfullySubmitted = false;
  }
}

export const surveyStore = new SurveyStore();
signedOut.listen(surveyStore.resetSurvey);

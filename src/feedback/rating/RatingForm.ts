import { makeAutoObservable } from 'mobx';

import type {
  FacilityQuestion,
  FormResponse,
  QuestionsForm,
} from '@/facilities/stores/FacilityRatingStore';

import { QuestionPreviewType, QuestionType } from '../questions';

/** Only whoever is this unhappy is asked for reasons. */
const HIGHEST_WITH_REASONS = 3;

/** What the member enters about a facility. */
export class RatingForm {
  /** From 1 to 5, the best. */
  score: number | undefined = undefined;
  note = '';
  isNoteTicked = false;
  /** The chosen options by the id of their question. */
  reasons: Record<number, number[]> = {};
  isAnswerMissing = false;
  readonly reasonQuestions: FacilityQuestion[];

  constructor(
    private readonly form: QuestionsForm,
    response?: FormResponse,
  ) {
    const { ratingQuestion, textQuestion, mcqQuestions = [] } = response ?? {};
    this.reasonQuestions = form.questions.filter(({ type }) => type === QuestionType.MCQ);
    this.score = this.idOf(QuestionType.RATING) === '' ? undefined : ratingQuestion?.value;
    if (this.idOf(QuestionType.TEXT) !== '') this.note = textQuestion?.value ?? '';
    this.isNoteTicked = this.note !== '';
    for (const { questionId, value } of mcqQuestions) {
      this.reasons[questionId] = [...(this.reasons[questionId] ?? []), value];
    }
    makeAutoObservable(this, { reasonQuestions: false }, { autoBind: true });
  }

  get asksForReasons(): boolean {
    return !!this.score && this.score <= HIGHEST_WITH_REASONS;
  }

  reasonsFor({ questionId }: FacilityQuestion): number[] {
    return this.reasons[questionId] ?? [];
  }

  setReasons({ questionId }: FacilityQuestion, optionIds: number[]): void {
    this.reasons = { ...this.reasons, [questionId]: optionIds };
  }

  /** Ticks or unticks a reason that stands for itself. */
  toggle(question: FacilityQuestion): void {
    const [option] = question.questionOptions;
    const isTicked = this.reasonsFor(question).length > 0;
    this.setReasons(question, isTicked || !option ? [] : [option.questionOptionId]);
  }

  setScore(score: number): void {
    this.score = score;
  }

  setNote(note: string): void {
    this.note = note;
  }

  toggleNote(): void {
    this.isNoteTicked = !this.isNoteTicked;
  }

  /** Whether all is there that is needed; the page says so otherwise. */
  check(): boolean {
    this.isAnswerMissing =
      this.asksForReasons &&
      this.reasonQuestions.some(
        question => question.isMandatory && this.reasonsFor(question).length === 0,
      );
    return !this.isAnswerMissing;
  }

  /** As the server takes it: what a better score hides on the page belongs to it too. */
  get answers(): object[] {
    const { RATING, TEXT, MCQ } = QuestionType;
    return [
      { questionId: this.idOf(TEXT), type: TEXT, value: this.note },
      { questionId: this.idOf(RATING), type: RATING, value: this.score },
      ...Object.entries(this.reasons).map(([id, value]) => ({
        questionId: Number(id),
        type: MCQ,
        value: [...value],
        questionOptionIds: [],
      })),
    ];
  }

  private idOf(type: QuestionType): number | '' {
    const questions = this.form.questions.filter(question => question.type === type);
    return questions.at(-1)?.questionId ?? '';
  }
}

/** Whether a reason is ticked in the list itself, without a screen of its own. */
export const isSelfSelect = ({ previewType }: FacilityQuestion): boolean =>
  previewType === QuestionPreviewType.SELF_SELECT;

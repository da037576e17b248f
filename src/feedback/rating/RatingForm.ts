import { makeAutoObservable } from 'mobx';

import { isSameId, type Id } from '@/core/ids';
import type {
  FacilityQuestion,
  FormResponse,
  QuestionsForm,
  RatingAnswer,
} from '@/facilities/FacilityRatingStore';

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
  reasons: Record<string, number[]> = {};
  isAnswerMissing = false;
  readonly reasonQuestions: FacilityQuestion[];
  /** The reasons of the last time, which go back as they came unless the member has seen them. */
  private readonly earlierReasons: RatingAnswer[];
  private haveReasonsShown = false;

  constructor(
    private readonly form: QuestionsForm,
    response?: FormResponse,
  ) {
    const { ratingQuestion, textQuestion, mcqQuestions = [] } = response ?? {};
    this.reasonQuestions = form.questions.filter(({ type }) => type === QuestionType.MCQ);
    if (this.idOf(QuestionType.TEXT) !== '') this.note = textQuestion?.value ?? '';
    this.isNoteTicked = this.note !== '';
    this.earlierReasons = reasonsIn(mcqQuestions);
    for (const { questionId, value } of this.earlierReasons) {
      const options = this.optionsOf(questionId);
      this.reasons[questionId] = [value]
        .flat()
        .flatMap(id => options.filter(option => isSameId(option, id)));
    }
    makeAutoObservable(this, { reasonQuestions: false }, { autoBind: true });
    if (this.idOf(QuestionType.RATING) !== '') this.setScore(Number(ratingQuestion?.value ?? 0));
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
    const isTicked = this.reasonsFor(question).length > 0;
    this.setReasons(question, isTicked ? [] : this.optionsOf(question.questionId).slice(0, 1));
  }

  setScore(score: number): void {
    this.score = score || undefined;
    if (this.asksForReasons) this.haveReasonsShown = true;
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
  get answers(): RatingAnswer[] {
    const { RATING, TEXT } = QuestionType;
    const reasons = Object.entries(this.reasons).map(([id, value]) => reason(Number(id), value));
    return [
      { questionId: this.idOf(TEXT), type: TEXT, value: this.note },
      { questionId: this.idOf(RATING), type: RATING, value: this.score },
      ...(this.haveReasonsShown ? reasons : this.earlierReasons),
    ];
  }

  private optionsOf(questionId: Id): number[] {
    const question = this.form.questions.find(each => isSameId(each.questionId, questionId));
    return (question?.questionOptions ?? []).map(({ questionOptionId }) => questionOptionId);
  }

  private idOf(type: QuestionType): number | '' {
    const questions = this.form.questions.filter(question => question.type === type);
    return questions.at(-1)?.questionId ?? '';
  }
}

const reason = (questionId: Id, options: Id[]): RatingAnswer => ({
  questionId,
  type: QuestionType.MCQ,
  value: [...options],
  questionOptionIds: [],
});

/** One answer for each question, whose options come in rows of their own. */
function reasonsIn(rows: NonNullable<FormResponse['mcqQuestions']>): RatingAnswer[] {
  const ids = [...new Set(rows.map(({ questionId }) => questionId))];
  return ids.map(id => {
    const own = rows.filter(({ questionId }) => isSameId(questionId, id));
    const answer = reason(
      id,
      own.map(({ value }) => value),
    );
    return { ...answer, isMandatory: own[0].isMandatory };
  });
}

/** Whether a reason is ticked in the list itself, without a screen of its own. */
export const isSelfSelect = ({ previewType }: FacilityQuestion): boolean =>
  previewType === QuestionPreviewType.SELF_SELECT;

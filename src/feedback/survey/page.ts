import { QuestionPreviewType, QuestionType, type QuestionOption } from '../questions';

export interface SurveyQuestion {
  questionId: number;
  title: string;
  description?: string;
  type: QuestionType;
  previewType?: QuestionPreviewType;
  isMandatory?: boolean;
  /** Offers an answer in the member's own words. */
  isOther?: boolean;
  isNotApplicable?: boolean;
  textFieldCount?: number;
  questionOptions?: QuestionOption[];
}

/** A rating or an option, several options, or texts by the position of their field. */
export type PageValue = number | number[] | Record<string, string>;

/** One question's answer, as the phone keeps it and the server takes it. */
export interface AnswerRecord {
  questionId: number;
  type: QuestionType;
  value: PageValue | string | boolean;
  questionOptionIds?: number[];
  isOther?: true | null;
  isNotApplicable?: true | null;
  disabled?: boolean;
}

/** What is entered on the page of a question. */
export interface Page {
  value?: PageValue;
  otherText: string;
  /** What stands in place of an answer from the question's own input. */
  choice?: 'other' | 'notApplicable';
}

export function pageOf(record: AnswerRecord | undefined): Page {
  if (record?.isOther) return { otherText: String(record.value), choice: 'other' };
  if (record?.isNotApplicable) return { otherText: '', choice: 'notApplicable' };
  return { value: (record?.value as PageValue | undefined) || undefined, otherText: '' };
}

export function recordOf(question: SurveyQuestion, { value, otherText, choice }: Page) {
  const { questionId, type, questionOptions = [] } = question;
  const record: AnswerRecord =
    choice === 'other'
      ? {
          questionId,
          type: QuestionType.TEXT,
          value: otherText,
          isOther: true,
          isNotApplicable: null,
        }
      : choice === 'notApplicable'
        ? {
            questionId,
            type: QuestionType.BOOLEAN,
            value: true,
            isNotApplicable: true,
            isOther: null,
          }
        : { questionId, type, value: value ?? 0, disabled: false };
  if (!choice && type === QuestionType.MCQ) {
    // All that could be chosen, not what was.
    record.questionOptionIds = questionOptions.map(({ questionOptionId }) => questionOptionId);
  }
  return record;
}

const DRAWN_RATINGS = [
  QuestionPreviewType.EMOJI,
  QuestionPreviewType.NUMBERING,
  QuestionPreviewType.SLIDER,
];

const hasInput = ({ type, previewType }: SurveyQuestion): boolean =>
  type === QuestionType.MCQ ||
  type === QuestionType.TEXT ||
  (type === QuestionType.RATING && DRAWN_RATINGS.some(drawn => drawn === previewType));

/** Whether the member may go on; a question that nobody can answer holds nobody up. */
export const mayPass = (question: SurveyQuestion, page: Page): boolean =>
  !question.isMandatory ||
  !hasInput(question) ||
  page.value !== undefined ||
  page.otherText !== '' ||
  page.choice === 'notApplicable';

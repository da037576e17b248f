/** What a question asks for. */
export enum QuestionType {
  RATING = 'RATING',
  MCQ = 'MCQ',
  TEXT = 'TEXT',
  CHECKBOX = 'CHECKBOX',
  /** The answer of those whom a question doesn't concern. */
  BOOLEAN = 'BOOLEAN',
}

/** How a question is drawn. */
export enum QuestionPreviewType {
  EMOJI = 'EMOJI',
  NUMBERING = 'NUMBERING',
  SLIDER = 'SLIDER',
  MULTIPLE_SELECT = 'MULTIPLE_SELECT',
  SINGLE_SELECT = 'SINGLE_SELECT',
  /** A reason that is ticked where it stands. */
  SELF_SELECT = 'SELF_SELECT',
}

export interface QuestionOption {
  questionOptionId: number;
  text: string;
}

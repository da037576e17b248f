import type { Id } from '@/core/ids';

/** A player's skills in one academy and period; the service sends each text in both languages. */
export interface SkillsEvaluation {
  member?: { name?: string };
  period?: { evaluationPeriodArabic?: string; evaluationPeriodEnglish?: string };
  year?: { year?: Id };
  /** What the player has been given so far, this one included. */
  publishedEvaluations?: PublishedEvaluation[];
  evaluation?: { finalResult?: number; total?: number };
  /** Of the player's group. */
  groupStatistics?: { highestScore?: number; average?: number };
  evaluationSkills?: EvaluatedFactor[];
}

export interface PublishedEvaluation {
  evaluationId: Id;
  periodNameArabic: string;
  periodNameEnglish: string;
}

export interface EvaluatedFactor {
  factor?: {
    evaluationFactorArabic?: string;
    evaluationFactorEnglish?: string;
    factorScore?: number;
    factorMaxScore?: number;
  };
  skills?: EvaluatedSkill[];
}

export interface EvaluatedSkill {
  skill?: { skillArabic?: string; skillEnglish?: string };
  skillScore?: number;
  maxScore?: number;
  /** Shown in place of the score, unless it is 0. */
  skillRate?: number;
  maxRate?: number;
}

/** The answer's body; without data the player has no evaluation. */
export interface EvaluationAnswer {
  data?: SkillsEvaluation;
}

import { inLanguage } from '@/core/texts';

import type {
  EvaluatedFactor,
  EvaluatedSkill,
  PublishedEvaluation,
  SkillsEvaluation,
} from './evaluationTypes';

export const factorName = ({ factor }: EvaluatedFactor): string =>
  inLanguage(factor?.evaluationFactorEnglish, factor?.evaluationFactorArabic);

export const skillName = ({ skill }: EvaluatedSkill): string =>
  inLanguage(skill?.skillEnglish, skill?.skillArabic);

export const publishedName = (published: PublishedEvaluation): string =>
  inLanguage(published.periodNameEnglish, published.periodNameArabic);

export const periodName = ({ period }: SkillsEvaluation): string =>
  inLanguage(period?.evaluationPeriodEnglish, period?.evaluationPeriodArabic);

import { isRTL } from '@/platform/direction';

import type {
  EvaluatedFactor,
  EvaluatedSkill,
  PublishedEvaluation,
  SkillsEvaluation,
} from './evaluationTypes';

const inLanguage = (arabic = '', english = ''): string => (isRTL ? arabic : english);

export const factorName = ({ factor }: EvaluatedFactor): string =>
  inLanguage(factor?.evaluationFactorArabic, factor?.evaluationFactorEnglish);

export const skillName = ({ skill }: EvaluatedSkill): string =>
  inLanguage(skill?.skillArabic, skill?.skillEnglish);

export const publishedName = (published: PublishedEvaluation): string =>
  inLanguage(published.periodNameArabic, published.periodNameEnglish);

export const periodName = ({ period }: SkillsEvaluation): string =>
  inLanguage(period?.evaluationPeriodArabic, period?.evaluationPeriodEnglish);

import type { Text } from '../../http';

type Factor = [name: Text, skills: Text[]];

/** What every sport looks at, after its own technique. */
const COMMON: Factor[] = [
  [
    ['Fitness', 'اللياقة البدنية'],
    [
      ['Endurance', 'التحمل'],
      ['Speed', 'السرعة'],
      ['Flexibility', 'المرونة'],
    ],
  ],
  [
    ['Team spirit', 'روح الفريق'],
    [
      ['Listens to the coach', 'الاستماع إلى المدرب'],
      ['Helps the others', 'مساعدة الزملاء'],
    ],
  ],
];

/** The academies that evaluate their players, by their technique. */
const TECHNIQUES: Record<number, Text[]> = {
  3: [
    ['Forehand', 'الضربة الأمامية'],
    ['Backhand', 'الضربة الخلفية'],
    ['Serve', 'الإرسال'],
    ['Volley', 'الضربة الطائرة'],
  ],
  4: [
    ['Balance beam', 'عارضة التوازن'],
    ['Floor exercise', 'الحركات الأرضية'],
    ['Vault', 'حصان القفز'],
  ],
  5: [
    ['Stances', 'وضعيات الوقوف'],
    ['Punches', 'اللكمات'],
    ['Kicks', 'الركلات'],
    ['Kata', 'الكاتا'],
  ],
};

export const isEvaluated = (academyId: number): boolean => academyId in TECHNIQUES;

/** That of all periods. */
export const YEAR = new Date().getFullYear() - 1;

export const PERIODS: Text[] = [
  ['Spring', 'الربيع'],
  ['Summer', 'الصيف'],
  ['Autumn', 'الخريف'],
];
const MOST = 10;
const MOST_STARS = 5;

const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);

/** The same player gets the same marks each time, and better ones from period to period. */
const markOf = (memberId: number, period: number, factor: number, skill: number) =>
  Math.min(MOST, 4 + ((memberId + factor * 3 + skill * 2) % 4) + period);

/** The marks of one period, as the evaluation service writes them. */
export function evaluate(memberId: number, academyId: number, period: number) {
  const factors: Factor[] = [[['Technique', 'المهارات الفنية'], TECHNIQUES[academyId]], ...COMMON];
  const evaluationSkills = factors.map(([name, skills], factor) => {
    const isStarred = factor === factors.length - 1;
    const marks = skills.map((_, skill) => markOf(memberId, period, factor, skill));
    return {
      factor: {
        evaluationFactorEnglish: name[0],
        evaluationFactorArabic: name[1],
        factorScore: sum(marks),
        factorMaxScore: marks.length * MOST,
      },
      skills: skills.map(([skillEnglish, skillArabic], skill) => ({
        skill: { skillEnglish, skillArabic },
        skillScore: marks[skill],
        maxScore: MOST,
        skillRate: isStarred ? Math.round((marks[skill] * MOST_STARS) / MOST) : 0,
        maxRate: MOST_STARS,
      })),
    };
  });
  const finalResult = sum(evaluationSkills.map(({ factor }) => factor.factorScore));
  const total = sum(evaluationSkills.map(({ factor }) => factor.factorMaxScore));
  return {
    period: {
      evaluationPeriodEnglish: PERIODS[period][0],
      evaluationPeriodArabic: PERIODS[period][1],
    },
    year: { year: YEAR },
    publishedEvaluations: PERIODS.map(([periodNameEnglish, periodNameArabic], index) => ({
      evaluationId: academyId * 10 + index,
      periodNameEnglish,
      periodNameArabic,
    })),
    evaluation: { finalResult, total },
    groupStatistics: {
      highestScore: Math.min(total, finalResult + 7),
      average: finalResult - 5.5,
    },
    evaluationSkills,
  };
}

import type { Text } from '../../http';

/** How often a week a player trains; the price depends on it. */
export const priceOptions: { value: number; trainings: number; name: Text }[] = [
  { value: 1, trainings: 2, name: ['Two trainings a week', 'تدريبان في الأسبوع'] },
  { value: 2, trainings: 3, name: ['Three trainings a week', 'ثلاثة تدريبات في الأسبوع'] },
];

const periods: { months: number; discount: number; name: Text }[] = [
  { months: 1, discount: 0, name: ['One month', 'شهر واحد'] },
  { months: 3, discount: 0.05, name: ['Three months', 'ثلاثة أشهر'] },
  { months: 6, discount: 0.1, name: ['Six months', 'ستة أشهر'] },
];

/** For two trainings a week, by academy. Instalments for football can be paid with points. */
const MONTHLY: Record<number, number> = { 1: 600, 2: 1000, 3: 1200, 4: 950, 5: 800, 6: 1600 };

export interface Price {
  priceId: number;
  name: Text;
  trainings: number;
  months: number;
  amount: number;
  discount: number;
}

/** What an academy costs: one price for each payment option and duration. */
export const pricesOf = (academyId: number): (Price & { option: number })[] =>
  priceOptions.flatMap(({ value: option, trainings }) =>
    periods.map(({ months, discount, name }) => {
      const amount = ((MONTHLY[academyId] ?? 1000) * months * trainings) / 2;
      return {
        priceId: option * 100 + months,
        option,
        name,
        trainings,
        months,
        amount,
        discount: amount * discount,
      };
    }),
  );

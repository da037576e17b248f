import { dayFromNow } from './units';

const SUNDAY_TO_SATURDAY = [1, 2, 3, 4, 5, 6, 7];
const WEEKEND = [6, 7];
const TUESDAY = 3;

interface PriceRule {
  ticketPriceId: number;
  isSpecialEvent: boolean;
  spcialEventDate: string | null;
  weekDayId: string | null;
  unitsNumber: number;
  ticketPrice: number;
}

/** Once a week the pools are cleaned; not on the day itself, so that tickets can always be bought. */
const closedDay = () => (new Date().getDay() + 1 === TUESDAY ? TUESDAY + 1 : TUESDAY);

const onDays = (days: number[]) => ({
  isSpecialEvent: false,
  spcialEventDate: null,
  weekDayId: `(${days.filter(day => day !== closedDay()).join(',')})`,
});

export const priceRules = (): PriceRule[] => [
  {
    ticketPriceId: 11,
    ...onDays(SUNDAY_TO_SATURDAY.filter(day => !WEEKEND.includes(day))),
    unitsNumber: 2,
    ticketPrice: 150,
  },
  { ticketPriceId: 12, ...onDays(WEEKEND), unitsNumber: 3, ticketPrice: 220 },
  // A concert by the pool.
  {
    ticketPriceId: 13,
    isSpecialEvent: true,
    spcialEventDate: dayFromNow(15),
    weekDayId: null,
    unitsNumber: 4,
    ticketPrice: 300,
  },
];

/** The rule for a day such as "2027-01-08". */
export function ruleFor(day: string): PriceRule | undefined {
  const weekday = new Date(`${day}T00:00`).getDay() + 1;
  const rules = priceRules();
  return (
    rules.find(({ spcialEventDate }) => spcialEventDate?.startsWith(day)) ??
    rules.find(({ weekDayId }) => weekDayId?.match(/\d/g)?.includes(String(weekday)))
  );
}

import { isRTL } from '@/platform/direction';

const STEPS = [
  { value: 1_000_000, symbol: 'M' },
  { value: 1000, symbol: 'K' },
];

/** Stands where a service has left out a number. */
const UNKNOWN = '–';

/** A number in short: 1500 is "1.5K", 1234567 is "1.235M". */
export function formatNumber(value: number): string {
  const { value: step, symbol } = STEPS.find(({ value: from }) => value >= from) ?? {
    value: 1,
    symbol: '',
  };
  // The precision hides the error of binary fractions, which would round some halves down.
  const thousandths = Math.round(Number(((Math.abs(value) / step) * 1000).toPrecision(15)));
  if (!Number.isFinite(thousandths)) return UNKNOWN;
  const text = `${value < 0 && thousandths ? '-' : ''}${thousandths / 1000}${symbol}`;
  // A line that begins with it would take the letter's direction in Arabic, not the reader's.
  return isRTL && symbol ? `\u200F${text}` : text;
}

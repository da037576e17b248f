/** An amount as the club's services send it. */
export type Amount = number | string;

/** "1,200.00" */
const WITH_THOUSANDS = /^\d{1,3}(,\d{3})+(\.\d+)?$/;

function parse(amount: unknown): number {
  const text = String(amount).trim();
  const plain = WITH_THOUSANDS.test(text) ? text.replaceAll(',', '') : text;
  return plain ? Number(plain) : NaN;
}

/** Whether an amount is named at all; 0 is one. */
export const isAmount = (given: unknown): given is Amount => Number.isFinite(parse(given));

/** An amount as a number; fails on a text that is none, since nobody may pay a part of a bill. */
export function readAmount(amount: Amount): number {
  if (!isAmount(amount)) throw new Error(`"${amount}" is no amount`);
  return parse(amount);
}

/** An amount as a number; 0 where the club names none. */
export const numberOf = (amount: Amount | undefined): number =>
  isAmount(amount) ? parse(amount) : 0;

const inCents = (amount: number): number => Math.round(Number((amount * 100).toPrecision(15)));

/** The sum to the cent, without the traces of binary fractions. */
export const addUp = (amounts: readonly Amount[]): number =>
  amounts.reduce<number>((cents, amount) => cents + inCents(readAmount(amount)), 0) / 100;

/** An amount times a count or a rate, to the cent. */
export const multiply = (amount: Amount, by: number): number =>
  inCents(readAmount(amount) * by) / 100;

/** Two decimals, or none for whole amounts: "300.50", "300". */
export function writeAmount(amount: Amount): string {
  const cents = inCents(readAmount(amount));
  return (cents / 100).toFixed(cents % 100 === 0 ? 0 : 2);
}

import { isAmount, writeAmount, type Amount } from '@/core/money';
import { translate } from '@/core/texts';

/** "150 EGP" or "3 units", by the key of the word; nothing where the service names no amount. */
export const amountIn = (unit: string, amount: Amount | undefined): string =>
  isAmount(amount) ? `${writeAmount(amount)} ${translate(unit)}` : '';

import { Countries } from '@/core/enums';
import { isAmount, readAmount, writeAmount, type Amount } from '@/core/money';
import { translate } from '@/core/texts';

/** Whether there is a fee to pay; the services send it as a number or as text. */
export const hasFee = (fee: Amount | undefined): fee is Amount =>
  isAmount(fee) && readAmount(fee) !== 0;

export const currencyOf = (country: Countries | undefined): string =>
  translate(country === Countries.KENYA ? 'GENERAL_SHELN' : 'GENERAL_EGP');

/** "1500 EGP", "1500.50 EGP". */
export const withCurrency = (amount: Amount, country?: Countries): string =>
  `${writeAmount(amount)} ${currencyOf(country)}`;

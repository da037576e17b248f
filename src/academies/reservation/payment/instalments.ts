import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { isAmount, readAmount, type Amount } from '@/core/money';

import type { ReservationDetails } from '../types';

/** An amount as a number; 0 where the club names none. */
export const numberOf = (amount: Amount | undefined): number =>
  isAmount(amount) ? readAmount(amount) : 0;

/** What is left to pay of an instalment, where the club says so. */
export const dueOf = (
  { installments }: ReservationDetails,
  instalmentId: Id,
): Amount | undefined => {
  const instalment = listOf(installments).find(each => isSameId(each.instalmentId, instalmentId));
  return isAmount(instalment?.remainingAmount) ? instalment.remainingAmount : undefined;
};

/** Whether nothing is left; not where the club doesn't say. */
export const isPaid = (details: ReservationDetails, instalmentId: Id): boolean =>
  Number(dueOf(details, instalmentId)) <= 0;

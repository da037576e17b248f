import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { isAmount, type Amount } from '@/core/money';

import type { ReservationDetails } from '../types';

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

import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';

import type { ReservationDetails } from '../types';

/** Whether nothing is left to pay of an instalment; not where the club doesn't say. */
export function isPaid({ installments }: ReservationDetails, instalmentId: Id): boolean {
  const instalment = listOf(installments).find(each => isSameId(each.instalmentId, instalmentId));
  return Number(instalment?.remainingAmount) <= 0;
}

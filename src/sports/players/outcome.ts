import { showError, showSuccess } from '@/core/banner';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';

import type { SrsPlayerDetails } from '../records';
import { ReservationStatusValue } from '../vocabulary';
import { summaryOf, type ErrorSummary } from '../words';

/** A booking waits to be paid. */
export const isReserved = ({ reservationInfo }: SrsPlayerDetails = {}): boolean =>
  isSameId(reservationInfo?.reservationStatus?.id, ReservationStatusValue.Submitted);

/** Why nothing is booked; one that waits to be paid is, whatever else the server has to say. */
export const refusalOf = (details: SrsPlayerDetails = {}): ErrorSummary | undefined =>
  isReserved(details) ? undefined : summaryOf(details.reservationInfo?.validationErrors);

/** Tells why there is no booking, or the text of the key. */
export function tellOutcome(refusal: ErrorSummary | undefined, success: string): void {
  if (refusal) showError(refusal.text);
  else showSuccess(translate(success));
}
